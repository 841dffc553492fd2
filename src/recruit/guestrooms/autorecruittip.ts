/*
 * Offers the choices for automatic recruiting in a pop-up and shows the guest rooms beneath them.
 * The two drop-down lists start from numbers that the device keeps and are written back by save,
 * whereas the five attribute boxes store a change at once through keepTick. Loading the pop-up
 * switches automatic recruiting off; save stores both list choices, switches it on and hides the
 * pop-up. The note about whom it stops at is worked out anew on each update, so it follows choices
 * that are not saved yet.
 */
import type { Button, Label, Node, Part } from '../../engine';
import { basetip } from '../../foundation/basetip';
import { clientdb, setting, text } from '../../foundation/clientdb';
import { localstoragemanager } from '../../foundation/localstoragemanager';
import { qualityColour } from '../../foundation/qualitycolour';
import { tipsmanager } from '../../foundation/tipsmanager';
import { uihelper } from '../../foundation/uihelper';
import { petmanager } from '../../heroes/petmanager';
import { systemmanager } from '../../main/system/systemmanager';
import { SYS_VIEW_ENUM } from '../../rules/systems';
import type { dropdownlist } from '../../widgets/lists/dropdownlist';
import type { hvlistview } from '../../widgets/lists/hvlistview';
import { isTicked, keepTick, ONE_ZERO } from '../knocking/kepttick';
import { AUTO_RECRUIT_COND as KEYS, petboxmanager } from '../petboxmanager';
import { petpackcell } from './petpackcell';

/** The tunables with the box levels from which two and three visitors come at once. */
const AT_ONCE = [null, 'open_lv_petbox_doubleDraw', 'open_lv_petbox_tripleDraw'] as const;
const FONT = 22;

/** The settings of automatic recruiting: whom it looks for, and how many come at once; below, those whom it has found. Only the gold button starts it. */
export class autorecruittip extends basetip {
  btn_close!: Part<Button>;
  list_quality!: Part<dropdownlist>;
  list_count!: Part<dropdownlist>;
  btn_hp!: Part<Button>;
  btn_atk!: Part<Button>;
  btn_def1!: Part<Button>;
  btn_def2!: Part<Button>;
  btn_speed!: Part<Button>;
  note!: Part<Label>;
  btn_save!: Part<Button>;
  btn_petpack!: Part<Button>;
  img_red!: Part<Node>;
  text_num!: Part<Label>;
  lv_pack!: Part<hvlistview>;
  text_empty!: Part<Label>;
  node_lock!: Part<Node>;
  text_lock!: Part<Label>;

  override onLoad(): void {
    super.onLoad();
    // Recruiting rests while its settings are open. Nothing else in this class but save switches
    // it on again, so leaving through btn_close keeps it off.
    petboxmanager.instance.setAutoRecruit(false);
    this.closeWith(this.btn_close);
    this.btn_petpack.onClick(() => this.openPack());
    this.btn_save.onClick(() => this.save());
    this.fillQualities();
    this.fillCounts();
    keepTick(this.btn_hp, KEYS.COND_HP, ONE_ZERO);
    keepTick(this.btn_atk, KEYS.COND_ATK, ONE_ZERO);
    keepTick(this.btn_def1, KEYS.COND_DEF1, ONE_ZERO);
    keepTick(this.btn_def2, KEYS.COND_DEF2, ONE_ZERO);
    keepTick(this.btn_speed, KEYS.COND_SPEED, ONE_ZERO);
    this.keepDrawn(this.updatePack);
  }

