// Encodes the sounds as MP3, which every browser plays. They decode to exactly the samples that went in, so that a loop has no gap and a click no delay.
import { createMp3Encoder } from 'wasm-media-encoders';
import type { Sound } from '../../content/audio';

/** The most bytes for a track, which is encoded in the best quality that fits. */
const MUSIC = 500_000;
/** The most bytes for an effect. */
const EFFECT = 20_000;
/** The best variable bit rate quality that is tried, on a scale from 0, the best, to 9. */
const FINEST = 4.5;
const COARSEST = 9;
/** A step coarser leaves about this share of the bytes. */
const STEP = 0.5;
const LEFT_BY_A_STEP = 0.915;

/** The bit rates by their index in a frame's header; these and the lengths hold for sample rates below 32,000. */
const KBPS = [0, 8, 16, 24, 32, 40, 48, 56, 64, 80, 96, 112, 128, 144, 160];
const FRAME = 576;
/** The encoder's delay, in samples. */
const DELAY = 576;
const frameSize = (kbps: number, rate: number) => Math.floor((72_000 * kbps) / rate);

function countFrames(data: Buffer, rate: number): number {
  let count = 0;
  for (let at = 0; at + 4 <= data.length; count++) at += frameSize(KBPS[data[at + 2] >> 4], rate) + ((data[at + 2] >> 1) & 1);
  return count;
}

/** The first frame of the file: it holds no sound, but tells decoders how much to cut off at both ends. */
function label(data: Buffer, samples: number, lead: number, rate: number): Buffer {
  const tag = Buffer.alloc(frameSize(64, rate));
  const isMono = data[3] >> 6 === 3;
  const at = 4 + (isMono ? 9 : 17);
  const count = countFrames(data, rate);
  const start = DELAY + lead;
  const end = count * FRAME - start - samples;
  data.copy(tag, 0, 0, 4);
  tag[1] |= 1;
  tag[2] = (KBPS.indexOf(64) << 4) | (tag[2] & 0x0c);
  tag.write('Xing', at);
  tag[at + 7] = 3;
  tag.writeUInt32BE(count, at + 8);
  tag.writeUInt32BE(data.length + tag.length, at + 12);
  tag.write('LAME3.100', at + 16);
  tag[at + 25] = 4;
  tag.writeUIntBE(start * 4096 + end, at + 37, 3);
  return tag;
}

/** The encoder of this thread: to compile one takes several times as long as to encode an effect. */
let mp3: ReturnType<typeof createMp3Encoder> | undefined;

/** Encodes a sound. A loop gets its own end before it and its own start behind it; decoders cut both off again. */
async function encode({ channels, rate, isLoop }: Sound, quality: number): Promise<Buffer> {
  const length = channels[0].length;
  const lead = isLoop ? 4 * FRAME : 0;
  const tail = 2 * FRAME;
  const wide = channels.map(channel => {
    const all = new Float32Array(lead + length + tail);
    all.set(channel, lead);
    if (isLoop) {
      all.set(channel.subarray(length - lead));
      all.set(channel.subarray(0, tail), lead + length);
    }
    return all;
  });
  mp3 ??= createMp3Encoder();
  const encoder = await mp3;
  encoder.configure({ sampleRate: rate as 22050, outputSampleRate: rate as 22050, channels: channels.length as 1 | 2, vbrQuality: quality });
  // the encoder's memory is used again for the next part
  const data = Buffer.concat([Buffer.from(encoder.encode(wide)), Buffer.from(encoder.finalize())]);
  return Buffer.concat([label(data, length, lead, rate), data]);
}

export async function encodeSound(sound: Sound): Promise<{ data: Uint8Array; seconds: number }> {
  const room = sound.isLoop ? MUSIC : EFFECT;
  let quality = FINEST;
  let data = await encode(sound, quality);
  while (data.length > room && quality < COARSEST) {
    const steps = Math.ceil(Math.log(room / data.length) / Math.log(LEFT_BY_A_STEP));
    quality = Math.min(COARSEST, quality + STEP * steps);
    data = await encode(sound, quality);
  }
  return { data, seconds: sound.channels[0].length / sound.rate };
}
