/*
 * Draws a grid of fogged tiles with a reward at the end of each line, and animates what has
 * changed since the last drawing. build has to run first, because the other methods find tiles and
 * rewards by their place among the children: tiles row by row, rewards in the order of the lines.
 * showTiles keeps the set of covered cells and compares it with the new one to decide what to wipe
 * and which lines flash.
 */
import { Graphics, Label, type Node, type Part, type Sprite, stopTweens, tween } from '../../engine';
import { basecomponent } from '../../foundation/basecomponent';
import { type GridRecord, gridLines } from '../../rules/fair';
import { c_icon } from '../../widgets/icons/c_icon';
import { showDrop } from '../../widgets/icons/rewardcell';
import { type GridReward, isDue } from './gridevent';

const LINE_COLOUR = '#C2762D';
/** From the pane's edge to the middle of a line's reward. */
const BESIDE = 42;
const WIPE = 0.45;

/** A picture behind fogged tiles, with the reward of each line at its end. */
export class gridpane extends basecomponent {
  node_cell!: Part<Node>;
  node_line!: Part<Node>;
  img_fg!: Part<Sprite>;
  node_linereward!: Part<Node>;
  prefab_cell!: Part<Node>;
  prefab_icon!: Part<Node>;

  /**
   * The cell numbers of each line. A filled list also marks the grid as built.
   */
  private lines: number[][] = [];
  /** Cells that lay covered when they were last drawn; before that, all. */
  private covered?: ReadonlySet<number>;

  /** Builds the grid; later calls do nothing. */
  build(rows: number, columns: number): void {
    if (this.lines.length) return;
    const { width, height } = this.node_cell;
    const [w, h] = [width / columns, height / rows];
    for (let cell = 0; cell < rows * columns; cell++) {
      const tile = this.copy(this.prefab_cell, this.node_cell, `tile_${cell}`);
      // Positions are tile middles, measured from the pane's centre. With 6 columns and 6 rows on
      // 480 by 480, cell 7 is in column 1 and row 1, so x = 80 * 1.5 - 240 = -120 and y = 240 - 80
      // * 1.5 = 120.
      tile.setPosition(w * ((cell % columns) + 0.5) - width / 2, height / 2 - h * (Math.floor(cell / columns) + 0.5));
      for (const part of tile.children) part.setSize(w, h);
    }
    const pen = this.node_line.add(Graphics);
    // Counting from 1 leaves out the outer edges, where the frame lies.
    for (let k = 1; k < rows; k++) pen.line(-width / 2, k * h - height / 2, width / 2, k * h - height / 2, LINE_COLOUR, 3);
    for (let k = 1; k < columns; k++) pen.line(k * w - width / 2, -height / 2, k * w - width / 2, height / 2, LINE_COLOUR, 3);

    this.lines = gridLines(rows, columns);
    this.lines.forEach((cells, i) => {
      const [before, end] = cells.slice(-2).map(cell => this.node_cell.children[cell]);
      // The last two cells give the line's direction, so a line needs at least two. Where it runs
      // to the right, dx is 1 and dy is 0, and with tiles 80 wide the reward lies 40 + 42 = 82
      // beyond the last tile's middle.
      const [dx, dy] = [Math.sign(end.x - before.x), Math.sign(end.y - before.y)];
      const reward = this.copy(this.prefab_icon, this.node_linereward, `line_${i + 1}`);
      reward.setPosition(end.x + dx * (w / 2 + BESIDE), end.y + dy * (h / 2 + BESIDE));
      // A line running to the right gives 90 degrees, one running down gives 0.
      reward.child('img_bg')!.angle = (Math.atan2(dx, -dy) * 180) / Math.PI;
    });
  }

  /** Draws the tiles. Newly drawn ones are wiped clear, and the lines that they complete flash. */
  showTiles({ mapList = [], mapTimes = {} }: Partial<GridRecord>): void {
    // A cell is covered while its number has no count in mapTimes: mapList [4, 9] with mapTimes {
    // 9: 1 } leaves only cell 0 covered.
    const now = new Set(mapList.flatMap((number, cell) => (mapTimes[number] ? [] : [cell])));
    // On the first call before equals now, so nothing counts as newly drawn and nothing is wiped
    // or flashes.
    const before = this.covered ?? now;
    const isFirst = !this.covered;
    this.covered = now;
    this.node_cell.children.forEach((tile, cell) => {
      const fog = tile.child('img_bg')!;
      const isCovered = now.has(cell);
      fog.child('text')!.get(Label)!.text = String(mapList[cell] ?? '');
      if (!isFirst && isCovered === before.has(cell)) return; // it may be being wiped
      stopTweens(fog);
      // A finished wipe leaves the fog inactive, transparent, enlarged and turned, so all of that
      // is reset for a tile that is covered again. A newly drawn tile also starts from full fog,
      // which the wipe then removes.
      Object.assign(fog, { active: isCovered || before.has(cell), opacity: 255, scale: 1, angle: 0 });
      if (before.has(cell) && !isCovered) wipe(fog);
    });
    // A line flashes only if it had a covered cell before and has none now, so lines that were
    // already full stay quiet.
    for (const cells of this.lines)
      if (cells.some(cell => before.has(cell)) && !cells.some(cell => now.has(cell)))
        for (const cell of cells) flash(this.node_cell.children[cell].child('img_eft')!);
    this.node_line.active = this.img_fg.node.active = now.size > 0;
  }

  showRewards(rewards: readonly GridReward[], claim: (id: number) => void): void {
    // The rewards stay after the last tile is wiped, until every one is taken. An empty list hides
    // them too, since every is true for it.
    this.node_linereward.active = !rewards.every(reward => reward.isTaken);
    this.node_linereward.children.forEach((node, i) => {
      const reward = rewards[i];
      // There is a node for each line but perhaps not a reward; nodes without one are hidden.
      node.active = !!reward;
      if (!reward) return;
      const icon = node.child('c_icon')!.get(c_icon)!;
      showDrop(icon, { objectID: reward.param3, objectCount: reward.param4 });
      icon.setChecked(reward.isTaken);
      icon.setAniChecked(isDue(reward));
      icon.enableIconClick(isDue(reward) ? () => claim(reward.ID) : null);
      node.child('redPoint')!.active = isDue(reward);
    });
  }

  /**
   * The templates are inactive, so a copy has to be switched on here.
   */
  private copy(template: Node, into: Node, name: string): Node {
    return Object.assign(into.addChild(template.clone()), { name, active: true });
  }
}

function wipe(fog: Node): void {
  tween(fog)
    .to(WIPE, { opacity: 0, scale: 1.4, angle: 25 }, { easing: 'quadOut' })
    .call(() => (fog.active = false))
    .start();
}

function flash(light: Node): void {
  // Two lines completed together can share a cell, which is then flashed twice; stopping the first
  // run keeps two tweens from working on one opacity.
  stopTweens(light);
  light.opacity = 127;
  tween(light).to(0.2, { opacity: 255 }).delay(0.1).to(0.2, { opacity: 127 }).repeat(5).to(0.1, { opacity: 0 }).start();
}
