// A figure that moves: joints, an ink piece below and a colour piece above, clips with named events.
import type { SkeletonData } from './assets';
import { Component } from './component';

/** One play of a clip. */
export interface TrackEntry {
  readonly name: string;
  readonly loop: boolean;
  readonly track: number;
  readonly seconds: number;
  time: number;
}
type Listener = (name: string, entry: TrackEntry) => void;

export class Skeleton extends Component {
  data: SkeletonData | null = null;
  /** Loads the figure of that path. */
  path = '';
  skin = '';
  timeScale = 1;
  paused = false;
  /** Tint, #rrggbb. */
  color = '#ffffff';
  look: 'normal' | 'gray' | 'white' = 'normal';
  /** Plays once loaded. */
  animation = '';
  loop = true;
  get clips(): string[] {
    return [];
  }
  has(_clip: string): boolean {
    return false;
  }
  /** A clip that is missing completes at the next frame. */
  play(name: string, loop = false, track = 0): TrackEntry {
    return { name, loop, track, seconds: 0, time: 0 };
  }
  /** Plays it after the current one. */
  queue(name: string, loop = false, track = 0): TrackEntry {
    return { name, loop, track, seconds: 0, time: 0 };
  }
  clear(_track?: number) {}
  /** Seconds that a change between two clips takes. */
  setMix(_from: string, _to: string, _seconds: number) {}
  /** Named events within a clip. */
  onEvent(_fn: (event: string, entry: TrackEntry) => void) {}
  onStart(_fn: Listener) {}
  /** A clip has run through, also at each round of a loop. */
  onComplete(_fn: Listener) {}
  /** Another clip took its place. */
  onEnd(_fn: Listener) {}
  step(_dt: number) {}
  /** Where a joint is in the world; null without that joint. */
  bone(_name: string): { x: number; y: number } | null {
    return null;
  }
}
