/*
 * Checks tweens, frame animations and skeleton figures by moving the time of one headless game by
 * hand, in seconds or frame by frame. Callbacks write to a shared log, and the tests compare what
 * said() takes out of it, so entries left unread would turn up in a later test. Nodes hang in the
 * current scene, and many stay there when their test is over.
 */
import { expect, test } from 'vitest';
import { device } from '../../tools/device';
import { clock, FrameAnimation, Node, Skeleton, SkeletonData, Sprite, SpriteFrame, scene, startHeadless, stopTweens, stopTweensByTag, tween } from '.';
import type { Clip, Figure } from './rig';

const game = startHeadless(device());
const make = () => scene.current.addChild(new Node('n'));
const log: unknown[] = [];
/**
 * Empties the log as it reads it, so each call gives only what came since the last one.
 */
const said = () => log.splice(0);

test('a tween goes through its steps, to the point, losing no time between them', () => {
  const node = make();
  tween(node)
    .to(0.5, { x: 100, opacity: 55 }, { easing: 'backOut' })
    .by(0.5, { x: -20 })
    .delay(0.25)
    .call(() => log.push(node.x))
    .to(0.25, { angle: 90 })
    .start();
  game.run(0.5);
  expect([Math.round(node.x), node.opacity]).toEqual([100, 55]);
  // Makes 1.3 seconds in all: the move back to 80 ends at 1.0 and the delay at 1.25, so the turn
  // has had 0.05, a fifth of its way to 90.
  game.run(0.8);
  expect(said()).toEqual([80]);
  expect(node.angle).toBeCloseTo(18, 0); // 0.05 of 0.25 seconds
  game.run(1);
  expect(node.angle).toBe(90);
});

test('repeats, runs beside each other, and stops by target, by tag and from within', () => {
  const a = make();
  const b = make();
  tween(a)
    .by(0.1, { x: 1 })
    .call(() => log.push('a'))
    .repeat(3)
    .call(() => log.push('end'))
    .start();
  // The parallel step lasts as long as its longer part, 0.4 seconds, so both values are 5 when the
  // callback reads them.
  tween(b)
    .parallel(tween(b).to(0.2, { y: 5 }), tween(b).to(0.4, { x: 5 }))
    .call(() => log.push([b.x, b.y]))
    .start();
  game.run(1);
  expect(said()).toEqual(['a', 'a', 'a', 'end', [5, 5]]);
  expect(a.x).toBeCloseTo(3);

  tween(a).by(1, { x: 10 }).repeatForever().start();
  tween(a).by(1, { y: 10 }).repeatForever().tag(7).start();
  game.run(2);
  stopTweensByTag(7);
  game.run(2);
  // x had 3 and gained 10 a second for 4 seconds; y lost its tween after 2 seconds, when tag 7 was
  // stopped.
  expect([Math.round(a.x), Math.round(a.y)]).toEqual([43, 20]);
  tween(a)
    .call(() => stopTweens(a))
    .call(() => log.push('never'))
    .start();
  game.run(1);
  expect([said(), Math.round(a.x)]).toEqual([[], 43]);
});

test('what starts itself again without any length does so once a frame', () => {
  const node = make();
  let tweens = 0;
  const again = () => {
    // The limit ends the chain if it should ever run on within a single frame, so that the test
    // fails instead of hanging.
    if (++tweens < 100) tween(node).call(again).start();
  };
  again();
  let timers = 0;
  const later = () => {
    if (++timers < 100) clock.scheduleOnce(() => later());
  };
  later();
  for (let i = 0; i < 3; i++) game.step();
  // One from the direct call and one from each of the three frames.
  expect([tweens, timers]).toEqual([4, 4]);
});

test('rests with an inactive node and ends with a destroyed one', () => {
  const node = make();
  tween(node)
    .to(1, { x: 100 })
    .call(() => log.push('done'))
    .start();
  game.run(0.5);
  node.active = false;
  game.run(5);
  // Half of the way was done before the rest; the 5 seconds asleep add nothing.
  expect(node.x).toBeCloseTo(50);
  node.active = true;
  node.destroy();
  game.run(2);
  expect(said()).toEqual([]);
});

