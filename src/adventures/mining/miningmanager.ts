// The mine and its furnaces.
import type { DigRecord, Furnace } from '../../../content/protocol/Dig';
import type { Handles, Reply } from '../../../content/schema';
import { basemanager, single } from '../../foundation/basemanager';
import { handler } from '../../net/csdefmanager';

export class miningmanager extends basemanager {
  static get instance(): miningmanager {
    return single(miningmanager);
  }

  digDB: Partial<DigRecord> = {};
  readonly furnaces = new Map<number, Furnace>();
}

export class Dig extends handler implements Handles<'Dig'> {
  onSetDigDB({ data }: Reply<'Dig', 'onSetDigDB'>): void {
    miningmanager.instance.digDB = data;
  }
  onUpdateDigDB({ data }: Reply<'Dig', 'onUpdateDigDB'>): void {
    Object.assign(miningmanager.instance.digDB, data);
  }
  onSetFurnaceDB({ data }: Reply<'Dig', 'onSetFurnaceDB'>): void {
    miningmanager.instance.furnaces.clear();
    this.onUpdateFurnaceDB({ data });
  }
  onUpdateFurnaceDB({ data }: Reply<'Dig', 'onUpdateFurnaceDB'>): void {
    for (const furnace of data) miningmanager.instance.furnaces.set(furnace.furnaceID, furnace);
  }
}
