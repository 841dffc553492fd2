// Encodes the sounds as MP3, which every browser plays.
import { createMp3Encoder } from 'wasm-media-encoders';
import type { Sound } from '../../content/audio';

/** From 0, the best, to 9. */
const QUALITY = 5;

export async function encodeSound({ channels, rate }: Sound): Promise<{ data: Uint8Array; seconds: number }> {
  const encoder = await createMp3Encoder();
  encoder.configure({ channels: channels.length === 2 ? 2 : 1, sampleRate: rate, vbrQuality: QUALITY });
  // the encoder's memory is used again for the next part
  const parts = [encoder.encode([...channels]).slice(), encoder.finalize().slice()];
  return { data: Buffer.concat(parts), seconds: channels[0].length / rate };
}
