import { day, hour, minute } from '../world/clock';
import { dateOf, type Hours, hoursOn } from '../world/days';

/** What players join: a stretch of the day with one board after another. */
export interface Group {
  id: number;
  name: string;
  opensAt: number;
  endsAt: number;
  /** How much of the full prizes its boards pay. */
  prizeShare: number;
}

export interface Board {
  id: number;
  group: Group;
  startsAt: number;
  endsAt: number;
  /** Until when its prizes can be claimed. */
  claimUntil: number;
}

interface Plan extends Pick<Group, 'name' | 'prizeShare'> {
  hours: Hours;
}

const plans: readonly Plan[] = [
  { name: 'Rummy Rush', hours: { from: 12, lasts: 12, claim: 0 }, prizeShare: 1 },
  { name: 'Night Owls', hours: { from: 0.5, lasts: 11, claim: 0 }, prizeShare: 0.2 },
];

const boardLasts = 30 * minute;
const claimLasts = hour;
const rememberedFor = day;

/** The group that is open at a moment, or else the next one. */
function groupAt(moment: number): Group {
  const groups = plans.map(({ hours, ...plan }, index) => {
    const date = dateOf(moment, hours);
    const { opensAt, endsAt } = hoursOn(date, hours);
    return { ...plan, id: date * 10 + index, opensAt, endsAt };
  });
  return groups.reduce((first, other) => (other.opensAt < first.opensAt ? other : first));
}

/** The board that runs at a moment, or else the next one. */
export function boardAt(moment: number): Board {
  const group = groupAt(moment);
  const id = Math.floor(Math.max(moment, group.opensAt) / boardLasts);
  const endsAt = (id + 1) * boardLasts;
  return { id, group, startsAt: id * boardLasts, endsAt, claimUntil: endsAt + claimLasts };
}

export function findBoard(id: number): Board | undefined {
  const board = boardAt(id * boardLasts);
  return board.id === id ? board : undefined;
}

/** The boards that ended within a day, the oldest first. */
export function endedBoards(now: number): Board[] {
  const current = boardAt(now).id;
  const boards: Board[] = [];
  for (let id = Math.ceil((now - rememberedFor) / boardLasts); id < current; id++) {
    const board = findBoard(id);
    if (board && board.endsAt <= now) boards.push(board);
  }
  return boards;
}
