/*
 * Sends a log line through logMarkup and then the real parser, so it checks the text and colour a
 * reader sees, not the markup in between.
 */
import { expect, test } from 'vitest';
import { parseMarks } from '../../engine/marks';
import { logMarkup } from './words';

const runs = (line: string) => parseMarks(logMarkup(line), { size: 24, color: '#000', font: '' }).map(({ text, style }) => [text, style.color]);

test('in a line of the log only the colour marks are markup', () => {
  // The typed &lt; survives because & is escaped before the angle brackets, and the two blanks at
  // the end are trimmed.
  expect(runs('[fontColor=4c3a17]<size=99>&lt;[/fontColor] is [new]<br/>  ')).toEqual([
    ['<size=99>&lt;', '#4c3a17'],
    [' is [new]<br/>', '#000'],
  ]);
});
