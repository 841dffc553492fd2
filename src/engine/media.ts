// Fetches pictures and sounds where there is a screen; elsewhere their sizes and lengths are enough.
import type { AudioClip } from './assets';
import { ImageSource, Texture } from './pixi';
import { platform } from './platform';

type Filled = (error: Error | null) => void;

/** Many pictures on one texture, kept as long as one of them is in use. */
export class Sheet {
  texture = Texture.EMPTY;
  private users = 0;
  private waiting: Filled[] = [];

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
    if (this.waiting.length > 1) return;
    platform.readFile(this.file, 'picture', (error, data) => {
      if (error) return this.answer(error);
      createImageBitmap(data instanceof Blob ? data : new Blob([data as ArrayBuffer]), { premultiplyAlpha: 'premultiply' }).then(
        resource => {
          this.texture = new Texture({ source: new ImageSource({ resource, alphaMode: 'premultiplied-alpha' }) });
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
    if (platform.hasScreen && --this.users === 0) this.close();
  }
  private close() {
    if (this.texture === Texture.EMPTY) return;
    const picture = this.texture.source.resource as ImageBitmap;
    this.texture.destroy(true);
    picture.close();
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
