// What npm run bench compares: a crowd as bare PixiJS sprites, as figures, and in a real run. Runs inside the page.
import { Container, Rectangle, Sprite, Texture } from 'pixi.js';
import { assets, finger, Node, Skeleton, type SkeletonData, type Steps, scene } from '../src/engine';
import { drawPose } from '../src/engine/poses';
import { Quads } from '../src/engine/quads';
import { clientdb } from '../src/foundation/clientdb';
import { enemyfactory } from '../src/minigames/gather/enemies/enemyfactory';
import { wave } from '../src/minigames/gather/field/waves';
import { world } from '../src/minigames/gather/gathercomponent';
import { gathermanager } from '../src/minigames/gather/gathermanager';
import { ahead } from '../src/minigames/gather/geometry';
import { lap } from './stopwatch';

const FIGURES = ['night_bandit', 'night_spearman', 'night_crab', 'night_wolf'];
/** The rows of gathermonster for the small foes of a run's last minutes. */
const FOES = [111, 113, 105, 106];

/** What happens in each frame to the crowd that was set up last. */
let move = (_frame: number) => {};
let frame = 0;
export const lapOfCrowd = (steps: Steps, frames: number) => lap(steps, frames, () => move(frame++));

const load = (code: string) =>
  new Promise<SkeletonData>((done, failed) =>
    assets.load('SkeletonData', `spine/${code}/${code}`, (error, data) => (data ? done(data.addRef()) : failed(error))),
  );

/** On an empty screen, everybody walks to and fro around a place of his own. */
async function crowd(count: number, make: (data: SkeletonData, who: number, field: Node) => (x: number, y: number) => void) {
  const kinds = await Promise.all(FIGURES.map(load));
  const field = new Node('crowd');
  scene.run(field);
  const all = Array.from({ length: count }, (_, who) => make(kinds[who % kinds.length], who, field));
  move = at => {
    for (let who = 0; who < count; who++) all[who](((who * 137) % 640) - 360 + Math.abs(((at + who) % 160) - 80), ((who * 211) % 1100) - 600);
  };
}

export const figures = (count: number) =>
  crowd(count, (data, who, field) => {
    const figure = field.addChild(new Node()).add(Skeleton);
    figure.batched = true;
    figure.data = data;
    figure.play('run', true).time = (who % 13) / 30;
    return (x, y) => figure.node.setPosition(x, y);
  });

/** The crowd as bare sprites: the same pieces of the same textures, or only the first few of each figure. They move, but are not animated. */
export const sprites = (count: number, most = Number.POSITIVE_INFINITY) =>
  crowd(count, (data, _who, field) => {
    const figure = field.view.addChild(new Container());
    for (const piece of piecesOf(data).slice(0, most)) figure.addChild(new Sprite(piece));
    return (x, y) => figure.position.set(x, -y);
  });

function piecesOf(data: SkeletonData) {
  const quads = new Quads();
  drawPose(quads, data, { joints: {} });
  const { positions, uvs, count, texture } = quads;
  const { source, width, height } = texture;
  return Array.from({ length: count }, (_, q) => {
    const [left, top, , , right, bottom] = uvs.subarray(q * 8);
    const frame = new Rectangle(left * width, top * height, (right - left) * width, (bottom - top) * height);
    return { texture: new Texture({ source, frame }), x: positions[q * 8], y: positions[q * 8 + 1], scale: data.figure.size / data.figure.scale };
  });
}

/** Holds a Night Run at its heaviest: the last weapon, the camera far out, an invulnerable hero who runs in circles, and a new foe for each that dies. */
export function run(count: number) {
  const { gathercontrol, enemysystem, mapsystem, rolesystem } = world as Required<typeof world>;
  const node_pos = Array.from({ length: 21 }, (_, i) => ahead({ x: 0, y: 0 }, i * 137.5, 600));
  const spawners = FOES.map(id => {
    const row = clientdb.instance.getBaseVoById('gathermonster', id)!;
    return { row, spawner: new enemyfactory(wave({ id, node_pos }), row) };
  });
  gathermanager.instance.levelUp(99);
  gathercontrol.pauseTime = true;
  mapsystem.mapScale = 0.76;
  finger.down(0, -300);
  let made = 0;
  move = at => {
    const { attrPart } = rolesystem.getMyRole()!;
    attrPart.curHp = attrPart.hp;
    finger.move(80 * Math.cos(at / 60), 80 * Math.sin(at / 60) - 300);
    if (spawners.some(({ row }) => !enemysystem.enemyPrefabList[row.code])) return;
    while (enemysystem.enemyNum < count) spawners[made++ % spawners.length].spawner.createEnemy();
  };
}

export function rest() {
  move = () => {};
  finger.cancel();
}

/** How the run stands, so that the benchmark knows that it has measured a fight. */
export const tally = () => ({ foes: world.enemysystem!.enemyNum, kills: gathermanager.instance.getKillCount(), isOver: gathermanager.instance.isGameOver });
