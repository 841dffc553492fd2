/*
 * Holds the server's short list of traditional characters against the build's converter, over
 * guild log lines and the names of robots, realms and neighbours. A character that the list lacks
 * passes through wordedFor unchanged, so a new text that needs it fails here.
 */
import { expect, test } from 'vitest';
import playerlv from '../../content/tables/playerlv';
import { NEIGHBOUR_GUILDS, NEIGHBOUR_NAMES } from '../../content/world/neighbours';
import { robots } from '../../content/world/robots';
import { visit } from '../../tests/support/testclient';
import { traditional } from '../../tools/build/words';
import { LINES } from './guilds/guildlog';
import { rowsOf } from './tables';
import { wordedFor } from './wording';

test('for a reader of traditional Chinese the server writes as the build does', async () => {
  const { p } = await visit('new', undefined, 'zhtw');
  const texts = [...Object.values(LINES), ...[...robots, ...rowsOf(playerlv)].map(row => row.name), ...NEIGHBOUR_NAMES, ...NEIGHBOUR_GUILDS];
  expect(texts.map(text => wordedFor(p, text))).toEqual(texts.map(([chinese]) => traditional(chinese)));
});
