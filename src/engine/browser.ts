// Runs the game in a browser: a canvas, the finger, the device's own time and services.
import './later';
import { isOnButton } from './button';
import { clock } from './clock';
import { download, GONE, moveUp } from './download';
import { audioContext, packDrawn } from './media';
import { useRenderer } from './pages';
import { repaintAll } from './paint';
import { Texture, Ticker, WebGLRenderer } from './pixi';
import { type Globals, Listeners, type Platform, platform, type Socket, type Storage, surroundings, usePlatform } from './platform';
import { scene } from './scene';
import { screen } from './screen';
import { Steps } from './steps';
import { finger } from './touch';
import { LATER, turns } from './turns';
import { isWriting } from './writing';

export interface BrowserOptions {
  /** Where the bundles lie, with a slash at the end. */
  bundles: string;
  /** Time only advances by the caller's steps. For tests and screenshots. */
  isStepped?: boolean;
  isPreview?: boolean;
  /** A storage to use in place of the browser's own. */
  storage?: Storage;
}
/** A frame of more seconds than this means that the page was asleep. */
const STALLED = 1;
const FRAME = 1 / 60;
/** Frames after which a graphics card that is gone won't come back by itself. */
const BLIND = 300;
/** Least milliseconds that a page stays: a faulty card may go after each new start. */
const STAY = 60_000;
/** Least milliseconds between two frames: screens of 120 Hz and more skip every other one, since the game runs for hours on a battery. */
const SHORTEST = 10;

export async function startBrowser(options: BrowserOptions): Promise<Steps> {
  const renderer = await openRenderer();
  const { gl } = renderer;
  let blind = 0;
  const draw = () => {
    // phones drop the WebGL context in the background, and some never give it back
    blind = gl.isContextLost() ? blind + 1 : 0;
    if (blind >= BLIND && performance.now() > STAY) {
      blind = Number.NEGATIVE_INFINITY; // once: another reload would break off the first
      location.reload();
    }
    if (blind) return;
    Ticker.system.update();
    screen.drawCalls = 0;
    renderer.render(scene.view);
    packDrawn();
  };
  const steps = new Steps(Date.now(), draw);
  usePlatform(platformOf(options, options.isStepped ? steps.timers.services : realTime));
  fitWindow(renderer);
  listen(renderer.canvas);
  if (!options.isStepped) run(draw);
  return steps;
}

/** Makes the canvas and what draws on it. */
async function openRenderer(): Promise<WebGLRenderer> {
  // PixiJS's housekeeping runs when a frame is drawn, not in a second frame loop of its own
  Ticker.system.autoStart = false;
  const renderer = new WebGLRenderer();
  await renderer.init({
    width: screen.width,
    height: screen.height,
    backgroundColor: '#0b1a22',
    antialias: false,
    powerPreference: 'high-performance',
    // PixiJS would fetch its events, filters and accessibility, which nothing here uses
    skipExtensionImports: true,
  });
  const { canvas, gl } = renderer;
  document.body.style.cssText += 'display:flex;align-items:flex-start';
  const border = document.body.appendChild(document.createElement('div'));
  border.id = 'border';
  border.append(canvas);

  const drawElements = gl.drawElements.bind(gl);
  gl.drawElements = (...args) => {
    screen.drawCalls++;
    drawElements(...args);
  };
  screen.textures = () => renderer.texture.managedTextures.filter(Boolean).map(({ pixelWidth, pixelHeight }) => pixelWidth * pixelHeight);
  useRenderer(renderer);
  // no picture has a colour profile; WebKit, unless it is told so, keeps an unpacked copy of each that it draws
  const takeColoursAsTheyAre = () => gl.pixelStorei(gl.UNPACK_COLORSPACE_CONVERSION_WEBGL, gl.NONE);
  takeColoursAsTheyAre();
  canvas.addEventListener('webglcontextrestored', () => {
    takeColoursAsTheyAre();
    // PixiJS binds only the first sixteen units anew, and takes the others' textures for bound
    for (let unit = 16; unit < renderer.limits.maxTextures; unit++) renderer.texture.bind(Texture.EMPTY, unit);
    setTimeout(repaintAll);
  });
  return renderer;
}

