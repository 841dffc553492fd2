// The gear tables in the form that the attribute sums need.
import equip from '../../content/tables/equip';
import equipforgesoul from '../../content/tables/equipforgesoul';
import equiplvmaster from '../../content/tables/equiplvmaster';
import equipqualitymaster from '../../content/tables/equipqualitymaster';
import equipstarlv from '../../content/tables/equipstarlv';
import equipstarmaster from '../../content/tables/equipstarmaster';
import type { GearTables } from '../../src/rules/gear';
import { rowsOf } from './tables';

export const GEAR_TABLES: GearTables = {
  equip: rowsOf(equip),
  stars: rowsOf(equipstarlv),
  souls: rowsOf(equipforgesoul),
  masters: [rowsOf(equiplvmaster), rowsOf(equipqualitymaster), rowsOf(equipstarmaster)],
};

/** The row of table equip for a kind of piece in a quality. */
export const gearID = (type: number, quality: number): number => rowsOf(equip).find(row => row.type === type && row.quality === quality)!.ID;
