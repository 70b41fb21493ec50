export interface Join {
  /** False once the player has given it up: then it does and tells nothing more. */
  isWanted: () => boolean;
  /** The last moment to turn back. After a yes the seat is as good as taken. */
  askForSeat: () => boolean;
  /** Whether it was not too late for that. */
  giveUp: () => boolean;
  end: () => void;
}

let running: object | undefined;

/**
 * The app's only join, from the tap until its end: no second tap, wherever it comes from, pays for a
 * second seat. Gives nothing while another one runs.
 */
export function beginJoin(): Join | undefined {
  if (running) return undefined;
  const self = {};
  running = self;
  let isSeatAsked = false;

  const isWanted = () => running === self;
  const end = () => {
    if (isWanted()) running = undefined;
  };
  return {
    isWanted,
    askForSeat() {
      isSeatAsked = isWanted();
      return isSeatAsked;
    },
    giveUp() {
      if (isSeatAsked) return false;
      end();
      return true;
    },
    end,
  };
}
