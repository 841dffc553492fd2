// Divine weapons, and the stones that are set into them.
import type { CastStone, Weapon } from '../../../content/protocol/ShenBing';
import type { ById } from '../../../content/records';
import type { Handles, Reply } from '../../../content/schema';
import { basemanager, single } from '../../foundation/basemanager';
import { handler } from '../../net/csdefmanager';

export class shenbingmanager extends basemanager {
  static get instance(): shenbingmanager {
    return single(shenbingmanager);
  }

  weapons: ById<Weapon> = {};
}

export class stonemanager extends basemanager {
  static get instance(): stonemanager {
    return single(stonemanager);
  }

  /** By kind of stone. */
  stones: ById<CastStone> = {};
}

export class ShenBing extends handler implements Handles<'ShenBing'> {
  onSetShenBingDB({ data }: Reply<'ShenBing', 'onSetShenBingDB'>): void {
    shenbingmanager.instance.weapons = data;
  }
  onUpdateShenBingDB({ data }: Reply<'ShenBing', 'onUpdateShenBingDB'>): void {
    Object.assign(shenbingmanager.instance.weapons, data);
  }
  onSetCastStoneDB({ data }: Reply<'ShenBing', 'onSetCastStoneDB'>): void {
    stonemanager.instance.stones = data;
  }
  onUpdateCastStoneDB({ data }: Reply<'ShenBing', 'onUpdateCastStoneDB'>): void {
    Object.assign(stonemanager.instance.stones, data);
  }
}
