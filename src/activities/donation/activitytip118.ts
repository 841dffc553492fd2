/*
 * Shows the shared round as a road that is mended in stages, one picture for each. Whenever the
 * base page updates, showRound picks the stage from the amount given, then sets the picture, the
 * worker and the shortcuts to match. Requests and cells reach the base through the members it
 * declares abstract.
 */
import type { Button, Node, Part, Sprite } from '../../engine';
import { scenemanager } from '../../foundation/scenemanager';
import { tipsmanager } from '../../foundation/tipsmanager';
import { wayOf } from '../../foundation/ways';
import { Server } from '../../net/csdefmanager';
import { PREVIEW } from '../fair/scorerows';
import type { activitycell118 } from './activitycell118';
import { donationpage } from './donationpage';

/** Where the worker stands at each stage, and how large; at the last one he has gone home. */
const WORKER = [
  { x: -70, y: -230, scaleX: 1, scaleY: 1 },
  { x: 120, y: -160, scaleX: -0.9, scaleY: 0.9 },
  { x: -40, y: -90, scaleX: 0.7, scaleY: 0.7 },
];

/** Mend the Road, which is done in four stages. Each kind of item has a goal of its own besides. */
export class activitytip118 extends donationpage {
  cell!: Part<activitycell118[]>;
  img_bg!: Part<Sprite[]>;
  role_spnie!: Part<Node>;
  btn_rank!: Part<Button>;
  btn_mission!: Part<Button>;
  btn_gift!: Part<Button>;

  protected readonly preview = PREVIEW.ROAD_BOXES;
  protected get cells() {
    return this.cell;
  }

  override onLoad(): void {
    super.onLoad();
    this.btn_rank.onClick(() => tipsmanager.instance.showActivity118RankTip(this.event.control!));
    // The way is looked up at the click, so it comes from the event that the page then shows.
    for (const [button, way] of this.shortcuts) button.onClick(() => scenemanager.instance.gotoViewByObtainWayID(this.event.setting(way)));
  }

  protected query = () => Server.ActivitySpringFestival.query120(this.event.id);
  protected donate = (item: number, count: number) => Server.ActivitySpringFestival.donate120(this.event.id, item, count);
  protected takeReward = (number: number) => Server.ActivitySpringFestival.takeRward120(this.event.id, number);

  /**
   * Pairs each button with its setting, so that the click and the visibility check use the same
   * way.
   */
  private get shortcuts() {
    return [
      [this.btn_mission, 'obtainway_mission'],
      [this.btn_gift, 'obtainway_giftpack'],
    ] as const;
  }

  protected showRound(amount: number, goal: number, isActive: boolean): void {
    const stages = this.img_bg.length;
    // With four pictures, 600 of 1000 gives floor(2.4), stage 2. A full bar would give 4, which is
    // one past the end, so it is held at 3. Without an active round or a goal the first picture
    // shows.
    const stage = !isActive || !goal ? 0 : Math.min(stages - 1, Math.floor((stages * amount) / goal));
    this.showBar(amount, goal);
    this.img_bg.forEach((picture, i) => {
      picture.node.active = i === stage;
    });
    // WORKER has no entry for the last stage. Object.assign skips the undefined source, so the
    // node keeps its place and is only hidden.
    Object.assign(this.role_spnie, WORKER[stage], { active: stage in WORKER });
    // A shortcut shows only while its way leads to an event.
    for (const [button, way] of this.shortcuts) button.node.active = !!wayOf(this.event.setting(way))?.event;
  }
}
