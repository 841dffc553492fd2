/*
 * Reads the server's sources as text to collect the literal codes they refuse with, and looks each
 * up in the client's error table. A second test checks the texts behind that whole table.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { expect, test } from 'vitest';
import { errorcodedef, errorcodes } from '../src/net/errorcodedef';
import { interfaceTexts } from '../tests/support/content';

test('the client has words for every refusal', () => {
  const files = readdirSync(import.meta.dirname, { recursive: true, encoding: 'utf8' }).filter(file => /(?<!\.test)\.ts$/.test(file));
  const codes = files.flatMap(file =>
    [...readFileSync(`${import.meta.dirname}/${file}`, 'utf8').matchAll(/refuse\('(\w+)'\)|\btake\(.*, '(\w+)'\);/g)].map(match => match[1] ?? match[2]),
  );
  // If the pattern stopped matching, the list would be empty and the next check would pass.
  expect(codes.length).toBeGreaterThan(9);
  expect(codes.filter(code => !errorcodedef.instance.getTextIdByErrorCode(code))).toEqual([]);
});

test('the words of a refusal stand by themselves', async () => {
  const words = new Map((await interfaceTexts()).map(({ id, text }) => [id, text.join()]));
  const wanting = Object.entries(errorcodes).filter(([, id]) => /^$|\{/.test(words.get(id) ?? ''));
  expect(wanting).toEqual([]);
});
