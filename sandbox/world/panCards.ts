export interface PanCard {
  /** For those who read the list of specimens. */
  what: string;
  name: string;
  panNumber: string;
  /** "1990-01-31" */
  dob: string;
}

/** The sandbox reads no pictures: it knows these cards by the names of their files. */
export const panCards: Record<string, PanCard> = {
  'pan-asha': {
    what: "Asha's card",
    name: 'Asha Rao',
    panNumber: 'ABCPR1234F',
    dob: '1990-01-31',
  },
  'pan-ravi': {
    what: "Ravi's card",
    name: 'Ravi Iyer',
    panNumber: 'ABCPI5678K',
    dob: '1988-11-05',
  },
  'pan-business': {
    what: 'The card of a firm',
    name: 'Rao Traders',
    panNumber: 'ABCFR4321L',
    dob: '2001-04-01',
  },
  'pan-minor': {
    what: 'The card of a child',
    name: 'Meera Rao',
    panNumber: 'ABCPM2468N',
    dob: '2014-06-20',
  },
};

/** Browsers add a number to a name that they have saved before. */
export function cardIn(fileName: string): PanCard | undefined {
  const name = Object.keys(panCards).find((known) => fileName.toLowerCase().startsWith(known));
  return name === undefined ? undefined : panCards[name];
}

export const isPersonal = (panNumber: string): boolean => panNumber[3] === 'P';

export function isMinor(dob: string, now: number): boolean {
  const majority = new Date(dob);
  majority.setFullYear(majority.getFullYear() + 18);
  return majority.getTime() > now;
}
