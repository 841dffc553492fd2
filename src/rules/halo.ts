// The halo of a team: heroes of the same camps strengthen each other.

/** What a row of table battlegroup asks for: up to three camps with so many heroes each. */
export interface HaloRow {
  readonly ID: number;
  /** The kind of row; 1 is a camp halo. */
  readonly type: number;
  readonly condParam1: number;
  readonly condParam2: number;
  readonly condParam3: number;
}
export interface Halo {
  /** The highest halo that the team has reached; 0: none. */
  haloID: number;
  /** The camps that count for the halo, with how many heroes of each. */
  haloList: Record<number, number>;
}
const CAMPS = [1, 2, 3, 4];

/** The best halo for these numbers of heroes by camp. Each condition takes the first camp that has enough heroes and meets no earlier condition. */
export function getHalo(rows: readonly HaloRow[], counts: Readonly<Record<number, number>>): Halo {
  let best: Halo = { haloID: 0, haloList: {} };
  for (const row of rows) {
    if (row.type !== 1 || row.ID < best.haloID) continue;
    const free = new Set(CAMPS);
    const haloList: Record<number, number> = {};
    const isMet = (wanted: number) => {
      const camp = CAMPS.find(one => free.has(one) && (wanted <= 0 || (counts[one] ?? 0) >= wanted));
      if (!camp) return false;
      free.delete(camp);
      if (wanted > 0) haloList[camp] = wanted;
      return true;
    };
    if ([row.condParam1, row.condParam2, row.condParam3].every(isMet)) best = { haloID: row.ID, haloList };
  }
  return best;
}
