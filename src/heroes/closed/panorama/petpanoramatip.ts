/*
 * Draws one camp's group picture at a time. onLoad wires the buttons and shows the first camp; a
 * touch on another camp's button then goes through showCamp, which redraws whatever depends on the
 * camp. The petpanorama table says who belongs in the picture and where, and petmanager says who
 * is collected.
 */
import type { Button, Label, Node, Part, Sprite } from '../../../engine';
import { basetip } from '../../../foundation/basetip';
import type { basetopview } from '../../../foundation/basetopview';
import { rowsOf, text } from '../../../foundation/clientdb';
import { HvSprite } from '../../../foundation/hvuitool';
import { tipsmanager } from '../../../foundation/tipsmanager';
import type { attrlines } from '../../../growth/pieces/attrlines';
import { listed } from '../../../rules/effects';
import { petmanager } from '../../petmanager';

const HELP = 260100;

const FOLDER = 'ui/petpanorama/';
/** The background pictures, by camp. */
const GROUNDS = ['petpanorama_10004', 'petpanorama_10002', 'petpanorama_10003', 'petpanorama_10005'];

/** The Group Portrait: a picture of each camp's heroes, gray until they are collected, and what the collected ones give. */
export class petpanoramatip extends basetip {
  node_top!: Part<basetopview>;
  img_bg!: Part<Sprite>;
  node_picture!: Part<Node>;
  img_sel!: Part<Sprite>;
  btn_camp!: Part<Button[]>;
  text_count!: Part<Label>;
  attrs!: Part<attrlines>;
  text_none!: Part<Label>;
  btn_total!: Part<Button>;

  override isWholeScreen = true;
  protected override _isAnim = false;
  protected override _isCanTouchMask = false;

  /**
   * Counts from 0, like btn_camp and GROUNDS; the table and petmanager count camps from 1.
   */
  private _campIdx = 0;

  override onLoad(): void {
    super.onLoad();
    this.node_top.setHelpCfg(HELP);
    this.node_top.setReturnClick(() => this.close());
    // A touch on the camp already shown stops at the comparison, so its figures aren't rebuilt.
    for (const [i, button] of this.btn_camp.entries()) button.onClick(() => i === this._campIdx || this.showCamp(i));
    this.btn_total.onClick(() => tipsmanager.instance.showAddAttrTip(petmanager.instance.getPetPanoramaAttr(0)));
    // Called directly, since _campIdx is 0 from the start and the first button's handler would do
    // nothing.
    this.showCamp(0);
  }

  private showCamp(index: number): void {
    const roster = petmanager.instance;
    const camp = index + 1;
    const rows = rowsOf('petpanorama').filter(row => row.camp === camp);
    const collected = roster.getPetPanoramaActiveCount(camp);
    this._campIdx = index;
    this.img_sel.node.x = this.btn_camp[index].node.x;
    this.img_bg.path = FOLDER + GROUNDS[index];
    this.attrs.show(listed(roster.getPetPanoramaAttrTypeValue(camp)));
    // This text lies in the same place as the attribute lines, so it shows just while the count is
    // 0.
    this.text_none.node.active = !collected;
    this.text_count.text = `${text('groupPortraitCollected')}${collected}/${rows.length}`;

    this.node_picture.destroyAllChildren();
    // Lower layers are added first. filter has made a new array, so sorting leaves the table's own
    // order alone.
    for (const { code, posX, posY, petnumber } of rows.sort((a, b) => a.layer - b.layer)) {
      const figure = new HvSprite(FOLDER + code);
      figure.setPosition(posX, posY);
      figure.getSpriteComponent().gray = !roster.isActivePetPanorama(petnumber);
      this.node_picture.addChild(figure);
    }
  }
}
