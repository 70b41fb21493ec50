/**
 * Types the explanations so that every reward kind must have a list of headed sections.
 */
export type RewardKind = 'Ticket' | 'RuvaRozo' | 'Bonus';

interface Section {
  heading: string;
  content: readonly string[];
}

export type Explanations = Readonly<Record<RewardKind, readonly Section[]>>;
