import { platform } from '../../../engine';
import { clientdb, rowsOf } from '../../../foundation/clientdb';
import { UI_EVT } from '../../../foundation/eventdef';
import { emit } from '../../../foundation/eventmanager';
import { player } from '../../../foundation/ports';
import { tipsmanager } from '../../../foundation/tipsmanager';
import { gathercomponent, world } from '../gathercomponent';
import { FULL, SKILL_TYPE } from '../gatherdefine';
import { skillTip } from '../openers';
import type { GatherSkillRow } from './skillrow';

/** A skill that can be learnt. Draws hand out the entries themselves. */
export interface SkillOffer {
  readonly id: number;
  readonly type: number;
  readonly weight: number;
  readonly coiledNum: number;
  readonly maxLevel: number;
  /** The level that learning it gives next. */
  level: number;
  /** The skill's last level needs this other skill at level needId_LV. */
  readonly needID: number;
  readonly needId_LV: number;
  readonly aboutSkill: readonly number[];
}
export interface WheelCell {
  value: SkillOffer;
  index: number;
}
/** A skill won on the wheel; `index` is that of its cell. */
export interface WheelWinner {
  id: number;
  type: number;
  level: number;
  index: number;
}
export type OwnedSkill = GatherSkillRow & { maxLevel: number };

/** Rows with a higher mapNeed stay out. */
const LAST_MAP = 99;
/** The weight of a skill's last level once it is unlocked. */
const NEARLY_SURE = 999_999_999;
const WHEEL_CELLS = 16;
/** The chances in percent that the wheel has one to five winners. */
const WINNER_WEIGHTS = [95, 0, 4, 0, 1];

const isPassive = ({ type }: { type: number }) => type === SKILL_TYPE.bei_dong;

/** The index of the weight into which a roll falls; −1 when it lies beyond them all. */
function placeOf(roll: number, weights: readonly number[]): number {
  let sum = 0;
  return weights.findIndex(weight => roll <= (sum += weight));
}

/** The skills that the player's hero can learn in one run, and those that he has: draws offers and learns them. It stands on no node. */
export class gatherskillpool extends gathercomponent {
  readonly Max_Skill_Count_zhu = 6;
  readonly Max_Skill_Count_bei = 6;
  /** The skills on offer, by skill id, in the order of the table. */
  readonly skillPool = new Map<number, SkillOffer>();
  /** The hero's skills, by skill id, in the order in which they were first learnt. */
  readonly mySkill = new Map<number, { curLevel: number; maxLevel: number }>();

  constructor(
    readonly battleType?: number,
    readonly battleModel?: number,
  ) {
    super();
    for (const row of rowsOf('gatherskillrougue')) {
      const { skillID: id, type, weight, coiledNum, aboutSkill, level6Skill: needID, level6SkillLv: needId_LV } = row;
      if (row.mapNeed <= LAST_MAP)
        this.skillPool.set(id, { id, type, weight, coiledNum, aboutSkill, needID, needId_LV, level: 1, maxLevel: isPassive(row) ? 3 : 6 });
    }
  }

  // ---- what the hero has ----

  getMySkillLv(id: number): number | undefined {
    return this.mySkill.get(id)?.curLevel;
  }

  getMySkillList(): [others: OwnedSkill[], passives: OwnedSkill[]] {
    const rows = [...this.mySkill].flatMap(([id, { curLevel, maxLevel }]) => {
      const row = clientdb.instance.getSkillCfg(id, curLevel);
      return row ? [{ ...row, maxLevel }] : [];
    });
    return [rows.filter(row => !isPassive(row)), rows.filter(isPassive)];
  }

  // ---- learning ----

  /** Adds the weapon that the hero starts with, without announcing it. */
  addWeaponSkill(id: number): void {
    const offer = this.skillPool.get(id);
    if (offer && !this.mySkill.has(id)) this.own(offer, 1);
  }

  /** Learns an offer at a level; without one, at the next. */
  addSkill(offer: SkillOffer, level = 0): void {
    if (offer.type === SKILL_TYPE.NONE) return;
    const { id } = offer;
    const learnt = level > 0 ? level : (this.getMySkillLv(id) ?? 0) + 1;
    this.own(offer, learnt);
    world.teamsyncsystem?.syncSkillUp(id, learnt);
    emit(UI_EVT.GATHER_UP_SKILL, { roleId: player.getRoleID(), id, level: learnt });
  }

