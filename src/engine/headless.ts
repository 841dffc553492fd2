// Runs the game without a browser. Whoever starts it owns the clock: nothing happens but by its steps.
import { type Get, type Globals, type Measurer, type Platform, type Socket, type Storage, surroundings, usePlatform } from './platform';
import { Steps } from './steps';

/** The services that the game lacks in Node.js; tools/device.ts makes one. */
export interface Device {
  /** A file below the bundles' folder; null when there is none. */
  read(path: string): string | Uint8Array | null;
  readonly measurer: Measurer;
  addFont(family: string, bytes: Uint8Array): void;
  readonly get?: Get;
  socket?(url: string): Socket;
  readonly storage?: Storage;
  /** Milliseconds since 1970 at the start. */
  readonly now?: number;
  random?(): number;
  /** One, or several as in 'de, en'. */
  readonly language?: string;
  /** The address of the page; by default one on this machine. */
  readonly address?: string;
  readonly os?: Platform['os'];
  readonly globals?: Globals;
  readonly isPreview?: boolean;
  restart?(): void;
  openURL?(url: string): void;
  copied?(text: string): void;
  /** Gets the errors of hooks, timers and listeners. By default the step that met them throws. */
  report?(error: unknown): void;
}

/** The page address that a game without a browser reports. */
export const HEADLESS_ADDRESS = 'http://localhost:8080/';

export class Headless extends Steps {
  constructor(device: Device) {
    super(device.now ?? Date.UTC(2026, 0, 5, 4));
    usePlatform(this.platform(device));
  }

  private platform(device: Device): Platform {
    const memory = new Map<string, string>();
    const { services } = this.timers;
    const soon = (fn: () => void) => void services.setTimeout(fn, 0);
    const nothing: Get = (_, done) => soon(() => done(0, null));
    return {
      storage: device.storage ?? {
        get: key => memory.get(key) ?? null,
        set: (key, value) => void memory.set(key, value),
        remove: key => void memory.delete(key),
      },
      http: { get: device.get ?? nothing },
      socket: device.socket ?? (() => deadSocket(soon)),
      ...services,
      random: device.random ?? Math.random,
      languages: (device.language ?? 'zh-CN').split(', '),
      isPreview: !!device.isPreview,
      address: device.address ?? HEADLESS_ADDRESS,
      hasScreen: false,
      clipboard: {
        write: (text, done) => {
          device.copied?.(text);
          done?.(true);
        },
      },
      setTitle: () => {},
      openURL: url => device.openURL?.(url),
      vibrate: () => {},
      restart: () => device.restart?.(),
      onHide: fn => this.hidden.add(fn),
      onShow: fn => this.shown.add(fn),
      readFile: (path, as, done) =>
        soon(() => {
          const data = device.read(path);
          if (data === null) done(new Error(`no file ${path}`), null);
          else if (as === 'text') done(null, typeof data === 'string' ? data : new TextDecoder().decode(data));
          else done(null, (typeof data === 'string' ? new TextEncoder().encode(data) : data).slice().buffer as ArrayBuffer);
        }),
      hurry: () => {},
      measurer: device.measurer,
      addFont: (family, bytes, done) => {
        device.addFont(family, new Uint8Array(bytes));
        done(null);
      },
      report: device.report ?? (error => void this.errors.push(error)),
      ...surroundings(device.globals ?? {}, device.os ?? 'linux'),
    };
  }
}

/** Starts the engine without a browser; the result steps it. */
export const startHeadless = (device: Device) => new Headless(device);

/** The socket for when there is no server: it closes at once, as the browser's would. */
function deadSocket(soon: (fn: () => void) => void): Socket {
  const socket = {
    onopen: null,
    onmessage: null,
    onclose: null,
    onerror: null,
    readyState: 0,
    send: () => {},
    close: () => void (socket.readyState = 3),
  } as Socket & { readyState: number };
  soon(() => {
    if (socket.readyState === 3) return;
    socket.readyState = 3;
    socket.onerror?.();
    socket.onclose?.({ code: 1006, reason: '' });
  });
  return socket;
}
