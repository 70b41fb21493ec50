import { Image, StyleSheet, View } from 'react-native';
import { HastyTapShield } from '@/foundation/ui/HastyTapShield';
import { REMATCH_STATUS } from '../../../engine/protocol/enums';
import {
  CLEVERTAP_EVENTS_ACTIONS as ACTIONS,
  sdkAnalyticsEvents,
  MIXPANEL_EVENTS_VALUE_CONSTANTS as VALUES,
} from '../../../foundation/analytics/names';
import { recordEvent } from '../../../foundation/analytics/recordEvent';
import { GamePlayImages } from '../../../foundation/assets';
import { ButtonDefault, ButtonSuccess } from '../../../foundation/components/Button';
import { Text } from '../../../foundation/components/Text';
import { ConfigController } from '../../../foundation/config/ConfigController';
import { PLAYER_WIN_STATUS } from '../../../foundation/constants/postGame';
import { SIZES } from '../../../foundation/constants/style';
import { sdkLocale } from '../../../foundation/locale/sdkLocale';
import { UNICODE_SYMBOLS } from '../../../foundation/locale/symbols';
import { THEME } from '../../../foundation/theme';
import { useCurrentTable, useCurrentUiTable } from '../../../store/hooks';
import {
  type EventDetails,
  getUpsellOptionsShown,
  recordMixpanelEvent,
} from '../../analytics/gameplayAnalytics';
import { useRecordOnce } from '../../analytics/useRecordOnce';
import { goToNextTable } from '../../modals/leaving/nextTable';
import { playAnother } from './playAnother';
import { type UpsellOffer, useIsUpsellVisible, useUpsellOffer } from './useUpsellOffer';

/** Offers whoever has finished a game the next one. */
export function Upsell() {
  const isVisible = useIsUpsellVisible();
  const offer = useUpsellOffer();
  return isVisible && offer ? (
    <>
      <Offer {...offer} />
      <HastyTapShield pays />
    </>
  ) : null;
}

function Offer(offer: UpsellOffer) {
  const { shortName, same, next } = offer;
  const hasWon = useCurrentUiTable((ui) => ui.playerWinStatus === PLAYER_WIN_STATUS.won);
  const { playAgain, playNext, decline } = useAnswers(offer, hasWon);
  return (
    <View style={styles.row}>
      <Title hasWon={hasWon} />
      {hasWon && next ? (
        <>
          <ButtonDefault
            size="lg"
            renderTitle={() => <Stake value={same.value} name={shortName} />}
            onPress={playAgain}
          />
          <ButtonSuccess
            size="lg"
            renderTitle={() => <Stake value={next.value} name={shortName} isBright />}
            onPress={playNext}
          />
        </>
      ) : (
        <>
          <ButtonDefault size="lg" title="NO" onPress={decline} />
          <ButtonSuccess
            size="lg"
            renderTitle={() => <Stake value={same.value} name={shortName} isBright />}
            onPress={playAgain}
          />
        </>
      )}
    </View>
  );
}

/** What the player can answer. The analytics hear of the offer and of each answer. */
function useAnswers({ shortName, same, next }: UpsellOffer, hasWon: boolean) {
  const { value } = same;
  const maxPlayers = useCurrentTable((table) => table.common.maxPlayers);
  const upsellOptionsShown = getUpsellOptionsShown(hasWon, next, value, shortName);
  useRecordOnce(true, 'UpsellOnScoreCardShown', () => ({ upsellOptionsShown }));
  const record = (answer: EventDetails) =>
    recordMixpanelEvent('UpsellOnScorecardClicked', { upsellOptionsShown, ...answer });

  const choose = (option: 'playAgain' | 'playNext', { variantId }: { variantId: number }) => {
    const gameDetails = `${maxPlayers} ${shortName} ${value}`;
    recordEvent(sdkAnalyticsEvents.Upsell, { action: ACTIONS[option], gameDetails });
    playAnother(variantId);
    record({
      upsellTextShown: `${value} ${shortName}`,
      selectedEntryFee: value,
      upsellOptionSelected: VALUES[option],
      choiseClassification: option === 'playNext' ? VALUES.higher : VALUES.same,
    });
  };
  return {
    playAgain: () => choose('playAgain', same),
    playNext: () => choose('playNext', next ?? same),
    decline() {
      record({
        upsellTextShown: VALUES.no,
        upsellOptionSelected: VALUES.no,
        choiseClassification: VALUES.na,
      });
      goToNextTable();
    },
  };
}

function Title({ hasWon }: { hasWon: boolean }) {
  const isExpired = useCurrentUiTable((ui) => ui.isRematchRequestExpired);
  const hadOffer = useCurrentTable(
    (table) => table.common.rematchResponse.rematchStatus === REMATCH_STATUS.enable,
  );
  const prefix = hadOffer && !isExpired ? 'RematchRejected' : '';
  return (
    <Text numberOfLines={2} style={styles.title}>
      {sdkLocale.get(`Gameplay.Upsell.${prefix}${hasWon ? 'PlayNext' : 'PlayAgain'}`)}
    </Text>
  );
}

interface StakeProps {
  value: number;
  name: string;
  isBright?: boolean;
}

function Stake({ value, name, isBright }: StakeProps) {
  const isCashApp = ConfigController.isCashApp();
  return (
    <View style={styles.stake}>
      {!isCashApp && <Image source={GamePlayImages.DezuvOved} style={styles.coin} />}
      <Text weight="bold" style={[styles.stakeText, isBright && { color: THEME.text.success }]}>
        {isCashApp && UNICODE_SYMBOLS.rupee}
        {value} {name}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: SIZES.s_8,
  },
  title: { flex: 1, color: '#ffffff', fontSize: SIZES.s_12, textAlign: 'right' },
  stake: { flexDirection: 'row', alignItems: 'center' },
  coin: { width: SIZES.s_12, height: SIZES.s_12, marginRight: SIZES.s_4 },
  stakeText: { fontSize: SIZES.s_12 },
});
