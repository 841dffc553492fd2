import { Node, Sprite } from '../../../engine';
import type { RowOf } from '../../../foundation/clientdb';
import { BUFF_LOOK, type GatherEffectName } from '../../../rules/gatherbuffs';
import type { baseentity } from '../entities/baseentity';
import { FULL } from '../gatherdefine';
import { gathermanager } from '../gathermanager';
import { type GatherEffectRow, type gathereffectentity, readEffect } from './gathereffectentity';
import { gathereffectentityattr, gathereffectentitycure, gathereffectentityexp, gathereffectentitygold } from './gifts';
import { gathereffectentitycontrol, gathereffectentityimmunity, gathereffectentitylockhp, gathereffectentityshields } from './guards';
import { gathereffectentityadded, gathereffectentitybounce, gathereffectentitybyatkadd, gathereffectentitygetblood } from './reactions';

/** One level of a buff. addCount: how often it was stacked. */
export type GatherBuffRow = RowOf<'gatherbuff'>[number] & { addCount?: number };

/** The duration that a buff's time of −1 stands for. */
const AN_HOUR_MS = 3_600_000;
const LOOKS: readonly number[] = Object.values(BUFF_LOOK);
/** The height of a buff's picture, as a multiple of its owner's. */
const LOOK_SIZE = 1.45;

const CLASSES: { readonly [K in GatherEffectName]: new (...made: ConstructorParameters<typeof gathereffectentity>) => gathereffectentity<K> } = {
  attr: gathereffectentityattr,
  control: gathereffectentitycontrol,
  getblood: gathereffectentitygetblood,
  bounce: gathereffectentitybounce,
  cure: gathereffectentitycure,
  added: gathereffectentityadded,
  lockhp: gathereffectentitylockhp,
  byatkadd: gathereffectentitybyatkadd,
  shields: gathereffectentityshields,
  immunity: gathereffectentityimmunity,
  exp: gathereffectentityexp,
  gold: gathereffectentitygold,
};

/** A buff that its source (_atker) has given to its owner (_defer): its effects, its time, and the pictures that the owner wears meanwhile. */
export class gatherbuffentity {
  private readonly _effectDataList: GatherBuffRow['effect'];
  private _effectEntityList: gathereffectentity[] = [];
  /** The milliseconds that are left. */
  private _time: number;
  /** The milliseconds that the buff began with. */
  readonly _cacheTime: number;
  private _isActive = false;
  private _isImmunity = false;
  private worn?: Map<number, Node>;

  constructor(
    private readonly _buffData: GatherBuffRow,
    private readonly _defer: baseentity,
    private readonly _atker: baseentity,
  ) {
    this._time = _buffData.time === -1 ? AN_HOUR_MS : _buffData.time;
    this._effectDataList = _buffData.effect;
    for (const row of Object.values(this._effectDataList)) {
      const effect = row && this.createEffectEntity(row);
      if (!effect) continue;
      if (effect._isImmunity) {
        this._isImmunity = true;
        this._effectEntityList = [];
        break;
      }
      this._effectEntityList.push(effect);
      if (effect instanceof gathereffectentitycontrol) this._time *= 1 + Math.max(0, _atker.attrPart.controlAdd) / FULL;
    }
    this._cacheTime = this._time;
  }

  createEffectEntity(row: GatherEffectRow): gathereffectentity | undefined {
    const effect = readEffect(row);
    if (!effect) console.error('error effectData ========= ', row);
    return effect && new CLASSES[effect.kind](this, row, this._defer, this._atker);
  }

  getBuffData(): GatherBuffRow {
    return this._buffData;
  }
  getBuffID(): number {
    return this._buffData.buffID;
  }
  getBuffLevel(): number {
    return this._buffData.level;
  }
  /** The buff's effects; none once it has ended. */
  getEffectEntityList(): readonly gathereffectentity[] {
    return this._effectEntityList;
  }
  getTime(): number {
    return this._time;
  }
  isImmunity(): boolean {
    return this._isImmunity;
  }
  get isActive(): boolean {
    return this._isActive;
  }

  active(): void {
    this._isActive = true;
    for (const effect of this._effectEntityList) effect.active();
    this.showEftRes(this._buffData.bResID);
  }

  /** Ends the buff. Its follow-up buffs (endBuff) go to the entity that gave it. */
  destroy(withoutEndBuffs = false): void {
    const { eResID, endBuff, endPct } = this._buffData;
    this.showEftRes(eResID);
    this._isActive = false;
    for (const resID of this.worn?.keys() ?? []) this.clearAnimEftList(resID);
    for (const effect of this._effectEntityList) effect.destroy();
    this._effectEntityList = [];
    if (withoutEndBuffs || !endBuff.length) return;
    if (gathermanager.instance.isChanceHitRand(endPct)) this._atker.buffPart.trigBuffs(endBuff, this._atker);
  }

  /** Counts the buff down, and returns the milliseconds that are left. */
  onTimer(dt: number): number {
    this._time -= dt * 1000;
    return this._time;
  }

  /** The owner wears the picture until the buff ends. Ids other than those of BUFF_LOOK show nothing. */
  showEftRes(resID: number): void {
    if (!this._isActive || !LOOKS.includes(resID) || this.worn?.has(resID)) return;
    const { node, size } = this._defer;
    const picture = node.addChild(new Node(`buff_${resID}`));
    picture.setSize(size.height * LOOK_SIZE, size.height * LOOK_SIZE);
    picture.y = size.height / 2;
    picture.add(Sprite).path = `ui/gather/arms/buff_${resID}`;
    (this.worn ??= new Map()).set(resID, picture);
  }

  clearAnimEftList(resID: number): void {
    this.worn?.get(resID)?.destroy();
    this.worn?.delete(resID);
  }
}
