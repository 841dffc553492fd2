// The developers' page: play.html?as=mid&open=TEAM logs in and opens a screen.
// With ?stepped time stands still and window.play moves it, for screenshots and browser tests.
// Otherwise the page loads itself again when something new has been built, on the same screen.
// ?channel=Vantor plays under a stand-in for that channel's host; ?preview has the developer's buttons.
import { type Steps, startBrowser } from '../src/engine';
import { features } from '../src/foundation/ports';
import { scenemanager } from '../src/foundation/scenemanager';
import { awaitFeatures } from '../src/latecomers';
import { start } from '../src/start';
import { type Hands, hands } from '../tests/hands';
import { type Desk, openDesk } from './hosts/desk';

const wishes = new URLSearchParams(location.search);
const isStepped = wishes.has('stepped');
const account = wishes.get('as');
// a device that knows an account logs in by itself
if (account) localStorage.setItem('nowid', account);

declare global {
  interface Window {
    hands: Hands;
    play: typeof import('../tests/onpage') & { steps: Steps };
    desk?: Desk;
  }
}

const pause = (ms: number) => new Promise(done => setTimeout(done, ms));

async function enter(screen: string | null) {
  while (!hands.enter()) await pause(50);
  if (!screen) return;
  // the main scene opens something of its own first, which would take the place of this: a screen, or the question for a newcomer's name
  while (!hands.top()) await pause(50);
  hands.open(screen);
}

/** Waits for the next build, then comes back to where the player is now. */
async function follow() {
  const built = () => fetch('built.json', { cache: 'no-store' }).then(answer => (answer.ok ? answer.text() : ''));
  const first = await built();
  for (;;) {
    await pause(400);
    const now = await built().catch(() => '');
    if (now && now !== first) break;
  }
  const account = !window.desk && localStorage.getItem('nowid');
  const screen = scenemanager.instance.getCurViewData()?.sysData.sysID;
  if (account) wishes.set('as', account);
  if (screen && hands.scene() === 'mainscene') wishes.set('open', String(screen));
  location.search = String(wishes);
}

async function run() {
  const steps = await startBrowser({ bundles: './bundles/', isStepped, isPreview: wishes.has('preview'), storage: window.desk?.storage });
  awaitFeatures();
  start();
  window.hands = hands;
  if (isStepped) {
    await new Promise<void>(features.bring);
    window.play = { ...(await import('../tests/onpage')), steps };
    return;
  }
  if (account) void enter(wishes.get('open'));
  void follow();
}

// a stand-in app launches its installed copy of this script, which must not open a second desk
const opened = wishes.has('channel') && !window.desk ? (window.desk = openDesk(wishes)) : undefined;
await (opened?.launch ?? run)();
