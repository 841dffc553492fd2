/*
 * Draws one place of the hunt's map and answers a tap on it. A place's data is first reduced to a
 * single look by lookOf, and both the drawing and the tap branch on that look. setData keeps the
 * data and the look; the timer set in onLoad draws again from them each second while a team is
 * under way. A tap before the first setData would find no data to read.
 */
import type { Button, Label, Node, Part, ProgressBar, Sprite } from '../../../engine';
import { intToString } from '../../../foundation/amounts';
import { basecomponent } from '../../../foundation/basecomponent';
import { text } from '../../../foundation/clientdb';
import { server } from '../../../foundation/ports';
import { qualityColour } from '../../../foundation/qualitycolour';
import { formatclock } from '../../../foundation/timewords';
import { tipsmanager } from '../../../foundation/tipsmanager';
import { uihelper } from '../../../foundation/uihelper';
import { Server } from '../../../net/csdefmanager';
import { askForGoods } from '../../../net/reports';
import { askServer } from '../../../net/waiting';
import { C } from '../../../rules/colours';
import { TANBAO_ISSUE_TYPE, TANBAO_STATUS } from '../../../rules/constants';
import { clamp } from '../../../rules/maths';
import { tanbaomanager, type tanbaomapdata } from '../tanbaomanager';

/** The states in which a place is drawn; each has a ring of its own colour. */
type Look = 'shut' | 'empty' | 'gift' | 'go' | 'busy' | 'done' | 'lost';

/**
 * The order of the tests decides. A lock hides whatever clue the place has, and a NORMAL clue is a
 * gift whatever its status. BREAK is asked before isOver, so a team that was driven off is shown
 * as lost and not as done, even when its time has run out.
 */
function lookOf(map: tanbaomapdata): Look {
  const hunt = tanbaomanager.instance;
  if (map.lockDay) return 'shut';
  if (hunt.hasIssue(map, TANBAO_ISSUE_TYPE.NORMAL)) return 'gift';
  if (!hunt.hasIssue(map, TANBAO_ISSUE_TYPE.TANBAO)) return 'empty';
  if (map.status === TANBAO_STATUS.BREAK) return 'lost';
  if (hunt.isOver(map)) return 'done';
  return map.status === TANBAO_STATUS.ING ? 'busy' : 'go';
}

/** A place on the hunt's map, with its clue and the team that follows it. */
export class cell_inlet extends basecomponent {
  btn_cell!: Part<Button>;
  light!: Part<Sprite>;
  img_place!: Part<Sprite>;
  img_ring!: Part<Sprite>;
  node_lock!: Part<Sprite>;
  node_badge!: Part<Sprite>;
  /** The clue, or the captain of the team that follows it. */
  img_badge!: Part<Sprite>;
  point!: Part<Node>;
  text_name!: Part<Label>;
  text_issue!: Part<Label>;
  text_state!: Part<Label>;
  bar_time!: Part<ProgressBar>;

  private map!: tanbaomapdata;
  private look?: Look;

  override onLoad(): void {
    super.onLoad();
    this.btn_cell.onClick(() => this.follow());
    // Only a busy place has a running clock. The redraw works out the look anew, so once the hunt
    // is over the place changes by itself and this stops drawing it.
    this.eachSecond(() => this.look === 'busy' && this.setData(this.map));
  }

  getData = (): tanbaomapdata => this.map;
  setData(map: tanbaomapdata): void {
    const hunt = tanbaomanager.instance;
    const look = lookOf(map);
    // A locked place is treated as having no clue, which also greys its picture and hides its
    // badge and state.
    const issue = look === 'shut' ? undefined : hunt.getIssueCfgById(map.issueId);
    const captain = map.teamId && hunt.getCaptainBaseIdByTeamId(map.teamId);
    const left = map.endTime - server.getNowServerTime();
    this.map = map;
    this.look = look;

    this.img_place.path = `ui/tanbao/place_${map.mapId}`;
    this.img_place.gray = !issue;
    this.img_ring.path = `ui/tanbao/ring_${look}`;
    this.light.node.active = look === 'done';
    this.point.active = look === 'done' || look === 'lost';
    this.node_lock.node.active = look === 'shut';
    this.node_badge.node.active = !!issue;
    this.text_name.text = map.name;
    this.text_issue.text = issue?.name ?? (look === 'shut' ? text('huntOpensInDays', map.lockDay) : text('noClue'));
    this.text_issue.color = issue ? qualityColour(issue.quality, 'paper') : C.textSoft;
    this.text_state.node.active = !!issue;
    this.bar_time.node.active = look === 'busy';
    // What follows fills the badge and the state line, both hidden above when there is no clue, so
    // old contents there do no harm.
    if (!issue) return;

    // Functions, so that only the words of the current look are built. param1[0] means points for
    // a gift but the full length of the hunt for a treasure.
    const words: Partial<Record<Look, () => string>> = {
      gift: () => text('huntPointsGained', intToString(issue.param1[0])),
      go: () => text('sendHuntTeam'),
      busy: () => formatclock(left, 3),
      done: () => text('clueDone'),
      lost: () => text('huntDrivenOff'),
    };
    this.img_badge.path = captain ? uihelper.instance.getIconResByID(captain) : `ui/tanbao/${issue.icon}`;
    this.text_state.text = words[look]?.() ?? '';
    this.text_state.color = look === 'lost' ? C.shortInk : look === 'done' ? C.gainInk : C.text;
    // The bar runs down: with 900 left of 3600 it stands at 0.25. The clamp holds it at 0 once
    // endTime has passed.
    this.bar_time.progress = clamp(left / issue.param1[0], 0, 1);
  }

  private follow(): void {
    const { mapId, lockDay } = this.map;
    // Worked out afresh, since the time may have run out since the last drawing. A gift needs a
    // hunt left today; done and lost places both go on to collect. The map query waits under the
    // hunt manager, which is what view_tanbao_main.openPoints checks before it opens the list of
    // points.
    const look = lookOf(this.map);
    const tips = tipsmanager.instance;
    if (look === 'shut') tips.refuse(text('huntOpensInDays', lockDay));
    else if (look === 'empty') tips.refuse(text('noClueHereForNow'));
    else if (look === 'gift' && !tanbaomanager.instance.getCanJoinTimes()) tips.refuse(text('noHuntsLeftToday'));
    else if (look === 'go' || look === 'busy') askServer(tanbaomanager.instance, () => Server.TreasureHunt.queryMapData(mapId));
    else askForGoods(this.btn_cell, () => Server.TreasureHunt.rewardMapData(mapId));
  }
}