/** Fits the canvas into the window, now and whenever that changes. */
function fitWindow(renderer: WebGLRenderer) {
  const { canvas } = renderer;
  const border = canvas.parentElement!;
  const ratio = () => Math.min(3, window.devicePixelRatio || 1);
  const resize = () => screen.fit(window.innerWidth, window.innerHeight, ratio(), unsafeEdges());
  screen.changed.add(() => {
    const pixels = ratio();
    renderer.resize(screen.width * screen.scale, screen.height * screen.scale, pixels);
    // it begins and ends with a whole pixel: between two, all of the picture would be soft
    const middle = (window: number, size: number) => `${Math.max(0, Math.round((window * pixels - size) / 2)) / pixels}px`;
    border.style.marginLeft = middle(window.innerWidth, canvas.width);
    border.style.marginTop = middle(window.innerHeight, canvas.height);
    canvas.style.width = `${canvas.width / pixels}px`;
    canvas.style.height = `${canvas.height / pixels}px`;
    scene.view.position.set((screen.width * screen.scale) / 2, (screen.height * screen.scale) / 2);
    scene.view.scale.set(screen.scale);
  });
  resize();
  window.addEventListener('resize', resize);
  // another display may have finer pixels, though the window keeps its size
  const watch = () =>
    matchMedia(`(resolution: ${window.devicePixelRatio}dppx)`).addEventListener(
      'change',
      () => {
        resize();
        watch();
      },
      { once: true },
    );
  watch();
}

/** Moves the clock and draws with each of the browser's frames. */
function run(draw: () => void) {
  let last = performance.now();
  // a canvas is black from the moment when its size changes until it is drawn
  let isBlack = false;
  screen.changed.add(() => {
    isBlack = true;
  });
  const frame = (now: number) => {
    requestAnimationFrame(frame);
    if (now - last < SHORTEST && !isBlack) return;
    isBlack = false;
    const passed = Math.max(0, now - last) / 1000;
    last = now;
    clock.step(passed > STALLED ? FRAME : passed);
    draw();
  };
  requestAnimationFrame(frame);
}

/** Measures the edges that a phone's camera and bar cover; only CSS can read them. */
function unsafeEdges() {
  const probe = document.body.appendChild(document.createElement('div'));
  probe.style.cssText = 'position:fixed;padding:env(safe-area-inset-top) 0 env(safe-area-inset-bottom)';
  const { paddingTop, paddingBottom } = getComputedStyle(probe);
  probe.remove();
  return { top: Number.parseFloat(paddingTop) || 0, bottom: Number.parseFloat(paddingBottom) || 0 };
}

/** Passes the canvas's pointer events to the engine. One finger counts: the first, until another touches a button. So who steers with one thumb can pause with the other. */
function listen(canvas: HTMLCanvasElement) {
  let first: number | null = null;
  const world = (e: MouseEvent): [number, number] => {
    const box = canvas.getBoundingClientRect();
    return [(e.clientX - box.left - box.width / 2) / screen.scale, (box.top + box.height / 2 - e.clientY) / screen.scale];
  };
  // browsers allow sound from the first touch on: a mouse button that goes down, a finger that leaves; older iPhones know only the last two
  for (const type of ['pointerdown', 'pointerup', 'touchend', 'click'] as const) window.addEventListener(type, () => void audioContext().resume());
  document.addEventListener('visibilitychange', () => void (document.hidden ? audioContext().suspend() : audioContext().resume()));
  canvas.addEventListener('pointerdown', e => {
    if (e.button || (first !== null && !e.isPrimary && !isOnButton(finger.under(...world(e))))) return;
    if (first !== null) finger.cancel(); // its release may never have been reported
    first = e.pointerId;
    canvas.setPointerCapture(e.pointerId);
    finger.down(...world(e));
  });
  canvas.addEventListener('pointermove', e => {
    if (first === e.pointerId || (first === null && e.pointerType === 'mouse')) finger.move(...world(e));
  });
  canvas.addEventListener('pointerup', e => {
    if (first !== e.pointerId) return;
    first = null;
    finger.up(...world(e));
  });
  canvas.addEventListener('pointercancel', e => {
    if (first !== e.pointerId) return;
    first = null;
    finger.cancel();
  });
  for (const type of ['pointermove', 'pointerup'] as const)
    canvas.addEventListener(type, e => {
      if (e.pointerType === 'mouse') canvas.style.cursor = isOnButton(finger.under(...world(e))) ? 'pointer' : '';
    });
  // with the control key, or two fingers that part on a touchpad, it magnifies the page
  canvas.addEventListener('wheel', e => e.ctrlKey || finger.wheel(...world(e), e.deltaX / screen.scale, e.deltaY / screen.scale), { passive: true });
  canvas.addEventListener('contextmenu', e => e.preventDefault());
}

