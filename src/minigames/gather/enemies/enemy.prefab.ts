// The layouts of all monsters, by the code of their rows, and of a post of the fence.
import { type Prefab, prefab } from '../../../engine/layout';
import { COLLIDER_TYPE, ENTITY_TYPE } from '../gatherdefine';

type Build = readonly [width: number, height: number, radius: number];
type Components = Record<string, object>;

/** A monster's layout. Its class must come first among the components. */
const standing = (code: string, components: Components): Prefab =>
  prefab(`prefab/minigame/gather/enemy/${code}`, {}, { name: Object.keys(components)[0], size: [0, 0], anchor: [0.5, 0], components });

/** A foe's layout: a frame animation if it has an atlas, else the figure night_CODE. */
function foe(code: string, [width, height, radius]: Build, entityType: number = ENTITY_TYPE.ENEMY, animAtlas?: string): Prefab {
  const figure = { Skeleton: { path: `spine/night_${code}/night_${code}`, batched: true } };
  const look: Components = animAtlas ? { Sprite: { sizeMode: 'raw' }, FrameAnimation: {} } : figure;
  return standing(code, {
    enemy: { entityType, entity_size: { width, height }, animAtlas },
    Collider: { radius, offsetY: Math.round(height * 0.42), group: COLLIDER_TYPE.ENEMY_CREATE },
    ...look,
  });
}

export default [
  foe('bandit', [76, 115, 32]),
  foe('spearman', [80, 115, 32]),
  foe('crab', [76, 60, 30]),
  foe('wolf', [100, 70, 30]),
  foe('lantern', [60, 80, 28], ENTITY_TYPE.ENEMY, 'ui/gather/lantern/lantern'),
  foe('brute', [104, 140, 42]),
  ...['archer', 'shieldman', 'sorcerer'].map(code => foe(code, [100, 150, 42])),
  ...['huang', 'detention', 'snuff'].map(code => foe(code, [170, 230, 70], ENTITY_TYPE.BOSS)),
  standing('kunlun', {
    worldboss: { entityType: ENTITY_TYPE.BOSS, entity_size: { width: 220, height: 300 } },
    Collider: { radius: 90, offsetY: 120, group: COLLIDER_TYPE.ENEMY_CREATE },
    Skeleton: { path: 'spine/night_kunlun/night_kunlun' },
  }),
  standing('hulan', {
    enemy_hulan: { entityType: ENTITY_TYPE.ENEMY, entity_size: { width: 74, height: 74 } },
    Collider: { radius: 37, offsetY: 30, group: COLLIDER_TYPE.HULAN },
    Sprite: { path: 'ui/gather/post', sizeMode: 'raw' },
  }),
];
