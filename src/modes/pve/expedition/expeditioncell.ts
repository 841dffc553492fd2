import { type Button, type Label, type Node, type Part, type Sprite, tween } from '../../../engine';
import { intToString } from '../../../foundation/amounts';
import { basecomponent } from '../../../foundation/basecomponent';
import { tipsmanager } from '../../../foundation/tipsmanager';
import type { stand } from '../pieces/stand';
import type { Opponent } from './expeditionmanager';

const BOB = 15;
/** The tints that fade the camps further down the road into the dust. */
const DUST = ['#a0705a', '#7a4a44'];

/** One army on the road: its leader when it is next, else only its tent. */
export class expeditioncell extends basecomponent {
  img_shadow!: Part<Sprite>;
  node_foe!: Part<Node>;
  leader!: Part<stand>;
  img_marker!: Part<Sprite>;
  text_fight!: Part<Label>;
  btn_foe!: Part<Button>;

  private army!: Opponent;

  override onLoad(): void {
    super.onLoad();
    this.btn_foe.onClick(() => tipsmanager.instance.showExpeditionInfoTip(this.army));
    tween(this.img_marker.node).by(1, { y: BOB }).by(1, { y: -BOB }).repeatForever().start();
  }

  /** ahead: how many barriers lie before it. */
  setData(ahead: number, army: Opponent): void {
    this.army = army;
    this.node_foe.active = !ahead;
    this.img_shadow.node.active = ahead > 0;
    if (ahead) this.img_shadow.color = DUST[ahead - 1];
    else this.leader.show(army.leader);
    this.text_fight.text = intToString(army.power);
  }
}
