import type { ArtifactRecord } from '../../../content/protocol/Artifact';
import { clientdb, type RowOf, text } from '../../foundation/clientdb';
import type { petdata } from '../../heroes/petdata';
import { petmanager } from '../../heroes/petmanager';
import { ATTR_SLOTS, artEffect, LOCKED, MINOR_SLOTS, minorLevels } from '../../rules/arts';
import type { Effect } from '../../rules/effects';

/** The levels at which the minor attributes open. */
export const getMinorLevels = (): number[] => minorLevels(clientdb.instance.getCtrlCfgBtName('artifact_lock_secondAttr_lv')?.value);
/** The name of a type: Outer or Inner Scroll. */
export const typeName = (type: number): string => text(`secretArtType${type}`);

type SlotName = (typeof ATTR_SLOTS)[number];
export type ArtifactAttributes = Partial<Record<SlotName, Effect>>;

/** One Secret Art. Without a server id it only shows its kind. */
export class artifactdata {
  private readonly row: RowOf<'artifact'>;
  private svrID = 0;
  private record: Partial<ArtifactRecord> = {};

  constructor(id: number) {
    this.row = clientdb.instance.getBaseVoById_not_Clone('artifact', id)!;
  }

  setData(svrID: number, record: Partial<ArtifactRecord>): this {
    this.svrID = Number(svrID);
    this.record = record;
    return this;
  }

  getID(): number {
    return this.svrID;
  }
  getBase(): RowOf<'artifact'> {
    return this.row;
  }
  getEnhance(): number {
    return this.record.enhance || 1;
  }
  /** Server id of the hero who wears it; 0: nobody. */
  getPetID(): number {
    return Number(this.record.petID ?? 0);
  }
  getPetData(): petdata | undefined {
    return petmanager.instance.getPetBySvrID(this.getPetID());
  }
  getState(): number {
    return this.record.state ?? 0;
  }
  isLocked(): boolean {
    return this.getState() === LOCKED;
  }

  /** The attributes by their slots; one that hasn't opened is missing. */
  getAttr(): ArtifactAttributes {
    return Object.fromEntries(ATTR_SLOTS.flatMap(slot => this.readSlot(slot).map(effect => [slot, effect])));
  }
  private readSlot(slot: SlotName): Effect[] {
    const row = clientdb.instance.getBaseVoById_not_Clone('artifacteffect', this.record[slot] ?? 0);
    return row ? [artEffect(row, this.row.quality, this.getEnhance())] : [];
  }
  getMain(): Effect[] {
    return this.readSlot('mainAttr');
  }
  getMinors(): Effect[] {
    return MINOR_SLOTS.flatMap(slot => this.readSlot(slot));
  }
  /** For each minor slot its attribute, or a text that says at which level it opens. */
  getMinorLines(): (Effect | string)[] {
    return MINOR_SLOTS.map((slot, i) => this.readSlot(slot)[0] ?? text('inBrackets', text('lockedUntilLevel', getMinorLevels()[i])));
  }
}
