/** What a tester makes go wrong. */
interface Fault {
  /** The path as the app asks for it; a "*" at the end stands for any rest. */
  path: string;
  /** How many requests it meets; without a number it stays until the faults are cleared. */
  times?: number;
  delayMs?: number;
  /** Answers with this HTTP status. */
  status?: number;
  /** Refuses as the server would, with this code and message. */
  code?: string;
  message?: string;
  /** Breaks the line without an answer. */
  drop?: boolean;
  /** Does what was asked for, then breaks the line in place of the answer. */
  loseAnswer?: boolean;
  /** Does at once what was asked for, and answers so much later. */
  holdMs?: number;
}

export function createFaults() {
  let faults: Fault[] = [];

  return {
    add: (fault: Fault) => {
      faults.push({ ...fault });
    },
    clear: () => {
      faults = [];
    },
    all: (): readonly Fault[] => faults,

    /** The fault that meets this request, if any. */
    next(path: string): Fault | undefined {
      const fault = faults.find((each) => matches(each.path, path));
      if (fault?.times !== undefined && --fault.times <= 0) {
        faults = faults.filter((each) => each !== fault);
      }
      return fault;
    },
  };
}

const matches = (pattern: string, path: string): boolean =>
  pattern.endsWith('*') ? path.startsWith(pattern.slice(0, -1)) : path === pattern;
