// The game's tables and texts. What it answers stands in its bases: configdb (rows, texts, prices), configlookups (particular tables), objectrecords (objects by id).
import { UI_EVT } from './eventdef';
import { eventmanager } from './eventmanager';
import { objectrecords } from './objectrecords';
import { chat, server } from './ports';

export type { RowOf, TableName, TableOf } from './configdb';
export { type costentry, type extrareward, registerCurrency, registerRecord, type skillshown } from './objectrecords';

export class clientdb extends objectrecords {
  static readonly instance = new clientdb();

  /** The app's page reports that it went to the background … */
  onEnterBackground(): void {
    server.onEnterBackground();
    chat.setForeground(false);
    eventmanager.getInstance().emit(UI_EVT.ON_ENTER_BACKGROUND);
  }

  /** … and that it came back. */
  onEnterForeground(): void {
    server.onEnterForeground();
    chat.setForeground(true);
    eventmanager.getInstance().emit(UI_EVT.ON_ENTER_FOREGROUND);
  }
}
