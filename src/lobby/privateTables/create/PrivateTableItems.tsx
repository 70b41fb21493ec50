/*
 * Makes a row for each variant of a private game, with a button that either opens a table or leads
 * to the packs. The stake worked out for a variant supplies the shown value, the facts and the
 * amount held against the balance. Lists for cash and for chips share this code and differ in list
 * id, badge, currency and whether the balance counts.
 */
import {
  factsOf,
  getNormalisedGameType,
  isPoints,
  type PrivateGameListEntry,
  privateStakeOf,
} from '@gameplay-sdk';
import { LOBBY_TEXT_CONSTANTS, REAL_TO_PRACTICE_ADD_FACTOR } from '@/constants/lobby';
import { useResourceController } from '@/locale';
import { isInRupees } from '@/utils/currency';
import { GameRow } from '../../games/GameRow';
import { missingFor } from '../../games/shortfall';
import { useBalanceToPlay } from '../../useBalanceToPlay';
import { useOpenPacks } from '../../useOpenPacks';
import { RenderPrivateTableBadge } from './RenderPrivateTableBadge';
import { useCreateTable } from './useCreateTable';

const textKeys = {
  pointValue: 'LobbyScreen.Text.PointValue',
  entryFee: 'LobbyScreen.Text.EntryFee',
  max: 'Global.Max',
  players: 'Global.Players',
  deals: 'Global.Deals',
  buyIn: 'LobbyScreen.Text.BuyIn',
} as const;

const practiceBadge = { badgeType: 'Success', badgeText: 'Practice' };

interface PrivateTableItemsProps {
  game: PrivateGameListEntry;
  /** The list of the same game for cash. */
  listId: number;
  isPractice?: boolean;
}

/** The private tables of one kind of rummy that a player can open, for chips or for money. */
export function PrivateTableItems({ game, listId, isPractice = false }: PrivateTableItemsProps) {
  const texts = useResourceController(textKeys);
  const balance = useBalanceToPlay();
  const openPacks = useOpenPacks();
  // Tables for chips are opened under a shifted list id, while the game type below is still
  // derived from the cash id.
  const ownListId = isPractice ? listId + REAL_TO_PRACTICE_ADD_FACTOR : listId;
  // The hook is called once for the whole list and takes the variant at the press, because hooks
  // can't be called inside the map.
  const create = useCreateTable(ownListId, isPractice);
  const gameType = getNormalisedGameType(listId);

  return game.variants.map((variant) => {
    const { variantId, maxPlayers } = variant;
    const stake = privateStakeOf(variant, gameType);
    // A balance equal to the need is enough: with 100 needed, 100 opens a table and 60 leads to
    // the packs. Chips skip the comparison.
    const isOpen = isPractice || stake.needed <= balance;
    // The practice badge replaces whatever badge the variant brings along.
    const badge = isPractice ? practiceBadge : variant.badge;
    return (
      <GameRow
        key={variantId}
        game={game.displayName}
        caption={isPoints(gameType) ? texts.pointValue : texts.entryFee}
        value={stake.value}
        isPractice={isPractice}
        badge={badge ? <RenderPrivateTableBadge badgeDetails={badge} /> : null}
        wayIn={
          isOpen
            ? {
                title: LOBBY_TEXT_CONSTANTS.CreateTableText,
                isOpen,
                onPress: () => create(variantId),
              }
            : {
                title: LOBBY_TEXT_CONSTANTS.AddCashButtonText,
                isOpen,
                onPress: () => openPacks(missingFor(stake, balance)),
              }
        }
        facts={factsOf(
          {
            stake,
            gameType,
            players: `${maxPlayers}`,
            isInRupees: isInRupees(isPractice),
            isFree: false,
          },
          { ...texts, players: `${texts.max} ${texts.players}` },
        )}
      />
    );
  });
}
