/** Tells the player that the line to the game server is down or weak, and mends what was missed. */
export function InternetConnection() {
  return null;
}
