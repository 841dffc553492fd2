// play.html?channel=Vantor_H5: the game under a stand-in host, and beside it a panel with what the user could do there and what the host is told.
import { SEARCH_PATHS } from '../../src/engine/appfiles';
import type { Get, Globals, NativeApp, Storage } from '../../src/engine/platform';
import { configEnum, SDK_ENUM } from '../../src/foundation/urlconfig';
import { HOSTS } from '.';
import { BrowserPhone, runInstalled } from './browserphone';

/**
 * Fixed to the window's edge above the page, with a scrollbar of its own, so a long log stays
 * reachable without moving the game.
 */
const PANEL = 'position:fixed;top:0;left:0;z-index:1;max-width:300px;max-height:100%;overflow:auto;padding:8px;background:#f3e6c8;font:13px/1.5 sans-serif';

/**
 * Fields are assigned as properties, not attributes, so handlers such as onclick can be passed as
 * functions. Strings among the children become text nodes and are never parsed as HTML.
 */
function element<K extends keyof HTMLElementTagNameMap>(tag: K, fields: Partial<HTMLElementTagNameMap[K]> = {}, ...children: (Node | string)[]) {
  const made = document.createElement(tag);
  Object.assign(made, fields);
  made.append(...children);
  return made;
}
const button = (label: string, onclick: () => void) => element('button', { onclick }, label);

/** A storage with its own prefix, which leaves the ordinary game's storage alone. */
const storageOf = (device: string): Storage => ({
  get: key => localStorage.getItem(`${device}/${key}`),
  set: (key, value) => localStorage.setItem(`${device}/${key}`, value),
  remove: key => localStorage.removeItem(`${device}/${key}`),
});

/**
 * A request that fails on the network arrives as status 0 with null. The failure handler is the
 * second argument of then and not a catch, so an error thrown inside done can't call done a second
 * time.
 */
const get: Get = (url, done) =>
  void fetch(url).then(
    async answer => done(answer.status, await answer.text()),
    () => done(0, null),
  );

export interface Desk {
  /** The storage that the game is to use. */
  storage: Storage;
  /** Under an app: installs the game if need be, and starts the script that is installed. */
  launch?(): Promise<void>;
}

/** Opens the host that the address names. `user` tells several users of one browser apart. */
export function openDesk(wishes: URLSearchParams): Desk {
  // A missing or unknown name falls back to NONE, for which HOSTS has no entry: the panel then
  // offers only the choice of channel and user.
  const channel = SDK_ENUM[wishes.get('channel') as keyof typeof SDK_ENUM] ?? SDK_ENUM.NONE;
  const user = wishes.get('user') ?? '1';
  const device = `stand-in/${channel}/${user}`;
  const storage = storageOf(device);
  const phone = new BrowserPhone(device);
  storage.set('loginChannel', String(channel));
  // Made once from four random 32-bit numbers and read back afterwards, so a reload meets the
  // publisher as the same user.
  const phrase = storage.get('phrase') ?? crypto.getRandomValues(new Uint32Array(4)).join('-');
  storage.set('phrase', phrase);

  const questions = element('div');
  const log = element('pre');
  log.style.cssText = 'white-space:pre-wrap;overflow-wrap:anywhere;user-select:text';
  const note = (line: string) => log.prepend(`${line}\n`);
  const ask = (question: string, yes: () => void) => {
    // A click on either button bubbles up to the row after the button's own handler has run, and
    // removes the question. A click on the text has the row itself as its target and leaves it
    // standing.
    const row = element(
      'p',
      { onclick: event => event.target !== row && row.remove() },
      `${question} `,
      button('yes', yes),
      button('no', () => {}),
    );
    // The panel is declared further down, so a host may not ask anything while it is being
    // constructed; it may write notes, since the log exists already.
    questions.append(row);
    panel.open = true;
  };
  const later = (run: () => void, ms = 0) => void setTimeout(run, ms);
  const globals = globalThis as Globals;
  const host = HOSTS[channel]?.({ channel, phrase, launch: wishes.get('launch') ?? '', globals, storage, get, phone, later, ask, note });
  if (host) get('/publisher/reported', status => status === 200 || note('This server has no local publisher: start it with npm run dev.'));
  // Read only after the host was opened, because that is what sets the globals. Without an app
  // there is neither a button to install anew nor a launch in the result.
  const app = globals.nativeApp as NativeApp | undefined;
  const reinstall = () => {
    // The paths of the last update go as well, or the next start would still look in its folders
    // before the package. The page reloads only once the phone has finished uninstalling.
    storage.remove(SEARCH_PATHS);
    void phone.uninstall().then(() => location.reload());
  };
  // One catch serves both installing and starting. The failure is shown in the panel and the
  // promise still resolves, so whoever awaits launch doesn't learn of it.
  const launch = (app: NativeApp) =>
    phone
      .install(() => note('installing the app …'))
      .then(() => runInstalled(app.files))
      .catch(why => {
        note(`the app doesn't start (it needs localhost or https): ${why}`);
        console.error(why);
      });

  const actions = Object.entries(host?.actions ?? {}).map(([name, run]) => button(name, run));
  if (host) actions.push(button('show the reports', () => host.reported(records => note(records.map(record => JSON.stringify(record)).join('\n\n')))));
  if (app) actions.push(button('install anew', reinstall));
  const title = element('summary', {}, 'Stand-in host: no real publisher');
  const panel = element('details', { open: true }, title, choice(wishes, channel, user), element('p', {}, ...actions), questions, log);
  panel.style.cssText = PANEL;
  document.body.append(panel);
  return { storage, launch: app && (() => launch(app)) };
}

function choice(wishes: URLSearchParams, chosen: number, user: string): HTMLElement {
  // Object keys are strings; as numbers they can be compared with the chosen channel and looked up
  // in the enum for their names.
  const ids = Object.keys(configEnum.getGameConfigList()).map(Number);
  const channels = element('select', {}, ...ids.map(id => element('option', { selected: id === chosen }, SDK_ENUM[id])));
  const users = element('input', { value: user, size: 3 });
  // Change events of both fields bubble up to the paragraph, so one handler serves them. Setting
  // location.search loads the page again, and other wishes in the address, such as launch, are
  // kept.
  const onchange = () => {
    // An option without a value of its own gives its text, here the enum's name, which is what
    // openDesk looks up.
    wishes.set('channel', channels.value);
    wishes.set('user', users.value);
    location.search = String(wishes);
  };
  return element('p', { onchange }, channels, ' user ', users);
}
