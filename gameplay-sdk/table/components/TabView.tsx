/*
 * Draws a row of tabs over contents that all stay mounted, and keeps no selection of its own. A
 * press on a tab reports its index through onIndexChange to the parent, which must hand it back as
 * selectedTab before anything changes. Titles are the React keys of both the tabs and the
 * contents, so a changed title mounts its content afresh and loses its state.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { covered } from '@/platform/covered';
import { Gradient } from '@/platform/gradient';
import { Text } from '../../foundation/components/Text';
import { TouchDown } from '../../foundation/components/TouchDown';
import { SIZES } from '../../foundation/constants/style';
import { THEME } from '../../foundation/theme';

interface TabViewProps {
  /** Each title stands for its tab, so no two may be alike. */
  tabData: readonly { title: string; content: ReactNode }[];
  /**
   * Counts from 0 into tabData. With three tabs and a value of 1, contents 0 and 2 are hidden; an
   * index that fits no tab hides all of them.
   */
  selectedTab: number;
  onIndexChange: (index: number) => void;
  tabsStyle?: StyleProp<ViewStyle>;
}

/** Contents that share one place. All of them live on while one is seen, so none forgets where it was. */
export const TabView = ({ tabData, selectedTab, onIndexChange, tabsStyle }: TabViewProps) => (
  <>
    <Tabs
      tabTitles={tabData.map(({ title }) => title)}
      selectedTabIndex={selectedTab}
      onSelect={onIndexChange}
      style={tabsStyle}
    />
    {tabData.map(({ title, content }, index) => (
      <View
        key={title}
        {...covered(index !== selectedTab)}
        style={index === selectedTab ? styles.shown : styles.hidden}
      >
        {content}
      </View>
    ))}
  </>
);

interface TabsProps {
  tabTitles: readonly string[];
  selectedTabIndex: number;
  onSelect: (index: number) => void;
  style?: StyleProp<ViewStyle>;
}

export function Tabs({ tabTitles, selectedTabIndex, onSelect, style }: TabsProps) {
  const { tabSelected, tabUnselected } = THEME.gameHistory;
  return (
    <View accessibilityRole="tablist" style={[styles.band, style]}>
      {tabTitles.map((title, index) => {
        const isSelected = index === selectedTabIndex;
        return (
          <TouchDown
            key={title}
            accessibilityLabel={title}
            accessibilityRole="tab"
            aria-selected={isSelected}
            onPress={() => {
              // A press on the tab already chosen is dropped, so onSelect hears only of changes.
              if (!isSelected) onSelect(index);
            }}
            style={styles.tab}
          >
            <Gradient colors={isSelected ? tabSelected : tabUnselected} style={styles.face}>
              <Text
                weight="bold"
                numberOfLines={1}
                style={[styles.title, isSelected && styles.selected]}
              >
                {title}
              </Text>
            </Gradient>
          </TouchDown>
        );
      })}
    </View>
  );
}

/**
 * A hidden content leaves the layout flow and shrinks to nothing, so the shown one gets all the
 * room below the band, while the hidden one stays mounted.
 */
const styles = StyleSheet.create({
  shown: { flex: 1 },
  hidden: { position: 'absolute', opacity: 0, height: 0, minHeight: 0, overflow: 'hidden' },
  band: {
    flexDirection: 'row',
    padding: SIZES.s_2,
    borderRadius: SIZES.s_16,
    backgroundColor: 'rgba(0, 0, 0, 0.125)',
  },
  tab: { flex: 1, borderRadius: SIZES.s_14, overflow: 'hidden' },
  face: { height: SIZES.s_28, alignItems: 'center', justifyContent: 'center' },
  title: { color: '#ffffff', fontSize: SIZES.s_12 },
  selected: { color: '#220027' },
});
