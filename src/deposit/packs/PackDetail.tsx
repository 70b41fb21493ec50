/*
 * Lists what the selected pack gives, as a column of rows from the selected amount down to the
 * total. MoneyRows and TicketRows send their help texts up through one explain callback, so
 * PackDetail needs a single help state and a single bottom sheet. OfferEnd puts a countdown on top
 * when there is an end time, and asks for the promotions again when it runs out. The figures come
 * from the pack as they are; nothing is added up here.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { TICKET_TYPE, TICKET_TYPE_MAP } from '@/constants/rewards';
import { tellCleverTap } from '@/core/analytics';
import { ANALYTIC_EVENTS, ANALYTIC_EVENTS_ACTIONS } from '@/core/analytics/events';
import { getPromotionsFromTovrin } from '@/lobby/promotionsApi';
import { useResourceController } from '@/locale';
import { Gradient } from '@/platform/gradient';
import { useAppDispatch } from '@/store';
import { useIsTestUser } from '@/store/useIsTestUser';
import { CountdownDisplay } from '@/ui/CountdownDisplay';
import { appImages, LobbyImages } from '@/ui/images/appImages';
import { depositImages } from '@/ui/images/depositImages';
import { TournamentIcons } from '@/ui/images/gameImages';
import { BottomSheet } from '@/ui/modals/BottomSheet';
import { COLORS, SIZES } from '@/ui/theme';
import { useIsEventLive } from '@/wow/eventState';
import type { AddCashPack, PackTicket } from '../depositRecords';
import { AddCashContextualHelp, type HelpDetails, TicketHelp } from './AddCashContextualHelp';
import { BenefitRow } from './BenefitRow';

/**
 * Completes a key: text('BonusText') gives 'AddCash.PackSelection.BonusText'.
 */
const text = (name: string) => `AddCash.PackSelection.${name}`;

const textKeys = {
  offerEnds: 'Promotions.Banner.TypeEight.TimerText',
  selected: text('SelectedAmountText'),
  scratchCard: text('ScratchCard'),
  total: text('TotalRewards'),
  aboutTickets: text('WhatIsTickets'),
} as const;
/**
 * This map and the next one have the same property names, so MoneyRows can swap them and read
 * texts.cash or texts.bonus without asking which one it has. A property added to one is needed in
 * the other too.
 */
const bonusTextKeys = {
  cash: text('ExtraCashText'),
  aboutCash: text('WhatIsExtraCashText'),
  cashHelp: text('WhatIsExtraCashContent'),
  bonus: text('BonusText'),
  aboutBonus: text('WhatIsBonusText'),
  bonusHelp: text('WhatIsBonusContent'),
} as const;
const ruvaRozoTextKeys = {
  cash: text('RaraZaraText'),
  aboutCash: text('WhatIsRaraZaraText'),
  cashHelp: text('WhatIsRaraZaraContent'),
  bonus: text('RuvaRozoText'),
  aboutBonus: text('HowRuvaRozoWorks'),
  bonusHelp: text('HowRuvaRozoWorksContent'),
} as const;

const { extraCashHelp, bonusHelp } = ANALYTIC_EVENTS_ACTIONS.CleverTap;

/**
 * The count appears only for more than one ticket: three with the code 'Evening Cup' become '3
 * Evening Cup Tournament', a single one 'Evening Cup Tournament'. The last word can be fixed
 * because TicketRows lets only tournament tickets through.
 */
const nameOfTicket = ({ numOfTickets, code }: PackTicket) =>
  `${numOfTickets > 1 ? `${numOfTickets} ` : ''}${code} ${TICKET_TYPE_MAP[TICKET_TYPE.Tournament]}`;

/**
 * How a row asks for its explanation: the action goes to analytics, the details fill the bottom
 * sheet.
 */
type Explain = (action: string, details: HelpDetails) => void;

interface PackDetailProps {
  pack: AddCashPack;
  /** No pack of the row has extra cash. */
  hideIc: boolean;
  /** When the day's offer runs out, if the player is to see that. */
  offerEndsAt?: number;
}

