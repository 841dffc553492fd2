// Where battles are fought, and to what music.
import { table } from '../schema';
import { places } from '../world/places';

/**
 * Keyed by the theme of a place. A new theme needs an entry here, because the lookup gives
 * undefined for a key it doesn't know.
 */
const MUSIC: Record<string, string> = {
  ferry: 'haiyang',
  hall: 'shenji',
  bamboo: 'senlin',
  falls: 'senlin',
  hollow: 'caoyuan',
  snow: 'xueyuan',
  desert: 'sandi',
  market: 'lightzhandou',
};
/** The backgrounds of the modes, as [id, picture, music]. Each map of the road has its own besides. */
const MODES = [
  [4001, 'battle_map_09', 'zhandou'],
  [4002, 'battle_map_11', 'superboss'],
  [4003, 'battle_map_10', 'zhandou'],
  [4004, 'battle_map_05', 'superboss'],
  [4005, 'battle_map_06', 'lightzhandou'],
  [4006, 'battle_map_07', 'zhandou'],
  [4007, 'battle_map_09', 'zhandou'],
  [4008, 'battle_map_09', 'lightzhandou'],
  [4009, 'battle_map_05', 'zhandou'],
  [4010, 'map_fz_jin', 'superboss'],
  [4011, 'map_fz_mu', 'superboss'],
  [4012, 'map_fz_shui', 'superboss'],
  [4013, 'map_fz_huo', 'superboss'],
  [4014, 'map_fz_tu', 'superboss'],
] as const;
/**
 * Places take ids from 1000 plus their map number and modes start at 4001, so map numbers must
 * stay below 3001 to keep the two apart. Scene 7 becomes place_07. The hour is checked before the
 * theme: a ferry at the hour of ember plays huoshan, not haiyang. Rows of modes carry no name.
 */
const rows = [
  ...places.map(({ map, name, scene, theme, hour }) => ({
    ID: 1000 + map,
    name,
    code: `place_${String(scene).padStart(2, '0')}`,
    music: hour === 'ember' ? 'huoshan' : MUSIC[theme],
  })),
  ...MODES.map(([ID, code, music]) => ({ ID, code, music })),
];

const background = table(
  'background',
  {
    ID: 'int',
    name: 'text',
    code: 'string',
    music: 'string',
  },
  rows,
);
export default background;
declare module '../schema' {
  interface Tables {
    background: typeof background;
  }
}
