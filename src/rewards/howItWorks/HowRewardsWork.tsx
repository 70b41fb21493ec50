/*
 * Shows the headings and paragraphs that explain one kind of reward, in the wording of the current
 * app build and language. The language comes from the store and the flavour from the build, so a
 * change of language renders the texts anew.
 */
import { StyleSheet, View } from 'react-native';
import { DEFAULT_LANGUAGE } from '@/constants/appIdentity';
import { lookUp } from '@/foundation/lookUp';
import { buildConfig } from '@/platform/build';
import { useAppSelector } from '@/store';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';
import { HOW_IT_WORKS_CONTENT, type RewardKind } from './explanations';

/** Explains a kind of reward; it lies in a sheet that scrolls. */
export function HowRewardsWork({ modalKey }: { modalKey?: RewardKind }) {
  const language = useAppSelector((state) => state.langReducer.appLanguage);
  const content = HOW_IT_WORKS_CONTENT[buildConfig.FLAVOR];
  // Two fallbacks: a language without texts gets those of the default language, and a missing or
  // unknown kind gets an empty list, so the component then renders nothing.
  const sections = lookUp(lookUp(content, language) ?? content[DEFAULT_LANGUAGE], modalKey) ?? [];
  return sections.map(({ heading, content: texts }) => (
    <View key={heading} style={styles.section}>
      <Text accessibilityRole="header" style={styles.heading}>
        {heading}
      </Text>
      {texts.map((text) => (
        <Text key={text} style={styles.text}>
          {text}
        </Text>
      ))}
    </View>
  ));
}

const styles = StyleSheet.create({
  section: { gap: SIZES.s_4, marginBottom: SIZES.s_16 },
  heading: { color: COLORS.white, fontSize: SIZES.s_18 },
  text: {
    color: COLORS.whiteAccentWithOpacity60,
    fontSize: SIZES.s_12,
    lineHeight: SIZES.s_18,
  },
});