  private fillQualities(): void {
    const chances = petboxmanager.instance.getRow()?.probShow ?? [];
    // The list ends at the highest quality that has a chance above 0. With chances of 0, 50, 30, 0
    // the last such index is 2, so qualities 1 to 3 are listed. Quality 1 stays in although its
    // chance is 0, which keeps a list index equal to its quality minus 1. Without a row, or
    // without a chance above 0, the index is -1 and the list stays empty.
    for (let quality = 1; quality <= chances.findLastIndex(chance => chance > 0) + 1; quality++)
      this.list_quality.addItem(uihelper.instance.getPetQualityName(quality), FONT, qualityColour(quality));
    this.list_quality.setSelIndex(localstoragemanager.instance.getNumber(KEYS.IDX1));
  }
  private fillCounts(): void {
    for (const key of AT_ONCE.keys()) this.list_count.addItem(String(key + 1), FONT);
    this.list_count.setSelIndex(localstoragemanager.instance.getNumber(KEYS.IDX2));
    this.list_count.setItemClickFunc(index => {
      // Index 0, one visitor at a time, has no tunable and so needs level 0. For the others the
      // box must have reached the tunable's level: if that is 30, a box of level 29 gets the
      // refusal, which names 30, and the function answers false.
      const level = index ? setting(AT_ONCE[index]!) : 0;
      if (petboxmanager.instance.getLevel() >= level) return true;
      tipsmanager.instance.refuse(text('opensAtCardBoxLevel', level));
      return false;
    });
  }

  override update(dt: number): void {
    super.update(dt);
    this.note.text = this.tellWhom();
  }
  /** Says at whom it stops with what is chosen now. */
  private tellWhom(): string {
    const { btn_hp, btn_atk, btn_def1, btn_def2, btn_speed } = this;
    // One ticked box is enough to turn the note into the sentence about better heroes, whatever
    // quality is chosen. The first quality without a tick sets no condition, so it gets the
    // sentence about everybody.
    const isComparing = [btn_hp, btn_atk, btn_def1, btn_def2, btn_speed].some(isTicked);
    const quality = this.list_quality.getSelIndex() + 1;
    if (quality === 1 && !isComparing) return text('stopsAtEverybody');
    return text(isComparing ? 'stopsAtBetter' : 'stopsAtQuality', uihelper.instance.getPetQualityName(quality));
  }

  private openPack(): void {
    tipsmanager.instance.showPetPackTip();
  }
  /**
   * Shows one of three states: the lock with the level that opens the rooms, the words for no
   * guests, or the list with the red mark. The number of guests comes from petmanager, the rooms
   * themselves, locked ones included, from petboxmanager.
   */
  private updatePack(): void {
    const isOpen = petboxmanager.instance.isUnLockOfflineRecruit();
    const guests = petmanager.instance.getPetPackList().length;
    this.node_lock.active = !isOpen;
    if (!isOpen) {
      const level = systemmanager.instance.getSysByID(SYS_VIEW_ENUM.TIP_OFFLINE_RECRUIT)?.level ?? 0;
      this.text_lock.text = text('guestRoomsOpenAt', clientdb.instance.playerLvToLvStr(level));
    }
    this.btn_petpack.node.active = isOpen;
    this.img_red.active = isOpen && guests > 0;
    this.text_num.text = String(guests);
    this.text_empty.node.active = isOpen && !guests;
    this.lv_pack.node.active = isOpen && guests > 0;
    this.lv_pack.show(petboxmanager.instance.getPetPackList(), petpackcell, (cell, room) => {
      cell.setData(room);
      // A tap on an open room leads to the full guest-room pop-up here; a locked room never calls
      // this, since petpackcell answers for it.
      cell.setClickFun(() => this.openPack());
    });
  }

  private save(): void {
    // Both numbers are list indices, not the quality or the count: index 2 means quality 3 or
    // three at once. They are stored before recruiting is switched on, so it does not start with
    // the former choices in store.
    localstoragemanager.instance.setItem(KEYS.IDX1, String(this.list_quality.getSelIndex()));
    localstoragemanager.instance.setItem(KEYS.IDX2, String(this.list_count.getSelIndex()));
    petboxmanager.instance.setAutoRecruit(true);
    this.hide();
  }
}
