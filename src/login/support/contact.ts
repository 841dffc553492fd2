// Which support contact serves a game server.

export interface SupportContact {
  ID: number;
  min_server: number;
  max_server: number;
  contact_way: string;
  contact_detail: string;
}

/** The first row whose range holds the server, else the last. */
export function contactOf(rows: readonly SupportContact[], server: number): SupportContact | undefined {
  const sorted = [...rows].sort((a, b) => a.ID - b.ID);
  return sorted.find(row => row.min_server <= server && server <= row.max_server) ?? sorted.at(-1);
}
