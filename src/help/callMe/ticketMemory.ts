import { UserInfo } from '@/core/identity/UserInfo';
import { generateNanoId } from '@/platform/random/generateNanoId';

export interface Ticket {
  /** Its name for the server, which files it once, however often it comes because an answer was lost. */
  requestId: string;
  hasArrived: boolean;
  /** For a player who knows that it has arrived: whoever comes back later has something new to tell. */
  forget: () => void;
}

const tickets = new Map<string, Ticket>();

/** The ticket that says this: the one before for a player who left its form without hearing of its end. */
export function ticketOf(fields: object, files: readonly { name: string }[]): Ticket {
  const names = files.map(({ name }) => name);
  const content = JSON.stringify([UserInfo.getInstance().getUserId(), fields, names]);
  const ticket = tickets.get(content) ?? {
    requestId: generateNanoId(),
    hasArrived: false,
    forget: () => void tickets.delete(content),
  };
  tickets.set(content, ticket);
  return ticket;
}
