import { type Node, screen } from '../../../engine';
import { HvSprite } from '../../../foundation/hvuitool';
import { clamp } from '../../../rules/maths';
import { anyOf } from '../chance';
import type { baseentity } from '../entities/baseentity';
import { gathercomponent } from '../gathercomponent';
import { GATHER_BATTLE_TYPE } from '../gatherdefine';
import { type Bound, keepInside, type Point } from '../geometry';
import type { MonsterData } from './waves';

const TILE = 512;
/** The number of rows or columns of an endless map. */
const ENDLESS = 1e10;
const ZOOM_A_SECOND = 0.2;
const SWEEP_EVERY = 2;

/** The tiles of a map along one axis, counted from its middle. */
class axis {
  readonly first: number;
  readonly last: number;
  /** An offset for an even number of tiles, of which none lies in the middle. */
  private readonly shift: number;

  constructor(readonly count: number) {
    this.first = -Math.floor(count / 2);
    this.last = this.first + count - 1;
    this.shift = count % 2 ? 0 : TILE / 2;
  }

  middleOf(tile: number): number {
    return tile * TILE + this.shift;
  }
  tileAt(place: number): number {
    return clamp(Math.round((place - this.shift) / TILE), this.first, this.last);
  }
  /** Where a tile lies on the axis: 0 for the first, 2 for the last, 1 between. */
  third(tile: number): number {
    return tile === this.first ? 0 : tile === this.last ? 2 : 1;
  }
}

/** The map of a run: its ground and bounds, the camera that follows the hero, and the waves that it sends. */
export class mapsystem extends gathercomponent {
  battleType: number = GATHER_BATTLE_TYPE.主线关卡;
  /** The map's size in tiles; 0 is endless. */
  mapRow = 0;
  mapCol = 0;
  /** The size of a world boss's map, which is one picture and has no tiles. */
  mapSizeDef?: { width: number; height: number };
  /** How far from each edge nobody may go. */
  boundOffset1: Bound = { top: 200, bottom: 200, left: 200, right: 200 };
  /** Pictures for the tiles: nine lists, from the upper left corner by rows to the lower right one. */
  mapSF: readonly (readonly string[])[] = [];
  monsterArray: MonsterData[] = [];

  private rows!: axis;
  private columns!: axis;
  private mapBound!: Bound;
  private touchBound!: Bound;
  private readonly viewBound: Bound = { top: 0, bottom: 0, left: 0, right: 0 };
  private zoom = 1;
  private wantedZoom = 1;
  private leastZoom = 0.5;
  private readonly tiles = new Map<string, Node>();
  /** The range of rows and columns whose tiles were last laid. */
  private laid: Bound = { top: 1, bottom: 0, left: 1, right: 0 };

  override onLoad(): void {
    super.onLoad();
    this.register('mapsystem', this);
    this.rows = new axis(this.mapRow || ENDLESS);
    this.columns = new axis(this.mapCol || ENDLESS);
    const { width, height } = (this.isOnePicture && this.mapSizeDef) || { width: this.columns.count * TILE, height: this.rows.count * TILE };
    const { top, bottom, left, right } = this.boundOffset1;
    this.mapBound = { top: height / 2, bottom: -height / 2, left: -width / 2, right: width / 2 };
    this.touchBound = { top: height / 2 - top, bottom: bottom - height / 2, left: left - width / 2, right: width / 2 - right };
    if (height < screen.height) this.zoom = this.wantedZoom = this.leastZoom = screen.height / height;
    this.lookAt({ x: 0, y: 0 });
    this.schedule(this.dropFarTiles, SWEEP_EVERY);
  }

  private get isOnePicture(): boolean {
    return this.battleType === GATHER_BATTLE_TYPE.世界BOSS;
  }

  getMapEnemeyCfg(): MonsterData[] {
    return this.monsterArray;
  }

  // ---- the camera ----

