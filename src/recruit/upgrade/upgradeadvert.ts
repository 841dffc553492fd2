/*
 * Runs one advert button from two sources, its table row for the limits and the server's record
 * for what has been used. Nothing is stored here: refresh works everything out again each second,
 * and a click only asks for the reward.
 */
import { Button, type Label, type Node, type Part } from '../../engine';
import { basecomponent } from '../../foundation/basecomponent';
import { clientdb, text } from '../../foundation/clientdb';
import { commontool } from '../../foundation/commontool';
import { adverts, server } from '../../foundation/ports';
import { tipsmanager } from '../../foundation/tipsmanager';

const ADVERT = 1;
const clockOf = (seconds: number): string => commontool.instance.formatclock(seconds);

/** The extra help that shortens the advance a few times a day. */
export class upgradeadvert extends basecomponent {
  text_desc!: Part<Label>;
  text_saves!: Part<Label>;
  /** Uses left, or how long until the next. */
  text_left!: Part<Label>;
  node_wait!: Part<Node>;
  text_wait!: Part<Label>;

  override onLoad(): void {
    super.onLoad();
    this.node.get(Button)!.onClick(() => {
      if (this.left() > 0) adverts.queryAdreward(ADVERT);
      else tipsmanager.instance.flyMsg(text(500121));
    });
    this.schedule(this.refresh, 1);
  }
  override onEnable(): void {
    super.onEnable();
    this.refresh();
  }

  /** Nobody is offered what doesn't exist on his server. */
  isThere = (): boolean => !!adverts.getAdRewardData(ADVERT);

  private row = () => clientdb.instance.getBaseVoById_not_Clone('adreward', ADVERT)!;
  /**
   * A missing record counts as no uses, so the full rewardNum is left.
   */
  private left = (): number => this.row().rewardNum - (adverts.getAdRewardData(ADVERT)?.times ?? 0);

  private readonly refresh = (): void => {
    const { desc, parm1, rewardNum, rewardInterval } = this.row();
    // With an interval of 300 and a cd 100 seconds ago, 200 remain. At exactly 0 the button still
    // waits; it opens at -1.
    const pause = rewardInterval - (server.getNowServerTime() - (adverts.getAdRewardData(ADVERT)?.cd ?? 0));
    const isWaiting = this.left() > 0 && pause >= 0;
    this.text_desc.text = desc;
    this.text_saves.text = text(500067, clockOf(parm1[0] ?? 0));
    // Left blank during a pause, because the clock takes its place.
    this.text_left.text = isWaiting ? '' : `${this.left()}/${rewardNum}`;
    this.node_wait.active = isWaiting;
    this.text_wait.text = clockOf(pause);
    this.node.get(Button)!.interactable = this.left() > 0 && !isWaiting;
  };
}
