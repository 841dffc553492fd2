// The signs of the ways to get something: the house where it is found, or what one does for it.
import obtainway from '../../tables/obtainway';
import { at } from '../draw/shape';
import { pictures } from '../family';
import { type Building, building } from '../land/buildings';
import { iconPath, named } from '../paths';
import { emblem, filled } from '../things/emblems';
import type { Material } from '../things/icon';
import type { Picture } from '../types';

/**
 * A bare word names a building; a pair names an outline and its material. The kind of value alone
 * decides how the sign is drawn, so a pair must not be shortened to its first word. The numeric
 * keys are text once stored, which is why the digits captured from a path find them directly.
 */
const WAYS: Readonly<Record<string, Building | readonly [string, Material]>> = {
  3: ['hourglass', 'gold'],
  7: 'pagoda',
  19: 'ring',
  33: ['lotus', 'jade'],
  51: 'farm',
  54: 'peak',
  60: ['dragon-head', 'water'],
  61: 'ship',
  70: 'gate',
  71: ['gem-pendant', 'violet'],
  73: ['mountains', 'leaf'],
  74: 'posts',
  77: 'watch',
  82: ['gold-mine', 'gold'],
  113: ['envelope', 'paper'],
  116: ['crown', 'gold'],
  201: ['ninja-heroic-stance', 'steel'],
  202: 'forge',
  203: ['direction-signs', 'wood'],
  204: 'inn',
  205: 'board',
  206: 'stall',
  207: ['stone-pile', 'steel'],
  208: ['meditation', 'leaf'],
  209: 'hall',
  210: ['shaking-hands', 'gold'],
  212: ['card-random', 'paper'],
  213: 'library',
  214: 'cart',
  215: 'tent',
  216: ['laurels-trophy', 'gold'],
  217: 'stable',
  218: 'studio',
  219: ['card-random', 'gold'],
  220: 'pavilion',
  221: ['swap-bag', 'gold'],
  222: ['medal', 'gold'],
  223: ['mountains', 'water'],
  224: ['flying-flag', 'gold'],
  225: ['ribbon', 'cloth'],
  226: ['ogre', 'blood'],
  227: ['anvil-impact', 'steel'],
  231: ['war-pick', 'steel'],
  232: ['dumpling-bao', 'bone'],
  233: ['knapsack', 'cloth'],
  234: ['footsteps', 'leaf'],
  235: ['meat-cleaver', 'steel'],
  236: ['hot-meal', 'gold'],
  237: ['wooden-door', 'wood'],
  238: ['laurels', 'gold'],
};
/**
 * Never comes back empty for a path that fits the pattern: a way without an entry gets a golden
 * compass, so a new row in the table has a sign before anyone chooses one for it.
 */
function way(id: string): Picture | undefined {
  const what = WAYS[id] ?? ['compass', 'gold'];
  // Buildings are set 40 below the centre to bring the house into the middle of the emblem. The
  // pagoda is drawn at 0.34, about seven tenths of the size of the others.
  return emblem(typeof what === 'string' ? at(0, 40, building(what, what === 'pagoda' ? 0.34 : 0.48)) : filled(what[0], what[1] as Material));
}

/**
 * The listed paths come from the table and not from WAYS, so an entry whose number the table lacks
 * is not listed by this export, though the pattern would still draw it.
 */
export default pictures({
  draws: [[/^icon\/obtainWay\/obtainWay_(\d+)$/, way]],
  paths: [...named(obtainway, ['code'], iconPath)],
});
