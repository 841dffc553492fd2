/*
 * Presents one contest and opens it on a tap. leadTo comes first and sets what stays the same:
 * target, picture, name and opening level. show may then follow as often as the standing changes,
 * and keeps it for showSeason, which renews the remaining time every second.
 */
import type { Button, Label, Node, Part, Sprite } from '../../../engine';
import { intToString } from '../../../foundation/amounts';
import { basecomponent } from '../../../foundation/basecomponent';
import { clientdb, text } from '../../../foundation/clientdb';
import { server } from '../../../foundation/ports';
import { scenemanager } from '../../../foundation/scenemanager';
import { formatclock } from '../../../foundation/timewords';
import { systemmanager } from '../../../main/system/systemmanager';

/** start, end: of the season, where the contest has one. */
export interface ContestStanding {
  /**
   * Missing or 0 both read as unranked.
   */
  rank?: number;
  power: number;
  start?: number;
  end?: number;
}

/** The painted card of one contest: the player's rank and power there, and how long its season lasts. */
export class contestdoor extends basecomponent {
  btn_enter!: Part<Button>;
  img_picture!: Part<Sprite>;
  text_name!: Part<Label>;
  node_open!: Part<Node>;
  text_rank!: Part<Label>;
  text_power!: Part<Label>;
  text_time!: Part<Label>;
  node_shut!: Part<Node>;
  text_opens!: Part<Label>;
  point!: Part<Node>;

  /**
   * 0 until leadTo has run; show relies on it to ask whether the contest is open.
   */
  private sysID = 0;
  private standing?: ContestStanding;

  leadTo(sysID: number): void {
    // The system must be known to systemmanager, or this throws.
    const { name, level } = systemmanager.instance.getSysByID(sysID)!;
    this.sysID = sysID;
    this.btn_enter.onClick(() => scenemanager.instance.changeViewBySysID(sysID));
    this.img_picture.path = `ui/contest/door_${sysID}`;
    this.text_name.text = name;
    this.text_opens.text = text('opensAt', clientdb.instance.playerLvToLvStr(level));
    // Ticks may come before the first show; showSeason then finds no dates and returns.
    this.eachSecond(this.showSeason);
  }

  show(standing: ContestStanding): void {
    const isOpen = systemmanager.instance.isOpenSys(this.sysID);
    this.standing = standing;
    // One value sets both: a shut contest has a grey picture and its padlock.
    this.img_picture.gray = this.node_shut.active = !isOpen;
    this.node_open.active = isOpen;
    this.point.active = isOpen && systemmanager.instance.isRedPoint(this.sysID);
    this.text_rank.text = String(standing.rank || text('unranked'));
    this.text_power.text = intToString(standing.power);
    // Draws the time at once instead of waiting for the next tick.
    this.showSeason();
  }

  private showSeason(): void {
    const { start, end } = this.standing ?? {};
    // A contest without a season never gets past this, so its time line keeps the hidden state
    // from the prefab.
    if (!start || !end) return;
    const now = server.getNowServerTime();
    // formatclock's long form has a line break, meant for narrow places
    const left = formatclock(end - now, 4, 1).replace(/\\n|\n/, ' ');
    this.text_time.node.active = true;
    // The start belongs to the season, the end doesn't: from 100 to 200, it runs at 100 and at
    // 199, but not at 200.
    this.text_time.text = start <= now && now < end ? text('seasonEndsIn', left) : text('noSeasonRunning');
  }
}
