import type { ReactNode } from 'react';
import {
  ScrollView,
  type ScrollViewProps,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { covered } from '@/platform/covered';
import { noop } from '@/utils/callbacks';
import { ButtonTransparent, ButtonWarning } from './Button';
import { COLORS, SIZES } from './theme';

interface TabItem {
  /** Different for each tab. */
  title: string;
  content: ReactNode;
}

interface TabViewProps {
  tabData: readonly TabItem[];
  selectedTab: number;
  onIndexChange: (index: number) => void;
  scrollViewProps?: ScrollViewProps;
  tabContainerStyle?: StyleProp<ViewStyle>;
}

/** Contents that share one place. All of them live on while one is seen, so none forgets where it was. */
export const TabView = ({
  tabData,
  selectedTab,
  onIndexChange,
  scrollViewProps,
  tabContainerStyle,
}: TabViewProps) => (
  <View style={styles.fill}>
    <Tabs
      titles={tabData.map(({ title }) => title)}
      selected={selectedTab}
      onSelect={onIndexChange}
      style={tabContainerStyle}
    />
    <ScrollView {...scrollViewProps}>
      {tabData.map(({ title, content }, index) => (
        <View
          key={title}
          {...covered(index !== selectedTab)}
          style={index !== selectedTab && styles.hidden}
        >
          {content}
        </View>
      ))}
    </ScrollView>
  </View>
);

interface TabsProps {
  titles: readonly string[];
  selected: number;
  onSelect: (index: number) => void;
  style?: StyleProp<ViewStyle>;
}

const Tabs = ({ titles, selected, onSelect, style }: TabsProps) => (
  <View style={[styles.tabs, style]}>
    <View accessibilityRole="tablist" style={styles.pill}>
      {titles.map((title, index) =>
        index === selected ? (
          <ButtonWarning key={title} isSelected fullWidth size="tab" title={title} onPress={noop} />
        ) : (
          <ButtonTransparent
            key={title}
            isSelected={false}
            color={COLORS.white}
            fullWidth
            size="tab"
            title={title}
            onPress={() => onSelect(index)}
          />
        ),
      )}
    </View>
  </View>
);

const styles = StyleSheet.create({
  fill: { flex: 1 },
  hidden: { opacity: 0, height: 0, minHeight: 0, overflow: 'hidden' },
  tabs: { paddingHorizontal: SIZES.s_16, paddingVertical: SIZES.s_8 },
  pill: {
    flexDirection: 'row',
    padding: SIZES.s_2,
    borderRadius: SIZES.s_18,
    backgroundColor: COLORS.whiteAccentWithOpacity10,
  },
});
