// The sounds of the game, computed: each is a function that fills samples. The asset build encodes them.

/** A list of samples from -1 to 1 for each channel, one or two. */
export interface Sound {
  channels: readonly Float32Array<ArrayBuffer>[];
  /** Samples a second: 44100 or 22050. */
  rate: number;
}

const RATE = 22_050;

/** A struck wooden block. */
function knock(pitch: number, seconds: number): Sound {
  const samples = new Float32Array(Math.round(seconds * RATE));
  for (let at = 0; at < samples.length; at++) {
    const time = at / RATE;
    const fade = Math.exp(-time * 45) * Math.min(1, at / 40);
    samples[at] = 0.5 * fade * (Math.sin(2 * Math.PI * pitch * time) + 0.4 * Math.sin(2 * Math.PI * pitch * 2.76 * time));
  }
  return { channels: [samples], rate: RATE };
}

const sounds: Record<string, () => Sound> = {
  'audio/ui/dianji1': () => knock(740, 0.14),
  'audio/ui/dianji2': () => knock(560, 0.16),
};

/** All sounds that there are. */
export const paths = (): string[] => Object.keys(sounds);
export const sound = (path: string): Sound | undefined => sounds[path]?.();
