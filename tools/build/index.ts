// The asset build: typed sources in, the bundles that the game loads out.
import { readFileSync } from 'node:fs';
import { join, posix } from 'node:path';
import { pathToFileURL } from 'node:url';
import { eachText, type Module, type Table } from '../../content/schema';
import type { compile } from '../../src/engine/compile';
import type { Prefab } from '../../src/engine/layout';
import { isSquare, partsOf } from '../../src/engine/text';
import { AT_HAND } from '../../src/foundation/athand';
import { LanCfg } from '../../src/foundation/landef';
import { COUNTED, MAIN_SCENE, NEW_PLAYER, PLATES } from '../../src/login/loading/entrance';
import type { Findings, Sources } from './assets';
import { BundleWriter, type Font } from './bundle';
import { Cache, hash } from './cache';
import type { Names } from './code';
import { documents } from './documents';
import { commonLetters, type Face, LATIN, SIGNS } from './fonts';
import { checkLayout, layoutAssets } from './layouts';
import { drawPictures, figuresIn } from './pictures';
import { BUNDLES, CACHE, ROOT } from './places';
import { Pool } from './pool';
import { checkNumbers, protocolAssets } from './protocol';
import { importModule, printOf } from './sources';
import { checkPlainNumbers, tableAsset } from './tables';
import { inLanguage, LANGUAGES, type Language, Words } from './words';
import type { Workbench } from './workbench';

interface Data {
  tables: Record<string, Table>;
  texts: Record<string, object>;
  protocol: Record<string, Module>;
  layouts: Record<string, Prefab>;
  compile: typeof compile;
}

/** The scene that is on the screen while the other bundles are fetched: bundle script holds it and nothing else. */
const FIRST = 'scene/logoscene';

/** Builds all bundles. Placeholders are drawn for missing pictures. */
export async function writeBundles(sources: Sources, names: Names, isDraft: boolean): Promise<Findings> {
  const steps = join(CACHE, 'steps');
  const { art, audio, worker } = sources;
  const bench: Workbench = {
    sources,
    cache: new Cache(steps, isDraft),
    // the workers import by URL, and a Windows path is not one
    pool: new Pool(worker.file, { art: pathToFileURL(art.file).href, audio: pathToFileURL(audio.file).href, steps }),
    packages: hash(readFileSync(join(ROOT, 'package-lock.json'))),
    faults: Object.values(sources).flatMap(({ faults }) => faults),
    problems: [],
  };
  await fillBundles(names, bench).finally(() => bench.pool.close());
  bench.cache.clean();
  return { faults: bench.faults, problems: bench.problems };
}

type Bundles = Record<'script' | 'login' | 'res' | 'en' | 'zhtw', BundleWriter>;
type Layouts = ReturnType<typeof layoutAssets>;

