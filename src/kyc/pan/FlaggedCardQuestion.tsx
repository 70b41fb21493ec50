import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { formatText, useResourceController } from '@/locale';
import { ButtonGeneric, ButtonPrimary } from '@/ui/Button';
import { BottomSheet } from '@/ui/modals/BottomSheet';
import { SheetHeading } from '@/ui/modals/SheetHeading';
import { Text } from '@/ui/Text';
import { BOTTOM_SHEET_ACTION_BUTTON_GRADIENTS, COLORS, SIZES } from '@/ui/theme';
import { flagOf } from './flaggedCards';
import type { ReadCard } from './panDetails';

const unknownFlag = { title: '', question: '' };
const answerKeys = { yes: 'Global.Text.Yes', no: 'Global.Text.No' } as const;

interface FlaggedCardQuestionProps {
  isVisible: boolean;
  card?: ReadCard;
  onAsk: () => void;
  onYes: () => void;
  onNo: () => void;
  handleClose: () => void;
}

/** Asks whether a detail was read right that speaks against the card. */
export function FlaggedCardQuestion({
  isVisible,
  card,
  onAsk,
  onYes,
  onNo,
  handleClose,
}: FlaggedCardQuestionProps) {
  const reportQuestion = useEffectEvent(onAsk);
  useEffect(() => {
    if (isVisible) reportQuestion();
  }, [isVisible]);
  const flag = flagOf(card);
  const texts = useResourceController(flag?.textKeys ?? unknownFlag);
  const answers = useResourceController(answerKeys);
  return (
    <BottomSheet isVisible={isVisible} handleClose={handleClose} actions={() => null}>
      <SheetHeading text={texts.title} onClose={handleClose} />
      <Text style={styles.question}>
        {formatText(texts.question, flag && card?.[flag.doubted])}
      </Text>
      <View style={styles.answers}>
        <ButtonGeneric
          title={answers.no}
          size="xxxlg"
          fullWidth
          bgGradientColors={BOTTOM_SHEET_ACTION_BUTTON_GRADIENTS.info}
          textStyles={[styles.no]}
          onPress={onNo}
        />
        <ButtonPrimary title={answers.yes} size="xxxlg" fullWidth onPress={onYes} />
      </View>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  question: {
    marginVertical: SIZES.s_16,
    color: COLORS.whiteAccentWithOpacity80,
    fontSize: SIZES.s_14,
    lineHeight: SIZES.s_20,
  },
  answers: { flexDirection: 'row', gap: SIZES.s_12 },
  no: { color: COLORS.white },
});
