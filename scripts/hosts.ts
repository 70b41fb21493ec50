/** Every server of the sandbox has a fixed place after the base port, where the app itself is served. */
export const portOffsets = {
  app: 0,
  api: 1,
  static: 2,
  cdn: 3,
  log: 4,
  location: 5,
  lobbyFeed: 6,
  games: 7,
  services: 8,
  page: 9,
} as const;

export type HostName = keyof typeof portOffsets;

export function hostsFor(basePort: number): Record<HostName, string> {
  const hosts = {} as Record<HostName, string>;
  for (const name of Object.keys(portOffsets) as HostName[]) {
    hosts[name] = `http://localhost:${basePort + portOffsets[name]}`;
  }
  return hosts;
}
