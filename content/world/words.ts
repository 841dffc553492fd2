// Names that several tables share.
import { JOB_NAMES, type Job } from '../../src/rules/fighters';
import type { Text } from '../schema';

const JOB_TEXTS: readonly Text[] = [
  ['护卫', 'Guardian'],
  ['铁壁', 'Bulwark'],
  ['力士', 'Colossus'],
  ['镇守', 'Warden'],
  ['剑客', 'Duellist'],
  ['武师', 'Brawler'],
  ['夜行', 'Prowler'],
  ['枪客', 'Lancer'],
  ['弓手', 'Archer'],
  ['幻师', 'Trickster'],
  ['医者', 'Healer'],
  ['内家', 'Adept'],
  ['毒师', 'Poisoner'],
  ['掌盾', 'Protector'],
  ['助阵', 'Rouser'],
  ['回锋', 'Riposter'],
  ['游侠', 'Wanderer'],
];
export const jobText = (job: Job) => JOB_TEXTS[JOB_NAMES.indexOf(job)];

/** The names of the realms, ten levels each; the interface has the same names as `realm0` to `realm16`. */
export const REALMS: readonly Text[] = [
  ['未燃', 'Unlit'],
  ['星火', 'Spark'],
  ['萤光', 'Firefly'],
  ['烛光', 'Candle'],
  ['油灯', 'Oil Lamp'],
  ['灯笼', 'Lantern'],
  ['火把', 'Torch'],
  ['篝火', 'Bonfire'],
  ['烽火', 'Beacon'],
  ['渔火', 'Harbour Light'],
  ['流星', 'Meteor'],
  ['闪电', 'Lightning'],
  ['月华', 'Moonlight'],
  ['晨光', 'Daybreak'],
  ['朝阳', 'Sunrise'],
  ['正午', 'Noon'],
  ['长明', 'Everlight'],
];

/** n numbers in a row, beginning with `from`. */
export const range = (n: number, from = 1) => Array.from({ length: n }, (_, i) => i + from);

/** The code of a picture that is drawn from an outline and a material: iconCode('fabao', 'wood-axe steel') is fabao_wood_axe_steel. */
export const iconCode = (folder: string, icon: string) => `${folder}_${icon.replace(/[- ]/g, '_')}`;