async function fillBundles(names: Names, bench: Workbench): Promise<void> {
  const { problems } = bench;
  const { compile, ...data } = await importModule<Data>(bench.sources.data);
  // a file that can't be built exports undefined, see standins.ts
  for (const files of Object.values(data)) for (const [file, content] of Object.entries(files)) if (!content) delete files[file];
  const bundles: Bundles = {
    script: new BundleWriter('script'),
    login: new BundleWriter('login'),
    res: new BundleWriter('res'),
    en: new BundleWriter('en'),
    zhtw: new BundleWriter('zhtw'),
  };

  const words = addWords(bundles, data, problems);
  addProtocol(bundles.res, data.protocol, problems);

  const layouts = layoutAssets(data.layouts, layout => compile(layout, words.ofInterface.named), problems);
  // those of the login road are needed first, with all that they show
  const early = withInner(layouts, [
    ...AT_HAND.Prefab,
    ...Object.entries(data.layouts).flatMap(([file, { path }]) => (/^\/src\/(login|net)\//.test(file) ? [path] : [])),
  ]);
  addLayouts(bundles, layouts, early);
  const isFolder = (path: string) => [...layouts.keys()].some(other => other.startsWith(`${path}/`));
  for (const [path, file] of names.layouts) if (!layouts.has(path) && !isFolder(path)) problems.push(`${file}: there is no layout ${path}`);

  const shownIn = (paths: ReadonlySet<string>) =>
    new Set([...paths].map(path => layouts.get(path)!).flatMap(({ pictures, root }) => [...pictures, ...figuresIn(root)]));
  const entrance = new Set([...shownIn(withInner(layouts, [MAIN_SCENE, NEW_PLAYER, ...COUNTED.Prefab])), ...PLATES]);
  const tables = Object.values(data.tables);
  const [pictures] = await Promise.all([
    drawPictures({ names, layouts, tables, early: shownIn(early), entrance, first: layouts.get(FIRST)?.pictures ?? [], bundles }, bench),
    // each sound is fetched when it is first played, so the login bundle may hold them all
    addSounds(bundles.login, names, bench),
    addFonts(bundles, lettersOf(data, words), bench),
  ]);
  const known = {
    picture: (path: string) => pictures.has(path),
    layout: (path: string) => layouts.has(path),
    component: (name: string) => names.classes.has(name),
  };
  for (const [path, layout] of layouts) checkLayout(path, layout, known, problems);

  for (const bundle of Object.values(bundles)) bundle.write(BUNDLES);
}

/** Adds the tables, and in each language the texts of the interface, those of the tables, and the documents. */
function addWords(bundles: Bundles, data: Pick<Data, 'texts' | 'tables'>, problems: string[]) {
  const ofInterface = new Words(problems);
  const ofTables = new Words(problems);
  // Texts with eight digits are those that cells name by number.
  for (const [file, texts] of Object.entries(data.texts)) {
    for (const { id, text, name } of eachText(texts)) (id < 1_000_000 ? ofInterface : ofTables).add(id, text, file.slice(1), name);
  }
  const tables = Object.values(data.tables);
  for (const table of tables) bundles.res.addJson('JsonAsset', `config/${table.name.toLowerCase()}`, tableAsset(table, ofTables), 'tables');
  checkPlainNumbers(tables, ofTables, problems);
  for (const language of LANGUAGES) {
    const [early, late] = language === 'zhcn' ? [bundles.login, bundles.res] : [bundles[language], bundles[language]];
    early.addJson('JsonAsset', 'config/textnode', ofInterface.asset(language), 'texts');
    late.addJson('JsonAsset', 'config/configtextnode', ofTables.asset(language), 'tabletexts');
    for (const [name, text] of Object.entries(documents(language))) late.addJson('TextAsset', `config/${name}`, text, 'documents');
  }
  return { ofInterface, ofTables };
}

function addProtocol(bundle: BundleWriter, files: Data['protocol'], problems: string[]) {
  const modules = Object.fromEntries(Object.entries(files).map(([file, module]) => [file.replace(/^.*\/|\.ts$/g, ''), module]));
  checkNumbers(modules, problems);
  for (const [path, text] of Object.entries(protocolAssets(modules))) bundle.addJson('TextAsset', path, text, 'protocol');
}

/** These layouts with all that stand inside them. */
function withInner(layouts: Layouts, paths: readonly string[]): ReadonlySet<string> {
  const found = new Set(paths.filter(path => layouts.has(path)));
  for (const path of found) for (const inner of layouts.get(path)!.prefabs) if (layouts.has(inner)) found.add(inner);
  return found;
}

function addLayouts(bundles: Bundles, layouts: Layouts, early: ReadonlySet<string>) {
  for (const [path, layout] of layouts) {
    const [, folder = ''] = path.split('/');
    if (path === FIRST) bundles.script.addJson('Prefab', path, layout, 'layouts');
    else if (early.has(path)) bundles.login.addJson('Prefab', path, layout, 'layouts');
    else bundles.res.addJson('Prefab', path, layout, `layouts_${folder}`);
  }
}

/** What the game says in a language: at the login, on the first screens, in all. */
function lettersOf({ texts, tables }: Pick<Data, 'texts' | 'tables'>, { ofInterface, ofTables }: ReturnType<typeof addWords>): Said {
  const loginTexts = Object.entries(texts).flatMap(([file, texts]) => (file.endsWith('/login.ts') ? eachText(texts) : []));
  const tutorial = new Words([]);
  tableAsset(Object.values(tables).find(({ name }) => name === 'guide')!, tutorial);
  return {
    atLogin: language => loginTexts.map(({ text }) => inLanguage(text, language)).join(''),
    soon: (language, longest = Number.POSITIVE_INFINITY) =>
      [...ofInterface.all(language), ...tutorial.all(language)].filter(({ length }) => length <= longest).join(''),
    written: language => [...ofInterface.all(language), ...ofTables.all(language), ...Object.values(documents(language))].join(''),
  };
}
type Said = Record<'atLogin' | 'soon' | 'written', (language: Language, longest?: number) => string>;

/** A sound is made again only when code that its file can reach has changed. */
async function addSounds(bundle: BundleWriter, names: Names, { sources: { audio, worker }, cache, pool, faults, problems }: Workbench) {
  const sounds = await cache.of('soundpaths', [audio.file, worker.file], () => pool.run('sounds'));
  for (const [path, file] of names.sounds) if (!sounds.some(sound => sound.path === path)) problems.push(`${file}: nobody makes the sound ${path}`);
  const making = [printOf(worker, 'tools/build/sounds.ts'), printOf(audio, 'content/audio/play.ts')];
  const encoded = await Promise.all(
    sounds.map(({ path, source }) => cache.of('sounds', [printOf(audio, posix.join('content/audio', source)), making, path], () => pool.run('sound', path))),
  );
  sounds.forEach(({ path, source }, at) => {
    const { data, seconds, failed } = encoded[at];
    if (failed) faults.push(`${posix.join('content/audio', source)} can't make ${path}: ${failed}`);
    bundle.addAudio(path, data, seconds);
  });
}

/** Hardly any title, which the brush writes, has more Chinese letters. */
const TITLE = 6;

/** Adds the fonts, cut to the letters in use, each in the three files of partsOf. */
async function addFonts(bundles: Bundles, { atLogin, soon, written }: Said, { sources: { worker }, cache, pool }: Workbench) {
  const making = printOf(worker, 'tools/build/fonts.ts');
  const cut = (face: Face, wanted: Iterable<string>) => {
    const letters = [...new Set(wanted)].sort().join('');
    return cache.packed('cutfonts', [face, making, letters], isDraft => pool.run('cutFont', face, letters, isDraft));
  };
  /** The files of a face. Letters whose width differs from font to font come first, or texts would be laid out wrongly before the rest is there. */
  const parts = (face: Face, first: string, second: string, all: string) => {
    const had = new Set<string>();
    return Promise.all(
      [first + [...all].filter(letter => !isSquare(letter)).join(''), second, all].map(wanted => {
        const fresh = [...new Set(wanted)].filter(letter => !had.has(letter));
        for (const letter of fresh) had.add(letter);
        return cut(face, fresh);
      }),
    );
  };
  // the brush sets these signs in the middle of their space, as if a blank came before them: the body font's stand where they belong
  const onlyWide = (text: string) => text.replace(/[ -\u00ff，：；！？（）]/g, '');
  const [simple, brush, traditional, latinBrush, first] = await Promise.all([
    parts('text', atLogin('zhcn'), soon('zhcn'), LATIN + SIGNS + written('zhcn') + written('en') + commonLetters()),
    parts('brush', onlyWide(atLogin('zhcn')), onlyWide(soon('zhcn', TITLE)), onlyWide(written('zhcn'))),
    parts('text', atLogin('zhtw'), soon('zhtw'), LATIN + SIGNS + written('zhtw') + commonLetters()), // other players may write in either script
    cut('latinbrush', `${LATIN.replace(/\d/g, '')}’`),
    cut(
      'text',
      Object.values(LanCfg)
        .flatMap(({ loadText, lostText }) => loadText + lostText)
        .join(''),
    ),
  ]);
  const add = (bundle: BundleWriter, paths: string[], [letters, ...later]: Font[], family: string) => {
    for (const path of paths) bundle.addFont(`font/${path}`, letters, family);
    const [, ...names] = partsOf(family);
    for (const [at, name] of names.entries()) bundle.addFont(`font/${name}`, later[at], name);
  };
  const faces = ['bmf_common', 'bmf_black_outline', 'bmf_tab_norsel', 'bmf_tab_sel'];
  add(bundles.login, ['font', 'font_en', ...faces], simple, 'text');
  add(bundles.zhtw, ['font_zhtw', ...faces], traditional, 'text');
  add(bundles.login, ['brush'], brush, 'brush');
  add(bundles.zhtw, ['brush'], traditional, 'brush');
  bundles.login.addFont('font/latinbrush', latinBrush, 'latinbrush');
  bundles.script.addFont('font/first', first, 'first');
}
