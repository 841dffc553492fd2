// The expedition that the player is on.
import type { ExpeditionRecord } from '../../../../content/protocol/Expedition';
import type { Handles, Reply } from '../../../../content/schema';
import { basemanager, single } from '../../../foundation/basemanager';
import { handler } from '../../../net/csdefmanager';

export class expeditionmanager extends basemanager {
  static get instance(): expeditionmanager {
    return single(expeditionmanager);
  }

  expeditionDB: Partial<ExpeditionRecord> = {};
}

export class Expedition extends handler implements Handles<'Expedition'> {
  onSetExpeditionDB({ data }: Reply<'Expedition', 'onSetExpeditionDB'>): void {
    expeditionmanager.instance.expeditionDB = data;
  }
  onUpdateExpeditionDB({ data }: Reply<'Expedition', 'onUpdateExpeditionDB'>): void {
    Object.assign(expeditionmanager.instance.expeditionDB, data);
  }
}