  private own(offer: SkillOffer, curLevel: number): void {
    offer.level = Math.min(curLevel + 1, offer.maxLevel);
    this.mySkill.set(offer.id, { curLevel, maxLevel: offer.maxLevel });
  }

  /** Chooses for the player: what he has before what is new, passives last, then the higher level. Returns whether the pop-up of a learnt skill opens. */
  autoAddSkill(offers: readonly SkillOffer[]): boolean {
    const rank = (offer: SkillOffer) => (this.mySkill.has(offer.id) ? 0 : 2) + (isPassive(offer) ? 1 : 0);
    const [best] = offers.toSorted((a, b) => rank(a) - rank(b) || b.level - a.level);
    if (!best || best.type === SKILL_TYPE.NONE) return false;
    this.addSkill(best);
    tipsmanager.instance.showTip(skillTip('skillup'), [{ id: best.id, level: this.getMySkillLv(best.id) }]);
    return true;
  }

  // ---- draws ----

  getThreeRandomValues(): SkillOffer[] {
    return this.getRandomSkill(3);
  }

  /** Draws at most `count` different offers, by weight. Each roll has one unit of weight that draws nothing. */
  getRandomSkill(count: number): SkillOffer[] {
    const candidates = [...this.skillPool.values()]
      .map(offer => ({ offer, weight: this.weightOf(offer) }))
      .filter(({ weight }) => weight > 0)
      .sort((a, b) => b.weight - a.weight);
    const drawn: SkillOffer[] = [];
    for (let pass = 0; pass < count; pass++) {
      const weights = candidates.map(({ weight }) => weight);
      const at = placeOf(platform.random() * weights.reduce((sum, weight) => sum + weight, 1), weights);
      if (at >= 0) drawn.push(candidates.splice(at, 1)[0].offer);
    }
    return drawn;
  }

  private weightOf(offer: SkillOffer): number {
    const owned = this.getMySkillLv(offer.id);
    const next = owned ? owned + 1 : offer.level;
    if (next > offer.maxLevel || (!owned && !this.hasRoomFor(offer))) return 0;
    if (next === offer.maxLevel && !isPassive(offer)) return (this.getMySkillLv(offer.needID) ?? 0) < offer.needId_LV ? 0 : NEARLY_SURE;
    return Math.floor((next * offer.coiledNum * offer.weight) / FULL);
  }

  /** Whether the hero has room for a new skill of this type. A weapon other than his own is never offered. */
  private hasRoomFor({ type }: SkillOffer): boolean {
    const passives = [...this.mySkill.keys()].filter(id => this.skillPool.get(id)?.type === SKILL_TYPE.bei_dong).length;
    if (type === SKILL_TYPE.bei_dong) return passives < this.Max_Skill_Count_bei;
    if (type === SKILL_TYPE.zhu_dong) return this.mySkill.size - passives < this.Max_Skill_Count_zhu;
    return type !== SKILL_TYPE.wu_qi;
  }

  /** The wheel: sixteen cells, and the winners among them, which are learnt at once. Where nothing is left to draw, any skills of the pool fill it up. */
  get16RandomValues(): [cells: WheelCell[], winners: WheelWinner[]] {
    const wins = placeOf(platform.random() * 100, WINNER_WEIGHTS) + 1;
    const fillers = [...this.skillPool.values()];
    const cells: WheelCell[] = [];
    const winners: WheelWinner[] = [];
    while (fillers.length && cells.length < WHEEL_CELLS) {
      const offers = this.getRandomSkill(3).slice(0, WHEEL_CELLS - cells.length);
      const won = winners.length < wins && offers.find(({ type }) => type !== SKILL_TYPE.NONE);
      if (won) {
        winners.push({ id: won.id, type: won.type, level: won.level, index: cells.length + offers.indexOf(won) });
        this.addSkill(won);
      }
      for (const value of offers.length ? offers : [fillers[cells.length % fillers.length]]) cells.push({ value, index: cells.length });
    }
    return [cells, winners];
  }
}
