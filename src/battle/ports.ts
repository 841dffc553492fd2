// What the battle asks of other features: the heroes who fight, the road of stages, what formations bring along.
import type { Hero } from '../../content/protocol/Pet';
import type { RoleDetail } from '../../content/protocol/Player';
import type { KeepsakeState } from '../../content/protocol/SpecialEquip';
import type { LineUp } from '../../content/records';
import type { RowOf } from '../foundation/clientdb';
import { command, port } from '../foundation/port';
import { attrdata } from '../rules/attributes';
import type { BattleStart } from './battletypes';
import type { battleconfig } from './core/battleconfig';
import { skilldata } from './core/skilldata';
import type { BuffRef } from './core/tables';

/** A hero in a team: who he is, where he stands, how strong he is there. */
export interface FieldedHero {
  /** Row of table pet. */
  petID: number;
  /** The hero's id on the server. */
  svrID: number;
  level: number;
  quality: number;
  /** Index of his team in a line-up of several. */
  team: number;
  teamPos: number;
  battlePos: number;
  attr: attrdata;
  norSkill: skilldata;
  bigSkill: skilldata;
  /** The team places whose gear, Chi and Core the hero uses in this line-up. */
  equipSlot: number;
  holySlot: number;
  gangqiSlot: number;
}

/** What a foe has learnt beyond his row: his awakening level and the stars of his keepsake. */
export interface FoeGrowth {
  awake?: number;
  star?: number;
}

export const heroes = port({
  /** The team of six with its computed attributes, halo included. */
  getTeam: (): FieldedHero[] => [],
  /** The heroes of a line-up, with what their slots lend them and their team's halo. */
  getLineup: (_lineup: LineUp): FieldedHero[] => [],
  /** The saved line-up of a kind (FORMATION_TYP). */
  getSaved: (_formationType: number): LineUp => ({}),
  haveFormation: (_formationType: number, _teams: number): boolean => false,
  /** The power that the server is told: of a line-up, or of the team. */
  getPower: (_lineup?: LineUp): number => 0,
  /** Converts attributes from the server's form. */
  changeAttrBySvrAttr: (_attr: object): attrdata => new attrdata(),
  /** The two skills of a kind of hero, at this awakening and keepsake star. */
  getSkills: (row: { skill: number; skill1: number }, _petID: number, _grown: FoeGrowth): [normal: skilldata, big: skilldata] => [
    new skilldata(row.skill),
    new skilldata(row.skill1),
  ],
  /** A hero as the server describes another player's. */
  readHero: (_svrID: number, entry: Hero, _keepsake?: KeepsakeState): Pick<FieldedHero, 'petID' | 'level' | 'quality' | 'attr' | 'norSkill' | 'bigSkill'> => ({
    petID: entry.id,
    level: entry.level,
    quality: entry.quality,
    attr: new attrdata(),
    norSkill: new skilldata(0),
    bigSkill: new skilldata(0),
  }),
});

/** Another player's hero on his place. */
export interface RivalHero {
  svrID: number;
  petID: number;
  team: number;
  teamPos: number;
  battlePos: number;
  holySlot: number;
  gangqiSlot: number;
}

/** The road of stages. */
export const stages = port({
  /** The stage after the last one that was won. */
  getNextMapDataCfg: (): RowOf<'mapdata'> | undefined => undefined,
  /** Remembers the stage that is being fought for. */
  saveFightMapData: command<[stage: RowOf<'mapdata'>]>(),
  /** Called when the result is open: shows a level-up that happened during the fight. */
  showLevelUp: command(),
});

/** The Formations of a battle: the buffs that they give and their records, by side and big round. */
export const arrays = port({ inBattle: (_start: BattleStart): Pick<battleconfig, 'battleZhenFaBuffList' | 'battleZhenFaDB'> => ({}) });

/** What one source of strength gives a hero for a fight besides attributes. */
export interface FightGear {
  buffs?: readonly BuffRef[];
  holyID?: number;
  shenbingcfg?: { shenbingId: number; starLv: number };
}
/** Sources of battle buffs, in the order in which their buffs come. */
function gearList<T extends unknown[]>() {
  const sources: { order: number; of: (...values: T) => FightGear | undefined }[] = [];
  return {
    add(order: number, of: (...values: T) => FightGear | undefined): void {
      sources.push({ order, of });
      sources.sort((a, b) => a.order - b.order);
    },
    of(...values: T): Required<Pick<FightGear, 'buffs'>> & FightGear {
      const all = sources.flatMap(source => source.of(...values) ?? []);
      return Object.assign({}, ...all, { buffs: all.flatMap(({ buffs }) => buffs ?? []) });
    },
  };
}
const own = gearList<[FieldedHero]>();
const rivals = gearList<[RoleDetail, RivalHero]>();

/** Registers a source of battle buffs for our heroes: Secret Arts, weapons, Maxims … The order decides which buffs come first. */
export const registerGear = own.add;
/** What all registered sources give one of our heroes. */
export const gearOf = own.of;
/** Registers a source of battle buffs for other players' heroes, read from the server's record of them. */
export const registerRivalGear = rivals.add;
export const rivalGearOf = rivals.of;
