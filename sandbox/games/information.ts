/*
 * Turns a table's variant into the labelled texts that explain its rules, with two facts about its
 * speed beside them. Limits and times come from `rulesOf` and the stake from `inWords`.
 * Conditional spreads decide which labels appear: a false condition spreads nothing, so the key is
 * absent rather than empty.
 */
import type { Flavour } from '../../scripts/options';
import type { TableInformation } from '../world/gameServers';
import { inWords } from '../world/variants';
import { speedOf } from './table/records';
import { feePercent, rulesOf } from './table/rules';
import type { Table } from './table/table';

const names = {
  points: 'Points Rummy',
  pool61: '61 Pool',
  pool101: '101 Pool',
  pool201: '201 Pool',
  deals: 'Deals',
};

/**
 * Takes milliseconds: 30000 gives "30 seconds" and 1500 gives "1.5 seconds".
 */
const seconds = (ms: number) => `${ms / 1000} seconds`;

export const describeTable = (table: Table, flavour: Flavour, code?: string): TableInformation => ({
  generalRules: describeRules(table, flavour, code),
  isTurbo: table.variant.isRapid,
  speedVariant: speedOf(table),
});

function describeRules(
  { variant }: Table,
  flavour: Flavour,
  code?: string,
): Record<string, string> {
  // At a tournament table the name and round replace the stake, and the house share is left out.
  const { tournament } = variant;
  const { firstDrop, laterDrop, limit, times, canDrop } = rulesOf(variant);
  const stake = inWords(variant.currency, variant.stake, flavour);
  return {
    'Game type': names[variant.game],
    ...(code !== undefined && { 'Table Code': code }),
    ...(tournament
      ? { Tournament: tournament.name, Round: `${tournament.round} of ${tournament.rounds}` }
      : { [variant.game === 'points' ? 'Point value' : 'Entry fee']: stake }),
    ...(variant.game === 'deals' && { Deals: String(variant.deals) }),
    Players: String(variant.players),
    ...(!tournament && { 'House share of a win': `${feePercent}%` }),
    ...(canDrop && { 'First drop': `${firstDrop} points`, 'Later drop': `${laterDrop} points` }),
    'Most points in a deal': String(limit),
    'Time for a turn': seconds(times.turn),
    'Extra time': times.extra > 0 ? seconds(times.extra) : 'None',
    'Time to declare': seconds(times.declare),
  };
}
