// Plays sounds. Without a screen nothing is heard, but everything lasts as long as it would.
import type { AudioClip } from './assets';
import { registerComponent } from './component';
import { audioContext } from './media';
import { platform } from './platform';
import { withSettings } from './settings';

/** The Web Audio nodes of a sound that is playing. */
interface Voice {
  node: AudioBufferSourceNode;
  gain: GainNode;
}
function speak(clip: AudioClip, volume: number, loop: boolean, from = 0): Voice | null {
  if (!platform.hasScreen || !clip.sound) return null;
  const ears = audioContext();
  const node = ears.createBufferSource();
  const gain = ears.createGain();
  node.buffer = clip.sound;
  node.loop = loop;
  gain.gain.value = volume;
  node.connect(gain).connect(ears.destination);
  node.start(0, from % clip.sound.duration);
  return { node, gain };
}

/** A component that plays a clip, until it is destroyed. It runs in real time, whatever the game's time does. */
export class AudioSource extends withSettings({
  clip: null as AudioClip | null,
  loop: false,
  /** The volume, 0 to 1. */
  volume: 1,
}) {
  private voice: Voice | null = null;
  private since = 0;
  /** Seconds that were played before the last pause. */
  private played = 0;
  private isPlaying = false;
  private held: AudioClip | null = null;

  override changed(key: keyof AudioSource['settings']) {
    if (key === 'volume' && this.voice) this.voice.gain.gain.value = this.volume;
    if (key !== 'clip') return;
    this.stop();
    const old = this.held;
    this.held = this.clip?.use() ?? null;
    old?.unuse();
  }
  override onDestroy() {
    this.stop();
  }
  override detached() {
    this.held?.unuse();
    this.held = null;
  }

  get time() {
    return this.played + (this.isPlaying ? (platform.now() - this.since) / 1000 : 0);
  }
  get playing() {
    return this.isPlaying && !!this.clip && (this.loop || this.time < this.clip.seconds);
  }
  /** Plays the clip from the beginning, or from where it was paused. */
  play() {
    if (!this.clip) return;
    if (this.isPlaying) this.stop();
    this.isPlaying = true;
    this.since = platform.now();
    this.voice = speak(this.clip, this.volume, this.loop, this.played);
  }
  pause() {
    this.played = this.playing ? this.time : 0;
    this.silence();
  }
  stop() {
    this.played = 0;
    this.silence();
  }
  private silence() {
    this.isPlaying = false;
    this.voice?.node.stop();
    this.voice?.gain.disconnect();
    this.voice = null;
  }
  /** Plays a clip once, beside whatever else is playing. Before the first touch it is dropped: browsers hold such sounds back, and all would come at once. */
  playOneShot(clip: AudioClip, volume = 1) {
    if (!platform.hasScreen || audioContext().state !== 'running') return;
    const voice = speak(clip, volume * this.volume, false);
    if (voice) voice.node.onended = () => voice.gain.disconnect();
  }
}

registerComponent('AudioSource', AudioSource);
