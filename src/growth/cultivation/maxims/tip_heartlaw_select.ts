import type { Button, Label, Part } from '../../../engine';
import { basetip } from '../../../foundation/basetip';
import { text } from '../../../foundation/clientdb';
import { NET_EVT } from '../../../foundation/eventdef';
import { tipsmanager } from '../../../foundation/tipsmanager';
import type { petdata } from '../../../heroes/petdata';
import { petmanager } from '../../../heroes/petmanager';
import { Server } from '../../../net/csdefmanager';
import { askServer } from '../../../net/waiting';
import type { hvlistview } from '../../../widgets/lists/hvlistview';
import { obtainmanager } from '../../../widgets/obtain/obtainmanager';
import { cell_heartlaw_select } from './cell_heartlaw_select';
import type { heartlawdata } from './heartlawdata';
import { heartlawmanager } from './heartlawmanager';

/** With at most this many Maxims, the player is told where to get more. */
const FEW = 4;

/** Sorts Maxims: the followed ones first, then by quality and level. */
const order = (a: heartlawdata, b: heartlawdata): number => Math.sign(b.owner) - Math.sign(a.owner) || b.quality - a.quality || b.level - a.level;

/** All Maxims, to choose the one that a hero follows. */
export class tip_heartlaw_select extends basetip {
  btn_close!: Part<Button>;
  list!: Part<hvlistview>;
  node_no!: Part<Label>;
  btn_get!: Part<Button>;

  /** The hero who chooses. */
  private target!: petdata;
  private noteY = 0;

  override onLoad(): void {
    super.onLoad();
    this.noteY = this.node_no.node.y;
    this.closeWith(this.btn_close);
    this.btn_get.onClick(() => obtainmanager.instance.goToObtainWayId(heartlawmanager.instance.getObtainWayIdToGetHeartLaw()));
    this.addEvt([NET_EVT.HEARTLAW_TAKE_ON, NET_EVT.HEARTLAW_TAKE_OFF], this.hide);
  }

  override receive({ petData }: { petData: petdata }): void {
    this.target = petData;
    this.keepDrawn(this.updateView);
  }

  updateView(): void {
    const { target } = this;
    const maxims = heartlawmanager.instance.getHeartLawList().sort(order);
    this.list.show(maxims, cell_heartlaw_select, (cell, maxim) => cell.show(maxim, target, () => this.follow(maxim, target)));
    this.node_no.node.active = maxims.length <= FEW;
    this.node_no.text = text(maxims.length ? 'wantMoreMaxims' : 'noMaximsYet');
    this.node_no.node.y = maxims.length ? this.noteY : 0;
  }

  /** Gives the Maxim to `target` or, if he has left meanwhile, to another hero of his kind. */
  private follow(maxim: heartlawdata, target: petdata): void {
    const hero = petmanager.instance.getPetBySvrID(target.getID()) ?? petmanager.instance.getPetByTypeID(target.getBaseID());
    if (hero) askServer(this, () => Server.HeartLaw.useHeart(maxim.svrID, hero.getID()));
    else tipsmanager.instance.refuse(text('heroNotWithYou'));
  }
}
