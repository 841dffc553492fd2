// The daily dungeons: what is used, bought and cleared.
import type { DailyCopyRecord } from '../../../../content/protocol/DailyCopy';
import type { Handles, Reply } from '../../../../content/schema';
import { basemanager, single } from '../../../foundation/basemanager';
import { handler } from '../../../net/csdefmanager';

export class dailycopymanager extends basemanager {
  static get instance(): dailycopymanager {
    return single(dailycopymanager);
  }

  dailyCopyDB: Partial<DailyCopyRecord> = {};
}

export class DailyCopy extends handler implements Handles<'DailyCopy'> {
  onSetDailyCopyDB({ data }: Reply<'DailyCopy', 'onSetDailyCopyDB'>): void {
    dailycopymanager.instance.dailyCopyDB = data;
  }
  onUpdateDailyCopyDB({ data }: Reply<'DailyCopy', 'onUpdateDailyCopyDB'>): void {
    Object.assign(dailycopymanager.instance.dailyCopyDB, data);
  }
}
