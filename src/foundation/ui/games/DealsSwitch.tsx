import type { ReactNode } from 'react';
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { PALETTE } from '../palette';
import { SIZES } from '../sizes';
import { TouchableView } from '../TouchableView';
import type { Typeface } from './typeface';

interface DealsTab {
  deals: number;
  title: string;
  icon?: ImageSourcePropType;
  /** Follows the title. */
  tag?: ReactNode;
}

interface DealsSwitchProps {
  Text: Typeface;
  tabs: readonly DealsTab[];
  chosen: number;
  onChoose: (deals: number) => void;
  children?: ReactNode;
}

/** Chooses between games of one deal and of two. */
export const DealsSwitch = ({ Text, tabs, chosen, onChoose, children }: DealsSwitchProps) => (
  <View accessibilityRole="radiogroup" style={styles.header}>
    {children}
    {tabs.map(({ deals, title, icon, tag }) => (
      <TouchableView
        key={deals}
        accessibilityLabel={title}
        accessibilityRole="radio"
        aria-checked={deals === chosen}
        onPress={() => onChoose(deals)}
        style={[styles.tab, deals === chosen && styles.chosen]}
      >
        {icon ? <Image source={icon} style={styles.icon} /> : null}
        <Text weight="bold" numberOfLines={1} style={styles.title}>
          {title}
        </Text>
        {tag}
      </TouchableView>
    ))}
  </View>
);

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    marginHorizontal: SIZES.s_16,
    marginBottom: SIZES.s_8,
    borderRadius: SIZES.s_16,
    backgroundColor: 'rgba(0, 0, 0, 0.32)',
  },
  tab: {
    flex: 1,
    height: SIZES.s_32,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: SIZES.s_4,
    borderRadius: SIZES.s_16,
    borderWidth: SIZES.s_1,
    borderColor: 'transparent',
  },
  chosen: { borderColor: PALETTE.warning4 },
  icon: { width: SIZES.s_14, height: SIZES.s_14 },
  title: { flexShrink: 1, color: PALETTE.white, fontSize: SIZES.s_12 },
});
