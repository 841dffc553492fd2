/*
 * Draws one wing on the map and opens its battle tip when tapped. artifactcopyview calls setData
 * each second, which sets the texts and switches anew, while the chest's bobbing starts or stops
 * on a change alone. The wing from the last setData is kept for the tap.
 */
import { Button, type Label, type Node, type Part, stopTweens, tween } from '../../../engine';
import { basecomponent } from '../../../foundation/basecomponent';
import { text } from '../../../foundation/clientdb';
import { formatclock } from '../../../foundation/timewords';
import { tipsmanager } from '../../../foundation/tipsmanager';
import { C } from '../../../rules/colours';
import type { floorbadge } from './floorbadge';
import type { wing } from './wing';

/**
 * The chest moves by 8 and back in 0.6 seconds each way, 1.2 seconds a round.
 */
const BOB = { by: 8, seconds: 0.6 };

/** A wing on the Library's map: its floor, its days, and how its exploration stands. */
export class artifactcopyitem extends basecomponent {
  node_glow!: Part<Node>;
  badge!: Part<floorbadge>;
  text_name!: Part<Label>;
  text_days!: Part<Label>;
  node_closes!: Part<Node>;
  text_closes!: Part<Label>;
  node_explore!: Part<Node>;
  node_chest!: Part<Node>;
  text_explore!: Part<Label>;
  point!: Part<Node>;

  private shown?: wing;
  private isBobbing = false;

  override onLoad(): void {
    super.onLoad();
    // Needs a setData before the first tap, as shown is empty until then.
    this.get(Button)!.onClick(() => tipsmanager.instance.showArtifactBattleTip(this.shown!.row));
  }

  setData(shown: wing): void {
    const { row, closesIn, isBack } = shown;
    this.shown = shown;
    this.badge.show(shown.current, !closesIn);
    this.node_glow.active = this.node_closes.active = closesIn > 0;
    this.text_name.text = row.name;
    this.text_days.text = row.openDesc;
    this.text_closes.text = closesIn ? text('closesIn', formatclock(closesIn)) : '';
    this.node_explore.active = !!shown.explored;
    this.text_explore.text = isBack ? text('explorationReady') : `${text('exploringLibrary')} ${formatclock(shown.timeLeft)}`;
    this.text_explore.color = isBack ? C.gain : C.light;
    this.point.active = shown.isWaiting();
    // A round of bobbing outlasts the second between two calls, so restarting each time would
    // throw the chest back to 0 in mid-movement.
    if (isBack !== this.isBobbing) this.bob(isBack);
  }

  private bob(isOn: boolean): void {
    this.isBobbing = isOn;
    // The tween repeats forever and would go on moving the chest after the reset below.
    stopTweens(this.node_chest);
    this.node_chest.y = 0;
    if (isOn) tween(this.node_chest).to(BOB.seconds, { y: BOB.by }).to(BOB.seconds, { y: 0 }).repeatForever().start();
  }
}
