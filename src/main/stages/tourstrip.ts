// The scrolling road of the travel pop-up: a house for each stage, the walking hero, and the foes who wait ahead.
import { Label, type Node, type Part, platform, Sprite, stopTweens, tween } from '../../engine';
import { basecomponent } from '../../foundation/basecomponent';
import { clientdb, text } from '../../foundation/clientdb';
import type { spinebase } from '../../foundation/spinemanager';
import { showFigure } from '../../heroes/figure';
import { petmanager } from '../../heroes/petmanager';
import { STAGE } from '../../rules/pacing';
import { playerdata } from '../player/playerdata';
import type { StageRow } from './levelmanager';

/** Pixels from one house to the next, and the walking speed in pixels a second. */
const [STEP, SPEED] = [230, 200];
const HOUSES = 10;
/** Scale of the figures, which are drawn at their size in battles. */
const SCALE = 0.62;

export class tourstrip extends basecomponent {
  img_ground!: Part<Sprite>;
  node_cells!: Part<Node>;
  node_role!: Part<Node>;

  /** The houses in order, the hero's own first. */
  private cells: Node[] = [];
  isWalking = false;

  override onLoad(): void {
    super.onLoad();
    this.cells = [...this.node_cells.children];
    for (const cell of this.cells) this.newHouse(cell);
    showFigure(this.node_role, petmanager.instance.getPetBySlotID(1), SCALE);
  }

  private newHouse(cell: Node): void {
    cell.child('img_house')!.get(Sprite)!.path = `ui/tour/tour_${200 + Math.floor(platform.random() * HOUSES)}`;
  }

  /** Shows the current stage and those ahead. */
  show(stages: readonly (StageRow | null)[]): void {
    this.img_ground.path = `ui/tour/tour_${100 + ((stages[0]?.mapNum ?? 0) % 3)}`;
    this.cells.forEach((cell, i) => {
      this.showStage(cell, stages[i] ?? null, i === 0);
    });
  }

  private showStage(cell: Node, stage: StageRow | null, isHere: boolean): void {
    const isLocked = !isHere && !!stage && stage.openLv > playerdata.instance.getLevel();
    cell.child('img_house')!.get(Sprite)!.gray = !isHere && (!stage || isLocked);
    cell.child('img_lock')!.active = isLocked;
    cell.child('text_line')!.get(Label)!.text = isHere || (stage && !isLocked) ? '' : lineOf(stage);
    const boss = !isHere && !isLocked && stage?.mapType === STAGE.FIGHT ? stage : null;
    showBoss(cell.child('node_boss')!, boss);
  }

  /** Walks on to the next house. */
  walk(done: () => void): void {
    if (this.isWalking) return;
    this.isWalking = true;
    this.animate('run');
    stopTweens(this.node_cells);
    tween(this.node_cells)
      .by(STEP / SPEED, { x: -STEP })
      .call(() => {
        this.turnRound();
        this.animate('wait');
        this.isWalking = false;
        done();
      })
      .start();
  }

  /** Moves the house that was passed to the end of the road, for reuse. */
  private turnRound(): void {
    const passed = this.cells.shift()!;
    this.cells.push(passed);
    this.newHouse(passed);
    this.node_cells.x += STEP;
    this.cells.forEach((cell, i) => {
      cell.x = i * STEP;
    });
  }

  private animate(clip: string): void {
    (this.node_role.children[0] as spinebase | undefined)?.setAnimation(0, clip, true);
  }
}

function lineOf(stage: StageRow | null): string {
  const db = clientdb.instance;
  return stage ? text('unlocksAt', db.playerLvToLvStr(stage.openLv)) : text('moreToCome');
}

/** Shows the map's boss before the house of a stage with a fight. */
function showBoss(holder: Node, stage: StageRow | null): void {
  const db = clientdb.instance;
  const boss = stage && db.getBaseVoById_not_Clone('map', stage.mapNum)?.petId;
  const code = boss ? db.getBaseVoById_not_Clone('pet', boss)?.spineCode : '';
  if (holder.data.figure !== code) showFigure(holder, code, SCALE);
}
