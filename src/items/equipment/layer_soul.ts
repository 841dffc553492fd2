// Forged souls: attributes with every level, and a buff in battle with every fifth.
import type { Label, Node, Part } from '../../engine';
import { type RowOf, text } from '../../foundation/clientdb';
import { Server } from '../../net/csdefmanager';
import { C } from '../../rules/colours';
import { rowEffects } from '../../widgets/effectwords';
import { tellShort } from '../../widgets/obtain/paying';
import { prices } from './costs';
import { equipmanager } from './equipmanager';
import { growthpage } from './equippage';

export class layer_soul extends growthpage {
  text_caption_now!: Part<Label>;
  text_curLevel!: Part<Label>;
  text_curAttr!: Part<Label>;
  text_curSoul!: Part<Label>;
  node_next!: Part<Node>;
  text_nextLevel!: Part<Label>;
  text_nextAttr!: Part<Label>;
  text_nextSoul!: Part<Label>;

  protected refresh(): void {
    const souls = equipmanager.instance;
    const type = this.piece.getType();
    const level = this.piece.getSoullevel();
    // A kind of gear without soul rows has a top level of 0 here, so it counts as fully forged
    // from the start.
    const isTop = level >= (souls.getSoluMaxLevel(type)?.lv ?? 0);
    // While no buff is unlocked this is the first one, still closed, so having a buff here does
    // not mean that it works; isAwake tells the two apart.
    const buff = souls.getSoulBuffData(type, level);
    const isAwake = level >= (souls.getSoulLockData(type)?.lv ?? 0);

    this.text_caption_now.text = text(isTop ? 'soulforgeHighestLevel' : 'soulforgeThisLevel');
    this.text_curLevel.text = String(level);
    // Level 0 gets words of its own instead of a lookup in the table.
    this.text_curAttr.text = level ? attributes(souls.getSoulData(type, level)) : text('notForgedYet');
    // A buff that works is shown by its description alone; a closed one also names the level that
    // opens it, and is drawn in the softer colour.
    this.text_curSoul.text = isAwake ? (buff?.equipBuffDesc ?? '') : opensAt(buff);
    this.text_curSoul.color = isAwake ? C.text : C.textSoft;

    this.node_next.active = !isTop;
    if (!isTop) {
      this.text_nextLevel.text = String(level + 1);
      this.text_nextAttr.text = attributes(souls.getSoulData(type, level + 1));
      // While the first buff is closed, the left column already announces it, so this stays empty.
      // After that the next buff is found by its own level, not the soul's: a sword at soul level
      // 7 has buff level 1, so buff level 2 is announced, which opens at 10. Past the last buff
      // the lookup gives null and the text is empty.
      this.text_nextSoul.text = isAwake ? opensAt(souls.getSoulBuffBySkillLevel(type, (buff?.buffLv ?? 0) + 1)) : '';
    }
    this.showPrice(isTop ? null : prices.soul(this.piece));
  }

  protected grow(): void {
    const { missing } = this;
    if (missing) tellShort(missing.itemId);
    else this.ask(() => Server.Equip.soulLevelUp(this.piece.getID()));
  }
}

const attributes = (row: RowOf<'equipforgesoul'> | null): string => rowEffects(row, 'effectType', 'effectVaule', [1, 2]).join('\n');
/**
 * Without a buff the result is an empty text, which also clears what the label said before.
 */
const opensAt = (buff?: RowOf<'equipforgesoulbuff'> | null): string => (buff ? `${buff.equipBuffDesc}${text('opensAtSoulforgeLevel')}${buff.lv}` : '');
