/** Phones and browsers send about so many requests to one host at once, and let the others wait. */
const AT_ONCE = 5;

/** For each host what is to be answered, in the order in which it was sent. */
const lines = new Map<string, (() => void)[]>();

interface Place {
  /** Comes when nothing that was sent before holds the request up any longer. */
  turn: Promise<void>;
  /** After a silence nobody behind waits for a turn any more: the host may be gone. */
  leave(wasSilent: boolean): void;
}

export function lineUp(host: string): Place {
  const line = lines.get(host) ?? [];
  lines.set(host, line);
  let begin = () => {};
  const turn = new Promise<void>((resolve) => {
    begin = resolve;
  });
  line.push(begin);
  if (line.length <= AT_ONCE) begin();
  return {
    turn,
    leave(wasSilent) {
      line.splice(line.indexOf(begin), 1);
      for (const next of wasSilent ? line : line.slice(0, AT_ONCE)) next();
    },
  };
}
