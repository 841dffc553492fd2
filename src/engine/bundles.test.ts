/*
 * Runs the engine headless against one small bundle held in memory, and checks how assets are
 * found, loaded, kept and given back, and how layouts become nodes. The bundle is loaded once,
 * while the module starts, and the tests share it together with the game, the table of files and
 * the list of errors. So their order counts: what one test leaves loaded or reported, the next
 * ones see. Time passes only by stepping the game, so waits of seconds are exact.
 */
import { expect, test, vi } from 'vitest';
import { device } from '../../tools/device';
import {
  assets,
  type Bundle,
  type BundleIndex,
  type Button,
  Component,
  instantiate,
  type Label,
  Node,
  type Part,
  Particles,
  type Prefab,
  registerComponent,
  type ScrollView,
  Sprite,
  scene,
  startHeadless,
} from '.';
import { compile } from './compile';
import { layoutAt, part, prefab } from './layout';
import { platform } from './platform';
import { button, comp, label, scroll, spine, use } from './specs';
import { turns } from './turns';

class Cell extends Component {
  title!: Part<Label>;
  price = 0;
}
/**
 * The first four fields are filled by the layout's parts of the same names; cell and holder are
 * named in the layout's components entry instead, as a link to a layout and to a part's node.
 */
class Shop extends Component {
  title!: Part<Label>;
  rows!: Part<ScrollView>;
  buy!: Part<Button>;
  first!: Part<Cell>;
  cell!: Prefab;
  holder!: Node;
}
registerComponent('cell', Cell);
registerComponent('shop', Shop);

const layouts = [
  prefab<Cell>('prefab/cell', { title: label({ box: [10, 20, 100, 40], text: 'cell' }) }, { size: [200, 100] }),
  prefab<Shop>(
    'prefab/shop',
    {
      title: label({ box: [260, 40, 200, 60], text: 'greeting', font: 30 }),
      rows: scroll({ box: [60, 200, 600, 800] }),
      first: use<Cell>('prefab/cell', { in: 'rows', box: [60, 200, 200, 100], props: { price: 5 } }),
      buy: button({ box: [260, 1100, 200, 80], picture: 'ui/plate', inner: { Label: label({ text: 'buy' }) } }),
    },
    { components: { shop: { cell: layoutAt('prefab/cell'), holder: part('rows') } } },
  ),
  prefab('prefab/stage', { dancer: spine('spine/ann'), sign: button({ picture: 'ui/plate' }) }, { name: '' }),
  prefab('prefab/broken', { a: use('prefab/nowhere') }, { name: '' }),
];
/**
 * The plate's cut-out is 80 by 40 pixels at 2 pixels to the point, so 40 by 20; with 5 cut away on
 * each side it measures 50 by 30. The packs gone.json and late.json are named here but have no
 * file at first, so that loads from them fail.
 */
const index: BundleIndex = {
  name: 'res',
  sheets: [{ file: 'a.webp', scale: 2 }],
  frames: {
    'ui/plate': { sheet: 0, at: [0, 0, 80, 40], size: [50, 30], off: [5, 5] },
    'fx/rain': { sheet: 0, at: [0, 0, 8, 8], size: [8, 8] },
    'spine/ann': { sheet: 0, at: [0, 0, 8, 8], size: [8, 8] },
  },
  atlases: { ui: ['plate'] },
  packs: ['layouts.json', 'gone.json', 'late.json', 'figures.json'],
  json: {
    Prefab: Object.fromEntries(layouts.map(l => [l.path, [0, l.path]])),
    ParticleAsset: { 'fx/rain': [2, 'rain'] },
    SkeletonData: { 'spine/ann': [3, 'ann'] },
    JsonAsset: { 'config/pet': [0, 'pet'], 'config/gone': [1, 'x'] },
  },
  audio: { 'audio/bell': { file: 'bell.mp3', seconds: 1.5 } },
  fonts: {},
};
/**
 * The table must stay the same object: a test adds late.json to it while the game runs. The text
 * key greeting is compiled to the number 7, which the shop's title later shows as '7'.
 */
const files: Record<string, string> = {
  'res/index.json': JSON.stringify(index),
  'res/layouts.json': JSON.stringify({ pet: [1, 2], ...Object.fromEntries(layouts.map(l => [l.path, compile(l, new Map([['greeting', 7]]))])) }),
  'res/figures.json': JSON.stringify({ ann: { clips: {} } }),
  'bad/index.json': '{',
};
const errors: unknown[] = [];
const game = startHeadless(device(files, { report: e => void errors.push(e) }));

