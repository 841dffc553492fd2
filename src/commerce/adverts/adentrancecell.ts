/*
 * Draws one place that offers an advert and leads the player there. setData() finds the row of
 * obtainway and keeps it; the tap and isOpen both read that row, so the cell must be filled before
 * either is used.
 */
import { Button, type Label, type Part, type Sprite, setGray } from '../../engine';
import { basecomponent } from '../../foundation/basecomponent';
import { clientdb, type RowOf } from '../../foundation/clientdb';
import { player } from '../../foundation/ports';
import { scenemanager } from '../../foundation/scenemanager';
import { uihelper } from '../../foundation/uihelper';
import { offerOf } from '../../widgets/advertbutton';

/** A place that offers an advert; a tap leads there. */
export class adentrancecell extends basecomponent {
  img_icon!: Part<Sprite>;
  text_name!: Part<Label>;
  text_left!: Part<Label>;

  private way!: RowOf<'obtainway'>;

  override onLoad(): void {
    super.onLoad();
    // The row is read at the time of the tap, so a cell that has been filled again leads to its
    // new place.
    this.get(Button)!.onClick(() => {
      if (this.isOpen) scenemanager.instance.gotoViewByObtainWayID(this.way.id);
      else scenemanager.instance.tellOpening(this.way.openLevel);
    });
  }

  setData({ ID, desc, wayNum }: RowOf<'adentrance'>): void {
    const offer = offerOf(ID);
    // This comes before isOpen is asked below. The row must exist: adviewtip leaves out places
    // without one.
    this.way = clientdb.instance.getBaseVoById_not_Clone('obtainway', wayNum)!;
    this.img_icon.path = uihelper.instance.getIconResByCode(this.way.code);
    setGray(this.img_icon.node, !this.isOpen);
    this.text_name.text = desc;
    // Shows 2/3 when two of three uses are left, and nothing when there is no offer.
    this.text_left.text = offer ? `${offer.left}/${offer.row.rewardNum}` : '';
  }

  private get isOpen(): boolean {
    return player.getLevel() >= this.way.openLevel;
  }
}
