/*
 * Renders one row with a text and a button for a lesson, both looked up in LESSONS by the same key
 * that DeclarationReview uses, so offer and review cannot drift apart. What the button opens is up
 * to the caller.
 */
import { StyleSheet, View } from 'react-native';
import { ButtonPrimary } from '../../../foundation/components/Button';
import { Text } from '../../../foundation/components/Text';
import { SIZES } from '../../../foundation/constants/style';
import { sdkLocale } from '../../../foundation/locale/sdkLocale';
import { hitSlops } from '../../components/hitSlops';
import { LESSONS, type Lesson } from './DeclarationReview';

/** Says that there is something to learn, and offers to show it. */
export const LessonOffer = ({ lesson, onPress }: { lesson: Lesson; onPress: () => void }) => (
  <View style={styles.row}>
    <Text style={styles.text}>{sdkLocale.get(LESSONS[lesson].text)}</Text>
    <ButtonPrimary
      size="xs"
      title={sdkLocale.get(LESSONS[lesson].button)}
      hitSlop={hitSlops.seeInvalidBestDeclaration}
      onPress={onPress}
    />
  </View>
);

/**
 * Wrapping lets the button drop below a long text.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: SIZES.s_8 },
  text: { color: '#ffffff', fontSize: SIZES.s_12, lineHeight: SIZES.s_15 },
});
