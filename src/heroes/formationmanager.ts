// The line-ups that the player has saved for battles of several teams, by kind of battle (FORMATION_TYP).
import type { ById, FormationEntry, LineUp } from '../../content/records';
import { basemanager, single } from '../foundation/basemanager';
import { clone } from '../foundation/formats';
import { Server } from '../net/csdefmanager';
import type { attrdata } from '../rules/attributes';
import { FORMATION_TYP as F } from '../rules/battle';
import { slotsOf, teamOf } from '../rules/lineups';
import { sumBy } from '../rules/maths';
import { fightPoint } from '../rules/power';
import { petcalculatemanager } from './petcalculatemanager';
import type { petdata } from './petdata';
import { petmanager } from './petmanager';

/** A line-up's entries by slot, from 1: six slots a team. Empty slots may be missing. */
export type formationdb = LineUp;
export type formationentry = FormationEntry;

/** Obsolete kinds of line-up, each with the kind that replaced it. */
const OBSOLETE: readonly (readonly [obsolete: number, successor: number])[] = [
  [F.TYPE_1, F.TYPE_1],
  [F.CAMP_2, F.BATTLETOWER_2],
  [F.CAMP_3, F.BATTLETOWER_3],
];

const isHeld = (lineup?: formationdb | null): lineup is formationdb => Object.keys(lineup ?? {}).length > 0;

export class formationmanager extends basemanager {
  static get instance(): formationmanager {
    return single(formationmanager);
  }

  private readonly _formationDB: Record<number, formationdb> = {};
  /** The line-up that the editor of several teams is working on. */
  private _lastFormation: { type: number; lineup: formationdb } | null = null;

  // ---- what the server tells ----

  setFormationDB(data?: ById<formationdb> | null): void {
    for (const [type, lineup] of Object.entries(data ?? {})) this._formationDB[Number(type)] = lineup;
    this.repairData();
  }
  updateForamtion(data?: ById<formationdb> | null): void {
    this._lastFormation = null;
    this.setFormationDB(data);
  }
  private repairData(): void {
    for (const [type, successor] of OBSOLETE)
      if (isHeld(this._formationDB[successor]) && isHeld(this._formationDB[type])) Server.Formation.justFormation(type, {});
  }

  // ---- the line-ups ----

  getFormationDB = (): Readonly<Record<number, formationdb>> => this._formationDB;
  /** A copy of the saved line-up of a kind, to work on. */
  getFormationByType = (type: number): formationdb | null => clone(this._formationDB[type] ?? null);

  setLastFormation(type: number | null, lineup: formationdb | null): void {
    this._lastFormation = type === null || !lineup ? null : { type, lineup };
  }
  /** The line-up that the editor was working on; asking for another kind forgets it. */
  getLastFormation(type: number): formationdb | undefined {
    if (this._lastFormation?.type !== type) this._lastFormation = null;
    return this._lastFormation?.lineup;
  }

  /** Whether each of the first `teams` teams of a saved line-up has a hero. */
  haveFormation(type: number, teams: number): boolean {
    const lineup = this._formationDB[type];
    if (!isHeld(lineup)) return false;
    return Array.from({ length: teams }, (_, i) => slotsOf(i + 1)).every(slots => slots.some(slot => (lineup[slot]?.petID ?? 0) > 0));
  }

  /** The heroes who may still join a line-up: those whose kind is in none of its teams. */
  getFormationPetList(lineup: formationdb, camps?: readonly number[] | null): petdata[] {
    const taken = new Set(Object.values(lineup).map(entry => (entry && heroOf(entry))?.getBaseID()));
    const row = (hero: petdata) => hero.getBase();
    return petmanager.instance
      .getPetList()
      .filter(hero => !taken.has(hero.getBaseID()) && (!camps || Object.values(camps).includes(row(hero).camp)))
      .sort((a, b) => row(b).expItem - row(a).expItem || row(b).quality - row(a).quality || b.getLevel() - a.getLevel() || b.getBaseID() - a.getBaseID());
  }

  // ---- power ----

  /** Power and attributes of a slot's hero, with the things that he uses there. isHalo: with the team's halo, as in battle. */
  calculatePowerByPet(lineup: formationdb, slot: number, isHalo = false): { power: number; attr?: attrdata } {
    const entry = lineup[slot];
    const hero = entry && heroOf(entry);
    if (!hero) return { power: 0 };
    const slots = { equip_slot: entry.equipSlot, holy_slot: entry.holySlot, gangqi_slot: entry.gangqiSlot || entry.formationSlot };
    const members = slotsOf(teamOf(slot)).flatMap(one => (lineup[one] && heroOf(lineup[one])) ?? []);
    const attr = petcalculatemanager.instance.getAttrByFormation(hero, slots, members, { isHalo })!;
    return { power: fightPoint(attr), attr };
  }
  /** The power of one team of a line-up, or of all with team 0. */
  calculatePowerByFormation(lineup: formationdb, team = 0, isHalo = false): number {
    const slots = team ? slotsOf(team) : Object.keys(lineup).map(Number);
    return sumBy(slots, slot => this.calculatePowerByPet(lineup, slot, isHalo).power);
  }
  calculatePowerByFormationType = (type: number, team = 0, isHalo = false): number =>
    this.calculatePowerByFormation(this._formationDB[type] ?? {}, team, isHalo);
  calculatePowerAndAttrByFormationType = (type: number, slot: number, isHalo = false): { power: number; attr?: attrdata } =>
    this.calculatePowerByPet(this._formationDB[type] ?? {}, slot, isHalo);
}

/** The hero of an entry; undefined when the player no longer has him. */
export const heroOf = ({ petID }: formationentry): petdata | undefined => petmanager.instance.getPetBySvrID(petID);

/** Brings a line-up that isn't saved yet up to date, as the server does with saved ones: whoever was replaced leaves his slot to his successor. */
export function keepUp(lineup: formationdb): void {
  for (const entry of Object.values(lineup)) if (entry) entry.petID = petmanager.instance.getSuccessor(entry.petID)?.getID() ?? 0;
}
