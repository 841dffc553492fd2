// The core in which energies are kept.
import type { CoreRecord } from '../../../../content/protocol/DanTian';
import type { Handles, Reply } from '../../../../content/schema';
import { basemanager, single } from '../../../foundation/basemanager';
import { handler } from '../../../net/csdefmanager';

export class dantianmanager extends basemanager {
  static get instance(): dantianmanager {
    return single(dantianmanager);
  }

  core: Partial<CoreRecord> = {};
}

export class DanTian extends handler implements Handles<'DanTian'> {
  onLoad({ data }: Reply<'DanTian', 'onLoad'>): void {
    dantianmanager.instance.core = data;
  }
  onUpdate({ data }: Reply<'DanTian', 'onUpdate'>): void {
    Object.assign(dantianmanager.instance.core, data);
  }
}
