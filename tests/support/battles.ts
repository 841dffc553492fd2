// Battles without a game around them: teams drawn from all heroes and foes.
import pet from '../../content/tables/pet';
import petstarlv from '../../content/tables/petstarlv';
import { readBattleTables } from '../../server/shared/battletables';
import { type FullRow, rowsOf } from '../../server/shared/tables';
import type { battleconfig } from '../../src/battle/core/battleconfig';
import { battlecore } from '../../src/battle/core/battlecore';
import { dice } from '../../src/battle/core/dice';
import { skilldata } from '../../src/battle/core/skilldata';
import { soldiercfg } from '../../src/battle/core/soldiercfg';
import { type BuffRow, type SkillRow, tables } from '../../src/battle/core/tables';
import { attrdata } from '../../src/rules/attributes';
import { G_BATTLE_TYPE_TAB, SOLDIER_SIDE } from '../../src/rules/battle';
import { fighter, JOB_NAMES, JOBS } from '../../src/rules/fighters';

type Hero = FullRow<typeof pet.columns>;

/** A fighter of a kind, as strong as the road wants him at a level; awakened or not. */
export function someone(who: Hero, place: number, side: number, level: number, isAwake = false): soldiercfg {
  const { factors, speed } = JOBS[JOB_NAMES[who.petJobType - 1]];
  const { atk, hp, def } = fighter(level);
  const [a, h, d1, d2] = factors.map(factor => (1 + factor) / 2);
  const own = { _atk: atk * a, _hp: hp * h, _def1: def * d1, _def2: def * d2, _speed: speed, _ang: 2, _crit: 500, _exact: 300, _dodge: 300 };
  const risen = isAwake ? rowsOf(petstarlv).filter(row => row.petId === who.ID) : [];
  const last = (column: 'skill1' | 'skill2') => risen.findLast(row => row[column])?.[column];
  return new soldiercfg({
    petID: who.ID,
    attr: Object.assign(new attrdata(), own),
    level,
    side,
    teamPos: place,
    battlePos: side === SOLDIER_SIDE.OUR ? place : place + 100,
    battleType: G_BATTLE_TYPE_TAB.BattleLevel,
    norSkill: new skilldata(last('skill1') || who.skill),
    bigSkill: new skilldata(last('skill2') || who.skill1),
  });
}

/** Six against six (or as many as asked for), drawn by a seed from all heroes and foes, at some level. */
export function someBattle(seed: number, size = 6): battleconfig {
  const draw = new dice(seed);
  const level = draw.getRandomNum(1, 160);
  const team = (side: number) => Array.from({ length: size }, (_, i) => someone(draw.pick(rowsOf(pet)), i + 1, side, level, draw.getRandomNum(0, 1) === 1));
  return { battleType: G_BATTLE_TYPE_TAB.BattleLevel, ourFightList: [team(SOLDIER_SIDE.OUR)], enemyFightList: [team(SOLDIER_SIDE.ENEMY)] };
}

/** The buffs that each fighter gets when a battle begins, as id+level; the player's side first. */
export function openingBuffs(config: battleconfig): string[][] {
  readBattleTables();
  const battle = new battlecore(config, 1);
  battle.step();
  const given = battle.soldierList.map(({ buff }) => {
    const buffs: string[] = [];
    const give = buff.trigBuff.bind(buff);
    buff.trigBuff = (id, level, ...rest) => {
      buffs.push(`${id}+${level}`);
      return give(id, level, ...rest);
    };
    return buffs;
  });
  battle.step();
  return given;
}

// ---- made-up fighters, for one rule at a time ----

type Wish = Partial<attrdata> & { curHp?: number; energyMax?: number; camp?: number; deviation?: number; buffList?: soldiercfg['buffList'] };
/** A level of a buff: its rounds, what it does ([kind, param1, param2 …]) and any other cell. */
export type BuffWish = Partial<Omit<BuffRow, 'effect'>> & { does?: (string | number)[][] };

let effectID = 0;
const buffRow = (id: number, level: number, { does = [], ...cells }: BuffWish): BuffRow => ({
  buffID: id,
  level,
  buffType: 1,
  ReplaceRule: 2,
  MaxAddTimes: 1,
  round: 3,
  DispelBufByFlag: [],
  dispelPct: 10000,
  icon: '',
  bResID: 0,
  eResID: 0,
  endBuff: [],
  endPct: 10000,
  ...cells,
  effect: Object.fromEntries(
    does.map(([groupID, ...params]) => [++effectID, { groupID: Number(groupID), effectID, ...Object.fromEntries(params.map((p, i) => [`param${i + 1}`, p])) }]),
  ),
});

/** Dice that always fall in the middle: chances from 51 % hit, damage doesn't scatter, no armour has gaps. */
const MIDDLE = (low: number, high: number) => Math.ceil((low + high) / 2);

/** A battle core with handles for tests: its fighters by place, buffs by hand, and rounds that end at once. */
export class Field extends battlecore {
  at(pos: number) {
    const soldier = this.getSoldierByBattlePos(pos);
    if (!soldier) throw new Error(`nobody stands at ${pos}`);
    return soldier;
  }
  /** Gives a buff by its id. */
  give(pos: number, id: number, by = pos, level = 1) {
    this.at(pos).buff.trigBuff(id, level, this.at(by));
  }
  /** Ends the round, with all that belongs to it. */
  endRound() {
    for (const soldier of this.soldierList) soldier.isTurnComplete = true;
    this.step();
  }
  hp(...positions: number[]) {
    return positions.map(pos => this.at(pos).getCurHp());
  }
}

/**
 * A battle that has just begun, between fighters by place. Unless said otherwise they have 10000 hit points, 1000 attack and no defence, and their skills do
 * nothing.
 */
export function stand(
  who: Record<number, Wish>,
  buffs: Record<number, BuffWish | BuffWish[]> = {},
  { skills = {}, type = G_BATTLE_TYPE_TAB.BattleLevel }: { skills?: Record<number, object>; type?: number } = {},
): Field {
  const rows = Object.fromEntries(Object.entries(buffs).map(([id, levels]) => [id, [levels].flat().map((wish, i) => buffRow(Number(id), i + 1, wish))]));
  tables.fill({
    pet: id => ({ ID: id, energyMax: 4, deviation: 1, camp: 1, skill: 1, skill1: 2, ...who[id] }),
    skill: id => ({ id, type: id === 2 ? 2 : 1, efttype: 0, allyLogicCount: 0, enemyLogicCount: 0, ...skills[id] }) as SkillRow,
    buff: (id, level) => rows[id]?.[level - 1],
  });
  const team = (side: number) =>
    Object.entries(who)
      .filter(([pos]) => Number(pos) > 100 === (side === SOLDIER_SIDE.ENEMY))
      .map(([pos, { curHp = -1, buffList = [], ...attr }]) => {
        const own = Object.assign(new attrdata(), { _hp: 10000, _atk: 1000, _speed: 100 }, attr);
        return new soldiercfg({ petID: Number(pos), attr: own, battlePos: Number(pos), side, curHp, buffList, battleType: type });
      });
  const field = new Field({ battleType: type, ourFightList: [team(SOLDIER_SIDE.OUR)], enemyFightList: [team(SOLDIER_SIDE.ENEMY)] }, 1);
  field.dice.getRandomNum = MIDDLE;
  field.step();
  field.step();
  return field;
}
