/*
 * Checks how attributes are scored, raised by their percentages, and carried between the server's
 * names and the game's own.
 */
import { expect, test } from 'vitest';
import { attrdata, setTypeAttr } from './attributes';
import { fightPoint, readAttributes, settle, sum, writeAttributes } from './power';

const attr = (fields: Partial<attrdata>) => Object.assign(new attrdata(), fields);

test('power grows with the basic attributes, speed and chances', () => {
  const plain = { _atk: 1000, _hp: 10000, _def1: 500, _def2: 500, _speed: 100 };
  // 5000 + 5250 + 1250 + 1250; a speed of 100 changes nothing.
  expect(fightPoint(attr(plain))).toBe(12750);
  // 20 more speed adds 2% and the _crit of 1000 adds 10%: 12750 * 1.12.
  expect(fightPoint(attr({ ...plain, _speed: 120, _crit: 1000 }))).toBe(14280);
});

test('percentages raise a finished sum, rounded down', () => {
  const raised = settle(attr({ _atk: 1000, _atkper: 500, _finalAtkPer: 300, _speed: 333, _speedper: 1500 }));
  // 1000 * 1.05 * 1.03 is 1081.5, and 333 * 1.15 is 382.95.
  expect(raised).toMatchObject({ _atk: 1081, _speed: 382, _atkper: 500 });
});

test('the server writes attributes by names of its own', () => {
  expect(readAttributes({ atkValue: 1000, atkProb: 1000 })._atk).toBe(1100);
  // The percentage stays in the record, so settling again raises 1100 by another 10%.
  expect(settle(sum(readAttributes({ atkValue: 1000, atkProb: 1000 })))._atk).toBe(1210);
  expect(readAttributes({ hpValue: '12.9', critProb: 'many' } as never)).toMatchObject({ _hp: 12, _crit: 0 });
  expect(readAttributes({ defValue: 40 })).toMatchObject({ _def: 40, _def1: 0 });
  expect(setTypeAttr(attr({}), 40, 5)).toMatchObject({ _def: 40, _def1: 40, _def2: 40 });
  const whole = attr({ _atk: 5, _hpper: 200, _dodge: 7, _addAtk: 9, _ignoreTargetDefRate: 80, _skillCureForce: 3 });
  // settle changes whole in place, so it has to be written out before that.
  expect(readAttributes(writeAttributes(whole))).toEqual(settle(whole));
});
