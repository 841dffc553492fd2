// Every camp halo with its bonus; the one that a team has earned is lit.
import { type Button, Label, type Part, Sprite } from '../../engine';
import { basetip } from '../../foundation/basetip';
import { clientdb } from '../../foundation/clientdb';
import { C } from '../../rules/colours';
import { haloOf, haloRows, signsOf } from '../halo';

/**
 * Only the first four rows of haloRows() are drawn, because the loop looks up a node for each one
 * without a check: the layout must have node_1 to node_4.
 */
export const HALOS = 4;

export class halotip extends basetip {
  btn_close!: Part<Button>;

  override onLoad() {
    super.onLoad();
    this.closeWith(this.btn_close);
  }

  /** counts: the number of heroes of each camp. */
  override receive(counts: Readonly<Record<number, number>> = {}) {
    const db = clientdb.instance;
    const halo = haloOf(counts);
    const lit = signsOf(halo);
    haloRows()
      .slice(0, HALOS)
      .forEach((row, i) => {
        // Node names count from 1 and rows from 0, so row 0 fills node_1 and row 3 fills node_4.
        const place = this.node.child(`node_${i + 1}`)!;
        const isEarned = row.ID === halo.haloID;
        const bonus = (type: number, value: number) => `${db.getEffectTypeStr(type)} + ${db.getAttrChangeStr(type, value)}`;
        const attr = place.child('text_attr')!.get(Label)!;
        attr.text = `${bonus(row.effectType1, row.effectNum1)}    ${bonus(row.effectType2, row.effectNum2)}`;
        attr.color = isEarned ? '#00520c' : C.textSoft;
        place.child('text_desc')!.get(Label)!.text = row.desc;
        for (let n = 0; n < 6; n++) {
          const lamp = place.child(`img_halo${n + 1}`)!;
          // Lamps burn only in the earned row, and only as far as there are pictures: with four
          // paths in lit, img_halo1 to img_halo4 show and the last two are hidden. The path is set
          // only on a lamp that burns, so lit[n] is never read past its end.
          lamp.active = isEarned && n < lit.length;
          if (lamp.active) lamp.get(Sprite)!.path = lit[n];
        }
      });
  }
}
