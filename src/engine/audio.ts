// Plays sounds.
import type { AudioClip } from './assets';
import { Component } from './component';

export class AudioSource extends Component {
  clip: AudioClip | null = null;
  loop = false;
  volume = 1;
  get playing() {
    return false;
  }
  play() {}
  pause() {}
  stop() {}
  playOneShot(_clip: AudioClip, _volume = 1) {}
}
