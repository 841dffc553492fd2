// The house rules that the linter can't check: who may import whom, and never in a circle, that only the platform reads clocks and random numbers, that events go by name,
// that no feature of the client keeps anything of a player beyond his logout, and that nothing of anybody's own machine gets into the repository.
// The table of docs/architecture.md says the same in words.
import { existsSync, readdirSync, readFileSync, statSync } from 'node:fs';
import { dirname, join, normalize } from 'node:path/posix';
import { fileURLToPath } from 'node:url';
import { circles } from './circles';
import { filesBelow } from './files';
import { outliving } from './lasting';

const LOWER = ['src/engine', 'src/rules', 'src/foundation', 'src/net', 'src/widgets'];
const CORE = 'src/battle/core';
/** Its script comes before that of all other features. */
const LOGIN = 'src/login';

/** What a file's code may import beside its own folder; features (anything else in src) may also use each other. */
const MAY_IMPORT: Record<string, string[]> = {
  'src/engine': [],
  'src/rules': [],
  'src/foundation': LOWER.slice(0, 2),
  'src/net': LOWER.slice(0, 3),
  'src/widgets': LOWER.slice(0, 4),
  // decides battles on both sides, so it needs no screen
  [CORE]: ['src/rules', 'src/foundation/port'],
  // the art poses figures with the same arithmetic that moves them in the game
  content: ['src/rules', 'src/engine/rig', 'src/engine/design'],
  server: ['src/rules', 'content', CORE],
};
/** The widgets that layouts of all layers may import, for the game's look. */
const LOOK = ['src/widgets/kit', 'src/widgets/pieces'];
/** Folders from which every layer above the engine may import types, which cost nothing at run time. */
const TYPES_FROM = ['content', 'src/engine', 'src/rules'];

const PLATFORM = /^(src\/engine\/(platform|browser|headless|steps)|server\/core\/platform|tools\/|tests\/)|\.test\.ts$|^[^/]+$/;
const CLOCKS = /(?<![.\w])(Date\.now|Math\.random|performance\.now|setTimeout|setInterval|new Date\(\))(?!\w)/;
/** A type of event by its bare number. */
const BARE_EVENT = /\b(?:registerActivity|eventType(?:<.*>)?|onlyEvents)\(\[?\d|\btp: \d/g;

/** Features and widgets of the client; below them, what lives on belongs to the page or the connection. */
const KEEPS_NOTHING = (file: string) => /^src\/(?!(engine|rules|foundation|net)\/|[^/]+$)/.test(file) && !/\.(test|prefab)\.ts$/.test(file);

const within = (file: string, folder: string) => file === folder || file.startsWith(`${folder}/`);
const layerOf = (file: string) => Object.keys(MAY_IMPORT).find(layer => within(file, layer));
/** Folders below src that only gather features: each of their subfolders is one. */
const GATHERINGS = ['modes/pve', 'modes/pvp', 'modes', 'activities', 'adventures', 'growth', 'social'];
const FEATURE = new RegExp(`^src/((?:${GATHERINGS.join('|')})/[^/]+|[^/]+)/`);
const featureOf = (file: string) => file.match(FEATURE)?.[1];
/** Whether a file is a feature's own view. Those in a folder `pieces` are shared, and don't count. */
const isView = (file: string) => !file.includes('/pieces/') && existsSync(file.replace(/(\.ts)?$/, '.prefab.ts'));

/** Matches paths of somebody's machine, hosts of private package registries, and their tokens. */
const PRIVATE = /(?<![\w.@}-])(\/(home|root|Users|work|mnt)\/\w|[A-Z]:\\+Users\\)|\/\/[\w.-]*(registry|artifactory|nexus)[\w.-]*\.\w|_auth[T]oken/;

/** The lines of a text that match PRIVATE, as messages. */
export const privacies = (file: string, text: string): string[] =>
  text.split('\n').flatMap((line, at) => (PRIVATE.test(line) ? [`${file}:${at + 1} belongs to one machine: ${line.match(PRIVATE)![0]}`] : []));

/** The violations of the rules in one file, each with its line number. */
export function offences(file: string, code: string): string[] {
  const found: string[] = [];
  const at = (index: number) => `${file}:${code.slice(0, index).split('\n').length}`;
  const bare = code.replace(/\/\*[\s\S]*?\*\/|\/\/.*|'(?:[^'\\\n]|\\.)*'/g, part => part.replace(/[^\n]/g, ' '));

  for (const match of bare.matchAll(BARE_EVENT)) found.push(`${at(match.index)} ${match[0]}: name the type of event, as in src/rules/events.ts`);
  if (!PLATFORM.test(file)) {
    for (const match of bare.matchAll(new RegExp(CLOCKS, 'g'))) found.push(`${at(match.index)} ${match[0]}: take time, timers and chance from the platform`);
  }
  if (KEEPS_NOTHING(file)) {
    for (const { index, name } of outliving(code))
      found.push(`${at(index)} ${name} outlives the player: keep it in a manager made by single(), or end the line with // lasts: and the reason`);
  }
  if (/^(tools|tests)\/|\.test\.ts$|^src\/[^/]+$|^[^/]+$/.test(file)) return found;
  for (const match of code.matchAll(/^(?:import|export)(\s+type)?\s[^;]*?from '(\.[^']*)'/gm)) {
    const target = normalize(join(dirname(file), match[2]));
    const layer = layerOf(file);
    const targetLayer = layerOf(target);
    if (layer && within(target, layer)) continue;
    if (file.endsWith('.prefab.ts') && LOOK.includes(target)) continue;
    if (match[1] && layer !== 'src/rules' && layer !== 'src/engine' && TYPES_FROM.some(folder => within(target, folder))) continue;
    if (layer ? MAY_IMPORT[layer].some(folder => within(target, folder)) : targetLayer && [...LOWER, CORE].includes(targetLayer)) continue;
    if (!match[1] && within(file, LOGIN) && !within(target, LOGIN))
      found.push(`${at(match.index)} the login's script comes first, so it may not import ${target}`);
    else if (layer || targetLayer || !featureOf(target)) found.push(`${at(match.index)} ${layer ?? 'a feature'} may not import ${target}`);
    else if (!match[1] && featureOf(file) !== featureOf(target) && isView(target))
      found.push(`${at(match.index)} another feature's view is opened by name, not imported: ${target}`);
  }
  return found;
}

if (process.argv[1] === fileURLToPath(import.meta.url)) {
  const sources = ['src', 'content', 'server', 'tools', 'tests'].flatMap(folder => filesBelow(folder));
  const others = [...filesBelow('docs'), ...filesBelow('.ci'), ...readdirSync('.').filter(name => name !== '.git' && statSync(name).isFile())];
  const texts = new Map([...sources, ...others].filter(file => !/\.(png|jpg|webp|mp3|woff2)$/.test(file)).map(file => [file, readFileSync(file, 'utf8')]));
  const code = new Map([...texts].filter(([file]) => file.endsWith('.ts')));
  const found = [
    ...[...texts].flatMap(([file, text]) => privacies(file, text)),
    ...[...code].flatMap(([file, text]) => offences(file, text)),
    ...circles(code).map(circle => `these files import each other in a circle: ${circle}`),
  ];
  for (const line of found) console.error(line);
  process.exitCode = found.length ? 1 : 0;
}
