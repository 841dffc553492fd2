/*
 * Short lines of score text go through `notesOf`, and the resulting times and tones, or the error,
 * are compared.
 */
import { expect, test } from 'vitest';
import { notesOf, type Part } from './score';

/**
 * At tempo 60 with one cell a beat, a cell lasts one second, and `loose: 0` removes the chance
 * shift in time, so starts are exact.
 */
const play = (line: string, more: Partial<Part> = {}) =>
  notesOf({
    key: 'C',
    tempo: 60,
    cells: 1,
    loose: 0,
    form: 'A B:p',
    ground: { A: '1 5' },
    voices: { zheng: { by: 'guzheng', A: line, B: '1 - - - |', ...more } },
  });

test.each([
  [
    'held and silent cells',
    '1 - . 5 |',
    [
      [0, 2, 0],
      [3, 1, 7],
    ],
  ],
  [
    'shared cells, octaves and ornaments',
    "[3 3'] 6,~ - - |",
    [
      [0, 0.5, 4],
      [0.5, 0.5, 16],
      [1, 3, -3],
    ],
  ],
  [
    'tones over the ground of their bar',
    'r - f - | r - f - |',
    [
      [0, 2, 0],
      [2, 2, 7],
      [4, 2, 7],
      [6, 2, 14],
    ],
  ],
])('a line is read: %s', (_, line, expected) => {
  const { voices, sections } = play(line);
  // `from` counts cells and `at` seconds; they compare only because both run equally here.
  const own = voices[0].notes.filter(note => note.at < sections[1].from - 0.01);
  expect(own.map(({ at, long, tone }) => [at, long, tone].map(x => Math.round(x * 100) / 100))).toEqual(expected);
});

test('what does not fit a bar or is no note is refused', () => {
  // The count is what is left over after whole bars: 3 % 4 = 3.
  expect(() => play('1 2 3 |')).toThrow('a bar has 3 cells too many');
  expect(() => play('1 2 3 8 |')).toThrow('unknown note "8"');
});