/** What a call answers, after the frames that it takes. */
function answer<T>(ask: (done: (error: Error | null, result: T | null) => void) => void): { error?: string; result: T } {
  // Collecting every call, not just the last, lets the length check catch a callback that never
  // comes within 20 frames as well as one that comes twice.
  const found: { error?: string; result: T }[] = [];
  ask((error, result) => found.push({ ...(error && { error: error.message }), result: result as T }));
  for (let i = 0; i < 20; i++) game.step();
  expect(found).toHaveLength(1);
  return found[0];
}
const res = answer<Bundle>(done => assets.loadBundle('res', done)).result;

test('finds assets by kind, path, folder and id', () => {
  expect([res.has('SpriteFrame', 'ui/plate/spriteFrame'), res.has('Prefab', 'ui/plate'), res.hasDir('Prefab', 'prefab'), res.hasDir('Prefab', 'pre')]).toEqual([
    true,
    false,
    true,
    false,
  ]);
  expect(res.info('Prefab:prefab/shop')).toEqual({ kind: 'Prefab', path: 'prefab/shop' });
  expect(res.info('Prefab:prefab/none')).toBe(null);
});

test('every load is answered; one that fails, with an error', () => {
  expect(answer(done => assets.loadBundle('none', done)).error).toContain('none/index.json');
  expect(answer(done => assets.loadBundle('bad', done)).error).toContain('bad/index.json');
  expect(answer(done => assets.load('AudioClip', 'audio/none', done)).error).toContain('audio/none');
  expect(answer(done => res.load('JsonAsset', 'config/gone', done)).error).toContain('gone.json');
  expect(answer(done => res.load('Prefab', 'prefab/broken', done)).error).toContain('prefab/nowhere');
  expect(answer<{ seconds: number }>(done => res.load('AudioClip', 'audio/bell', done)).result.seconds).toBe(1.5);
  // This is the path of an asset, not of a folder, and a folder without assets answers with an
  // empty list, not an error.
  expect(answer<{ json: unknown }[]>(done => res.loadDir('JsonAsset', 'config/pet', done)).result).toEqual([]);
});

test('what a bad line has lost fills its gap when the line is back', () => {
  const rain = new Node('rain').add(Particles);
  rain.path = 'fx/rain';
  game.run(1);
  // Splicing counts the errors and empties the list at once; the shop's test further down expects
  // it to be empty.
  expect([rain.data, errors.splice(0).length]).toEqual([null, 1]);
  files['res/late.json'] = JSON.stringify({ rain: { max: 9 } });
  game.run(6);
  expect(rain.data?.settings.max).toBe(9);
});

test('a layout waits five seconds for its figures; one that comes later stays as long as the layout', () => {
  // Taken before the spy is set, or arrive would call the mock again and the file would never
  // come. While the mock stands, reads are only held, and arrive keeps just the latest of them.
  const read = platform.readFile;
  let arrive = () => {};
  const line = vi.spyOn(platform, 'readFile').mockImplementation((...asked) => void (arrive = () => read(...asked)));
  const come: Prefab[] = [];
  res.load('Prefab', 'prefab/stage', (_error, stage) => come.push(stage!));
  game.run(4.9);
  expect(come).toEqual([]);
  // 4.9 and 0.2 seconds make 5.1, just past the limit of five.
  game.run(0.2);
  expect(come).toHaveLength(1);
  come[0].addRef();
  line.mockRestore();
  arrive();
  game.run(0.1);
  expect(res.get('SkeletonData', 'spine/ann')).not.toBe(null);
  // The reference taken above was the layout's last, so the skeleton that came late goes with it,
  // and so does its texture.
  come[0].decRef();
  expect([res.get('SkeletonData', 'spine/ann'), res.get('SpriteFrame', 'spine/ann')]).toEqual([null, null]);
});

