/*
 * Shows one room as occupied, empty or locked, and answers a tap on it. The owner hands over a
 * room through setData, which redraws the cell; a tap later reads the same stored room. An open
 * room passes the tap on to the callback, while a locked one explains its condition and leads on
 * to the way of obtaining named in its petpack row.
 */
import { Button, type Label, type Node, type Part, type Sprite } from '../engine';
import { AudioConfig, audiomanager } from '../foundation/audiomanager';
import { basecomponent } from '../foundation/basecomponent';
import { clientdb } from '../foundation/clientdb';
import { tipsmanager } from '../foundation/tipsmanager';
import { uihelper } from '../foundation/uihelper';
import { petmanager } from '../heroes/petmanager';
import { obtainmanager } from '../widgets/obtain/obtainmanager';
import type { packslot } from './cardbox';
import { petboxmanager } from './petboxmanager';

const [BY_LEVEL, BY_BOX] = [1, 2];

/** One guest room: who rests there, or what opens it. */
export class petpackcell extends basecomponent {
  img_bg!: Part<Sprite>;
  img_pet!: Part<Sprite>;
  node_pet!: Part<Node>;
  label_name!: Part<Label>;
  img_camp!: Part<Sprite>;
  img_up!: Part<Node>;
  node_lock!: Part<Node>;
  label_lock!: Part<Label>;

  private room?: packslot;
  private touch?: (room: packslot) => void;

  override onLoad(): void {
    super.onLoad();
    this.node.get(Button)!.onClick(() => this.onClickNode());
  }

  setData(room: packslot): void {
    this.room = room;
    this.updateView();
  }
  /** What a touch on an open room does. */
  setClickFun(touch: (room: packslot) => void): void {
    this.touch = touch;
  }

  /**
   * Needs a room already set, which setData sees to. Lock and hero are judged apart: without a
   * petId, or with one that petmanager doesn't find, the hero's parts are hidden whatever the lock
   * says.
   */
  private updateView(): void {
    const { isLock, petId } = this.room!;
    const hero = petId ? petmanager.instance.getPetByID(petId) : undefined;
    this.node_lock.active = isLock;
    this.label_lock.text = isLock ? this.lockText() : '';
    this.node_pet.active = this.img_pet.node.active = !!hero;
    this.img_bg.node.active = !!hero;
    if (!hero) return;
    // The quality ends the file name: quality 4 gives common5_1704.
    this.img_bg.path = `ui/common5/common5_170${hero.getQuality()}`;
    const { code1, code, camp } = hero.getBase();
    this.img_pet.path = `icon/banshenxiang/${code1 || code}_bs`;
    this.img_camp.path = uihelper.instance.getCampIconFgRes(camp);
    this.img_up.active = petboxmanager.instance.isUpPetById(hero.getBaseID());
    this.label_name.text = hero.getBase().name;
  }

  private lockText(): string {
    const { lockType, lockParam } = this.room!;
    const db = clientdb.instance;
    // Only the level is turned into a string first; a lockType other than these two gets a text
    // without a parameter.
    if (lockType === BY_LEVEL) return db.getTextByID(401612, db.playerLvToLvStr(lockParam));
    return lockType === BY_BOX ? db.getTextByID(401613, lockParam) : db.getTextByID(401614);
  }

  private onClickNode(): void {
    if (!this.room) return;
    if (!this.room.isLock) {
      // The callback takes over entirely, sound included.
      if (this.touch) this.touch(this.room);
      else audiomanager.instance.palyButtonEffect();
      return;
    }
    audiomanager.instance.playEffect(AudioConfig.UI_Warning);
    tipsmanager.instance.flyMsg(this.lockText());
    const row = clientdb.instance.getBaseVoById_not_Clone('petpack', this.room.slotId);
    if (row) obtainmanager.instance.goToObtainWayId(row.obtainWayID);
  }
}
