import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { TouchableView } from '@/foundation/ui/TouchableView';
import { GameRoomLobbyIcons } from '../../../foundation/assets';
import { Text } from '../../../foundation/components/Text';
import { SIZES } from '../../../foundation/constants/style';
import { useStepBack } from '../../components/TableWindow';
import { SHEET_MARGIN } from '../sheetSize';

interface PageFrameProps {
  title: string;
  onBack: () => void;
  children: ReactNode;
}

/** A page that stands in the place of the sheet's tabs until the player goes back. */
export function PageFrame({ title, onBack, children }: PageFrameProps) {
  useStepBack(onBack);
  return (
    <View style={styles.page}>
      <View style={styles.heading}>
        {/* It acts when the finger is gone: a tab lies under it. */}
        <TouchableView
          accessibilityLabel="Back"
          accessibilityRole="button"
          hitSlop={SIZES.s_12}
          onPress={onBack}
        >
          <Image source={GameRoomLobbyIcons.BackIcon} resizeMode="contain" style={styles.back} />
        </TouchableView>
        <Text weight="bold" accessibilityRole="header" numberOfLines={1} style={styles.title}>
          {title}
        </Text>
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SIZES.s_12,
    height: SIZES.s_32,
    paddingHorizontal: SHEET_MARGIN,
  },
  back: { width: SIZES.s_20, height: SIZES.s_20 },
  title: { flex: 1, color: '#ffffff', fontSize: SIZES.s_14, lineHeight: SIZES.s_20 },
});