  /** The zoom that the camera eases towards. */
  get mapScale(): number {
    return this.wantedZoom;
  }
  set mapScale(zoom: number) {
    this.wantedZoom = Math.max(zoom, this.leastZoom);
  }

  override onTimer(dt: number): void {
    this.zoom = clamp(this.wantedZoom, this.zoom - ZOOM_A_SECOND * dt, this.zoom + ZOOM_A_SECOND * dt);
    const hero = this.rolesystem.lead.node;
    this.gatherview.img_light.setPosition(hero.x, hero.y);
    this.lookAt(hero);
  }

  /** Points the camera at a place, but shows nothing beyond the edge of the map. */
  private lookAt(place: Point): void {
    const { zoom, mapBound: map, viewBound: view } = this;
    const { width, height } = this.getMapViewSize();
    const x = clamp(place.x, map.left + width / 2, map.right - width / 2);
    const y = clamp(place.y, map.bottom + height / 2, map.top - height / 2);
    view.left = x - width / 2;
    view.right = x + width / 2;
    view.bottom = y - height / 2;
    view.top = y + height / 2;
    for (const layer of [this.gatherview.node_map, this.gatherview.node_battle]) {
      layer.scale = zoom;
      layer.setPosition(-x * zoom, -y * zoom);
    }
    if (!this.isOnePicture) this.layTiles();
  }

  // ---- bounds, all in units of the map ----

  getMapViewSize(): { width: number; height: number } {
    return { width: screen.width / this.zoom, height: screen.height / this.zoom };
  }

  getViewBound(): Readonly<Bound> {
    return this.viewBound;
  }

  /** The walkable part of the map. */
  getMapTouchBound(): Readonly<Bound> {
    return this.touchBound;
  }

  /** The walkable part of the map that is in view. */
  getViewValidBound(): Bound {
    const { viewBound: view, touchBound: open } = this;
    return {
      top: Math.min(view.top, open.top),
      bottom: Math.max(view.bottom, open.bottom),
      left: Math.max(view.left, open.left),
      right: Math.min(view.right, open.right),
    };
  }

  /** Moves the point into the walkable part of the map. */
  checkOutMapTouchBound<P extends Point>(point: P): P {
    return keepInside(point, this.touchBound);
  }

  checkEntityOutViewBound({ node: { x, y }, size: { width, height } }: baseentity): boolean {
    const view = this.viewBound;
    return x + width / 2 < view.left || x - width / 2 > view.right || y > view.top || y + height < view.bottom;
  }

  // ---- the ground ----

  private layTiles(): void {
    const { rows, columns, viewBound: view, laid } = this;
    // rows are counted downwards
    const top = rows.tileAt(-view.top);
    const bottom = rows.tileAt(-view.bottom);
    const left = columns.tileAt(view.left);
    const right = columns.tileAt(view.right);
    if (top === laid.top && bottom === laid.bottom && left === laid.left && right === laid.right) return;
    this.laid = { top, bottom, left, right };
    for (let row = top; row <= bottom; row++) for (let column = left; column <= right; column++) this.layTile(row, column);
  }

  private layTile(row: number, column: number): void {
    const key = `${row}_${column}`;
    const pictures = this.mapSF[this.rows.third(row) * 3 + this.columns.third(column)];
    if (this.tiles.has(key) || !pictures?.length) return;
    const tile = new HvSprite(anyOf(pictures));
    tile.name = key;
    // a unit more, so that no seam opens while the camera zooms
    tile.getSpriteComponent().sizeMode = 'custom';
    tile.setSize(TILE + 1, TILE + 1);
    tile.setPosition(this.columns.middleOf(column), -this.rows.middleOf(row));
    this.tiles.set(key, this.node.addChild(tile));
  }

  private dropFarTiles(): void {
    const view = this.viewBound;
    for (const [key, tile] of this.tiles) {
      if (tile.x + TILE >= view.left && tile.x - TILE <= view.right && tile.y + TILE >= view.bottom && tile.y - TILE <= view.top) continue;
      tile.destroy();
      this.tiles.delete(key);
    }
  }
}
