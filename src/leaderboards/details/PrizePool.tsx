/*
 * Shows what a board pays without regard to its players: a podium filled from the prize bands
 * alone, then a table with a row for each band.
 */
import { useResourceController } from '@/locale';
import { PrizeStructure } from '@/ui/PrizeStructure';
import { Table } from '@/ui/Table';
import type { LbPrizeRange } from '../leaderboardsRecords';
import { getPrizeList, getRankAndPrizes } from '../rules/prizes';
import { rankAndPrizeColumns } from '../rules/rankTable';
import { Heading, Page, Paragraph } from './explanation';

const textKeys = {
  title: 'GameplayLB.Text.LeaderboardPrizePool',
  details: 'GameplayLB.Text.LeaderboardPrizePoolDetails',
} as const;

/** What each rank wins. */
export function PrizePool({ bands }: { bands: readonly LbPrizeRange[] | undefined }) {
  const texts = useResourceController(textKeys);
  // Missing bands leave out both podium and table. An empty list still draws the podium, with an
  // amount of 0 at each place, but no table.
  return (
    <Page>
      <Heading>{texts.title}</Heading>
      <Paragraph>{texts.details}</Paragraph>
      {bands ? <PrizeStructure prizeList={getPrizeList(undefined, bands)} rank={1} /> : null}
      {bands?.length ? (
        <Table
          columns={rankAndPrizeColumns}
          listItems={getRankAndPrizes(bands)}
          tableTheme="dark"
        />
      ) : null}
    </Page>
  );
}
