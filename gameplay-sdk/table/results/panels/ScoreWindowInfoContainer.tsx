import { useEffect } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { GamePlayImages } from '../../../foundation/assets';
import { Text } from '../../../foundation/components/Text';
import { SIZES } from '../../../foundation/constants/style';
import { useCurrentTableId, useCurrentUiTable } from '../../../store/hooks';
import { setScoreWindowInfoContent } from '../../../store/uiGamePlayActions';
import { CloseButton } from '../../components/CloseButton';

const closeScoreWindowInfo = (tableId: number) => setScoreWindowInfoContent(tableId, false, '');

/** Explains something in the results that the player has asked about. */
export function ScoreWindowInfoContainer() {
  const tableId = useCurrentTableId();
  const { showInfo, infoContent } = useCurrentUiTable((ui) => ui.scoreWindowInfoContent);
  useEffect(() => () => closeScoreWindowInfo(tableId), [tableId]);
  if (!showInfo) return null;
  return (
    <View style={styles.strip}>
      <Image source={GamePlayImages.InformationTransparent} style={styles.icon} />
      <Text numberOfLines={2} style={styles.text}>
        {infoContent as string}
      </Text>
      <CloseButton onPress={() => closeScoreWindowInfo(tableId)} />
    </View>
  );
}

const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SIZES.s_8,
    marginHorizontal: SIZES.s_42,
    padding: SIZES.s_8,
    borderRadius: SIZES.s_6,
    backgroundColor: '#00000066',
  },
  icon: { width: SIZES.s_14, height: SIZES.s_14 },
  text: { flex: 1, color: '#ffffff', fontSize: SIZES.s_11, lineHeight: SIZES.s_14 },
});
