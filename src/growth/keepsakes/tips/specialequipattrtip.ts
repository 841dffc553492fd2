/*
 * Draws the hero's keepsake bonuses as attribute lines inside keepDrawn. The manager's totals are
 * looked up type by type in the order of LISTED, so a type outside that table doesn't appear here.
 */
import type { Button, Part } from '../../../engine';
import { basetip } from '../../../foundation/basetip';
import { text } from '../../../foundation/clientdb';
import { petcalculatemanager } from '../../../heroes/petcalculatemanager';
import type { petdata } from '../../../heroes/petdata';
import { AttrIDEnum as A } from '../../../rules/attributes';
import type { attrlines } from '../../pieces/attrlines';
import { specialequipmanager } from '../specialequipmanager';

/** The attributes that are listed, in their order. */
const LISTED = [
  [A.HP, A.ATK, A.DEF1, A.DEF2, A.SPEED],
  [A.HPPER, A.ATKPER, A.DEF1PER, A.DEF2PER, A.SPEEDPER],
  [A.EXACT, A.DODGE, A.CRIT, A.UNCRIT, A.SUBHURT, A.ADDHURT],
  [A.SUBFINALHURT, A.ADDFINALHURT, A.CRITHURT, A.CRITHURTSUB],
].flat();

/** All that a keepsake gives, grades and stars together. */
export class specialequipattrtip extends basetip {
  btn_close!: Part<Button>;
  attrs!: Part<attrlines>;

  override receive(hero: petdata): void {
    this.closeWith(this.btn_close);
    this.keepDrawn(() => {
      const attr = specialequipmanager.instance.getAttr(hero);
      // A type without a value counts as 0 and is filtered out: HP 120 and ATK 0 leave one line.
      const effects = LISTED.map(type => ({ type, value: petcalculatemanager.instance.getValueByType(attr, type) ?? 0 })).filter(({ value }) => value > 0);
      // With nothing to list, one string goes in instead, which attrlines draws faded on its first
      // line.
      this.attrs.show(effects.length ? effects : [text('noKeepsakeBonusesYet')]);
    });
  }
}
