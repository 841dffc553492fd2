/*
 * Draws the first page for one Formation and sends the request to activate it. updateUI remembers
 * the ID, and both the price and the button's handler work from that later. Whether the manager
 * has a state for the ID decides between the attributes and the cost.
 */
import type { Button, Label, Node, Part, Sprite } from '../../../engine';
import { basecomponent } from '../../../foundation/basecomponent';
import { text } from '../../../foundation/clientdb';
import { Server } from '../../../net/csdefmanager';
import { askServer } from '../../../net/waiting';
import type { c_costitem } from '../../../widgets/icons/c_costitem';
import { checkPrice } from '../../../widgets/obtain/paying';
import type { arrayattrs } from './arrayattrs';
import type { arrayskill } from './arrayskill';
import { SKILLS, skillText, zhenfamanager } from './zhenfamanager';

/** The first page of a Formation: its three skills, and what it gives or what it costs to activate. */
export class zhenfainfo extends basecomponent {
  img_array!: Part<Sprite>;
  text_name!: Part<Label>;
  text_desc!: Part<Label>;
  skill!: Part<arrayskill[]>;
  text_skill!: Part<Label[]>;
  node_info!: Part<Node>;
  text_level!: Part<Label>;
  attrs!: Part<arrayattrs>;
  node_activate!: Part<Node>;
  cost!: Part<c_costitem>;
  btn_active!: Part<Button>;

  private arrayID = 0;

  override onLoad(): void {
    super.onLoad();
    this.btn_active.onClick(this.activate, this);
  }

  /** The node on which a new level or star is celebrated. */
  get centre(): Node {
    return this.img_array.node;
  }

  /**
   * An ID without a table row leaves the page, and the remembered ID, as they were.
   */
  updateUI(arrayID: number): void {
    const row = zhenfamanager.instance.getZhenFaCfgByID(arrayID);
    if (!row) return;
    this.arrayID = arrayID;
    const array = zhenfamanager.instance.getSvrDataByID(arrayID);
    // Before activation both count as 0, so the skills show what they do at the first star.
    const { star = 0, level = 0 } = array ?? {};
    this.img_array.path = row.code1;
    this.text_name.text = row.name;
    this.text_desc.text = row.desc;
    // Skills count from 1 and the parts from 0: skill 2 at star 0 fills part 1 with the column
    // effectDesc21.
    SKILLS.forEach((k, i) => {
      this.skill[i].show(row, k, star, true);
      this.text_skill[i].text = skillText(row, k, star);
    });
    this.node_info.active = !!array;
    this.node_activate.active = !array;
    this.text_level.text = text('formationLevel') + level;
    // The price is read through this.arrayID, so that must be set before this line.
    if (array) this.attrs.show(arrayID);
    else this.cost.setData(this.price);
  }

  /**
   * The row exists once updateUI has accepted an ID, since it stores none without one.
   */
  private get price() {
    const row = zhenfamanager.instance.getZhenFaCfgByID(this.arrayID)!;
    return { itemId: row.activateCostItem, need: row.activateCostNum };
  }

  /**
   * The server is asked only if checkPrice agrees to the cost.
   */
  private activate(): void {
    if (checkPrice([this.price])) askServer(this.btn_active, () => Server.ZhenFa.active(this.arrayID));
  }
}
