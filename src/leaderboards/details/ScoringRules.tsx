/*
 * Builds the scoring side of the explanation as one page: the formula, three numbered steps, a
 * table of the games that count, and the terms. Headings, paragraphs and steps take their words
 * from the locale, while the table has its words written out here. ScoringRules sets the order of
 * the blocks, and Steps draws the numbered list from texts it fetches itself.
 */
import { StyleSheet, View } from 'react-native';
import { useResourceController } from '@/locale';
import { Table, type TableCell } from '@/ui/Table';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';
import { Heading, Page, Paragraph } from './explanation';
import { onDark, ScoreMechanism } from './ScoreMechanism';

const textKeys = {
  score: 'GameplayLB.Text.ScoreMechanism',
  scoreDefinition: 'GameplayLB.Text.ScoreMechanismDefination',
  scoreDetails: 'GameplayLB.Text.ScoreMechanismDetails',
  howItWorks: 'GameplayLB.Text.HowItWorks',
  eligibility: 'GameplayLB.Text.GameEligibility',
  eligibilityDetails: 'GameplayLB.Text.RankIsCalculated',
  terms: 'GameplayLB.Text.TAndC',
  termsOfPoints: 'GameplayLB.Text.TAndCPoints',
  moreTerms: 'GameplayLB.Text.TAndCMorePoints',
} as const;

/**
 * Each step needs a title and its details; a new key shows only once Steps also lists it.
 */
const stepKeys = {
  join: 'GameplayLB.Text.JoinLeaderboard',
  joinDetails: 'GameplayLB.Text.ClickOnJoinNow',
  play: 'GameplayLB.Text.PlayPointsGame',
  playDetails: 'GameplayLB.Text.MoreCashGames',
  claim: 'GameplayLB.Text.ClaimReward',
  claimDetails: 'GameplayLB.Text.ClaimWithin',
} as const;

/** How to take part and to score, and which games count. */
export function ScoringRules() {
  const texts = useResourceController(textKeys);
  // The formula gets both halves of onDark, as the box alone would leave its words in the colour
  // meant for the default background.
  return (
    <Page>
      <Heading>{texts.score}</Heading>
      <Paragraph>{texts.scoreDefinition}</Paragraph>
      <ScoreMechanism containerStyle={onDark.box} textStyle={onDark.text} />
      <Paragraph>{texts.scoreDetails}</Paragraph>
      <Heading>{texts.howItWorks}</Heading>
      <Steps />
      <Heading>{texts.eligibility}</Heading>
      <Paragraph>{texts.eligibilityDetails}</Paragraph>
      <Table
        columns={gameEligibilityColumns}
        listItems={gameEligibilityPoints}
        tableTheme="dark"
        hideHeader
      />
      <Heading>{texts.terms}</Heading>
      <Paragraph>{texts.termsOfPoints}</Paragraph>
      <Paragraph>{texts.moreTerms}</Paragraph>
    </Page>
  );
}

function Steps() {
  const texts = useResourceController(stepKeys);
  // The order here gives the numbers on screen: joining shows as 1, playing as 2 and claiming as
  // 3.
  const steps = [
    [texts.join, texts.joinDetails],
    [texts.play, texts.playDetails],
    [texts.claim, texts.claimDetails],
  ];
  // The translated title serves as the React key, so no two steps may share a title in any
  // language.
  return (
    <View style={styles.steps}>
      {steps.map(([title, details], index) => (
        <View key={title} style={styles.step}>
          <Text weight="bold" style={styles.number}>
            {index + 1}
          </Text>
          <View style={styles.words}>
            <Text weight="bold" style={styles.title}>
              {title}
            </Text>
            <Text weight="regular" style={styles.details}>
              {details}
            </Text>
          </View>
        </View>
      ))}
    </View>
  );
}

/**
 * In number, lineHeight equals height, which keeps the digit in the middle of its disc. In words,
 * flex: 1 takes the width left beside the disc, so that long details wrap there.
 */
const styles = StyleSheet.create({
  steps: {
    gap: SIZES.s_12,
    padding: SIZES.s_12,
    borderRadius: SIZES.s_12,
    backgroundColor: COLORS.whiteAccentWithOpacity08,
  },
  step: { flexDirection: 'row', gap: SIZES.s_12 },
  number: {
    width: SIZES.s_24,
    height: SIZES.s_24,
    borderRadius: SIZES.s_12,
    backgroundColor: COLORS.secondary1,
    color: COLORS.primary3,
    fontSize: SIZES.s_12,
    lineHeight: SIZES.s_24,
    textAlign: 'center',
  },
  words: { flex: 1, gap: SIZES.s_2 },
  title: { color: COLORS.white, fontSize: SIZES.s_14 },
  details: { color: COLORS.whiteAccentWithOpacity80, fontSize: SIZES.s_12, lineHeight: SIZES.s_18 },
  left: { color: COLORS.white, fontSize: SIZES.s_12 },
  right: { color: COLORS.white, fontSize: SIZES.s_12, textAlign: 'right' },
});

/**
 * Two equal halves. The names stay empty because the table is drawn with hideHeader.
 */
const gameEligibilityColumns = [
  { colName: '', flexValue: 1 },
  { colName: '', flexValue: 1 },
];

/**
 * Built once, when the module loads. Each pair becomes a row of two cells: 'Table amount' goes to
 * the left one and 'Any amount' to the right one.
 */
const gameEligibilityPoints: TableCell[][] = [
  ['Game types', 'Points, Pools, Deals'],
  ['Table amount', 'Any amount'],
  ['Number of players', '2 player or 6 player'],
].map(([left, right]) => [
  { textDisplay: () => <Text style={styles.left}>{left}</Text> },
  {
    // A function in place of plain text lets a cell bring its own style, here bold and set against
    // the right edge.
    textDisplay: () => (
      <Text weight="bold" style={styles.right}>
        {right}
      </Text>
    ),
  },
]);
