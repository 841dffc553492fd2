/*
 * Shows one hero in two phases. receive sets the hero, then starts his entrance and a timer; the
 * timer or an earlier tap on panel_click leads to end, which shows his message, plays his voice
 * and lets a touch on the mask close the pop-up. receive has to come first, as end reads the hero.
 */
import type { Button, Part } from '../../engine';
import { audiomanager } from '../../foundation/audiomanager';
import { basetip } from '../../foundation/basetip';
import { uihelper } from '../../foundation/uihelper';
import type { petdata } from '../../heroes/petdata';
import { petmanager } from '../../heroes/petmanager';
import type { heroentrance } from './heroentrance';
import type { heromessage } from './heromessage';

const LIGHT = 0.25;
const ENTRANCE = 1;
const LOOK = 2;

/** Introduces a rare hero. Opened with his kind, or with the record of the one who was won. */
export class s_tenpetshow extends basetip {
  entrance!: Part<heroentrance>;
  node_msg!: Part<heromessage>;
  btn_say!: Part<Button>;
  panel_click!: Part<Button>;

  private hero!: petdata;
  private isOver = false;

  override onLoad(): void {
    super.onLoad();
    this.setCanTouchMask(false);
    this.node_msg.node.active = this.btn_say.node.active = false;
    this.panel_click.onClick(() => this.end());
    this.btn_say.onClick(() => uihelper.instance.playPetSay(this.node, this.hero));
  }
  override onDestroy(): void {
    uihelper.instance.stopPetSay(this.node);
    super.onDestroy();
  }

  override receive(who: number | petdata): void {
    this.hero = typeof who === 'number' ? petmanager.instance.createPetByTypeID(who) : who;
    this.entrance.enter(this.hero, LIGHT);
    this.scheduleOnce(() => this.end(), ENTRANCE);
  }

  /** Closes the pop-up after a while, unless the player has done so before. */
  passBy(): void {
    // Counted from this call: 1 + 2 = 3 seconds, the first of them for the entrance.
    this.scheduleOnce(() => this.onTouchMask(), ENTRANCE + LOOK);
  }

  private end(): void {
    // The timer still fires after a tap, so a second call must do nothing, or sound and voice
    // would start twice.
    if (this.isOver) return;
    this.isOver = true;
    this.panel_click.node.active = false;
    this.setCanTouchMask(true);
    audiomanager.instance.playEffect('audio/ui/zhaomuchonggongyinxiao');
    this.node_msg.show(this.hero);
    this.btn_say.node.active = this.hero.getBase().dubbing.length > 0;
    uihelper.instance.playPetSay(this.node, this.hero);
  }
}
