import type { Label, Node, Part, Skeleton, Sprite } from '../../engine';
import { audiomanager } from '../../foundation/audiomanager';
import { basecomponent } from '../../foundation/basecomponent';
import { clientdb, type RowOf } from '../../foundation/clientdb';
import { uihelper } from '../../foundation/uihelper';
import { C } from '../../rules/colours';
import { animationOf, playEffect } from '../../widgets/effects';

export const CELL = { HERO: 0, CHEST: 1, ENEMY: 2 } as const;

export interface FloorData {
  /** The row of table patamonster of whoever stands on the floor. */
  petId: number;
  /** The occupant's power; 0 once it has been taken. */
  atk: number;
  type: (typeof CELL)[keyof typeof CELL];
  /** 0 is the ground floor. */
  floor: number;
}

const ROOM = {
  own: 'ui/minigame_pata/minigame_pata_005',
  underRoof: 'ui/minigame_pata/minigame_pata_006',
  foe: 'ui/minigame_pata/minigame_pata_007',
  underTerrace: 'ui/minigame_pata/minigame_pata_008',
};
const POWER_COLOURS = { [CELL.HERO]: C.goldHi, [CELL.CHEST]: C.gain, [CELL.ENEMY]: '#ffb0a0' };
/** How far above the feet of a figure its chest is. */
const BREAST = 60;

/** One floor of a tower, and who or what stands in it. */
export class patacell extends basecomponent {
  img_room!: Part<Sprite>;
  img_first!: Part<Sprite>;
  /** Holds picture and power; the hero's is what the player drags. */
  node_touch!: Part<Node>;
  spine_pet!: Part<Skeleton>;
  img_chest!: Part<Sprite>;
  text_atk!: Part<Label>;

  private _data!: FloorData;
  private _cfg!: RowOf<'patamonster'>;
  /** The callback for when the playing clip has finished. */
  private _pending?: () => void;

  /** towerSize: the number of cells in its tower. */
  setCellData(data: FloorData, towerSize: number): void {
    this._data = data;
    this._cfg = clientdb.instance.getMiniGamePataMonster(data.petId)!;
    this.text_atk.text = String(data.atk);
    this.text_atk.color = POWER_COLOURS[data.type];
    this.img_first.node.active = data.floor === 0;
    const floorsAbove = towerSize - 1 - data.floor;
    if (data.type === CELL.CHEST) this.showChest(floorsAbove);
    else if (data.type === CELL.ENEMY) this.showEnemy(floorsAbove);
    else this.showHero();
  }

  getCellData(): FloorData {
    return this._data;
  }

  private showChest(floorsAbove: number): void {
    this.img_room.path = floorsAbove ? ROOM.own : ROOM.underRoof;
    this.img_chest.path = uihelper.instance.getIconResByCode(this._cfg.code);
  }

  private showHero(): void {
    this.img_room.path = ROOM.own;
    this.text_atk.node.x = -66;
    this.showFigure(1);
  }

  private showEnemy(floorsAbove: number): void {
    this.text_atk.node.setScale(this._cfg.scalePet);
    this.showFigure(-1);
    if (floorsAbove) {
      this.img_room.path = floorsAbove === 1 ? ROOM.underTerrace : ROOM.foe;
      return;
    }
    // the topmost stands in the open
    this.node_touch.setSize(250, 200);
    this.node_touch.setAnchor(0.5);
    this.node_touch.setPosition(0, 10);
    this.spine_pet.node.y = -102;
  }

  private showFigure(facing: 1 | -1): void {
    const { spineCode, scalePet } = this._cfg;
    this.spine_pet.node.setScale(facing * scalePet, scalePet);
    this.spine_pet.path = animationOf(spineCode);
    this.spine_pet.onComplete(() => {
      const pending = this._pending;
      this._pending = undefined;
      pending?.();
    });
    this.onWaitAnim();
  }

  /** Whether the cell is under this world point. The hero's room stays where it is while he is dragged away. */
  isUnder(x: number, y: number): boolean {
    const area = this._data.type === CELL.HERO ? this.node : this.node_touch;
    const point = area.toLocal(x, y);
    return area.contains(point.x, point.y);
  }

  onWaitAnim(): void {
    this.play('wait', true);
  }

  onAtkAnim(isLoop: boolean, done?: () => void): void {
    this.play(this._cfg.actName || 'attack_sword', isLoop, done);
    if (this._data.type === CELL.HERO) this.showEffect(this._cfg.processEftRes, 10);
  }

  onHurtAnim(done: () => void): void {
    audiomanager.instance.playEffect(this._data.type === CELL.HERO ? 'audio/skill/hit_great' : 'audio/skill/hit_sword');
    this.play('hurt', false, done);
  }

  onDieAnim(done: () => void): void {
    this.play('die', false, done);
    this.showEffect('ui_die', BREAST, () => this.loseBattle());
  }

  /** Empties the room, once its foe or chest has been taken. */
  loseBattle(): void {
    this._data.atk = 0;
    for (const part of [this.text_atk, this.spine_pet, this.img_chest]) part.node.active = false;
  }

  setAddAtk(power: number): void {
    this._data.atk += power;
    this.text_atk.text = String(this._data.atk);
    this.showEffect(this._cfg.upgradeEftRes, BREAST);
  }

  setFloorDown(): void {
    this.img_first.node.active = --this._data.floor === 0;
  }

  private play(clip: string, isLoop: boolean, done?: () => void): void {
    if (this._data.type === CELL.CHEST) return;
    this._pending = done;
    this.spine_pet.play(clip, isLoop);
  }

  /** Plays an effect `above` the figure's feet, drawn between the figure and its power. */
  private showEffect(code: string, above: number, onDone?: () => void): void {
    const { x, y } = this.spine_pet.node;
    if (!code) return;
    const effect = playEffect({ path: animationOf(code), clip: 'wait', in: this.node_touch, x, y: y + above, onDone });
    effect.siblingIndex = this.text_atk.node.siblingIndex;
  }
}
