// Helpers for listing the picture paths that code puts together from table cells and numbers: the build's text search can't find those.
import type { Table } from '../schema';
import { range } from '../world/words';

const FOLDERS = ['pet', 'item', 'equip', 'holy', 'seer', 'animal', 'mecha', 'emoji', 'obtainWay', 'lingqi', 'fabao', 'treasure', 'dantian'];
/** An object's picture lies in the folder whose name is in its code. */
export const iconPath = (code: string) => `icon/${FOLDERS.find(folder => code.includes(folder)) ?? 'pet'}/${code}`;
export const spinePath = (code: string) => `spine/${code}/${code}`;
export const below = (folder: string) => (code: string) => `${folder}/${code}`;

/** The paths made of `start` and each number from `first` to `last`. */
export const numbered = (start: string, first: number, last: number) => range(last - first + 1, first).map(n => `${start}${n}`);

/** The codes that stand in these columns of a table, each made into one path or several. */
export function named(table: Table, columns: readonly string[], ...toPaths: readonly ((code: string) => string)[]): string[] {
  return table.rows
    .flatMap(row => columns.flatMap(column => [row[column]].flat(2)))
    .flatMap(cell => (typeof cell === 'string' ? cell.split(';') : []))
    .filter(code => /^\w*[a-zA-Z]\w*$/.test(code))
    .flatMap(code => toPaths.map(toPath => toPath(code)));
}
