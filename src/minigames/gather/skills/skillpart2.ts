import { instantiate, type Prefab } from '../../../engine';
import { clientdb } from '../../../foundation/clientdb';
import { takeOut } from '../../../foundation/lists';
import { AssetType } from '../../../foundation/resmanager';
import type { baseentity } from '../entities/baseentity';
import { basepart } from '../entities/basepart';
import { world } from '../gathercomponent';
import { SKILL_TYPE } from '../gatherdefine';
import { gathermanager } from '../gathermanager';
import type { Point } from '../geometry';
import { firebase } from './firebase';
import { type baseprop, firePath, SECTION_FIRE_POS } from './fireprop';
import type { GatherSkillRow } from './skillrow';

/** A skill from the moment it is added until it is removed. What arrives late for an earlier holding of the same skill is dropped. */
interface Holding {
  row: GatherSkillRow;
}

/** An entity's skills: makes their launchers, ticks them, and deals the damage of those that hurt by touch. */
export class skillpart2 extends basepart {
  /** The launchers, in the order in which they were made. */
  readonly fireList: firebase[] = [];
  /** The held skills, by skillID. */
  private readonly skills = new Map<number, Holding>();

  override onTimer(dt: number): void {
    for (let i = this.fireList.length - 1; i >= 0; i--) this.fireList[i]?.onTimer(dt);
  }

  /** Adds a skill. Another level of one that is held leaves the launchers as they are, but gives its buffs. */
  addSkill(row: GatherSkillRow | undefined): void {
    if (!row) return;
    const held = this.skills.get(row.skillID);
    if (held) held.row = row;
    else {
      this.removeSkill(row.skillID);
      this.skills.set(row.skillID, { row });
      if (row.fireRes) this.launch(row.fireRes, row.fireId, row);
    }
    this.bindEntity.buffPart.trigBuffs(row.buff, this.bindEntity);
  }

  /** Adds a skill by the key of its row. */
  useEquipSkill(id: number | string): void {
    this.addSkill(clientdb.instance.getSkillByCfgID(Number(id)));
  }

  /** Removes a skill, and all bullets of that skill, whoever has shot them. */
  removeSkill(skillID: number): void {
    this.skills.delete(skillID);
    world.bulletsystem?.removeBulletBySkillID(skillID);
    for (let i = this.fireList.length - 1; i >= 0; i--) if (this.fireList[i].skillData.skillID === skillID) this.removeFire(this.fireList[i]);
  }

  clear(): void {
    for (const skillID of this.skills.keys()) this.removeSkill(skillID);
  }

  /** Makes a launcher as soon as its layout is there, if the skill is still held then. */
  private launch(name: string, fireID: number, row: GatherSkillRow, origin?: Point): void {
    const held = this.skills.get(row.skillID);
    if (!held) return;
    this.bulletsystem.keep(AssetType.Prefab, firePath(name), layout => {
      const launcher = this.skills.get(row.skillID) === held && this.addFire(layout, fireID, row);
      if (launcher) launcher.fireOriginPos = origin;
    });
  }

  addFire(layout: Prefab, fireID: number, row: GatherSkillRow): firebase | undefined {
    if (!this.isValid) return undefined;
    const launcher = this.node.addChild(instantiate(layout)).get(firebase)!;
    launcher.bindEntity = this.bindEntity;
    launcher.skillData = row;
    launcher.fireID = fireID;
    this.fireList.push(launcher);
    return launcher;
  }

  removeFire(launcher: firebase): void {
    launcher.node.destroy();
    takeOut(this.fireList, launcher);
  }

  /** Deals the damage of the owner's contact skills to the entities that touch him. */
  checkColliderHurt(entities: readonly baseentity[]): void {
    for (const { row } of this.skills.values())
      if (row.type === SKILL_TYPE.wu_qi) for (const entity of entities) this.gathercontrol.cacudamage(this.bindEntity, entity, row);
  }

  /** A launcher or a bullet has come to a moment (SECTION_FIRE_OPPO): makes the second stage of its group, if that waits for it. */
  checkSectionFire(row: GatherSkillRow, { isSectionEft, sectionFire: stage }: baseprop, moment: number, bulletAt?: Point): void {
    if (!this.isValid || !isSectionEft || stage?.sectionFireOppo !== moment || gathermanager.instance.isGameOver) return;
    const origin = bulletAt && stage.sectionFirePos === SECTION_FIRE_POS.当前子弹原点 ? { x: bulletAt.x, y: bulletAt.y } : undefined;
    this.launch(stage.prefab_fire, stage.sectionFireID, row, origin);
  }
}
