/*
 * Works out the list of benefits that the rewards row shows, from the pack, the payment mode and a
 * bonus for securing a card. Offers and known reward records are remembered from the first render,
 * while balances and new records are read from the store at each render. The amounts therefore do
 * not depend on later offers, and expiry dates fill in once the matching records arrive.
 */
import { useState } from 'react';
import { TICKET_TYPE } from '@/constants/rewards';
import { readRemoteJson } from '@/core/remoteConfig';
import { lookUp } from '@/foundation/lookUp';
import { useResourceController } from '@/locale';
import { useAppSelector } from '@/store';
import { useIsTestUser } from '@/store/useIsTestUser';
import type { AddCashPack } from '../depositRecords';
import { getPaymentModePromotionReward } from '../paymentOffers';
import {
  type BenefitDetailsItem,
  benefitTextKeys,
  createDetails,
  type EarnedTicket,
} from './benefitDetails';
import type { PaidDeposit } from './paidDeposit';

/** One thing that a deposit has earned, as its tile shows it. */
export interface Benefit {
  key: string;
  label: string;
  details: BenefitDetailsItem;
}

function labelOfMode(mode: string): string {
  const labels = readRemoteJson('payment_mode_display_map');
  // A mode without a label of its own gets the default one, and an empty label if that is missing
  // too.
  return lookUp(labels, mode) ?? lookUp(labels, 'default') ?? '';
}

interface RewardRecord {
  id: number;
  promotionCode?: string;
}

/** What the player was given for this deposit. Its code may have been used before. */
function useNewRecord<Reward extends RewardRecord>(
  rewards: readonly Reward[],
  code: string,
): Reward | undefined {
  // The ids present at the first render mark the older rewards. With id 3 known then, a later list
  // of 3 and 9 yields 9, even if both have the same code. An empty code matches nothing.
  const [before] = useState(() => new Set(rewards.map(({ id }) => id)));
  return rewards.find(({ id, promotionCode }) => code && promotionCode === code && !before.has(id));
}

/** What the pack and the way to pay have earned. */
export function useBenefits(deposit: PaidDeposit, pack: AddCashPack | undefined): Benefit[] {
  const { amount, promotionCode, paymentMode } = deposit;
  const isTestUser = useIsTestUser();
  const texts = useResourceController(benefitTextKeys[isTestUser ? 'ruvaRozo' : 'bonus']);
  const summary = useAppSelector((state) => state.userSummaryReducer.userSummary);
  const { bonuses } = useAppSelector((state) => state.userBonusReducer.userBonusData);
  const { tickets } = useAppSelector((state) => state.userTicketsReducer.userTicketsData);
  const offers = useAppSelector(
    (state) => state.paymentReducer.paymentModeQuest.paymentModeQuestData.paymentModeData,
  );
  // The payment has used up its offer, which the next list of offers lacks.
  const [byMode] = useState(() => getPaymentModePromotionReward(amount, offers, paymentMode));

  const ticketRecord = useNewRecord(tickets, promotionCode);
  const bonusRecord = useNewRecord(bonuses, promotionCode);

  const details = createDetails(texts, isTestUser, summary);
  // These three helpers return a list of one or none, so the result below can spread them without
  // checks. A sum that is missing or zero gives no tile.
  const ticket = (key: string, label: string, given?: EarnedTicket) =>
    given ? [{ key, label, details: details.ticket(given) }] : [];
  const cash = (key: string, label: string, sum = 0) =>
    sum > 0 ? [{ key, label, details: details.cash(sum) }] : [];
  const bonus = (key: string, label: string, sum = 0, record?: object) =>
    sum > 0 ? [{ key, label, details: details.bonus(sum, record) }] : [];

  const packTicket = pack?.ticketList?.find(({ type }) => type === TICKET_TYPE.Tournament);
  // Outside the tokenization flow this is 0, and the bonus of the pack is used. A bonus for the
  // secured card takes the place of the pack bonus; the two are not shown together.
  const secured = deposit.isTokenizationFlow ? deposit.tokenizationBonusAmount : 0;
  const modeText = labelOfMode(paymentMode);
  // The order here is the order of the tiles. Each key occurs once and stays the same between
  // renders, which lets the row find the opened benefit again.
  return [
    ...ticket(
      'pack ticket',
      texts.ticket,
      packTicket && { ...packTicket, expiryDate: ticketRecord?.expiryDate },
    ),
    ...cash('pack cash', texts.cash, pack?.instantCash),
    ...(secured
      ? bonus('secured card', texts.bonus, secured, deposit.tokenizationUserBonus)
      : bonus('pack bonus', texts.bonus, pack?.bonus, bonusRecord)),
    ...ticket('mode ticket', modeText, byMode.ticket && { ...byMode.ticket, isByMode: true }),
    ...cash('mode cash', modeText, byMode.instantCash),
    ...bonus('mode bonus', modeText, byMode.bonus?.bonusBenefitAmount, byMode.bonus),
  ];
}
