// Fetches pictures and sounds where there is a screen; elsewhere their sizes and lengths are enough.
import type { AudioClip } from './assets';
import { ImageSource, Texture, type TextureSource } from './pixi';
import { platform } from './platform';

type Filled = (error: Error | null) => void;

/** Milliseconds that a bitmap waits to be drawn. */
const PATIENCE = 20_000;
interface Unpacked {
  bitmap: ImageBitmap;
  file: Blob;
  since: number;
  isPacking: boolean;
}
/**
 * Pictures that are unpacked. A bitmap takes as much memory as its texture, so it is closed once it is on the graphics card.
 * If the card loses the texture, or PixiJS drops it because no screen has shown it for a minute, it is made anew from a packed image.
 */
const unpacked = new Map<TextureSource, Unpacked>();

/** An image of the browser's own, which stays packed until somebody draws it. */
function packed(file: Blob): Promise<HTMLImageElement> {
  const image = new Image();
  image.src = URL.createObjectURL(file);
  return new Promise<HTMLImageElement>((done, failed) => {
    image.onload = () => done(image);
    image.onerror = () => failed(new Error('not a picture'));
  }).finally(() => URL.revokeObjectURL(image.src));
}
async function unpack(file: Blob): Promise<TextureSource> {
  const bitmap = await createImageBitmap(file, { premultiplyAlpha: 'premultiply' });
  const source = new ImageSource({ resource: bitmap, alphaMode: 'premultiplied-alpha' });
  unpacked.set(source, { bitmap, file, since: platform.now(), isPacking: false });
  return source;
}
/** Whatever a browser calls itself, the vendor is its engine's. */
const isWebKit = () => navigator.vendor.startsWith('Apple');
/**
 * What a texture is made of. Most browsers unpack a bitmap beside the game. WebKit, as on all iPhones, halts the game for it, and after a dozen screens it keeps
 * 300 MB of copies of closed ones; so it gets a packed image, which takes it half the time to draw.
 */
const sourceOf = async (file: Blob): Promise<TextureSource> => (isWebKit() ? new ImageSource({ resource: await packed(file) }) : unpack(file));

function close(source: TextureSource) {
  unpacked.get(source)?.bitmap.close();
  unpacked.delete(source);
}
/** Puts a packed image in the place of each bitmap that has been drawn; called after each frame, so that no opening screen waits for it. */
export function packDrawn() {
  for (const [source, held] of unpacked) {
    if (held.isPacking || !(Object.keys(source._gpuData).length || platform.now() - held.since > PATIENCE)) continue;
    held.isPacking = true;
    packed(held.file).then(
      image => {
        if (!unpacked.has(source)) return;
        source.resource = image;
        source.alphaMode = 'premultiply-alpha-on-upload';
        close(source);
      },
      error => platform.report(error),
    );
  }
}

/** Milliseconds that a sheet waits for its next user, as the same screen again. */
const LINGER = 10_000;
/** Many pictures on one texture, kept as long as one of them is in use, and a little longer. */
export class Sheet {
  texture = Texture.EMPTY;
  private users = 0;
  private waiting: Filled[] = [];
  private closing = 0;

  constructor(
    readonly file: string,
    /** The sheet's pixels to a design unit. */
    readonly scale: number,
  ) {}

  join(done: Filled) {
    if (!platform.hasScreen) return void platform.setTimeout(() => done(null), 0);
    this.users++;
    if (this.texture !== Texture.EMPTY) return void platform.setTimeout(() => done(null), 0);
    this.waiting.push(done);
    if (this.waiting.length > 1) return platform.hurry(this.file);
    platform.readFile(this.file, 'picture', (error, data) => {
      if (error) return this.answer(error);
      const file = data instanceof Blob ? data : new Blob([data as ArrayBuffer]);
      sourceOf(file).then(
        source => {
          this.texture = new Texture({ source });
          this.answer(null);
        },
        broken => this.answer(new Error(`${this.file}: ${broken}`)),
      );
    });
  }
  private answer(error: Error | null) {
    const all = this.waiting;
    this.waiting = [];
    if (error) this.users -= all.length;
    for (const done of all) done(error);
    if (!this.users) this.close();
  }

  leave() {
    if (!platform.hasScreen || --this.users) return;
    platform.clearTimeout(this.closing);
    this.closing = platform.setTimeout(() => this.users || this.close(), LINGER);
  }
  private close() {
    if (this.texture === Texture.EMPTY) return;
    close(this.texture.source);
    this.texture.destroy(true);
    this.texture = Texture.EMPTY;
  }
}

let ears: AudioContext | null = null;
/** The browser's AudioContext, made when it is first needed. It stays silent until the first touch. */
export const audioContext = () => (ears ??= new AudioContext());

export function decodeSound(file: string, clip: AudioClip, done: Filled) {
  if (!platform.hasScreen) return void platform.setTimeout(() => done(null), 0);
  platform.readFile(file, 'bytes', (error, bytes) => {
    if (error) return done(error);
    audioContext()
      .decodeAudioData(bytes as ArrayBuffer)
      .then(
        sound => {
          clip.sound = sound;
          done(null);
        },
        broken => done(new Error(`${file}: ${broken}`)),
      );
  });
}
