import { useEffect, useMemo, useState } from 'react';
import { GAMES_TAB_INDEXES } from '@/constants/lobby';
import { MIN_DAYS_TO_SHOW_RED_EXPIRY, TICKET_TYPE, TICKET_TYPE_HEADERS } from '@/constants/rewards';
import { TICKET_STATUS } from '@/constants/serverCodes';
import { openGamesTab } from '@/lobby/lobbyWays';
import { useResourceController } from '@/locale';
import { useAppDispatch, useAppSelector } from '@/store';
import { ButtonPrimary } from '@/ui/Button';
import { rewardImages } from '@/ui/images/rewardImages';
import { BottomSheet } from '@/ui/modals/BottomSheet';
import { COLORS } from '@/ui/theme';
import { noop } from '@/utils/callbacks';
import { getTimeDiff, modifyToFormat } from '@/utils/time';
import { getOldestTicketRewardDate, sortedTicketsArray } from '../rewardHistory';
import { getUserTickets } from '../rewardsApi';
import type { UserTicket } from '../rewardsRecords';
import { RewardGrid } from './RewardGrid';
import { type RewardDetailsItem, RewardModalContent } from './RewardModalContent';
import { RewardTile, TileLine } from './RewardTile';

const card = (name: string) => `TicketCard.${name}`;

const textKeys = {
  ticket: card('Title.Ticket'),
  active: card('Active'),
  used: card('Claimed'),
  missed: card('Missed'),
  played: card('TourneyPlayed'),
  youMissed: card('YouMissed'),
  expiresIn: card('ExpiresIn'),
  expiresOn: card('ExpiresOn'),
  expiredOn: card('ExpiredOn'),
  usedOn: card('UsedOn'),
  type: card('TicketType'),
  tournament: card('TournamentName'),
  prize: card('TournamentPrize'),
  view: card('ViewTournament'),
  none: 'Rewards.Text.ZeroTicketstext',
} as const;

const { Active, Used, Missed } = TICKET_STATUS;

const states = {
  [Active]: { name: 'active', color: COLORS.warning2, moment: 'expiresOn' },
  [Used]: { name: 'used', color: COLORS.success4, moment: 'usedOn' },
  [Missed]: { name: 'missed', color: COLORS.accent2, moment: 'expiredOn' },
} as const;

type Status = keyof typeof states;

/** Every tournament ticket of the player. */
export function AllTickets() {
  const texts = useResourceController(textKeys);
  const dispatch = useAppDispatch();
  const { userTicketsData, userTicketsLoading } = useAppSelector(
    (state) => state.userTicketsReducer,
  );
  const { tickets } = userTicketsData;
  const [opened, setOpened] = useState<RewardDetailsItem & { isActive: boolean }>();
  const [isOpen, setIsOpen] = useState(false);
  useEffect(() => void dispatch(getUserTickets()).catch(noop), [dispatch]);
  const cells = useMemo(() => sortedTicketsArray(tickets), [tickets]);

  const open = (ticket: UserTicket, status: number) => {
    const { name, color, moment } = states[status as Status];
    const isActive = status === Active;
    setOpened({
      type: texts.ticket,
      amount: ticket.ticketCode,
      isTicket: true,
      isActive,
      rewardState: { color, value: texts[name] },
      cardData: [
        {
          leftHeader: texts[moment],
          leftValue: modifyToFormat((status === Used && ticket.usedDate) || ticket.expiryDate),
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
          rightValue: ticket.tournamentPrize,
        },
      ],
      ticketDescription: isActive ? ticket.ticketDescription : undefined,
    });
    setIsOpen(true);
  };
  const close = () => setIsOpen(false);
  const viewTournaments = () => {
    close();
    openGamesTab(GAMES_TAB_INDEXES.tournament);
  };

  const stateLine = ({ expiryDate }: UserTicket, status: number) => {
    if (status === Used) return <TileLine text={texts.played} />;
    if (status === Missed) return <TileLine text={texts.youMissed} />;
    const { title, diffDays = 0 } = getTimeDiff('current', expiryDate);
    return (
      <TileLine
        isUrgent={diffDays <= MIN_DAYS_TO_SHOW_RED_EXPIRY}
        text={`${texts.expiresIn} ${title}`}
      />
    );
  };
  return (
    <>
      <RewardGrid
        cells={cells}
        isLoading={userTicketsLoading}
        since={getOldestTicketRewardDate(tickets)}
        none={{ picture: rewardImages.zeroTickets, text: texts.none }}
        drawTile={(ticket, status) => (
          <RewardTile
            amount={ticket.ticketCode}
            isClaimed={status === Used}
            isMissed={status === Missed}
            onPress={() => open(ticket, status)}
          >
            <TileLine text={ticket.tournamentName} />
            {stateLine(ticket, status)}
          </RewardTile>
        )}
      />
      <BottomSheet
        isVisible={isOpen}
        handleClose={close}
        actions={
          opened?.isActive
            ? () => <ButtonPrimary size="xlg" title={texts.view} onPress={viewTournaments} />
            : undefined
        }
      >
        {opened ? <RewardModalContent item={opened} /> : null}
      </BottomSheet>
    </>
  );
}
