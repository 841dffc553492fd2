// Access to the game's tables and texts. Most methods are in its bases: configdb (rows, texts, prices), configlookups (particular tables), objectrecords
// (objects by id).
import type { TextName } from '../../content/schema';
import type { Tunable } from '../../content/tables/control';
import type { RowOf, TableName } from './configdb';
import { UI_EVT } from './eventdef';
import { eventmanager } from './eventmanager';
import { objectrecords } from './objectrecords';
import { chat } from './ports';

export type { RowOf, TableName, TableOf } from './configdb';
export { type costentry, type extrareward, registerCurrency, registerRecord, type ShownSkill } from './objectrecords';

export class clientdb extends objectrecords {
  static readonly instance = new clientdb();

  /** Called when the app goes to the background; the server's clock runs on by itself. */
  onEnterBackground(): void {
    chat.setForeground(false);
    eventmanager.getInstance().emit(UI_EVT.ON_ENTER_BACKGROUND);
  }

  /** Called when the app comes back to the foreground. */
  onEnterForeground(): void {
    chat.setForeground(true);
    eventmanager.getInstance().emit(UI_EVT.ON_ENTER_FOREGROUND);
  }
}

export type { TextName } from '../../content/schema';

/** An interface text in the player's language: text('pleaseNote'). Values fill its {0}, {1} … */
export const text = (name: TextName, ...values: unknown[]): string => clientdb.instance.getText(name, ...values);
/** The same for an id that comes from data. */
export const textOf = (id: number | string, ...values: unknown[]): string => clientdb.instance.getTextByID(id, ...values);
/** A tunable of the table control, as a number: setting('nickname_modify_expend'). */
export const setting = (name: Tunable, otherwise = 0): number => Number(clientdb.instance.getCtrlCfgBtName(name)?.value ?? otherwise);
/** All rows of a table, by rising id. */
export const rowsOf = <N extends TableName>(name: N): RowOf<N>[] => Object.values(clientdb.instance.getData(name) ?? {}) as RowOf<N>[];
/** How many of a thing the player has. */
export const countOf = (id: number): number => clientdb.instance.getDataByID(id)?.getCount?.() ?? 0;
