// Arrays that strengthen all heroes, and which team stands in which.
import type { ArrayState } from '../../../../content/protocol/ZhenFa';
import type { ById } from '../../../../content/records';
import type { Handles, Reply } from '../../../../content/schema';
import { basemanager, single } from '../../../foundation/basemanager';
import { handler } from '../../../net/csdefmanager';

export class zhenfamanager extends basemanager {
  static get instance(): zhenfamanager {
    return single(zhenfamanager);
  }

  arrays: ById<ArrayState> = {};
  /** By kind of team. */
  formations: ById<{ type: number; arrayID: number }> = {};
}

export class ZhenFa extends handler implements Handles<'ZhenFa'> {
  onSetZhenFaDB({ data }: Reply<'ZhenFa', 'onSetZhenFaDB'>): void {
    zhenfamanager.instance.arrays = data;
  }
  onUpdateZhenFaDB({ data }: Reply<'ZhenFa', 'onUpdateZhenFaDB'>): void {
    Object.assign(zhenfamanager.instance.arrays, data);
  }
  onSetZhenFaFormationDB({ data }: Reply<'ZhenFa', 'onSetZhenFaFormationDB'>): void {
    zhenfamanager.instance.formations = data;
  }
  onUpdateZhenFaFormationDB({ data }: Reply<'ZhenFa', 'onUpdateZhenFaFormationDB'>): void {
    Object.assign(zhenfamanager.instance.formations, data);
  }
}
