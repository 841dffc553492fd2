// The Kunlun Realm: the last mountain of the road, under snow and a great moon.
import pet from '../../tables/pet';
import worldbossdata from '../../tables/worldbossdata';
import { glow } from '../draw/shape';
import { pictures } from '../family';
import { stoneLamp, stonePath } from '../land/landmarks';
import { rooted } from '../land/places';
import { type Hour, mist, painting, scene, snowOrRain } from '../land/scenery';
import { spinePath } from '../paths';

/**
 * Drawn from back to front. The glow lies over the far part of the road, the mist drifts across
 * the lamps and the road, and the snow comes last so that it falls before everything. The scene
 * calls this as a mark and hands in the colours of its hour.
 */
const front = (H: Hour) =>
  stonePath(350, 800, 1300, 150, 380, H) +
  glow(340, 640, 300, 300, '#b9a8f0', 0.4) +
  stoneLamp(80, 860, 66, H) +
  stoneLamp(640, 860, 66, H) +
  rooted(10, 1060, 240, H, 6) +
  mist(360, 810, 420, 50, H, 0.6) +
  snowOrRain(720, 1280, 120, 'snow', 4);

/**
 * The mountains go from far and tall to near and low. The moon and all three layers share the
 * position 0.46, so the gaps between the peaks line up with the moon; move them together.
 */
const summit = () =>
  scene({
    hour: 'night',
    seed: 44,
    horizon: 0.58,
    ground: 'snow',
    sun: [0.46, 0.3, 150],
    layers: [
      { depth: 0.1, height: 560, count: 3, gap: 0.3, at: 0.46 },
      { depth: 0.34, height: 340, count: 4, kind: 'pillar', gap: 0.5, at: 0.46 },
      { depth: 0.6, height: 150, count: 5, gap: 0.5, at: 0.46 },
    ],
    marks: [['front', front]],
  });

/** The bosses fill the screen, so they are drawn from finer pictures. */
const bosses = pet.rows.filter(({ ID }) => worldbossdata.rows.some(({ petId }) => petId === ID));

/**
 * Only the summit has a pattern here; the figures are just listed, by their spine codes with the
 * ending for the large version. The bosses are filtered from the pets, so one that several rows of
 * the boss table name is still listed once for its pet row.
 */
export default pictures({
  draws: [[/^ui\/worldboss\/summit$/, () => painting('ui/worldboss/summit', summit())]],
  paths: bosses.map(({ spineCode }) => spinePath(`${spineCode}_large`)),
});
