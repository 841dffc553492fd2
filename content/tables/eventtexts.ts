// The texts of all events. No screen reads this table: it gets them into the build, so that the server can send their ids.
import { TOP_LEVEL } from '../../src/rules/pacing';
import { calendar, GROUPS, LISTS } from '../events/calendar';
import { allRows, mapTexts } from '../events/rows';
import { type Text, table } from '../schema';

import.meta.glob(['../events/*.ts', '!**/*.test.ts'], { eager: true });

const found = new Map<string, Text>();
mapTexts([calendar, GROUPS, LISTS, allRows.map(rows => rows(TOP_LEVEL, 0))], text => found.set(text.join('\n'), text));

export default table(
  'eventtexts',
  { id: 'int', text: 'text' },
  [...found.values()].map((text, i) => ({ id: i + 1, text })),
);
