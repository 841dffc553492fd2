/*
 * Fills a row from an obtainway record and sends the player to that way on a click. Callers pass
 * either an id, which is looked up first, or the record itself; both end in setWay, which keeps
 * the record for the button.
 */
import type { Button, Label, Part, Sprite } from '../../engine';
import { basecomponent } from '../../foundation/basecomponent';
import { clientdb, type RowOf } from '../../foundation/clientdb';
import { replaceSpriteFrame } from '../../foundation/hvuitool';
import { scenemanager } from '../../foundation/scenemanager';
import type { way } from '../../foundation/ways';

/** A row with one way to obtain an object, and the button that goes there. */
export class obtaincell extends basecomponent {
  img_icon!: Part<Sprite>;
  text_name!: Part<Label>;
  text_desc!: Part<Label>;
  text_closed!: Part<Label>;
  btn_go!: Part<Button>;

  private way: RowOf<'obtainway'> | null = null;

  override onLoad(): void {
    super.onLoad();
    // Registered once and reads the way at the click, so a refilled row needs no new handler.
    this.btn_go.onClick(() => {
      if (this.way) scenemanager.instance.gotoViewByObtainWayID(this.way.id);
    });
  }

  /**
   * An unknown id leaves the row as it was.
   */
  setObtainWayId(wayID: number, isOpen: boolean): void {
    const row = clientdb.instance.getBaseVoById_not_Clone('obtainway', wayID);
    if (row) this.setWay({ row, isOpen });
  }
  setWay({ row, isOpen }: Pick<way, 'row' | 'isOpen'>): void {
    this.way = row;
    replaceSpriteFrame(this.img_icon.node, `icon/${row.folder}/${row.code}/spriteFrame`);
    this.img_icon.gray = !isOpen;
    this.text_name.text = row.name;
    this.text_desc.text = row.descr;
    this.text_closed.node.active = !isOpen;
    this.btn_go.node.active = isOpen;
  }
}