test('what a newer screen wants, too, moves up with all that it lacks', () => {
  const moved = vi.spyOn(platform, 'hurry');
  turns.later(() => res.preload('Prefab', 'prefab/stage'));
  res.load('Prefab', 'prefab/stage', () => {});
  // A set, since the same file may be moved up more than once.
  expect(new Set(moved.mock.calls.flat())).toEqual(new Set(['res/layouts.json', 'res/a.webp', 'res/figures.json']));
  game.run(1);
  // Taking a reference and dropping it gives the layout back, so that later tests don't find its
  // pictures still loaded.
  res.get('Prefab', 'prefab/stage')!.addRef().decRef();
});

test('an asset is given back with its last user, and not before', () => {
  const { result: frame } = answer(done => res.load('SpriteFrame', 'ui/plate', done));
  const node = scene.current.addChild(new Node('n'));
  const shown = node.add(Sprite);
  shown.sizeMode = 'raw';
  shown.frame = frame as Sprite['frame'];
  expect([node.width, node.height]).toEqual([50, 30]);
  // This pair would give the frame back if the sprite didn't hold a use of its own.
  shown.frame!.addRef().decRef();
  expect(res.get('SpriteFrame', 'ui/plate')).toBe(frame);
  node.destroy();
  game.step();
  expect(res.get('SpriteFrame', 'ui/plate')).toBe(null);
});

test('what comes after its place has gone, or wants another, is given back unless somebody else takes it', () => {
  const [gone, turned, other] = ['gone', 'turned', 'other'].map(name => scene.current.addChild(new Node(name)).add(Sprite));
  const loaded = () => ['spine/ann', 'ui/plate'].filter(path => res.get('SpriteFrame', path));
  gone.path = 'spine/ann';
  gone.node.destroy();
  turned.path = 'ui/plate';
  turned.path = 'fx/rain';
  game.run(1);
  expect(loaded()).toEqual([]);
  // Both sprites wait for the same picture; when one turns away, the other's wish must keep it.
  turned.path = 'ui/plate';
  other.path = 'ui/plate';
  turned.path = 'fx/rain';
  game.run(1);
  expect(loaded()).toEqual(['ui/plate']);
  other.node.destroy();
});

test('a layout fills the parts of its class, nested layouts, links and places', () => {
  const { result } = answer<Prefab>(done => res.load('Prefab', 'prefab/shop', done));
  const root = instantiate(result);
  const shop = root.get(Shop)!;
  expect([shop.title.text, shop.title.size, shop.rows.node.name, shop.first.title.text, shop.first.price, shop.buy.text]).toEqual([
    '7',
    30,
    'rows',
    'cell',
    5,
    'buy',
  ]);
  expect([shop.cell.path, shop.holder]).toEqual(['prefab/cell', shop.rows.node]);
  scene.current.addChild(root);
  const at = (n: Node) => {
    const b = n.worldBox();
    // World coordinates start at the middle of the screen with y upwards, layout boxes at the top
    // left with y downwards. The button's left edge at -100 becomes 260; its bottom at -540 with
    // height 80 becomes 640 + 540 - 80 = 1100.
    return [b.x + 360, 640 - b.y - b.h, b.w, b.h].map(Math.round);
  };
  expect(at(shop.buy.node)).toEqual([260, 1100, 200, 80]);
  expect(at(shop.first.node)).toEqual([60, 200, 200, 100]);
  const { x, y } = shop.first.title.node.toWorld();
  // The cell stands at 60, 200, and its title's box 10, 20, 100, 40 has its middle at 10 + 50 and
  // 20 + 20.
  expect([x + 360, 640 - y]).toEqual([60 + 60, 200 + 40]);

  // Values that differ from the layout's show that a clone copies the present state, while its
  // title is a part of its own.
  shop.first.title.text = 'changed';
  shop.first.price = 8;
  const copy = shop.first.node.clone().get(Cell)!;
  expect([copy.title.text, copy.price, copy.title === shop.first.title, copy.title.node.parent === copy.node]).toEqual(['changed', 8, false, true]);
  expect(errors).toEqual([]);
});

test('a layout that does not fit together is refused', () => {
  // Returns a function, because toThrow has to make the call itself to catch the error.
  const make = (parts: Parameters<typeof prefab>[1]) => () => compile(prefab('prefab/x', parts));
  expect(make({ a: label({ in: 'b' }) })).toThrow('prefab/x, a: there is no part b');
  expect(make({ a: label({ in: 'b' }), b: comp('x', {}, { in: 'a' }) })).toThrow('stands in itself');
  expect(make({ a: button({ in: 'a' }) })).toThrow('stands in itself');
});
