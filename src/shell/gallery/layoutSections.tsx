/*
 * Shows pieces that arrange content handed to them: pagers, tabs with tables, a podium and
 * progress bars. The sample data and the page elements are built once at module level, while the
 * pagers and the tabs are controlled by local state that their callbacks write back. The styles
 * have to come first, because the pages read them as the module loads.
 */
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { ButtonDefault } from '@/ui/Button';
import { LinearProgress } from '@/ui/LinearProgress';
import { Pager } from '@/ui/Pager';
import { PrizeStructure } from '@/ui/PrizeStructure';
import { Table } from '@/ui/Table';
import { TabView } from '@/ui/TabView';
import { Text } from '@/ui/Text';
import {
  COLORS,
  GREEN_PROGRESS_BAR_COLORS,
  PROGRESS_BAR_GRADIENTS,
  RED_PROGRESS_BAR_COLORS,
  SIZES,
} from '@/ui/theme';
import { Section } from './Section';

/**
 * Must stay above the page elements: they are created during loading, and reading a const before
 * its declaration throws a ReferenceError.
 */
const styles = StyleSheet.create({
  page: {
    height: SIZES.s_80,
    alignItems: 'center',
    justifyContent: 'center',
    marginHorizontal: SIZES.s_4,
    borderRadius: SIZES.s_12,
    backgroundColor: COLORS.whiteAccentWithOpacity10,
  },
  text: { color: COLORS.white, fontSize: SIZES.s_14 },
  row: { flexDirection: 'row', gap: SIZES.s_8 },
  tabs: { height: SIZES.s_220 },
});

/**
 * The position of a name is also its page number, which the buttons and the captions rely on. The
 * names serve as keys too, so they must differ.
 */
const games = ['Points', 'Pool 101', 'Pool 201', 'Deals'];

/**
 * Both pagers receive these same elements. That is possible because an element is only a
 * description, and each pager mounts its own views from it.
 */
const cards = games.map((name) => (
  <View key={name} style={styles.page}>
    <Text style={styles.text}>{name}</Text>
  </View>
));

/**
 * Drives one pager by swipes and buttons, and lets the other advance by itself. Each has its own
 * state, so the two move independently, and the caption beneath each reads its name from that
 * state.
 */
function Pagers() {
  // Leaves out the horizontal room around the section. The hook renders again when the window
  // changes, so the pages follow a rotation.
  const width = useWindowDimensions().width - SIZES.s_32;
  // Starts on the second page: index 1 gives "Pool 101", which shows that a pager can open on a
  // page other than the first.
  const [chosen, choose] = useState(1);
  const [shown, show] = useState(0);
  return (
    <Section title="Pages to swipe">
      <Pager page={chosen} onPageChange={choose} width={width}>
        {cards}
      </Pager>
      <View style={styles.row}>
        {games.map((name, page) => (
          <ButtonDefault key={name} size="md" title={name} onPress={() => choose(page)} />
        ))}
      </View>
      <Text style={styles.text}>{games[chosen]}</Text>
      <Pager isEndless advanceAfterMs={5000} page={shown} onPageChange={show} width={width}>
        {cards}
      </Pager>
      <Text style={styles.text}>{games[shown]}</Text>
    </Section>
  );
}

const columns = [
  { colName: 'Rank', flexValue: 1 },
  { colName: 'Player', flexValue: 2 },
  { colName: 'Prize', flexValue: 1 },
];
/**
 * Cells are matched to the columns by position alone, so each row needs its three cells in the
 * order rank, player, prize.
 */
const rows = [
  [{ textDisplay: 1 }, { textDisplay: 'Asha' }, { textDisplay: '₹5,000' }],
  [{ textDisplay: 2 }, { textDisplay: 'Vikram' }, { textDisplay: '₹2,500' }],
];

/**
 * Puts the same data into two tables that differ in theme, one on each tab. The tab index lives
 * here, so both a change of tab and the first table's "view more" can move it: select(1) leads to
 * "This week".
 */
function Tables() {
  const [selected, select] = useState(0);
  const table = <Table columns={columns} listItems={rows} onViewMoreClick={() => select(1)} />;
  const light = <Table columns={columns} listItems={rows} tableTheme="light" />;
  return (
    <Section title="Tabs and tables">
      <View style={styles.tabs}>
        <TabView
          tabData={[
            { title: 'Today', content: table },
            { title: 'This week', content: light },
          ]}
          selectedTab={selected}
          onIndexChange={select}
        />
      </View>
    </Section>
  );
}

/**
 * Keyed by place. The third entry has no points, which shows the podium with a value absent while
 * showPtsText is set.
 */
const prizes = {
  1: { name: 'Asha', amount: '₹5,000', pnts: 920 },
  2: { name: 'Vikram from Chennai', amount: '₹2,500', pnts: 815 },
  3: { name: 'Meena', amount: '₹1,000' },
};

const Podium = () => (
  <Section title="Podium">
    <PrizeStructure prizeList={prizes} rank={2} showPtsText />
  </Section>
);

/**
 * Each bar takes its progress value as its key, so two samples with the same value would clash.
 */
const Progress = () => (
  <Section title="Progress">
    {[
      { progress: 0, colors: GREEN_PROGRESS_BAR_COLORS },
      { progress: 37.5, colors: GREEN_PROGRESS_BAR_COLORS },
      { progress: 80, colors: RED_PROGRESS_BAR_COLORS },
      { progress: 130, colors: PROGRESS_BAR_GRADIENTS.default },
    ].map(({ progress, colors }) => (
      <LinearProgress
        key={progress}
        progress={progress}
        progressGradient={colors}
        progressBackground={COLORS.whiteAccentWithOpacity15}
      />
    ))}
  </Section>
);

/** Pieces that lay out what their screen gives them. */
export const layoutSections = [Pagers, Tables, Podium, Progress];
