// How each weapon strikes. Two equal keys in a row hold the pose: that rest gives the blow its weight.
import type { Weapon } from './look';
import { type Blow, LEGS, type Posture } from './stance';

/**
 * Narrows hip to an offset and torso to a plain number, because top multiplies both; a Posture
 * alone could leave them out or give another kind of bend.
 */
type Blown = Posture & { hip: { x: number; y: number }; torso: number };
/** The highest point of a blow that goes over the head. */
const top = (b: Blown, aim: number): Posture => ({ ...b, hip: { x: b.hip.x * 0.4, y: -4 }, torso: b.torso * 0.2, head: 0, hand: [-2, -120], aim });
/**
 * Unless given, the head bends against the torso by 0.55 of its angle: lean(52, 10, 22) turns it
 * -12.1. The hip gets no rotation here, so the torso alone is what posed subtracts from aim as the
 * body's turn.
 */
const lean = (x: number, y: number, torso: number, head = -torso * 0.55) => ({ hip: { x, y }, torso, head });
/** One blow for each weapon: keys [ms, pose, ease], and when it lands. */
export const BLOW: Record<Weapon, () => Blow> = {
  // the straight thrust
  sword: () => {
    // The far hand is placed by far in the wind-up and by armF and foreF in the blow. Both end as
    // turns of the same two joints, since posed converts far with reach; giving both in one pose
    // would let far win.
    const r: Posture = { ...lean(-14, 8, -8), ...LEGS.back, hand: [-44, -34], aim: 84, far: [66, -50], flow: 0.3 },
      b: Blown = { ...lean(52, 10, 22), ...LEGS.lunge, hand: [42, -62], aim: 92, armF: 112, foreF: 14, flow: 1, face: 'shout' };
    // The wind-up rests from 130 to 240, the thrust takes 60 ms, and b rests until 500. hit
    // repeats the time of the key that reaches b, so move the two together.
    return {
      hit: 300,
      ms: 720,
      keys: [
        [130, r],
        [240, r],
        [300, b, 'in'],
        [500, b],
      ],
    };
  },
  // over the head and down
  saber: () => {
    // over stands in both poses: top spreads b, so the key at the highest point carries it too.
    // The weapon starts at -78, pointing behind the figure.
    const r: Posture = { ...lean(-12, 4, -14), ...LEGS.back, hand: [-40, -114], aim: -78, far: [64, -46], over: true, flow: 0.3 },
      b: Blown = { over: true, ...lean(66, 12, 26), ...LEGS.lunge, hand: [36, -36], aim: 116, armF: 96, foreF: -20, flow: 1, face: 'shout' };
    // Passing through top takes the hand up to [-2, -120] before it comes down to [36, -36]. For
    // this b it gives hip x 26.4, torso 5.2 and a weapon at 14; legs, flow and the shout are
    // already those of b.
    return {
      hit: 330,
      ms: 780,
      keys: [
        [140, r],
        [260, r],
        [300, top(b, 14), 'in'],
        [330, b, 'line'],
        [530, b],
      ],
    };
  },
  // A dash for a short blade: the hip travels from -18 to 118, so the body covers the distance. It
  // has the earliest hit and the shortest ms in the table.
  dagger: () => {
    // The fourth argument replaces the usual head angle: -14 instead of the -6.6 that a torso of
    // 12 would give.
    const r: Posture = { ...lean(-18, 16, 12, -14), ...LEGS.back, hand: [-52, -22], aim: 76, far: [40, -48], flow: 0.3 },
      b: Blown = { ...lean(118, -8, 20), ...LEGS.leap, hand: [42, -54], aim: 84, armF: 100, foreF: 10, flow: 1, face: 'shout' };
    return {
      hit: 250,
      ms: 620,
      keys: [
        [110, r],
        [190, r],
        [250, b, 'in'],
        [390, b],
      ],
    };
  },
  // Without a weapon there is no aim, so posed adds no turn for the tool. Both fists are placed by
  // hand and far, and the far one ends in front, at 84 against 42.
  none: () => {
    const r: Posture = { ...lean(-16, 10, -10), ...LEGS.back, hand: [-48, -34], far: [-10, -30], flow: 0.3 },
      b: Blown = { ...lean(150, 4, 22), ...LEGS.leap, hand: [42, -58], far: [84, -50], flow: 1, face: 'shout' };
    return {
      hit: 300,
      ms: 740,
      keys: [
        [140, r],
        [240, r],
        [300, b, 'in'],
        [520, b],
      ],
    };
  },
  great: () => {
    // grip stays 1 in both poses, and through the spread in top also between them, so the second
    // hand does not let go during the swing.
    const r: Posture = { ...lean(-20, 4, -18), ...LEGS.back, hand: [-46, -104], aim: -112, grip: 1, over: true, flow: 0.2 },
      b: Blown = { over: true, ...lean(40, 18, 30), ...LEGS.lunge, hand: [34, -30], aim: 112, grip: 1, flow: 1, face: 'shout' };
    // The longer rests carry the weight: 140 ms behind the shoulder and 260 ms after landing,
    // against 80 ms for the swing itself.
    return {
      hit: 410,
      ms: 940,
      keys: [
        [190, r],
        [330, r],
        [380, top(b, 4), 'in'],
        [410, b, 'line'],
        [670, b],
      ],
    };
  },
  // a leap, and the ground shakes
  hammer: () => {
    // A negative hip y lifts the figure: it hangs at -24 on floating legs, then comes down to 22
    // in the stamp.
    const r: Posture = { ...lean(-10, -24, -20), ...LEGS.float, hand: [-26, -120], aim: -66, grip: 1, over: true, flow: 0.1 },
      b: Blown = { over: true, ...lean(84, 22, 34), ...LEGS.stamp, hand: [40, -26], aim: 126, grip: 1, flow: 1, face: 'shout' };
    // The first key crouches at hip y 14 before the leap. LEGS.back must follow the spread of r to
    // replace the floating legs. The equal keys at 260 and 350 hold the figure in the air.
    return {
      hit: 430,
      ms: 1000,
      keys: [
        [120, { ...r, hip: { x: -14, y: 14 }, ...LEGS.back, aim: -30 }],
        [260, r, 'out'],
        [350, r],
        [400, top(b, 20), 'in'],
        [430, b, 'line'],
        [720, b],
      ],
    };
  },
  spear: () => {
    // The weapon hardly turns, 88 to 90; the thrust comes from the hand moving 80 forward and the
    // hip 72.
    const r: Posture = { ...lean(-22, 10, -6), ...LEGS.back, hand: [-56, -30], aim: 88, grip: 1, flow: 0.3 },
      b: Blown = { ...lean(50, 10, 20), ...LEGS.lunge, hand: [24, -46], aim: 90, grip: 1, flow: 1, face: 'shout' };
    return {
      hit: 300,
      ms: 740,
      keys: [
        [140, r],
        [240, r],
        [300, b, 'in'],
        [500, b],
      ],
    };
  },
  // from behind, low over the ground and up
  glaive: () => {
    const r: Posture = { ...lean(-18, 12, 4), ...LEGS.back, hand: [-54, -22], aim: -120, grip: 1, flow: 0.2 },
      b: Blown = { ...lean(56, 4, 10), ...LEGS.lunge, hand: [30, -72], aim: 54, grip: 1, flow: 1, face: 'shout' };
    // The middle key spreads b first, then replaces hip, torso, head, hand and aim. Its length of
    // 0.42 foreshortens the weapon while it passes low; b gives a plain number, which brings back
    // the full length.
    return {
      hit: 360,
      ms: 820,
      keys: [
        [160, r],
        [270, r],
        [320, { ...b, ...lean(20, 14, 20), hand: [8, -30], aim: [170, 0.42] }, 'in'],
        [370, b, 'out'],
        [570, b],
      ],
    };
  },
  // the staff turns like a wheel before it strikes
  staff: () => {
    // r has no aim of its own, so each key of the wheel adds one.
    const r: Posture = { ...lean(-6, 4, -4), ...LEGS.back, hand: [4, -56], far: [40, -40], flow: 0.5 },
      b: Blown = { ...lean(48, 10, 20), ...LEGS.lunge, hand: [40, -56], aim: 82, armF: 90, foreF: -10, flow: 1, face: 'shout' };
    // The angles rise past a full turn, 60, 170, 280, 380, to keep the wheel going one way; 380
    // points where 20 does.
    return {
      hit: 380,
      ms: 820,
      keys: [
        [110, { ...r, aim: 60 }],
        [170, { ...r, aim: [170, 0.74] }, 'line'],
        [230, { ...r, aim: 280 }, 'line'],
        [310, { ...r, aim: 380 }, 'line'],
        [380, b, 'in'],
        [560, b],
      ],
    };
  },
  // a gust: the fan opens forward from behind the shoulder
  fan: () => {
    const r: Posture = { ...lean(-10, 2, -14), ...LEGS.back, hand: [-58, -74], aim: -70, far: [58, -40], flow: 0.2 },
      b: Blown = { ...lean(30, 6, 16), ...LEGS.lunge, hand: [42, -56], aim: 76, armF: 70, foreF: 20, flow: 1 };
    // No rest after landing: the fan drifts on from 76 to 58 while the body keeps the pose of b.
    return {
      hit: 300,
      ms: 780,
      keys: [
        [150, r],
        [240, r],
        [300, b, 'in'],
        [540, { ...b, aim: 58 }, 'out'],
      ],
    };
  },
  bow: () => {
    // The bow is in the far hand, so bow turns toolF and there is no aim. r differs from up by the
    // drawn picture and the grip; b has neither, which looses the string as the near hand flies
    // back.
    const up: Posture = { ...lean(-4, 4, -4), ...LEGS.back, hand: [44, -52], far: [84, -60], bow: 4, flow: 0.3 },
      r: Posture = { ...up, grip: 1, draw: true },
      b: Blown = { ...lean(-8, 4, -8), ...LEGS.back, hand: [-58, -62], far: [86, -60], bow: 16, flow: 0.9 };
    return {
      hit: 390,
      ms: 860,
      keys: [
        [130, up],
        [230, r],
        [370, r],
        [395, b, 'in'],
        [600, b],
      ],
    };
  },
  // pushed forward while the canopy turns
  umbrella: () => {
    // lamp turns the part that HANGS lists for the weapon, here the canopy.
    const r: Posture = { ...lean(-12, 6, -10), ...LEGS.back, hand: [-36, -44], aim: 54, far: [30, -30], lamp: -60, flow: 0.3 },
      b: Blown = { ...lean(40, 8, 18), ...LEGS.lunge, hand: [42, -56], aim: 88, armF: 84, foreF: 20, flow: 1, lamp: 60 };
    // From 320 on the body stays in b and the canopy alone turns, 60, 220, 360, slowing at the
    // end. Smaller numbers would turn it back.
    return {
      hit: 320,
      ms: 820,
      keys: [
        [150, r],
        [250, r],
        [320, b, 'in'],
        [440, { ...b, lamp: 220 }, 'line'],
        [580, { ...b, lamp: 360 }, 'out'],
      ],
    };
  },
  // dips, draws one line through the air and lifts off
  brush: () => {
    const r: Posture = { ...lean(-10, 2, -12), ...LEGS.back, hand: [-44, -104], aim: -40, far: [40, -30], over: true, flow: 0.3 },
      low: Blown = { over: true, ...lean(14, 10, 16), ...LEGS.stamp, hand: [14, -24], aim: [146, 0.76], armF: 60, foreF: 10, flow: 0.7 },
      b: Blown = { ...lean(40, 4, 10), ...LEGS.lunge, hand: [42, -74], aim: 60, armF: 80, foreF: 10, flow: 1, face: 'shout' };
    // top takes low, not b, because low is where the downstroke ends. Its plain aim of 24 also
    // drops the foreshortening of low. The blow lands on the upstroke, at 400.
    return {
      hit: 400,
      ms: 860,
      keys: [
        [150, r],
        [250, r],
        [295, top(low, 24), 'in'],
        [330, low, 'line'],
        [400, b, 'out'],
        [600, b],
      ],
    };
  },
  // the light is lifted; the lamp swings on
  lantern: () => {
    const r: Posture = { ...lean(-10, 12, 6), ...LEGS.back, hand: [-46, -14], aim: -16, far: [20, -30], lamp: 16, flow: 0.3 },
      b: Blown = { ...lean(26, -4, 4, 0), ...LEGS.lunge, hand: [38, -66], aim: 58, armF: 50, foreF: -20, lamp: -34, flow: 0.95, face: 'shout' };
    // After the hit the lamp swings to alternate sides by less each time, -34, 20, -8, while the
    // other joints keep b.
    return {
      hit: 360,
      ms: 860,
      keys: [
        [160, r],
        [260, r],
        [360, b, 'in'],
        [460, { ...b, lamp: 20 }],
        [600, { ...b, lamp: -8 }],
      ],
    };
  },
  // one long note
  flute: () => {
    // b spreads r, so hands, flute and closed eyes stay as they are; body, legs and flow change.
    const r: Posture = { ...lean(0, 2, -6, 6), ...LEGS.stand, hand: [-26, -86], aim: 86, far: [6, -78], flow: 0.4, face: 'shut' },
      b: Blown = { ...r, ...lean(10, -4, 8, -2), ...LEGS.stamp, flow: 1 };
    return {
      hit: 400,
      ms: 920,
      keys: [
        [180, r],
        [320, r],
        [400, b, 'in'],
        [680, { ...b, torso: 4, flow: 0.8 }],
      ],
    };
  },
};
