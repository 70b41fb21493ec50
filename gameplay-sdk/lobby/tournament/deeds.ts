/** What a player can do about a tournament where they see it. */
export interface TournamentDeeds {
  join: () => void;
  withdraw: () => void;
  enter: () => void;
  viewWinners: () => void;
  remind: () => void;
  cancelReminder: () => void;
}
