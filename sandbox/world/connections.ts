/** Where a player is connected to: the lobby's list of games, a game server, or an audio and video room. */
export interface Connection {
  userId: number;
  to: 'lobby' | 'table' | 'room';
  /** Cuts the line as a lost network would. */
  cut(): void;
}

export function createConnections() {
  const open = new Set<Connection>();

  return {
    add(connection: Connection): () => void {
      open.add(connection);
      return () => open.delete(connection);
    },
    all: (): Connection[] => [...open],
    playersOnline: (): number => new Set([...open].map(({ userId }) => userId)).size,
  };
}
