import { clientdb } from '../../../foundation/clientdb';
import { UI_EVT } from '../../../foundation/eventdef';
import { emit } from '../../../foundation/eventmanager';
import { world } from '../gathercomponent';

/** The experience that a level beyond the last one would take. */
const NEVER = 999999999;

const levelRow = (level: number) => clientdb.instance.getBaseVoById_not_Clone('gatherfightlv', level);
const needFor = (level: number): number => levelRow(level)?.exp ?? NEVER;

/** The hero's level in one run, from 0, and his experience on the way to the next one. */
export class herolevel {
  now = 0;
  /** The level that his experience has reached. */
  reached = 0;
  exp = 0;
  need = needFor(1);

  addExp(amount: number): void {
    this.exp += amount;
    if (this.exp < this.need) return;
    this.exp -= this.need;
    this.rise(1);
    emit(UI_EVT.GATHER_UP_ROLE);
  }

  /** Each level brings new attributes, full life and the next form of the weapon. */
  rise(count: number): void {
    for (let i = 0; i < count && levelRow(this.reached + 1); i++) this.reached++;
    this.need = needFor(this.reached + 1);
    if (this.now !== this.reached) {
      this.now = this.reached;
      const row = levelRow(this.now)!;
      const hero = world.rolesystem?.getMyRole();
      hero?.attrPart.setBaseAttr(row);
      hero?.skillPart.clear();
      hero?.skillPart.useEquipSkill(row.skillID);
    }
    this.addExp(0);
  }

  /** A level that no experience has earned, and that changes nothing but the number. */
  grant(): void {
    this.reached = Math.max(this.reached, ++this.now);
    this.need = needFor(this.now + 1);
  }

  /** The run is over: no level waits for its pick any more. */
  end(): void {
    this.now = this.reached = 0;
  }
}
