/*
 * Draws the row below the history: the joker on the left, the certificate badge in the middle and
 * an id on the right. The data comes from the current table in the store, while the configuration
 * decides whether the badge appears and which id is named. Opening the certificate is left to the
 * parent through onCertificatePress.
 */
import { StyleSheet, View } from 'react-native';
import { getMaskedGameId } from '@/foundation/gameNames';
import { sdkAnalyticsEvents } from '../../foundation/analytics/names';
import { recordEvent } from '../../foundation/analytics/recordEvent';
import { GamePlayImages } from '../../foundation/assets';
import { Text } from '../../foundation/components/Text';
import { ConfigController } from '../../foundation/config/ConfigController';
import { SDK_FEATURE } from '../../foundation/config/initParams';
import { SIZES } from '../../foundation/constants/style';
import { sdkLocale } from '../../foundation/locale/sdkLocale';
import { useCurrentTable, useCurrentTableId } from '../../store/hooks';
import { Card } from '../cards/Card';
import { hitSlops } from '../components/hitSlops';
import { IconButton } from '../components/IconButton';
import { hasReached } from '../stages';

/** The last hand's joker, the way to the certificate, and the number by which support knows the game. */
export function HistoryFooter({ onCertificatePress }: { onCertificatePress: () => void }) {
  const tableId = useCurrentTableId();
  // An empty text means there is no joker to show, and the left side then stays as an empty box.
  const joker = useCurrentTable((table) => table.common.previousTableHistory.joker);
  const openCertificate = () => {
    onCertificatePress();
    recordEvent(sdkAnalyticsEvents.GameplayClickRngCertifiedLink, { tableId });
  };
  return (
    <View style={styles.footer}>
      <View style={styles.side}>
        {joker !== '' && (
          <>
            <Card value={joker} size="xxs" />
            <Text style={styles.text}>{sdkLocale.get('Gameplay.TableHistory.Joker')}</Text>
          </>
        )}
      </View>
      {ConfigController.isFeatureEnabled(SDK_FEATURE.RNGCertified) && (
        <IconButton
          label="RNG certificate"
          icon={GamePlayImages.RngCertificateHyperlink}
          iconStyle={styles.badge}
          hitSlop={hitSlops.rngCertificateTag}
          onPress={openCertificate}
        />
      )}
      <View style={[styles.side, styles.right]}>
        <Id tableId={tableId} />
      </View>
    </View>
  );
}

/**
 * Shows nothing until the table has reached the running stage, or as long as the chosen id is
 * missing, empty or zero.
 */
function Id({ tableId }: { tableId: number }) {
  const isOn = useCurrentTable((table) => hasReached(table, 'running'));
  const gameId = useCurrentTable((table) => table.common.gameId);
  const namesGame = ConfigController.getShowGameIdInGameHistoryModal();
  // The same flag picks the id and its label below, and the two must stay in step, or a table's id
  // would be shown as a game's.
  const id = namesGame ? gameId : tableId;
  if (!isOn || !id) return null;
  return (
    <Text style={styles.text}>
      {sdkLocale.get(namesGame ? 'Gameplay.TableHistory.GameID' : 'Gameplay.TableHistory.TableID')}#
      {getMaskedGameId(id)}
    </Text>
  );
}

/**
 * Both sides take an equal share of the free width, which keeps the badge in the middle even when
 * the joker or the id is absent. The badge sets only its height; its width follows as 5.76 times
 * that.
 */
const styles = StyleSheet.create({
  footer: { flexDirection: 'row', alignItems: 'center', minHeight: SIZES.s_28 },
  side: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: SIZES.s_6 },
  right: { justifyContent: 'flex-end' },
  text: { color: '#ffffffCC', fontSize: SIZES.s_11 },
  badge: { height: SIZES.s_15, aspectRatio: 5.76 },
});
