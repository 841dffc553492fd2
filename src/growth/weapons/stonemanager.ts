/*
 * Keeps one stonedata for each kind of stone, keyed by stoneID. setData starts afresh, while
 * updateData changes only the kinds in its records and leaves other stacks alone.
 */
import type { CastStone } from '../../../content/protocol/ShenBing';
import type { ById } from '../../../content/records';
import { basemanager, single } from '../../foundation/basemanager';
import { clientdb } from '../../foundation/clientdb';
import { stonedata } from './stonedata';

/** The player's stones, a stack for each kind. */
export class stonemanager extends basemanager {
  static get instance(): stonemanager {
    return single(stonemanager);
  }

  private readonly stacks = new Map<number, stonedata>();

  override setData(records: ById<CastStone>): void {
    this.stacks.clear();
    this.updateData(records);
  }
  override updateData(records: ById<CastStone>): void {
    for (const record of Object.values(records)) {
      const stack = this.getObjBySvrId(record.stoneID);
      if (stack) stack.setData(record.stoneID, record);
      else this.addObj(record.stoneID, record);
    }
  }
  /**
   * A kind without a table row is left out and gives undefined.
   */
  addObj(id: number, record: CastStone): stonedata | undefined {
    const stack = this.createObjByID(id)?.setData(id, record);
    if (stack) this.stacks.set(id, stack);
    return stack;
  }

  /**
   * The new object is not put into stacks and its count is 0, so it serves to show a kind, not to
   * tell how many there are.
   */
  createObjByID = (id: number): stonedata | undefined => (clientdb.instance.getBaseVoById_not_Clone('shenbingzhushi', id) ? new stonedata(id) : undefined);
  getObjBySvrId = (id: number): stonedata | undefined => this.stacks.get(id);
  /**
   * Gives a new array, so callers may sort it in place.
   */
  getIdleStoneList = (): stonedata[] => [...this.stacks.values()].filter(stone => stone.getCount() > 0);
  getStoneListByTypeArray = (types: readonly number[]): stonedata[] => this.getIdleStoneList().filter(({ base }) => types.includes(base.type));
}
