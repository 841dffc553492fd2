import { instantiate, type Node, type Part, type Prefab, type Sprite, type Touch, tween } from '../../engine';
import { AudioConfig } from '../../foundation/audioconfig';
import { audiomanager } from '../../foundation/audiomanager';
import type { basetopview } from '../../foundation/basetopview';
import { baseview } from '../../foundation/baseview';
import { clientdb, type RowOf, type TextName, text } from '../../foundation/clientdb';
import { scenemanager } from '../../foundation/scenemanager';
import { tipsmanager } from '../../foundation/tipsmanager';
import { STOREYS } from '../../rules/storeys';
import { SYS_VIEW_ENUM as S } from '../../rules/systems';
import { minigamemanager } from './minigamemanager';
import { CELL, type FloorData, patacell } from './patacell';

/** The hero's x relative to his own cell: in his tower, before a foe, and in the room of a beaten one. */
const X = { own: 0, fight: 314, taken: 364 };
const GROUND_FLOOR_Y = -32;
/** How far a foe steps back to make room for the fight. */
const FOE_STEP = 50;
const COLLAPSE_SECONDS = 1;
/** The foes' tower loses no more floors once it has only this many. */
const FEWEST_FLOORS = 2;

const isEnemy = (cell: patacell) => cell.getCellData().type === CELL.ENEMY;
const powerOf = (cell: patacell) => cell.getCellData().atk;
const floorOf = (cell: patacell) => cell.getCellData().floor;
const sink = (node: Node) => tween(node).by(COLLAPSE_SECONDS, { y: -STOREYS.floor }, { easing: 'quadIn' });

const recordsOf = (row: RowOf<'patamapdata'>): FloorData[] => [
  { petId: row.monsterID1, atk: row.monsterPower1, type: CELL.HERO, floor: 0 },
  ...row.monsterID2.map((petId, i) => ({ petId, atk: row.monsterPower2[i], type: CELL.CHEST, floor: i + 1 })),
  ...row.monsterID3.map((petId, floor) => ({ petId, atk: row.monsterpower3[floor], type: CELL.ENEMY, floor })),
];

/** The board of Storeys: the hero is dragged onto chests and foes, and gains the power of whatever he takes. */
export class patabattle extends baseview {
  img_bg!: Part<Sprite>;
  node_top!: Part<basetopview>;
  node_own!: Part<Node>;
  node_enemy!: Part<Node>;
  prefab_cell!: Prefab;

  /** Foes, then chests, each from the top; the hero last. */
  private _cells: patacell[] = [];
  private _hero!: patacell;
  private _hovered?: patacell;
  /** The cell in which the hero last settled. */
  private _previous?: patacell;
  /** During a drag: where the hero was picked up. */
  private _dragFrom?: { x: number; y: number };
  /** The hero can't be picked up during a fight, nor while a floor collapses. */
  private _isFighting = false;
  private _isCollapsing = false;

  override onLoad(): void {
    super.onLoad();
    const [map, scene] = [minigamemanager.instance.getPataCurMap(), minigamemanager.instance.getPataCurScene()];
    this.node_top.setHelpCfg(S.MINIGAME_PATA_MAIN, { sysName: text('storeysTitle', map, scene) });
    this.img_bg.path = `ui/minigame_pata/sky_${map}`;
    this.build(recordsOf(clientdb.instance.getMiniGamePataData(map, scene)!));

    const grip = this._hero.node_touch;
    grip.on('touchstart', this.onTouchStart, this);
    grip.on('touchmove', this.onTouchMove, this);
    grip.on('touchend', this.onTouchEnd, this);
    grip.on('touchcancel', this.onTouchEnd, this);
  }

  /** Builds the cells from the top down, so that a sinking floor goes behind the one below and the hero is drawn over everything. */
  private build(records: readonly FloorData[]): void {
    const foes = records.filter(record => record.type === CELL.ENEMY).length;
    for (const [i, record] of [...records.entries()].reverse()) {
      const isFoe = record.type === CELL.ENEMY;
      const node = (isFoe ? this.node_enemy : this.node_own).addChild(instantiate(this.prefab_cell));
      node.name = `cell_${i}`;
      node.setPosition(0, record.floor * STOREYS.floor);
      const cell = node.get(patacell)!;
      cell.setCellData(record, isFoe ? foes : records.length - foes);
      this._cells.push(cell);
    }
    this._hero = this._cells.at(-1)!;
  }

  // ---- the drag ----

