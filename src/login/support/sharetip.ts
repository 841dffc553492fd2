// Says how to share the game; a tap anywhere closes it.
import type { Label, Part } from '../../engine';
import { basetip } from '../../foundation/basetip';

export class sharetip extends basetip {
  text_show!: Part<Label>;
}
