// play.html?channel=Vantor_H5: the game under a stand-in host, and beside it a panel with what the user could do there and what the host is told.
import type { Get, Globals, Storage } from '../../src/engine/platform';
import { configEnum, SDK_ENUM } from '../../src/foundation/urlconfig';
import { HOSTS } from '.';

const PANEL = 'position:fixed;top:0;left:0;z-index:1;max-width:300px;max-height:100%;overflow:auto;padding:8px;background:#f3e6c8;font:13px/1.5 sans-serif';

function element<K extends keyof HTMLElementTagNameMap>(tag: K, fields: Partial<HTMLElementTagNameMap[K]> = {}, ...children: (Node | string)[]) {
  const made = Object.assign(document.createElement(tag), fields);
  made.append(...children);
  return made;
}
const button = (label: string, onclick: () => void) => element('button', { onclick }, label);

/** A device of its own, which leaves the ordinary game's storage alone. */
const storageOf = (device: string): Storage => ({
  get: key => localStorage.getItem(`${device}/${key}`),
  set: (key, value) => localStorage.setItem(`${device}/${key}`, value),
  remove: key => localStorage.removeItem(`${device}/${key}`),
});

const get: Get = (url, done) =>
  void fetch(url).then(
    async answer => done(answer.status, await answer.text()),
    () => done(0, null),
  );

/** Opens the host that the address wishes for; answers the storage that the game is to use. `user` tells several on one browser apart. */
export function openDesk(wishes: URLSearchParams): Storage {
  const channel = SDK_ENUM[wishes.get('channel') as keyof typeof SDK_ENUM] ?? SDK_ENUM.NONE;
  const user = wishes.get('user') ?? '1';
  const storage = storageOf(`stand-in/${channel}/${user}`);
  storage.set('loginChannel', String(channel));
  const phrase = storage.get('phrase') ?? crypto.getRandomValues(new Uint32Array(4)).join('-');
  storage.set('phrase', phrase);

  const questions = element('div');
  const log = element('pre');
  log.style.cssText = 'white-space:pre-wrap;overflow-wrap:anywhere;user-select:text';
  const note = (line: string) => log.prepend(`${line}\n`);
  const ask = (question: string, yes: () => void) => {
    const row = element(
      'p',
      { onclick: event => event.target !== row && row.remove() },
      `${question} `,
      button('yes', yes),
      button('no', () => {}),
    );
    questions.append(row);
    panel.open = true;
  };
  const later = (run: () => void, ms = 0) => void setTimeout(run, ms);
  const host = HOSTS[channel]?.({ channel, phrase, launch: wishes.get('launch') ?? '', globals: globalThis as Globals, storage, get, later, ask, note });

  const actions = Object.entries(host?.actions ?? {}).map(([name, run]) => button(name, run));
  if (host) actions.push(button('show the reports', () => host.reported(records => note(records.map(record => JSON.stringify(record)).join('\n\n')))));
  const title = element('summary', {}, 'Stand-in host: no real publisher');
  const panel = element('details', { open: true }, title, choice(wishes, channel, user), element('p', {}, ...actions), questions, log);
  panel.style.cssText = PANEL;
  document.body.append(panel);
  return storage;
}

function choice(wishes: URLSearchParams, chosen: number, user: string): HTMLElement {
  const ids = Object.keys(configEnum.getGameConfigList()).map(Number);
  const channels = element('select', {}, ...ids.map(id => element('option', { selected: id === chosen }, SDK_ENUM[id])));
  const users = element('input', { value: user, size: 3 });
  const onchange = () => {
    wishes.set('channel', channels.value);
    wishes.set('user', users.value);
    location.search = String(wishes);
  };
  return element('p', { onchange }, channels, ' user ', users);
}