  private onTouchStart(): void {
    if (this._isFighting || this._isCollapsing) return;
    const { x, y } = this._hero.node_touch;
    this._dragFrom = { x, y };
    audiomanager.instance.playEffect('audio/ui/storeys_lift');
  }

  private onTouchMove({ x, y, startX, startY }: Touch): void {
    if (!this._dragFrom) return;
    this._hero.node_touch.setPosition(this._dragFrom.x + x - startX, this._dragFrom.y + y - startY);
    const cell = this._cells.findLast(each => each.isUnder(x, y));
    if (!cell || cell === this._hovered) return;
    this._hovered?.onWaitAnim();
    this._hovered = cell;
    if (isEnemy(cell)) cell.onAtkAnim(true);
  }

  private onTouchEnd({ x, y }: Touch): void {
    if (!this._dragFrom) return;
    const target = this._hovered;
    this._dragFrom = this._hovered = undefined;
    target?.onWaitAnim();
    if (target?.isUnder(x, y)) this.moveOnto(target);
    else this.standIn(this._previous ?? this._hero);
  }

  private standIn(cell: patacell, x = isEnemy(cell) ? X.taken : X.own): void {
    this._hero.node_touch.setPosition(x, GROUND_FLOOR_Y + floorOf(cell) * STOREYS.floor);
  }

  private moveOnto(target: patacell): void {
    if (!isEnemy(target)) this.goHome(target);
    else if (powerOf(target)) this.challenge(target);
    else this.standIn(target);
  }

  private goHome(target: patacell): void {
    this.standIn(target);
    this.destroyLoserCell(target);
    if (target !== this._hero && powerOf(target)) {
      audiomanager.instance.playEffect('audio/ui/storeys_chest');
      this._hero.setAddAtk(powerOf(target));
      target.loseBattle();
    }
    this._previous = target;
  }

  private challenge(foe: patacell): void {
    this._isFighting = true;
    this.standIn(foe, X.fight);
    foe.spine_pet.node.x = FOE_STEP;
    this.destroyLoserCell(foe, () => this.fight(foe));
  }

  /** When the hero leaves the room of a beaten foe for target, that floor goes and those above it sink. */
  private destroyLoserCell(target: patacell, done?: () => void): void {
    const loser = this._previous;
    const tower = this._cells.filter(isEnemy);
    if (!loser || !isEnemy(loser) || tower.length <= FEWEST_FLOORS) {
      done?.();
      return;
    }
    this._isCollapsing = true;
    audiomanager.instance.playEffect('audio/ui/storeys_collapse');
    const above = tower.filter(cell => floorOf(cell) > floorOf(loser));
    if (above.includes(target)) sink(this._hero.node_touch).start();
    for (const cell of above) sink(cell.node).start();
    sink(loser.node)
      .call(() => {
        for (const cell of above) cell.setFloorDown();
        this._cells = this._cells.filter(cell => cell !== loser);
        loser.node.destroy();
        this._isCollapsing = false;
        done?.();
      })
      .start();
  }

  // ---- the fight ----

  /** Fights a foe. The hero wins only with more power; equal isn't enough. */
  private fight(foe: patacell): void {
    const prize = powerOf(foe);
    const isWon = powerOf(this._hero) > prize;
    const [winner, loser] = isWon ? [this._hero, foe] : [foe, this._hero];
    audiomanager.instance.playEffect(isWon ? 'audio/skill/swing_light' : 'audio/skill/swing_heavy');
    winner.onAtkAnim(false, () => {
      winner.onWaitAnim();
      loser.onHurtAnim(() => loser.onDieAnim(() => (isWon ? this.win(foe, prize) : this.leave(S.MAIN, 'storeysLost', AudioConfig.WAR_FAIL_SOUND))));
    });
  }

  private win(foe: patacell, prize: number): void {
    audiomanager.instance.playEffect('audio/ui/storeys_gain');
    this._hero.setAddAtk(prize);
    this.standIn(foe);
    this._previous = foe;
    foe.loseBattle();
    if (this._cells.filter(isEnemy).some(powerOf)) {
      this._isFighting = false;
      return;
    }
    const progress = minigamemanager.instance;
    progress.setPataCurScene(progress.getPataCurScene() + 1);
    this.leave(S.MINIGAME_PATA_MAIN, 'storeysWon', AudioConfig.WAR_WIN_SOUND);
  }

  private leave(screen: number, words: TextName, sound: string): void {
    scenemanager.instance.changeViewBySysID(screen);
    tipsmanager.instance.flyMsg(text(words));
    audiomanager.instance.playEffect(sound);
  }
}
