/*
 * Checks one foe, scaled from his team's row by his job, with boons that do or don't reach him.
 */
import { expect, test } from 'vitest';
import { fightPoint } from './power';
import { type Boon, scaledFoe } from './scaledfoes';

const ROW = { speed: 100, attr1: 1000, attr2: 10000, attr3: 200, attr4: 100, attr5: 50, attr51: 1000 };
const DUELIST = { attrNum1: 1.2, attrNum2: 0.9, attrNum3: 0.75, attrNum4: 0.75 };
const BLUNT: Boon = { effectObj: 2, campNum: 5, effectType: 1, effectValue: -100 };

// A boon acts after the job's factor and before the share: (1000 * 1.2 - 100) * 1.1 = 1210.
test.each<[string, Boon[], number, number]>([
  ['without boons', [], 1320, 12137],
  ['a boon against all', [BLUNT], 1210, 11587],
  ['a boon against his camp', [{ ...BLUNT, campNum: 3 }], 1210, 11587],
  ['a boon against another camp', [{ ...BLUNT, campNum: 2 }], 1320, 12137],
  ['a boon for our side', [{ ...BLUNT, effectObj: 1 }], 1320, 12137],
])('a duelist of the Tide, %s', (_, boons, attack, power) => {
  const attr = scaledFoe(ROW, DUELIST, 3, boons);
  // attr5 goes to both defences: 200 * 0.75 + 50 and 100 * 0.75 + 50.
  expect([attr._atk, attr._hp, attr._def1, attr._def2, fightPoint(attr)]).toEqual([attack, 9000, 200, 125, power]);
});