test('a frame animation loops, or finishes once and keeps its last picture', () => {
  const frames = ['a', 'b', 'c'].map(name => new SpriteFrame('SpriteFrame', name, name));
  for (const frame of frames) frame.release = () => log.push(`${frame.name} given back`);
  const sprite = make().add(Sprite);
  const film = sprite.node.add(FrameAnimation);
  film.addClip('run', frames, { loop: true });
  film.addClip('die', frames.slice(1));
  film.defaultClip = 'run';
  film.onFinish(name => log.push(name));
  const seen = (count: number) =>
    Array.from({ length: count }, () => {
      game.step(1 / 30);
      return sprite.frame!.name;
    }).join('');
  // The first step already moves on from a to b.
  expect(seen(5)).toBe('bcabc');
  film.play('die');
  film.paused = true;
  // play() shows the clip's first picture at once, even though the pause holds it there.
  expect(seen(2)).toBe('bb');
  film.paused = false;
  expect([seen(4), said()]).toEqual(['cccc', ['die']]);
  film.play('missing');
  // A clip that doesn't exist leaves the picture alone but still reports its finish, so whoever
  // waits for it goes on.
  expect([seen(2), said()]).toEqual(['cc', ['missing']]);
  sprite.node.destroy();
  // destroy() only marks the node; its resources are freed at the end of a frame. Pictures b and c
  // are in both clips, yet are given back once.
  game.step();
  expect(said()).toEqual(['a given back', 'b given back', 'c given back']);
});

const clip = (ms: number, events: Clip['events'] = []): Clip => ({
  ms,
  events,
  keys: [
    [0, { joints: {} }],
    [ms, { joints: { hand: [0, 10, 0, 1, 1] } }, 'line'],
  ],
});
const data = new SkeletonData('SkeletonData', 'spine/x/x', 'x');
data.figure = {
  size: 2,
  top: 100,
  line: [0, 0],
  scale: 1,
  pieces: [],
  joints: [
    { name: 'body', x: 0, y: -50 },
    { name: 'hand', in: 'body', x: 5, y: 0 },
  ],
  clips: { wait: clip(1000, [[0, 'breath']]), atk: clip(500, [[250, 'attack']]) },
  also: { death: 'atk' },
} satisfies Figure;
function figure() {
  const s = make().add(Skeleton);
  s.data = data;
  for (const on of ['onStart', 'onEvent', 'onComplete', 'onEnd'] as const) s[on](name => log.push(`${on.slice(2)} ${name}`));
  return s;
}

test('a figure tells of its events once each, in order, however long the frames are', () => {
  for (const [frame, batched] of [
    [1 / 60, false],
    [0.2, false],
    [0.2, true],
  ] as const) {
    const s = figure();
    s.batched = batched;
    s.play('atk');
    s.queue('wait', true);
    // atk ends at 0.5 and wait comes round at 1.5, which gives the second breath. The time stops
    // short of 2.5, where wait would complete again.
    game.run(2.45, frame);
    expect(said()).toEqual(['Start atk', 'Event attack', 'Complete atk', 'End atk', 'Start wait', 'Event breath', 'Complete wait', 'Event breath']);
    s.node.destroy();
    game.step();
    // Throws away what destroying the figure may have logged, so the next round starts empty.
    said();
  }
});

test('a clip or a whole figure that is missing still completes, once, at the next frame; a loop goes on when the figure comes', () => {
  const s = figure();
  s.play('cast');
  expect(said()).toEqual(['Start cast']);
  game.run(1);
  expect(said()).toEqual(['Complete cast']);
  // death has no clip of its own and is found through "also", which names atk; cast is in neither
  // place.
  expect([s.has('death'), s.has('cast')]).toEqual([true, false]);
  s.data = null;
  s.play('wait', true);
  game.run(1);
  expect(said()).toEqual(['End cast', 'Start wait', 'Complete wait']);
  s.data = data; // what the line had lost
  game.run(1.1);
  expect(said()).toEqual(['Event breath']);
});

test('joints can be asked for, and carry nodes', () => {
  const s = figure();
  s.node.setPosition(100, 0);
  s.node.setScale(-1, 1);
  const lamp = s.node.addChild(new Node('lamp'));
  s.carry(lamp, 'hand');
  s.play('atk');
  // The hand's 5 is doubled to 10, mirrored by the scale of -1 and moved by 100, which gives 90.
  expect(s.bone('hand')).toEqual({ x: 90, y: 100 });
  s.step(0.25);
  expect(s.bone('hand')!.x).toBeCloseTo(80);
  // Halfway through atk the hand is at 10, doubled to 20. The lamp is a child of the mirrored
  // node, so it keeps 20 where bone() gives 80.
  expect([lamp.x, lamp.y].map(Math.round)).toEqual([20, 100]);
  expect(s.bone('tail')).toBe(null);
});
