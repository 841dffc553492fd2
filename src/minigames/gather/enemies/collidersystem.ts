import type { Collider } from '../../../engine';
import { takeOut } from '../../../foundation/lists';
import { wholeBetween } from '../chance';
import type { baseentity } from '../entities/baseentity';
import { gathercomponent } from '../gathercomponent';
import { COLLIDER_TYPE } from '../gatherdefine';
import { RAD } from '../geometry';
import type { enemy } from './enemy';

/** The side of a cell, and how far monsters keep from each other, whatever their size. */
const APART = 80;
/** The column and row offsets of a cell and its eight neighbours. */
const ALONG = [0, 0, 0, 1, -1, -1, -1, 1, 1];
const UP = [0, 1, -1, 0, 0, 1, -1, 1, -1];

/** A cell's key: a small integer, which makes no garbage. Cells millions of units apart share a key, which does no harm. */
const cellKey = (column: number, row: number): number => ((column & 0x7fff) << 15) | (row & 0x7fff);
const cellAt = (place: number): number => Math.round(place / APART);
const takesPart = (monster: enemy): boolean => monster.isValid && !monster.isDead && monster.node.active;
const middleX = (monster: enemy): number => monster.node.x + monster.circleCollider.settings.offsetX;
const middleY = (monster: enemy): number => monster.node.y + monster.circleCollider.settings.offsetY;

/** Keeps monsters of one group from standing in each other. A grid spares comparing each with all the others. */
export class collidersystem extends gathercomponent {
  /** The monsters by group, then by cell. */
  private readonly grids = new Map<number, Map<number, enemy[]>>();
  private readonly partners: enemy[] = [];

  override onLoad(): void {
    super.onLoad();
    this.register('collidersystem', this);
  }

  /** Puts a monster that has moved into its new cell of the grid. */
  updateEnemyArea(monster: enemy): void {
    if (!takesPart(monster)) return;
    const { group } = monster.circleCollider.settings;
    const key = cellKey(cellAt(monster.node.x), cellAt(monster.node.y));
    if (group === monster.groupFlag && key === monster.areaFlag) return;
    this.removeEnemyArea(monster);
    let grid = this.grids.get(group);
    if (!grid) this.grids.set(group, (grid = new Map()));
    const cell = grid.get(key);
    if (cell) cell.push(monster);
    else grid.set(key, [monster]);
    monster.groupFlag = group;
    monster.areaFlag = key;
  }

  removeEnemyArea(monster: enemy): void {
    if (monster.groupFlag === undefined) return;
    const grid = this.grids.get(monster.groupFlag)!;
    const cell = grid.get(monster.areaFlag)!;
    takeOut(cell, monster);
    if (!cell.length) grid.delete(monster.areaFlag);
    monster.groupFlag = undefined;
  }

  /** The monsters of the same group that stand too near to this one. */
  getPossibleCollisionEnemyList(monster: enemy): enemy[] {
    return this.partners.slice(0, this.findPartners(monster));
  }

  /** Writes the monsters that stand too near to the beginning of `partners`, and returns their number. */
  private findPartners(monster: enemy): number {
    const grid = this.grids.get(monster.circleCollider.settings.group);
    const column = cellAt(monster.node.x);
    const row = cellAt(monster.node.y);
    const x = middleX(monster);
    const y = middleY(monster);
    let found = 0;
    for (let i = 0; grid && i < ALONG.length; i++) {
      const cell = grid.get(cellKey(column + ALONG[i], row + UP[i]));
      if (!cell) continue;
      for (const other of cell) {
        if (other !== monster && (x - middleX(other)) ** 2 + (y - middleY(other)) ** 2 < APART ** 2 && takesPart(other)) this.partners[found++] = other;
      }
    }
    return found;
  }

  /** Moves each monster in turn away from those too near; the nearer, the further. */
  updateEnemyAreaPos(monsters: readonly enemy[], moveFactor: number): void {
    for (const monster of monsters) {
      if (!takesPart(monster)) continue;
      let pushX = 0;
      let pushY = 0;
      for (let i = 0, count = this.findPartners(monster); i < count; i++) {
        const dx = middleX(monster) - middleX(this.partners[i]);
        const dy = middleY(monster) - middleY(this.partners[i]);
        const far = Math.sqrt(dx * dx + dy * dy);
        const force = (APART - far) ** 2 / APART;
        const anywhere = far ? 0 : wholeBetween(1, 359) * RAD;
        pushX += force * (far ? dx / far : Math.cos(anywhere));
        pushY += force * (far ? dy / far : Math.sin(anywhere));
      }
      monster.node.setPosition(monster.node.x + pushX * moveFactor, monster.node.y + pushY * moveFactor);
    }
  }

  /** A pet steps away from the pets that it touches. */
  updateAnimalPos({ node, circleCollider: own }: baseentity & { circleCollider: Collider }, forceFactor: number, moveFactor: number): void {
    let pushX = 0;
    let pushY = 0;
    for (const other of own.touching) {
      const dx = node.x + own.offsetX - other.node.x - other.offsetX;
      const dy = node.y + own.offsetY - other.node.y - other.offsetY;
      const overlap = own.radius + other.radius - Math.hypot(dx, dy);
      if (other.group !== COLLIDER_TYPE.ANIMAL || overlap <= 0) continue;
      const away = dx || dy ? Math.atan2(dy, dx) : 0.1 * wholeBetween(-10, 9);
      pushX += forceFactor * overlap * Math.cos(away);
      pushY += forceFactor * overlap * Math.sin(away);
    }
    node.setPosition(node.x + pushX * moveFactor, node.y + pushY * moveFactor);
  }
}
