interface PlayerScoreWindowVideoProps {
  size?: number;
  isMe: boolean;
  playerUserId: number;
  currentTableId: number;
}

/** A player's picture beside their row of the results. */
export function PlayerScoreWindowVideo(_props: PlayerScoreWindowVideoProps) {
  return null;
}
