import type { Ref } from 'react';
import { Image, StyleSheet, type TextInput, View } from 'react-native';
import { useResourceController } from '@/locale';
import { depositImages } from '@/ui/images/depositImages';
import { SearchDropDown } from '@/ui/SearchDropDown';
import { Spinner } from '@/ui/Spinner';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';
import { nameIn } from '@/ui/upiId/upiHandles';
import { useRoomForList } from '@/ui/upiId/useRoomForList';
import { FormField } from '../FormField';
import type { Verdict } from './useVpaCheck';

const textKeys = {
  label: 'AddCash.UPI.label',
  verify: 'AddCash.UPI.VerifiedText.Verify',
} as const;

interface UpiIdFieldProps {
  ref?: Ref<TextInput>;
  upiId: string;
  verdict?: Verdict;
  suggestions: readonly string[];
  type: (text: string) => void;
  choose: (handle: string) => void;
  checkAgain: () => void;
}

/** Takes a UPI id, says whether there is one, and offers ways to end it. */
export function UpiIdField({
  ref,
  upiId,
  verdict,
  suggestions,
  type,
  choose,
  checkAgain,
}: UpiIdFieldProps) {
  const texts = useResourceController(textKeys);
  const roomForList = useRoomForList();
  return (
    <View style={styles.entry}>
      <FormField
        ref={ref}
        label={texts.label}
        placeholder="e.g. someone@bank"
        keyboardType="email-address"
        autoCapitalize="none"
        autoComplete="off"
        value={upiId}
        onChangeText={type}
      >
        {verdict === 'checking' ? <Spinner size="small" color={COLORS.tnc} /> : null}
        {verdict === 'accepted' ? (
          <Image source={depositImages.greenTick} style={styles.tick} />
        ) : null}
        {verdict === 'unreachable' ? (
          <Text accessibilityRole="button" onPress={checkAgain} style={styles.verify}>
            {texts.verify}
          </Text>
        ) : null}
      </FormField>
      {suggestions.length > 0 ? (
        <View style={styles.suggestions}>
          <SearchDropDown
            dataSource={suggestions}
            data={nameIn(upiId)}
            dropdownHeight={roomForList}
            onPress={choose}
          />
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  entry: { zIndex: 1 },
  suggestions: {
    position: 'absolute',
    top: '100%',
    left: 0,
    right: 0,
    borderRadius: SIZES.s_8,
    backgroundColor: COLORS.white,
    boxShadow: `0 ${SIZES.s_4}px ${SIZES.s_12}px ${COLORS.blackWithOpacity24}`,
  },
  tick: { width: SIZES.s_20, height: SIZES.s_20 },
  verify: { color: COLORS.tnc, fontSize: SIZES.s_14 },
});
