// The player's holy manuals.
import type { Manual } from '../../../content/protocol/Holy';
import type { ById } from '../../../content/records';
import type { Handles, Reply } from '../../../content/schema';
import { basemanager, single } from '../../foundation/basemanager';
import { handler } from '../../net/csdefmanager';

export class holymanager extends basemanager {
  static get instance(): holymanager {
    return single(holymanager);
  }

  /** By the server's id. */
  manuals: ById<Manual> = {};
}

export class Holy extends handler implements Handles<'Holy'> {
  onSetHolyDB({ data }: Reply<'Holy', 'onSetHolyDB'>): void {
    holymanager.instance.manuals = data;
  }
  onUpdateHolyDB({ data }: Reply<'Holy', 'onUpdateHolyDB'>): void {
    Object.assign(holymanager.instance.manuals, data);
  }
}
