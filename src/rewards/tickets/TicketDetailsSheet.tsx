/*
 * Shows one ticket in a bottom sheet: its code, state, date, type and tournament. The status picks
 * a row of the states table, which supplies the colour, the icon and the keys of the texts.
 * Visibility is the parent's: the sheet asks to be closed through handleClose and keeps drawing
 * the ticket it is given. An active ticket also gets its description and a button that leads to
 * the tournaments.
 */
import { TICKET_TYPE, TICKET_TYPE_HEADERS } from '@/constants/rewards';
import { TICKET_STATUS } from '@/constants/serverCodes';
import { openTournaments } from '@/lobby/lobbyWays';
import { useResourceController } from '@/locale';
import { ButtonPrimary } from '@/ui/Button';
import { BottomSheet } from '@/ui/modals/BottomSheet';
import { COLORS } from '@/ui/theme';
import { modifyToFormat } from '@/utils/time';
import { RewardModalContent } from '../history/RewardModalContent';
import type { UserTicket } from '../rewardsRecords';

const card = (name: string) => `TicketCard.${name}`;

const textKeys = {
  ticket: card('Title.Ticket'),
  active: card('Active'),
  used: card('Claimed'),
  missed: card('Missed'),
  expiresOn: card('ExpiresOn'),
  expiredOn: card('ExpiredOn'),
  usedOn: card('UsedOn'),
  type: card('TicketType'),
  tournament: card('TournamentName'),
  prize: card('TournamentPrize'),
  view: card('ViewTournament'),
  rupee: 'Global.Rupee',
  coin: 'Global.DuverAredu',
  okay: 'Rewards.Text.Okay',
} as const;

const { Active, Used, Missed } = TICKET_STATUS;

/**
 * Both name and moment are keys of textKeys, so a new state needs its texts there. An active
 * ticket, for example, takes the label of expiresOn for its date.
 */
const states = {
  [Active]: { name: 'active', color: COLORS.warning2, icon: 'YellowTick', moment: 'expiresOn' },
  [Used]: { name: 'used', color: COLORS.success4, icon: 'GreenTick', moment: 'usedOn' },
  [Missed]: { name: 'missed', color: COLORS.accent2, icon: 'Alert', moment: 'expiredOn' },
} as const;

export type TicketState = keyof typeof states;

interface TicketDetailsSheetProps {
  /** Stays while the sheet closes; nothing before the first one was opened. */
  ticket?: UserTicket;
  /**
   * Passed beside the ticket and not worked out from it, so the caller has to keep the two in
   * step.
   */
  status: TicketState;
  isVisible: boolean;
  handleClose: () => void;
  /** Runs when the player goes on to the tournaments. */
  onView?: () => void;
}

/** What there is to know about one ticket, and the way to where it can be used. */
export function TicketDetailsSheet({
  ticket,
  status,
  isVisible,
  handleClose,
  onView,
}: TicketDetailsSheetProps) {
  const texts = useResourceController(textKeys);
  const { name, color, icon, moment } = states[status];
  const isActive = status === Active;
  // The parent's own step runs first, then the sheet is told to close, and the tournaments open
  // last.
  const viewTournaments = () => {
    onView?.();
    handleClose();
    openTournaments();
  };
  // A used ticket shows the date of its use, or the expiry date if that is absent; the other
  // states show the expiry date. A type other than Cash is labelled as a tournament ticket.
  // Without a ticket the sheet stays mounted but empty, so it can still open and close.
  return (
    <BottomSheet
      isVisible={isVisible}
      handleClose={handleClose}
      closeBtnText={texts.okay}
      actions={
        isActive
          ? () => <ButtonPrimary size="xlg" title={texts.view} onPress={viewTournaments} />
          : undefined
      }
    >
      {ticket ? (
        <RewardModalContent
          item={{
            type: texts.ticket,
            amount: ticket.ticketCode,
            isTicket: true,
            rewardState: { color, icon, value: texts[name] },
            cardData: [
              {
                leftHeader: texts[moment],
                leftValue: modifyToFormat(
                  (status === Used && ticket.usedDate) || ticket.expiryDate,
                ),
                rightHeader: texts.type,
                rightValue:
                  ticket.type === TICKET_TYPE.Cash
                    ? TICKET_TYPE_HEADERS.Cash
                    : TICKET_TYPE_HEADERS.Tournament,
              },
              {
                leftHeader: texts.tournament,
                leftValue: ticket.tournamentName,
                rightHeader: ticket.tournamentPrize ? texts.prize : undefined,
                rightValue: `${texts.rupee}${ticket.tournamentPrize} ${texts.coin}`.trim(),
              },
            ],
            ticketDescription: isActive ? ticket.ticketDescription : undefined,
          }}
        />
      ) : null}
    </BottomSheet>
  );
}
