import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { isPool, VARIANT_TYPE } from '../../engine/protocol/enums';
import { ConfigController } from '../../foundation/config/ConfigController';
import { useCurrentTable, useCurrentTableId, useIsPrivate } from '../../store/hooks';
import { Upsell } from '../results/upsell/Upsell';
import { mayRebuy } from '../stages';
import { CashBuyIn } from './CashBuyIn';
import { PostGameConfirmation } from './PostGameConfirmation';
import { RejoinControl } from './RejoinControl';
import { RematchControl } from './RematchControl';
import { SplitControl } from './SplitControl';

const variantsWithoutUpsell: readonly number[] = [VARIANT_TYPE.Points, VARIANT_TYPE.Tournament];

/** What can be decided while the results are up. Each control knows by itself when it has a say. */
export function PostGameArea() {
  const tableId = useCurrentTableId();
  const variantType = useCurrentTable((table) => table.common.variantType);
  const isSplitOffered = useCurrentTable((table) => !!table.common.askSplit);
  const isPracticeGame = useCurrentTable((table) => table.common.isPracticeGame);
  const isPrivate = useIsPrivate();
  const isTieBreaker = useCurrentTable((table) => table.settlement.showTieBreaker);
  const [features] = useState(
    () => ConfigController.getGamePlayConfig().gamePlayFeaturesEnablementConfig,
  );
  const isUpsellDue =
    !variantsWithoutUpsell.includes(variantType) && !isTieBreaker && !isPrivate && !isPracticeGame;
  return (
    <View key={tableId} style={styles.area}>
      {features.rematch?.isEnabled && <RematchControl tableId={tableId} />}
      {isPool(variantType) && isSplitOffered && features.split?.isEnabled && (
        <SplitControl tableId={tableId} />
      )}
      {mayRebuy({ isPracticeGame }) && <CashBuyIn tableId={tableId} />}
      {features.rejoin?.isEnabled && variantType !== VARIANT_TYPE.Tournament && (
        <RejoinControl tableId={tableId} />
      )}
      {isTieBreaker && (
        <PostGameConfirmation kind="message" message="Your tie breaker will start soon" />
      )}
      {isUpsellDue && <Upsell />}
    </View>
  );
}

const styles = StyleSheet.create({
  area: {
    flex: 5,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    // As high as the bar, for the buttons can be touched a little above and below themselves.
    alignSelf: 'stretch',
  },
});
