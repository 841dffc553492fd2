// Many small pictures that fly.
import { Component } from './component';

export class Particles extends Component {
  path = '';
  playOnLoad = true;
  play() {}
  /** Those in the air fly on. */
  stop() {}
}
