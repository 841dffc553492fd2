// Which halo the camps of a team earn, and the signs that show it.
import { clientdb, rowsOf } from '../foundation/clientdb';
import { uihelper } from '../foundation/uihelper';
import { getHalo, type Halo } from '../rules/halo';

/** The number of heroes of each camp, 1 to 4. */
export function countCamps(petIDs: readonly number[]): Record<number, number> {
  const counts: Record<number, number> = { 1: 0, 2: 0, 3: 0, 4: 0 };
  for (const id of petIDs) {
    const camp = clientdb.instance.getBaseVoById_not_Clone('pet', id)?.camp;
    if (camp) counts[camp]++;
  }
  return counts;
}

export const haloRows = () =>
  rowsOf('battlegroup')
    .filter(row => row.type === 1)
    .sort((a, b) => a.ID - b.ID);
export const haloOf = (counts: Readonly<Record<number, number>>): Halo => getHalo(haloRows(), counts);

/** The picture of a camp for each hero who counts for the halo. */
export const signsOf = ({ haloList }: Halo): string[] =>
  Object.entries(haloList).flatMap(([camp, count]) => Array<string>(count).fill(uihelper.instance.getCampHaloRes(Number(camp))));
