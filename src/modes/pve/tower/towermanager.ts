// How far the player has climbed.
import type { TowerRecord } from '../../../../content/protocol/Tower';
import type { ById } from '../../../../content/records';
import type { Handles, Reply } from '../../../../content/schema';
import { basemanager, single } from '../../../foundation/basemanager';
import { handler } from '../../../net/csdefmanager';

export class towermanager extends basemanager {
  static get instance(): towermanager {
    return single(towermanager);
  }

  /** By kind of tower. */
  towers: ById<TowerRecord> = {};
}

export class Tower extends handler implements Handles<'Tower'> {
  onSetTowerDB({ data }: Reply<'Tower', 'onSetTowerDB'>): void {
    towermanager.instance.towers = data;
  }
  onUpdateTowerDB({ data }: Reply<'Tower', 'onUpdateTowerDB'>): void {
    Object.assign(towermanager.instance.towers, data);
  }
}
