// The treasure hunt: what may happen at a step.

import tanbaoissue from '../../tables/tanbaoissue';
import { pictures } from '../family';
import { below, named } from '../paths';
import { emblem, filled } from '../things/emblems';
import type { Material } from '../things/icon';

const OUTCOME: Readonly<Record<string, readonly [string, Material]>> = {
  '108': ['footsteps', 'leaf'],
  '109': ['crossed-swords', 'steel'],
  '110': ['open-chest', 'wood'],
  '111': ['meditation', 'jade'],
  '112': ['treasure-map', 'paper'],
};

export default pictures({
  draws: [[/^ui\/tanbao\/tanbao_(1\d\d)$/, n => OUTCOME[n] && emblem(filled(...OUTCOME[n]))]],
  paths: [...named(tanbaoissue, ['icon'], below('ui/tanbao'))],
});
