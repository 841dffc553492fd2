// All about a piece: what each way of growing has given it so far, and what it is.
import type { Part } from '../../engine';
import { clientdb, type RowOf, text } from '../../foundation/clientdb';
import { uihelper } from '../../foundation/uihelper';
import { C } from '../../rules/colours';
import { effectLines, effectText, inLine, rowEffects } from '../../widgets/effectwords';
import type { hvlistview } from '../../widgets/lists/hvlistview';
import { equipinfosection } from './equipinfosection';
import { equipmanager, MASTERY } from './equipmanager';
import { equippage } from './equippage';

/**
 * In the order of the kinds 1 to 3, as mastery reads it with kind - 1.
 */
const MASTERIES = ['enhanceMastery', 'refineMastery', 'starMastery'] as const;

/** Stars listed here; further ones are only on the page of stars. */
const STARS_SHOWN = 10;

/**
 * Wraps words in a rich text colour tag, so the result belongs in a label that reads such tags.
 */
const coloured = (color: string, words: string) => `<color=${color}>${words}</color>`;
const STAR_SIZE = 22;
/**
 * Five levels share one star picture, and the number of stars starts again with the next. Level 5
 * gives five stars of picture 5, level 6 one star of picture 6, level 7 two of them. Level 0 gives
 * an empty string.
 */
function stars(level: number): string {
  const path = uihelper.instance.getPetIconStarRes(4 + Math.ceil(level / 5));
  return `<img src='${path}' width=${STAR_SIZE} height=${STAR_SIZE}/>`.repeat(level > 0 ? ((level - 1) % 5) + 1 : 0);
}

export class layer_equipinfo extends equippage {
  lv_info!: Part<hvlistview>;

  /**
   * Runs on each setData of the base class and builds all sections anew. A section without lines
   * is dropped together with its title, as happens to an unrefined piece whose set has no refining
   * mastery.
   */
  protected refresh(): void {
    const sections = [this.enhanced(), this.refined(), this.starred(), this.forged(), this.about()].filter(({ lines }) => lines.length);
    this.lv_info.show(sections, equipinfosection, (cell, { title, lines }) => cell.setData(title, lines));
  }

  /** What the whole set gives on one way of growing. */
  private mastery(kind: 1 | 2 | 3): string[] {
    const gear = equipmanager.instance;
    const level = gear.getEquipMasterLevelByEquipList(gear.getEquipListByPos(this.place), kind);
    // No level means no lines, so callers can spread the result without a check.
    if (!level) return [];
    // Picks the getter by kind; it is called without gear as its this and has to work that way.
    const row = [gear.getEquipLvMasterDataByLevel, gear.getEquipQualityMasterDataByLevel, gear.getEquipStarMasterDataByLevel][kind - 1]!(level);
    return [coloured(C.shortInk, text(MASTERIES[kind - 1]!) + text('gearLevelOf', level)), inLine(rowEffects(row))];
  }

  private enhanced() {
    const { piece } = this;
    const cap = equipmanager.instance.getEquipMaxLevel();
    // The colour changes from shortInk to gainInk once the level reaches the cap.
    const level = coloured(piece.getLevel() < cap ? C.shortInk : C.gainInk, String(piece.getLevel()));
    const value = effectText(piece.getBase().effectType1, piece.getEffectValue());
    return { title: text('enhance') + text('attributes'), lines: [`${text('gearLevelNow')}${level}/${cap}`, value, ...this.mastery(MASTERY.ENHANCE)] };
  }
  private refined() {
    // Quality 1 with no steps is the starting state, for which no effects are listed.
    const isRefined = this.piece.getQuality() > 1 || this.piece.getAdvance() > 0;
    return { title: text('gearRefineEffects'), lines: [...(isRefined ? effectLines(this.piece.getAdvanceValue()) : []), ...this.mastery(MASTERY.REFINE)] };
  }
  private starred() {
    const { piece } = this;
    const type = piece.getType();
    const rows = Object.values(clientdb.instance.getEquipStarlv() ?? {}).slice(0, STARS_SHOWN);
    const lines = rows.map(row => {
      // The column endings are made from the type of gear: type 2 reads those ending in 21 and 22,
      // so one table serves every type.
      const effects = rowEffects(row, 'starEffectType', 'starEffectNum', [`${type}1`, `${type}2`]).join(',  ');
      // Levels already reached stand in gainInk, later ones in textSoft: with 3 stars, the rows up
      // to ID 3 are highlighted.
      return `${stars(row.ID)} ${coloured(row.ID <= piece.getStarLevel() ? C.gainInk : C.textSoft, effects)}`;
    });
    // With no stars the empty string from stars gives way to a 0.
    return {
      title: text('gearStarAttributes'),
      lines: [`${text('gearActiveStars')}  ${stars(piece.getStarLevel()) || 0}`, ...this.mastery(MASTERY.STAR), ...lines],
    };
  }
  private forged() {
    const { piece } = this;
    const souls = equipmanager.instance;
    const level = piece.getSoullevel();
    // At level 0 the row of level 1 stands in, so the section can still show the skill to come
    // instead of the words for missing details. Its effects are not listed, because gives checks
    // the level itself.
    const row: RowOf<'equipforgesoul'> | null = souls.getSoulData(piece.getType(), level || 1);
    const buff = souls.getSoulBuffData(piece.getType(), level);
    const first = souls.getSoulLockData(piece.getType());
    // first.lv is the level at which the skill opens. If it were 10, level 9 would show the plain
    // description with a note naming 10, and level 10 the coloured description alone. Without such
    // an entry the skill counts as closed.
    const isAwake = !!first && level >= first.lv;
    const skill = isAwake ? coloured(C.gainInk, buff?.equipBuffDesc ?? '') : `${buff?.equipBuffDesc ?? ''}${text('opensAtSoulforgeLevel')}${first?.lv ?? ''}`;
    const gives = level ? rowEffects(row, 'effectType', 'effectVaule', [1, 2]) : [text('notForgedYet')];
    return {
      title: text('gearSoulforge'),
      lines: [`${text('soulforgeLevel')}${level}`, ...(row ? [...gives, skill] : [`${text('noSoulforgeDetails')}${level}`])],
    };
  }
  private about() {
    const { name, effectType1, effectValue1, instruction } = this.piece.getBase();
    // Shows the value from the base row, whereas enhanced shows getEffectValue of the piece.
    return { title: text('aboutGear'), lines: [name, effectText(effectType1, effectValue1), instruction] };
  }
}
