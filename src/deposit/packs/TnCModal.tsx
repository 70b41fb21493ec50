/*
 * Shows a scrollable sheet with a numbered set of terms, in one of two wordings. The test-user
 * flag picks a map from item number to text key, the locale hook turns that map into texts under
 * the same numbers, and the list reads them back in the order of `items`. The caller owns
 * visibility.
 */
import { StyleSheet } from 'react-native';
import { UNICODE_SYMBOLS } from '@/constants/layout';
import { useResourceController } from '@/locale';
import { useIsTestUser } from '@/store/useIsTestUser';
import { ListItem } from '@/ui/ListItem';
import { BottomSheetScrollable } from '@/ui/modals/BottomSheetScrollable';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';

/**
 * Both the key maps and the rendered list come from these numbers, so a new term needs its number
 * here and a text under both endings.
 */
const items = [1, 2, 3, 4, 5, 6, 7, 8, 9];
/**
 * For item 3 and the ending 'RuvaRozo' this gives the key 'Global.TnC.addcash.item3RuvaRozo'.
 */
const keysOf = (ending: string) =>
  Object.fromEntries(items.map((item) => [item, `Global.TnC.addcash.item${item}${ending}`]));
const bonusTextKeys = keysOf('');
const ruvaRozoTextKeys = keysOf('RuvaRozo');

interface TnCModalProps {
  visible: boolean;
  close: () => void;
}

/** The terms of the offers on deposits. */
export function TnCModal({ visible, close }: TnCModalProps) {
  const isTestUser = useIsTestUser();
  const texts = useResourceController(isTestUser ? ruvaRozoTextKeys : bonusTextKeys);
  return (
    <BottomSheetScrollable isVisible={visible} handleClose={close}>
      <Text accessibilityRole="header" style={styles.heading}>
        {'Terms & Conditions'}
      </Text>
      {items.map((item) => (
        <Unorderedlist key={item} bulletUnicode={UNICODE_SYMBOLS.bullet} text={texts[item] ?? ''} />
      ))}
    </BottomSheetScrollable>
  );
}

/** One item of a list, behind its bullet. */
export const Unorderedlist = ({ bulletUnicode, text }: { bulletUnicode: string; text: string }) => (
  <ListItem mark={bulletUnicode} text={text} style={styles.item} />
);

const styles = StyleSheet.create({
  heading: { marginBottom: SIZES.s_12, color: COLORS.white, fontSize: SIZES.s_16 },
  item: {
    marginBottom: SIZES.s_12,
    color: COLORS.white,
    fontSize: SIZES.s_12,
    lineHeight: SIZES.s_16,
  },
});