/** Values that localStorage refused, as in private windows, embedded pages or when it is full; they last as long as the page. */
const unkept = new Map<string, string>();
const browserStorage: Storage = {
  get(key) {
    try {
      return unkept.get(key) ?? localStorage.getItem(key);
    } catch {
      return null;
    }
  },
  set(key, value) {
    unkept.set(key, value);
    try {
      localStorage.setItem(key, value);
      unkept.delete(key);
    } catch {}
  },
  remove(key) {
    unkept.delete(key);
    try {
      localStorage.removeItem(key);
    } catch {}
  },
};

type Time = Pick<Platform, 'now' | 'setTimeout' | 'clearTimeout' | 'setInterval' | 'clearInterval'>;
const realTime: Time = {
  now: () => Date.now(),
  setTimeout: (fn, ms) => window.setTimeout(fn, ms),
  clearTimeout: id => window.clearTimeout(id),
  setInterval: (fn, ms) => window.setInterval(fn, ms),
  clearInterval: id => window.clearInterval(id),
};

function platformOf({ bundles, isPreview = false, storage = browserStorage }: BrowserOptions, time: Time): Platform {
  const hidden = new Listeners();
  const shown = new Listeners();
  document.addEventListener('visibilitychange', () => (document.hidden ? hidden : shown).call());
  return {
    ...time,
    storage,
    http: {
      get: (url, done) => {
        const failed = () => done(0, null);
        fetch(url).then(answer => answer.text().then(text => done(answer.status, text), failed), failed);
      },
    },
    socket: url => new WebSocket(url) as Socket,
    random: () => Math.random(),
    languages: navigator.languages,
    isPreview,
    address: location.href,
    hasScreen: true,
    clipboard: {
      write: (text, done) => {
        const copy = () => done?.(copyByField(text));
        if (navigator.clipboard) navigator.clipboard.writeText(text).then(() => done?.(true), copy);
        else copy();
      },
    },
    setTitle: words => void (document.title = words),
    openURL: url => void window.open(url, '_blank', 'noopener'),
    vibrate: ms => void navigator.vibrate?.(ms),
    restart: () => location.reload(),
    onHide: fn => hidden.add(fn),
    onShow: fn => shown.add(fn),
    readFile: (path, as, done) => {
      const isAwaited = turns.now !== LATER;
      download(bundles + path, as).then(
        data => done(null, data),
        why => {
          if (why === GONE && isAwaited) void startAnewIfUpdated(bundles + path);
          done(new Error(`${path}: ${why}`), null);
        },
      );
    },
    hurry: path => moveUp(bundles + path),
    measurer: document.createElement('canvas').getContext('2d')!,
    addFont: (family, bytes, done) => {
      new FontFace(family, bytes).load().then(
        font => {
          document.fonts.add(font);
          done(null);
        },
        why => done(new Error(`${family}: ${why}`)),
      );
    },
    report: error => console.error(error),
    ...surroundings(globalThis as Globals, osOf(navigator.userAgent)),
  };
}

/** Starts a page anew whose game has been updated meanwhile. The engine doesn't know when that would cost the player something: the game fills this in. */
export const updated = { startAnew: () => platform.restart() };

/** Whether an update has replaced files of this page; undefined while that is looked up. */
let isOutdated: boolean | undefined = false;

/** The game may have been updated while this page was open: then its files have other names, and no further try would find them. */
async function startAnewIfUpdated(file: string) {
  if (isOutdated === false) {
    isOutdated = undefined;
    const name = file.slice(file.lastIndexOf('/') + 1);
    isOutdated = await fetch(new URL('index.json', new URL(file, location.href)))
      .then(async index => index.ok && !(await index.text()).includes(name))
      .catch(() => false);
  }
  // if somebody writes, the next file that is missing asks again
  if (isOutdated && !isWriting()) updated.startAnew();
}

/** Copies through a hidden field. Browsers keep their clipboard from pages without https, as on a phone at home, and from some that stand in another page. */
function copyByField(text: string): boolean {
  const field = document.createElement('textarea');
  Object.assign(field, { value: text, readOnly: true });
  field.style.cssText = 'position:absolute;left:-9999px;font-size:12pt;user-select:text;-webkit-user-select:text';
  document.body.append(field);
  field.select();
  field.setSelectionRange(0, text.length); // select() alone is not enough on some iPhones
  const isCopied = document.execCommand('copy');
  field.remove();
  return isCopied;
}

function osOf(agent: string): Platform['os'] {
  if (/iphone|ipad|ipod/i.test(agent)) return 'ios';
  if (/android/i.test(agent)) return 'android';
  if (/windows/i.test(agent)) return 'windows';
  return /mac os/i.test(agent) ? 'mac' : 'linux';
}