/** All that the selected pack gives, with an explanation of each benefit. */
export function PackDetail({ pack, hideIc, offerEndsAt }: PackDetailProps) {
  const texts = useResourceController(textKeys);
  // Kept apart from the visibility flag, so closing the sheet leaves its content in place until
  // another row asks for help.
  const [help, setHelp] = useState<HelpDetails>({ title: '' });
  const [isHelpVisible, setIsHelpVisible] = useState(false);
  // Sets the details together with the flag, so the sheet opens with the text of the row that was
  // pressed and not with the one before.
  const explain: Explain = (action, details) => {
    setHelp(details);
    setIsHelpVisible(true);
    tellCleverTap(ANALYTIC_EVENTS.CleverTap.ADDCASH, { action });
  };
  // Missing values and zeros are treated alike further down. A pack of 500 without a worth shows a
  // total of 500, and a daily reward of 0 draws no row, although the reward object itself is
  // there.
  const { amount, worth, dailyReward, scratchCard } = pack;
  return (
    <Gradient colors={CARD} style={styles.card}>
      {offerEndsAt ? <OfferEnd at={offerEndsAt} title={texts.offerEnds} /> : null}
      <BenefitRow title={texts.selected} amount={amount} isBold />
      <MoneyRows pack={pack} hideIc={hideIc} explain={explain} />
      <TicketRows tickets={pack.ticketList} about={texts.aboutTickets} explain={explain} />
      {dailyReward?.rewardAmount ? (
        <BenefitRow
          icon={depositImages.unlockDailyRewardPack}
          title={dailyReward.rewardTitle}
          amount={dailyReward.rewardAmount}
        />
      ) : null}
      {scratchCard ? (
        <BenefitRow
          icon={appImages.scratchCardReward}
          title={texts.scratchCard}
          amount={scratchCard}
        />
      ) : null}
      <BenefitRow title={texts.total} amount={worth || amount} isBold style={styles.total} />
      <BottomSheet isVisible={isHelpVisible} handleClose={() => setIsHelpVisible(false)}>
        <AddCashContextualHelp details={help} />
      </BottomSheet>
    </Gradient>
  );
}

/**
 * The countdown is passed as a child of the row, in place of an amount. At its end it only starts
 * the request; nobody here waits for the answer, so any change has to arrive through the store or
 * new props.
 */
function OfferEnd({ at, title }: { at: number; title: string }) {
  const dispatch = useAppDispatch();
  return (
    <BenefitRow
      icon={depositImages.hourGlassPartial}
      title={title}
      color={COLORS.support3}
      style={styles.urgency}
    >
      <CountdownDisplay
        end={at}
        labels="letters"
        onEnd={() => void dispatch(getPromotionsFromTovrin())}
        style={styles.countdown}
        weight="bold"
      />
    </BenefitRow>
  );
}

interface MoneyRowsProps extends Pick<PackDetailProps, 'pack' | 'hideIc'> {
  explain: Explain;
}

/** Extra cash and bonus, which have other names for test users. */
function MoneyRows({ pack, hideIc, explain }: MoneyRowsProps) {
  // One flag picks both the text keys and the icons, which keeps the name and the picture of a
  // benefit in step.
  const isTestUser = useIsTestUser();
  const isWowLive = useIsEventLive();
  const texts = useResourceController(isTestUser ? ruvaRozoTextKeys : bonusTextKeys);
  // Extra cash is hidden for the whole row of packs through hideIc, the bonus for a single pack
  // through hideBonus. A row that stays shows a missing amount as 0, so a pack without extra cash
  // says so plainly when its neighbour has some.
  return (
    <>
      {hideIc ? null : (
        <BenefitRow
          icon={isTestUser ? LobbyImages.raraZara : LobbyImages.coins}
          title={texts.cash}
          amount={pack.instantCash || 0}
          hasWowMark={isWowLive}
          onHelp={() => explain(extraCashHelp, { title: texts.aboutCash, content: texts.cashHelp })}
        />
      )}
      {pack.hideBonus ? null : (
        <BenefitRow
          icon={isTestUser ? LobbyImages.ruvaRozo : LobbyImages.bonus}
          title={texts.bonus}
          amount={pack.bonus || 0}
          hasWowMark={isWowLive}
          onHelp={() => explain(bonusHelp, { title: texts.aboutBonus, content: texts.bonusHelp })}
        />
      )}
    </>
  );
}

interface TicketRowsProps {
  /**
   * May be left out, in which case TicketRows takes an empty list and draws nothing.
   */
  tickets?: readonly PackTicket[];
  about: string;
  explain: Explain;
}

function TicketRows({ tickets = [], about, explain }: TicketRowsProps) {
  const [first] = tickets;
  const component = () => first && <TicketHelp ticket={first} />;
  // A ticket needs both the tournament type and a worth other than zero to get a row. The code
  // serves as the React key, so the tickets drawn for one pack must have different codes.
  return tickets
    .filter(({ type, ticketWorth }) => type === TICKET_TYPE.Tournament && ticketWorth)
    .map((ticket) => (
      <BenefitRow
        key={ticket.code}
        icon={TournamentIcons.tournamentTicketIcon}
        title={nameOfTicket(ticket)}
        amount={ticket.ticketWorth}
        onHelp={() => explain(extraCashHelp, { title: about, component })}
      />
    ));
}

const CARD = [COLORS.whiteAccentWithOpacity15, COLORS.whiteAccentWithOpacityPt4];

/**
 * The countdown row and the total have backgrounds of their own, which would cover the round
 * corners of the card if its overflow were not hidden.
 */
const styles = StyleSheet.create({
  card: {
    borderWidth: SIZES.s_1,
    borderColor: COLORS.secondary2,
    borderRadius: SIZES.s_12,
    overflow: 'hidden',
  },
  urgency: { backgroundColor: COLORS.warning4 },
  countdown: { color: COLORS.support3, fontSize: SIZES.s_13 },
  total: {
    minHeight: SIZES.s_36,
    backgroundColor: COLORS.whiteAccentWithOpacity10,
  },
});
