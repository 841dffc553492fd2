import { readdirSync, readFileSync } from 'node:fs';
import { expect, test } from 'vitest';
import { errorcodedef } from '../src/net/errorcodedef';

test('the client has words for every refusal', () => {
  const files = readdirSync(import.meta.dirname, { recursive: true, encoding: 'utf8' }).filter(file => /(?<!\.test)\.ts$/.test(file));
  const codes = files.flatMap(file =>
    [...readFileSync(`${import.meta.dirname}/${file}`, 'utf8').matchAll(/refuse\('(\w+)'\)|\btake\(.*, '(\w+)'\);/g)].map(match => match[1] ?? match[2]),
  );
  expect(codes.length).toBeGreaterThan(9);
  expect(codes.filter(code => !errorcodedef.instance.getTextIdByErrorCode(code))).toEqual([]);
});
