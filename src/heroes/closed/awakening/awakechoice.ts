import { countOf } from '../../../foundation/clientdb';
import { sumBy } from '../../../rules/maths';
import { cardsFor, countsAs, type Material } from '../../../rules/training';
import type { petdata } from '../../petdata';
import { petmanager } from '../../petmanager';

/** One entry of a slot: a hero, or a number of Stand-in Cards of one id. */
export interface ChosenEntry {
  petID?: number;
  itemID?: number;
  count: number;
}

/** What the player has put into the slots of one awakening. Nothing goes into two slots at once. */
export class awakechoice {
  private readonly slots: ChosenEntry[][] = [];

  constructor(private readonly hero: petdata) {}

  listOf = (slot: number): ChosenEntry[] => this.slots[slot] ?? [];
  countIn = (slot: number): number => total(this.listOf(slot));
  set(slot: number, list: ChosenEntry[]): void {
    this.slots[slot] = list;
  }

  /** What could go into a slot, cards first, each with as many as the other slots have left. */
  candidates(slot: number, material: number): ChosenEntry[] {
    const roster = petmanager.instance;
    const elsewhere = this.slots.filter((_, other) => other !== slot).flat();
    const fits = (one: petdata) => {
      const { ID: kind, quality, camp } = one.getBase();
      return one !== this.hero && countsAs(material, { kind, quality, camp, isNewbie: roster.isNewbie(one) }, this.hero.getQuality());
    };
    const held: ChosenEntry[] = [
      ...cardsFor(material).map(itemID => ({ itemID, count: countOf(itemID) })),
      ...roster.getUnFormationAndUnAllyPetList(1).flatMap(one => (fits(one) ? { petID: one.getID(), count: 1 } : [])),
    ];
    return held.map(entry => ({ ...entry, count: entry.count - total(elsewhere.filter(other => isSame(entry, other))) })).filter(({ count }) => count > 0);
  }

  /** Leaves out what is no longer there. */
  prune(materials: readonly Material[]): void {
    for (const [slot, { itemId }] of materials.entries()) {
      const there = this.candidates(slot, itemId);
      const left = this.listOf(slot).map(entry => ({ ...entry, count: Math.min(entry.count, there.find(other => isSame(entry, other))?.count ?? 0) }));
      this.set(
        slot,
        left.filter(({ count }) => count > 0),
      );
    }
  }

  /** Which slots the player could fill if he filled them one after the other. */
  static canFill(hero: petdata, materials: readonly Material[]): boolean[] {
    const trial = new awakechoice(hero);
    return materials.map(({ itemId, need }, slot) => {
      const list: ChosenEntry[] = [];
      for (const entry of trial.candidates(slot, itemId)) list.push({ ...entry, count: Math.min(entry.count, need - total(list)) });
      if (total(list) < need) return false;
      trial.set(slot, list);
      return true;
    });
  }

  /** The choice in the form that the request awake takes. */
  get payload(): { pet: number[]; item: { num: number; id: number }[] } {
    const all = this.slots.flat();
    return { pet: all.flatMap(({ petID }) => petID ?? []), item: all.flatMap(({ itemID, count }) => (itemID ? { num: count, id: itemID } : [])) };
  }
}

export const isSame = (a: ChosenEntry, b: ChosenEntry): boolean => a.petID === b.petID && a.itemID === b.itemID;
export const total = (list: readonly ChosenEntry[]): number => sumBy(list, ({ count }) => count);
