import type { Label, Part, Sprite } from '../../engine';
import { intToString } from '../../foundation/amounts';
import { basecomponent } from '../../foundation/basecomponent';
import { text } from '../../foundation/clientdb';
import { player } from '../../foundation/ports';
import type { c_faceicon } from '../icons/c_faceicon';
import type { rankplace } from './rankplace';

export interface Rival {
  roleID: number;
  /** The rank, from 1; 0 or none: not ranked. */
  rank?: number;
  name: string;
  face: number;
  frame?: number;
}

export const powerLine = (power = 0): string => text('powerLabel') + intToString(power);

/** Somebody in a ranking or a list of opponents; the player's own row is gold. A row with buttons extends it. */
export class rivalrow extends basecomponent {
  ground_own!: Part<Sprite>;
  place!: Part<rankplace>;
  head!: Part<c_faceicon>;
  text_name!: Part<Label>;
  text_line!: Part<Label>;
  text_note!: Part<Label>;

  /** Fills the row. line: the score that is ranked by. note: a third line, in soft letters. */
  showRival({ roleID, rank = 0, name, face, frame }: Rival, line: string, note = ''): void {
    const isOwn = roleID === player.getRoleID();
    this.ground_own.node.active = isOwn;
    this.place.show(rank);
    this.head.setData(Number(face) || 1, isOwn, roleID, undefined, frame);
    this.text_name.text = name;
    this.text_line.text = line;
    this.text_note.text = note;
    // two lines move to the middle of the row
    const step = note ? 31 : 38;
    this.text_line.node.y = note ? 0 : -step / 2;
    this.text_name.node.y = this.text_line.node.y + step;
  }
}
