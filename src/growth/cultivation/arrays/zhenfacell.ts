/*
 * Shows one Formation as a candidate for one team slot and lets the player pick it. setData does
 * all the drawing from zhenfamanager and also stores the request for this Formation and slot; the
 * click handler from onLoad reads that request at the moment of the tap. So a cell can be filled
 * again for another row without a second handler.
 */
import type { Button, Label, Part, Sprite } from '../../../engine';
import { basecomponent } from '../../../foundation/basecomponent';
import { text } from '../../../foundation/clientdb';
import { scenemanager } from '../../../foundation/scenemanager';
import { Server } from '../../../net/csdefmanager';
import { askServer } from '../../../net/waiting';
import { slotsBeside } from '../../../rules/arrays';
import { SYS_VIEW_ENUM } from '../../../rules/systems';
import type { arrayskill } from './arrayskill';
import type { c_zhenfaicon } from './c_zhenfaicon';
import { SKILLS, zhenfamanager } from './zhenfamanager';

/** A Formation that a team may carry: its skills, and who carries it now. */
export class zhenfacell extends basecomponent {
  icon!: Part<c_zhenfaicon>;
  text_name!: Part<Label>;
  skill!: Part<arrayskill[]>;
  btn_select!: Part<Button>;
  btn_active!: Part<Button>;
  img_using!: Part<Sprite>;
  text_usedBy!: Part<Label>;

  /**
   * Does nothing until setData puts the real request here.
   */
  private choose = (): void => {};

  override onLoad(): void {
    super.onLoad();
    this.btn_select.onClick(() => askServer(this.btn_select, this.choose));
    this.btn_active.onClick(() => scenemanager.instance.changeViewBySysID(SYS_VIEW_ENUM.ZHENFA));
  }

  setData(arrayID: number, slot: number): void {
    const arrays = zhenfamanager.instance;
    const row = arrays.getZhenFaCfgByID(arrayID)!;
    const array = arrays.getSvrDataByID(arrayID);
    this.choose = () => Server.ZhenFa.formation(arrayID, slot);
    this.icon.setCfgData(row);
    this.icon.setSvrData(array);
    this.icon.showName(false);
    this.text_name.text = row.name;
    for (const k of SKILLS) this.skill[k - 1].show(row, k, array?.star ?? 0);

    const carries = (other: number) => arrays.getFormationByType(other)?.arrayID === arrayID;
    // findIndex gives -1 when no other slot carries it, so team is 0 and the label stays empty; a
    // match at index 2 gives team 3.
    const team = slotsBeside(slot).findIndex(carries) + 1;
    this.btn_active.node.active = !array;
    // A Formation that another team carries can still be chosen.
    this.btn_select.node.active = !!array && !carries(slot);
    this.img_using.node.active = carries(slot);
    this.text_usedBy.text = team && !carries(slot) ? text('formationUsedByTeam', team) : '';
  }
}
