// The asset build: typed sources in, the bundles that the game loads out.
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { pathToFileURL } from 'node:url';
import type { Module, Table, Text } from '../../content/schema';
import type { Prefab } from '../../src/engine/layout';
import { LanCfg } from '../../src/foundation/landef';
import { BundleWriter } from './bundle';
import { Cache, hash } from './cache';
import { namesInCode } from './code';
import { documents } from './documents';
import { commonLetters, LATIN } from './fonts';
import { checkLayout, layoutAssets } from './layouts';
import { drawPictures, figuresIn } from './pictures';
import { BUNDLES, CACHE } from './places';
import { Pool } from './pool';
import { protocolAssets } from './protocol';
import { bundleModule, importModule } from './sources';
import { checkPlainNumbers, tableAsset } from './tables';
import { LANGUAGES, Words } from './words';

interface Data {
  tables: Record<string, Table>;
  texts: Record<string, Record<number, Text>>;
  protocol: Record<string, Module>;
  layouts: Record<string, Prefab>;
}

/** The scene that is on the screen while the other bundles are fetched: bundle script holds it and nothing else. */
const FIRST = 'scene/logoscene';

/** It names every screen of the game, those that nobody has built yet as well. */
const SCREENS = 'src/main/system/systemtable.ts';

export interface Findings {
  /** Names that nothing stands behind, and whatever else is wrong. */
  problems: string[];
  /** Layouts and pictures of screens that are still to be built. */
  missing: string[];
}

