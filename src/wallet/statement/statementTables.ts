/** Titles of account-statement items as the server sends them. */
export const statementGameTypes = {
  Points: 'Points Table',
  Pool: 'Pool Table',
  Deal: 'Deals Table',
  Tournaments: 'Tournament Game',
} as const;

/**
 * Its keys must match those of the mapping below, which gives a text constant for each filter.
 */
export const statementFilters = {
  ALL_TXN: 'All Transactions',
  GAME_TXN: 'Game Table Transactions',
  DEPOSIT_TXN: 'Deposit Transactions',
} as const;

/**
 * Not the words themselves, but the names of texts.
 */
export const statementFiltersTextConstantMapping = {
  ALL_TXN: 'AllTxn',
  GAME_TXN: 'GameTxn',
  DEPOSIT_TXN: 'DepositTxn',
} as const;
