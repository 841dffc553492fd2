/*
 * Checks that showFigure keeps a figure asked for again, but clears the holder at once for a
 * different one.
 */
import { expect, test } from 'vitest';
import { engineOn } from '../../tests/support/bundles';
import { Node, scene } from '../engine';
import { showFigure } from './figure';

test("nobody stands under another's name while the other's figure is on its way", () => {
  const engine = engineOn({}, { report() {} });
  const holder = scene.current.addChild(new Node());
  holder.addChild(new Node('pet_1'));
  // Together with the child and the scale, this makes pet_1 count as already shown.
  holder.data.figure = 'pet_1';
  holder.data.figureScale = 1;
  showFigure(holder, 'pet_1');
  engine.step();
  expect(holder.children).toHaveLength(1);
  showFigure(holder, 'pet_2');
  engine.step();
  expect(holder.children).toHaveLength(0);
});
