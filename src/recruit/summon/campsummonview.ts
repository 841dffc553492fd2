/*
 * Lets the player pick one of three camps and draw from it once or ten times. A tapped seal or a
 * received camp goes through choose(), which stores the camp and redraws marker, rewards, gate and
 * prices from it. The draw buttons check the price before they call requestSenior(), and the
 * results come back as an event that opens the pop-up.
 */
import { type Button, type Node, type Part, platform, tween } from '../../engine';
import type { basetopview } from '../../foundation/basetopview';
import { baseview } from '../../foundation/baseview';
import { clientdb, text } from '../../foundation/clientdb';
import { NET_EVT } from '../../foundation/eventdef';
import { scenemanager } from '../../foundation/scenemanager';
import { tipsmanager } from '../../foundation/tipsmanager';
import { petmanager } from '../../heroes/petmanager';
import { Server } from '../../net/csdefmanager';
import { askForGoods } from '../../net/reports';
import { SYS_VIEW_ENUM } from '../../rules/systems';
import type { hvlistview } from '../../widgets/lists/hvlistview';
import { invitecell } from '../invitations/invitecell';
import type { drawbutton } from './drawbutton';
import { DRAW, drawKind } from './drawkinds';
import type { DrawEntry } from './drawresult';
import type { opengate } from './opengate';

const FLOAT = 12;

/** The screen that draws a hero of a chosen camp, for Gold Cards. */
export class campsummonview extends baseview {
  node_top!: Part<basetopview>;
  node_gate!: Part<opengate>;
  /** One seal a camp, with its marker imgsel. */
  node_camp1!: Part<Button>;
  node_camp2!: Part<Button>;
  node_camp3!: Part<Button>;
  lv_content!: Part<hvlistview>;
  btn_one!: Part<drawbutton>;
  btn_ten!: Part<drawbutton>;

  /**
   * Counts from 1, not 0: the seal's index plus 1. The config key and the server request use the
   * same number.
   */
  private camp = 1;

  private get camps(): Button[] {
    return [this.node_camp1, this.node_camp2, this.node_camp3];
  }

  override onLoad(): void {
    super.onLoad();
    this.node_top.setHelpCfg(SYS_VIEW_ENUM.CAMP_SUMMON);
    this.camps.forEach((button, i) => {
      this.float(button.node);
      button.onClick(() => this.choose(i + 1));
    });
    this.btn_one.setDraw(text('recruitOnce'), () => this.requestSenior(0));
    this.btn_ten.setDraw(text('recruitTenTimes'), () => this.requestSenior(1));
    // This screen is passed as the opener, since the result pop-up draws again by calling the
    // method named 'requestSenior' on it. Without dropData no pop-up opens.
    this.addEvt(NET_EVT.RECRUIT_DRAW_SENIOR, ({ dropData }: { dropData?: DrawEntry[] }) => {
      tipsmanager.instance.showDrawResults(this, dropData, DRAW.SENIOR, this.camp);
    });
    this.keepDrawn(this.updateUI);
  }

  /** camp: the one that was chosen when the player left. */
  override receive({ camp = 1 }: { camp?: number }): void {
    this.choose(camp);
  }

  private choose(camp: number): void {
    this.camp = camp;
    // Keeps the leave parameter in step with the choice, in the shape that receive() takes.
    scenemanager.instance.setLeaveParam({ camp });
    this.redraw();
  }

  /**
   * Call it once a seal, while the seal is at rest: y is read here as the base of the endless
   * two-second bob, so a second call in mid-air would shift it.
   */
  private float(node: Node): void {
    const { y } = node;
    const up = () =>
      tween(node)
        .to(1, { y: y + FLOAT }, { easing: 'sineInOut' })
        .to(1, { y }, { easing: 'sineInOut' })
        .repeatForever()
        .start();
    // The random delay keeps the seals from bobbing in step.
    this.scheduleOnce(up, platform.random());
  }

  private updateUI(): void {
    this.camps.forEach(({ node }, i) => {
      node.child('imgsel')!.active = i + 1 === this.camp;
    });
    // The ids are split at semicolons: '12;15' becomes [12, 15].
    const precious = (clientdb.instance.getCtrlCfgBtName(`draw_senior_drop_showid_camp${this.camp}`)?.value ?? '').split(';').map(Number);
    this.lv_content.show(precious, invitecell, (cell, id) => cell.setData(id));
    // The gate has three places, so just the first three ids stand there, while the list gets them
    // all.
    this.node_gate.invite(precious.map(id => petmanager.instance.createPetByTypeID(id)));
    const price = drawKind(DRAW.SENIOR)!.price;
    this.btn_one.showPrice(price(false, { camp: this.camp, activity: {} }));
    this.btn_ten.showPrice(price(true, { camp: this.camp, activity: {} }));
  }

  /** Asks for one draw or ten; the result screens call it, too, to draw again. */
  requestSenior(ten: number): void {
    // ten is a flag, 0 or 1, not a count: 1 has the bag checked for 10 heroes. With a full bag
    // nothing is sent.
    if (!petmanager.instance.isPetBagFull(ten ? 10 : 1)) askForGoods(this, () => Server.Recruit.drawSenior(ten, this.camp));
  }
}
