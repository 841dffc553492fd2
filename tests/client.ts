// The whole client without a browser, as the driver starts it in a context of its own.
import { counters, type Device, platform, Skeleton, type SkeletonData, startHeadless, type TrackEntry } from '../src/engine';
import { installFeatures } from '../src/features';
import { configdb } from '../src/foundation/configdb';
import { features } from '../src/foundation/ports';
import { resmanager } from '../src/foundation/resmanager';
import { tipsmanager } from '../src/foundation/tipsmanager';
import { installLogin, start } from '../src/start';
import { hands } from './hands';
import { ears } from './monkey/ears';
import { eye, redraw } from './monkey/eye';
import { sight } from './monkey/sight';
import { ventures } from './monkey/ventures';
import { eyes } from './month/eyes';
import * as innards from './support/innards';
import * as night from './support/nightrun';
import * as fights from './support/watchedfights';
import { tourist } from './tour/tourist';

/** The game shows the name or the number of a text that doesn't exist; here it is an error, too. */
function reportMissingTexts() {
  const { getText, getTextByID } = configdb.prototype;
  configdb.prototype.getText = function (name, ...values) {
    const text = getText.call(this, name, ...values);
    if (text === name) console.error(`there is no text ${name}`);
    return text;
  };
  configdb.prototype.getTextByID = function (id, ...values) {
    const text = getTextByID.call(this, id, ...values);
    if (typeof id === 'number' && id > 100_000 && text === String(id)) console.error(`there is no text ${id}`);
    return text;
  };
}

/** A clip that a figure doesn't have ends at once, and nobody sees it; here it is an error, too. */
function reportMissingClips() {
  const figures = Skeleton.prototype as unknown as { data: SkeletonData | null; complete(entry: TrackEntry): void };
  const { complete } = figures;
  figures.complete = function (entry) {
    if (this.data && !entry.clip) platform.report(new Error(`${this.data.path} has no clip ${entry.name}`));
    complete.call(this, entry);
  };
}

/** A picture that no bundle holds leaves a gap; here it is an error, too. */
function reportMissingPictures() {
  const { loadResource } = resmanager.prototype;
  resmanager.prototype.loadResource = function (kind, path, ...more) {
    if (kind === 'SpriteFrame' && path && !this.getBundle(kind, path.replace(/\.png$/, ''))) console.error(`there is no picture ${path}`);
    loadResource.call(this, kind, path, ...(more as []));
  };
}

/** As on the players' page, the features come while one looks at the login, and hear nothing of what was before. */
function awaitFeatures() {
  let haveCome = false;
  features.fill({
    bring: done => {
      if (!haveCome) installFeatures();
      haveCome = true;
      done();
    },
  });
}

/** Records every passing message (flyMsg) that the game shows. */
function listen(): string[] {
  const said: string[] = [];
  const { flyMsg } = tipsmanager.prototype;
  tipsmanager.prototype.flyMsg = function (text) {
    said.push(text);
    flyMsg.call(this, text);
  };
  return said;
}

export function startClient(device: Device) {
  reportMissingTexts();
  reportMissingClips();
  reportMissingPictures();
  const said = listen();
  const engine = startHeadless(device);
  awaitFeatures();
  start();
  return { engine, hands, sight, eye, ears, ventures, redraw, tourist, eyes, fights, innards, night, counters, said };
}
/** A smoke test that the build runs before any test relies on the client, see tools/build/trial.ts. */
export function trial() {
  startHeadless({ read: () => null, measurer: {} as Device['measurer'], addFont() {} });
  installLogin();
  installFeatures();
}
export type Client = ReturnType<typeof startClient>;
