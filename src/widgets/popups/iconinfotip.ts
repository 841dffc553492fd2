// The details of an object that has no pop-up of its own. When opened from the bag, the object can be used here, too.
import type { Button, Label, Part, RichText } from '../../engine';
import type { iconrecord } from '../../foundation/basedata';
import { basetip } from '../../foundation/basetip';
import { text } from '../../foundation/clientdb';
import { commondefine as D } from '../../foundation/commondefine';
import { kindOf, traitsOf } from '../../foundation/objectrecords';
import { fight, guide } from '../../foundation/ports';
import { inLine, rowEffects } from '../effectwords';
import type { c_icon } from '../icons/c_icon';
import { obtainmanager } from '../obtain/obtainmanager';

/** The values of an item's buttonType that give it a button to use it in the bag. */
const USABLE = [1, 2];

/**
 * receive stores the object and the opener's wishes, and updateView draws from them. The callbacks
 * set below are read only when a button is pressed, so the opener may set them after receive.
 */
export class iconinfotip extends basetip {
  icon!: Part<c_icon>;
  text_name!: Part<Label>;
  text_desc!: Part<RichText>;
  btn_close!: Part<Button>;
  btn_get!: Part<Button>;
  btn_use!: Part<Button>;
  btn_onekey!: Part<Button>;
  btn_confirm!: Part<Button>;

  /**
   * Null until receive; updateView draws nothing before that.
   */
  private record: iconrecord | null = null;
  // biome-ignore lint/suspicious/noExplicitAny: rows differ by the kind of object
  private row: any = {};
  private canUse = false;
  private hasWays = true;
  private confirmed?: (() => void) | null;
  private isKeptOpen = false;
  private used?: (id: number, quickUse?: number) => void;

  override isHideOtherTip = false;

  override onLoad(): void {
    super.onLoad();
    this.closeWith(this.btn_close);
    this.btn_confirm.onClick(() => {
      this.confirmed?.();
      // Stays open only if there is a callback as well; without one the button just closes the
      // pop-up.
      this.finish(this.isKeptOpen && !!this.confirmed);
    });
    this.btn_use.onClick(() => {
      this.used?.(this.row.ID);
      this.finish();
    });
    this.btn_onekey.onClick(() => {
      // The second argument tells the opener that this was btn_onekey; btn_use leaves it out.
      this.used?.(this.row.ID, this.row.quickUse);
      this.finish();
    });
    // Some rows spell their key ID and others id. The pop-up stays open beneath.
    this.btn_get.onClick(() => obtainmanager.instance.showObtainTip(this.row.ID ?? this.row.id));
  }

  private finish(isKeptOpen = false): void {
    if (!isKeptOpen) this.close();
  }

  /** data: a record or a bare row. */
  override receive({ data, useEnable, getWayEnable }: { data: iconrecord; useEnable?: boolean; getWayEnable?: boolean | 0 }): void {
    this.record = data;
    // Using has to be asked for with true, whereas the ways to get more are offered unless the
    // opener passes false or 0.
    this.canUse = useEnable === true;
    this.hasWays = getWayEnable !== false && getWayEnable !== 0;
    this.updateView();
  }

  updateView(): void {
    const { record } = this;
    if (!record) return;
    // A record hands out its row through getBase; a bare row is its own row.
    this.row = record.getBase?.() ?? record;
    // The icon gets an object with getBase in either case, so a bare row is wrapped.
    this.icon.setItem('getBase' in record ? record : { getBase: () => this.row });
    this.icon.setNoClicking();
    this.text_name.text = this.row.name ?? '';
    const kind = kindOf((record as { getID?(): number }).getID?.() ?? this.row.ID ?? this.row.id);
    this.text_desc.text = this.describe(kind);
    this.showButtons(kind);
  }

  /**
   * Builds the description. A T_SPIRITE gets a sentence made from its soulNum and names. Others
   * show their instruction, or desc if that is empty, and below it the effects of the row if the
   * traits of its kind have isAlike. Empty parts are dropped, so no blank line remains.
   */
  private describe(kind: number): string {
    const { ID, id, soulNum, name, baseName, instruction, desc } = this.row;
    if (kind === D.T_SPIRITE) return text('gatherShardsForHero', soulNum ?? 0, name ?? '', baseName ?? '');
    const gives = traitsOf(kindOf(ID ?? id)).isAlike ? inLine(rowEffects(this.row)) : '';
    return [instruction || desc, gives].filter(Boolean).join('\n');
  }

  /**
   * Either btn_use, perhaps with btn_onekey, or btn_confirm is shown. The first needs an opener
   * that allows using, an item, and a buttonType in USABLE; quickUse 1 then adds btn_onekey.
   */
  private showButtons(kind: number): void {
    const isUsed = this.canUse && kind === D.T_ITEM && USABLE.includes(this.row.buttonType);
    this.btn_use.node.active = isUsed;
    this.btn_onekey.node.active = isUsed && this.row.quickUse === 1;
    this.btn_confirm.node.active = !isUsed;
    // No ways to get more are offered before the tutorial is finished, while a fight is watched,
    // or for diamonds under IS_IOS_CHECK.
    const isHeldBack = !guide.isFinished() || fight.isWatched() || (D.IS_IOS_CHECK && this.row.ID === D.ITEM_DIAMOND);
    // record can't be null here, as updateView has returned in that case.
    this.btn_get.node.active = this.hasWays && !isHeldBack && obtainmanager.instance.waysOf(this.record!, this.row, kind).length > 0;
  }

  // ---- options for the opener ----

  setBagItemUseCallFunc(used: (id: number, quickUse?: number) => void): void {
    this.used = used;
  }
  setConfirmCallFunc(confirmed: (() => void) | null, isKeptOpen?: boolean | number | null): void {
    this.confirmed = confirmed;
    // Openers may also pass a number or null; 0 and null count as no.
    this.isKeptOpen = !!isKeptOpen;
  }
  setConfirmTitle(words: string): void {
    this.btn_confirm.text = words;
  }
}
