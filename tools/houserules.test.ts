/*
 * Holds the house rules to short pieces of code that are given as strings, each with the number of
 * offences it must yield. In the first table the path counts as much as the code, because it
 * decides which rules apply: the same import of guidemanager is an offence in a widget and none in
 * the feature heroes. The second table tries single lines for traces of somebody's machine, and
 * the last test hands a small map of files to the search for circles. The snippets are only read
 * as text, never run.
 */
import { expect, test } from 'vitest';
import { circles } from './circles';
import { offences, privacies } from './houserules';

// Many rows come in pairs, one just inside a rule and one just outside: content/schema may be
// imported for a type but not for a value. The row with 0 clock offences shows that comments and
// quoted strings are blanked first, and that a call on platform is fine.
test.each([
  ['src/engine/node.ts', `import { port } from '../foundation/port';`, 1],
  ['src/engine/node.ts', `import { Container } from 'pixi.js';\nimport { clock } from './clock';`, 0],
  ['src/foundation/clientdb.ts', `import type { Row } from '../../content/schema';`, 0],
  ['src/foundation/clientdb.ts', `import { table } from '../../content/schema';`, 1],
  ['src/widgets/list.ts', `import { guidemanager } from '../main/guidemanager';`, 1],
  ['src/heroes/team.ts', `import { guidemanager } from '../main/guidemanager';\nimport { list } from '../widgets/list';`, 0],
  ['src/social/friends/friendtip.ts', `import { awardcentertip } from '../awardcenter/awardcentertip';`, 1],
  ['src/social/friends/friendtip.ts', `import { letter } from '../awardcenter/letter';`, 0],
  ['src/social/awardcenter/rows/cell.ts', `import { awardcentertip } from '../awardcentertip';`, 0],
  ['src/login/loginview.ts', `import { guidemanager } from '../main/guidemanager';\nimport { agreement } from './account/agreement';`, 1],
  ['server/modules/Guide.ts', `import { guidemanager } from '../../src/main/guidemanager';`, 1],
  ['server/modules/Guide.ts', `import { price } from '../../src/rules/prices';`, 0],
  ['src/battle/hit.ts', 'const dice = Math.random();\nconst now = new Date();', 2],
  ['src/battle/hit.ts', `// Date.now() is forbidden\nplatform.setTimeout(go, 5); const name = 'setTimeout(1)';`, 0],
  // what belongs to a player must not outlive him
  ['src/social/news.ts', 'let last = 0;\nlet shown: Node | undefined;', 2],
  ['src/social/news.ts', 'export const news = {\n  isHome: false,\n};\nconst enter = () => (news.isHome = true);', 1],
  ['src/social/news.ts', 'const heard: (() => void)[] = [];\nexport const tell = (show: () => void) => heard.push(show);', 1],
  ['src/social/news.ts', 'const last = { words: "" };\nexport const tell = (words: string) => Object.assign(last, { words });', 1],
  ['src/social/news.ts', 'export class chat {\n  static readonly instance = new chat();\n  static count = 0;\n  private lines = [];\n}', 2],
  ['src/social/news.ts', 'const kinds = new Map<number, string>(); // lasts: features register here\nexport const add = (id: number) => kinds.set(id, "");', 0],
  ['src/social/news.ts', 'const NAMES = { a: 1 };\nconst LIST = new Set([1]);\nexport const has = (id: number) => LIST.has(id) || NAMES.a === id;', 0],
  ['src/foundation/top.prefab.ts', `import { kit } from '../widgets/kit';`, 0],
  ['src/engine/platform.browser.ts', 'const now = Date.now();', 0],
  ['server/events/packs.ts', 'eventType<State, Rows>(37, {});\nregisterActivity([21, 22], {});\nconst row = { tp: 5 };', 3],
  ['tests/flows/events.test.ts', 'onlyEvents(EVENT.DROP_BY);\nonlyEvents(2);', 1],
])('%s with %j breaks %i rules', (file, code, count) => {
  // The snippets needn't exist as files, but the rule on views looks for a .prefab.ts beside the
  // imported file. The row with awardcentertip therefore needs the real one on disk, and the tests
  // must run from the repository's root.
  expect(offences(file, code)).toHaveLength(count);
});

// The first two strings are put together from halves, since the check also reads this file and
// would otherwise report it. The last two look similar but must pass: /work follows a port's digit
// and /home follows dots, which the pattern excludes.
test.each([
  ['/ho' + 'me/ann/game/save', 1],
  ['"resolved": "https:/' + '/registry.example.org/vite.tgz"', 1],
  ['http://localhost:8080/work/in/progress', 0],
  ['../home/scene.ts', 0],
])('%s is private: %i', (line, count) => {
  expect(privacies('notes.md', line)).toHaveLength(count);
});

// An import that mixes types and values, as in team.ts, still counts because of its value list,
// and so does a re-export. The pair row and cell is no circle, as one side imports only a type.
test('files that import each other are found, but not those that only share types', () => {
  const files = {
    'src/hero.ts': `import { team } from './team';`,
    'src/team.ts': `import {\n  type hero,\n  list,\n} from './lists';`,
    'src/lists/index.ts': `export * from '../hero';`,
    'src/row.ts': `import type { cell } from './cell';`,
    'src/cell.ts': `import './row';`,
  };
  // Exactly one circle is expected, told from its first file round to the same file again, with
  // the folder lists resolved to its index.ts.
  expect(circles(new Map(Object.entries(files)))).toEqual(['src/hero.ts → src/team.ts → src/lists/index.ts → src/hero.ts']);
});