/** Builds all bundles. Placeholders are drawn for missing pictures. */
export async function buildAssets(): Promise<Findings> {
  const problems: string[] = [];
  const missing: string[] = [];
  const [dataFile, art, audio, workerFile] = await Promise.all(
    ['tools/build/entry.data.ts', 'content/art/index.ts', 'content/audio/index.ts', 'tools/build/worker.ts'].map(file => bundleModule(file, problems)),
  );
  const data = await importModule<Data>(dataFile);
  // a file that can't be built is none, see vite.ts
  for (const files of Object.values(data)) for (const [file, content] of Object.entries(files)) if (!content) delete files[file];
  const names = namesInCode();
  const cache = new Cache(join(CACHE, 'steps'));
  // the workers import by address: a path on Windows is none
  const pool = new Pool(workerFile, { art: pathToFileURL(art).href, audio: pathToFileURL(audio).href });
  const bundles = {
    script: new BundleWriter('script'),
    login: new BundleWriter('login'),
    res: new BundleWriter('res'),
    en: new BundleWriter('en'),
    zhtw: new BundleWriter('zhtw'),
  };

  // texts and tables
  const interfaceTexts = new Words(problems);
  const tableTexts = new Words(problems);
  // Texts with eight digits are those that cells name by number.
  for (const [file, texts] of Object.entries(data.texts)) {
    for (const [id, text] of Object.entries(texts)) (Number(id) < 1_000_000 ? interfaceTexts : tableTexts).add(Number(id), text, file);
  }
  const tables = Object.values(data.tables);
  for (const table of tables) bundles.res.addJson('JsonAsset', `config/${table.name.toLowerCase()}`, tableAsset(table, tableTexts), 'tables');
  checkPlainNumbers(tables, tableTexts, problems);
  for (const language of LANGUAGES) {
    const [early, late] = language === 'zhcn' ? [bundles.login, bundles.res] : [bundles[language], bundles[language]];
    early.addJson('JsonAsset', 'config/textnode', interfaceTexts.asset(language), 'texts');
    late.addJson('JsonAsset', 'config/configtextnode', tableTexts.asset(language), 'tabletexts');
    for (const [name, text] of Object.entries(documents(language))) late.addJson('TextAsset', `config/${name}`, text, 'documents');
  }
  for (const [id, file] of names.texts) if (!interfaceTexts.has(id)) problems.push(`${file}: text ${id} is not in content/texts`);

  // protocol
  const modules = Object.fromEntries(Object.entries(data.protocol).map(([file, module]) => [file.replace(/^.*\/|\.ts$/g, ''), module]));
  for (const [path, text] of Object.entries(protocolAssets(modules))) bundles.res.addJson('TextAsset', path, text, 'protocol');

  // layouts; those of the login road are needed first, with all that they show
  const layouts = layoutAssets(data.layouts, problems);
  const early = new Set<string>();
  const need = (path: string) => {
    if (early.has(path) || !layouts.has(path)) return;
    early.add(path);
    layouts.get(path)!.prefabs.forEach(need);
  };
  for (const [file, layout] of Object.entries(data.layouts)) if (/^\/src\/(login|net)\//.test(file)) need(layout.path);
  for (const [path, layout] of layouts) {
    const [, folder = ''] = path.split('/');
    if (path === FIRST) bundles.script.addJson('Prefab', path, layout, 'layouts');
    else if (early.has(path)) bundles.login.addJson('Prefab', path, layout, 'layouts');
    else bundles.res.addJson('Prefab', path, layout, `layouts_${folder}`);
  }
  const isFolder = (path: string) => [...layouts.keys()].some(other => other.startsWith(`${path}/`));
  for (const [path, file] of names.layouts) {
    if (layouts.has(path) || isFolder(path)) continue;
    // a folder without any layout belongs to a feature that nobody has begun
    const isToCome = file === SCREENS || !isFolder(path.slice(0, path.lastIndexOf('/')));
    if (isToCome) missing.push(path);
    else problems.push(`${file}: there is no layout ${path}`);
  }

  // pictures and figures
  const earlyPictures = new Set([...early].map(path => layouts.get(path)!).flatMap(({ pictures, root }) => [...pictures, ...figuresIn(root)]));
  const pictures = await drawPictures({
    names,
    layouts,
    tables,
    early: earlyPictures,
    first: layouts.get(FIRST)?.pictures ?? [],
    bundles,
    pool,
    cache,
    artHash: hash(readFileSync(art)),
    drawHash: hash(readFileSync('tools/build/draw.ts')),
    problems,
  });
  const known = {
    text: interfaceTexts.has,
    picture: (path: string) => pictures.has(path),
    layout: (path: string) => layouts.has(path),
    component: (name: string) => names.classes.has(name),
  };
  for (const [path, layout] of layouts) checkLayout(path, layout, known, problems);

  // sounds
  const sounds = await cache.of('soundpaths', audio, () => pool.run('sounds'));
  for (const [path, file] of names.sounds) if (!sounds.includes(path)) problems.push(`${file}: nobody makes the sound ${path}`);
  const encoded = await Promise.all(sounds.map(path => cache.of('sounds', [audio, path], () => pool.run('sound', path))));
  // each is fetched when it is first played, so the login road may have them all
  sounds.forEach((path, at) => void bundles.login.addAudio(path, encoded[at].data, encoded[at].seconds));

  // fonts
  const letters = (language: 'zhcn' | 'zhtw', common: string) =>
    [...new Set([...interfaceTexts.all(language), ...tableTexts.all(language), ...Object.values(documents(language)), common, LATIN].join(''))].sort().join('');
  const [simple, brush, latinBrush, traditional, first] = await Promise.all(
    (
      [
        ['text', letters('zhcn', commonLetters())],
        ['brush', letters('zhcn', '').replace(/[ -\u00ff]/g, '')],
        ['latinbrush', `${LATIN.replace(/\d/g, '')}’`],
        ['text', letters('zhtw', commonLetters())], // other players write as they are used to
        ['text', Object.values(LanCfg).flatMap(Object.values).join('')],
      ] as const
    ).map(([face, wanted]) => cache.of('fonts', [face, wanted], () => pool.run('cutFont', face, wanted))),
  );
  const faces = ['bmf_common', 'bmf_black_outline', 'bmf_tab_norsel', 'bmf_tab_sel'];
  for (const name of ['font', 'font_en', ...faces]) bundles.login.addFont(`font/${name}`, simple, 'text');
  for (const name of ['font_zhtw', ...faces]) bundles.zhtw.addFont(`font/${name}`, traditional, 'text');
  bundles.login.addFont('font/brush', brush, 'brush');
  bundles.login.addFont('font/latinbrush', latinBrush, 'latinbrush');
  bundles.script.addFont('font/first', first, 'first');
  bundles.zhtw.addFont('font/brush', traditional, 'brush');

  await pool.close();
  for (const bundle of Object.values(bundles)) bundle.write(BUNDLES);
  cache.clean();
  return { problems, missing };
}
