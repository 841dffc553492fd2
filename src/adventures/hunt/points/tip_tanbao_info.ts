/*
 * Lets the player act on one point of a level. The receive method stores the point and its map and
 * picks a team; start then settles whether this pop-up recalls or sends, and updateView redraws it
 * from the manager's current data. Sending takes two steps: approach asks the server about the
 * point, and take decides from the answer whether to start at once, fight a battle or refuse. A
 * recall sends its request and closes straight away.
 */
import type { RoleDetail } from '../../../../content/protocol/Player';
import { battlemanager } from '../../../battle/battlemanager';
import type { Button, Label, Node, Part, Sprite } from '../../../engine';
import { basetip } from '../../../foundation/basetip';
import { type RowOf, type TextName, text } from '../../../foundation/clientdb';
import { NET_EVT } from '../../../foundation/eventdef';
import { isHasValue } from '../../../foundation/formats';
import { formatclock } from '../../../foundation/timewords';
import { tipsmanager } from '../../../foundation/tipsmanager';
import { Server } from '../../../net/csdefmanager';
import { askForGoods } from '../../../net/reports';
import { askServer, waitsForServer } from '../../../net/waiting';
import { G_BATTLE_TYPE_TAB } from '../../../rules/battle';
import { constants } from '../../../rules/constants';
import { levelOfSlot, yieldOf } from '../../../rules/hunt';
import { showGoods } from '../../../widgets/icons/goods';
import type { hvlistview } from '../../../widgets/lists/hvlistview';
import { showIcon } from '../../../widgets/showicon';
import { tanbaomanager, type tanbaomapdata, type tanbaopointdata } from '../tanbaomanager';
import { cell_team } from './cell_team';
import { isHeld, isOwn, showSpot } from './holders';

/** One point with its holder and its yield. The player sends a team there, by force if it is held, or recalls his own. */
export class tip_tanbao_info extends basetip {
  text_title!: Part<Label>;
  img_ground!: Part<Sprite>;
  img_spot!: Part<Sprite>;
  node_figure!: Part<Node>;
  node_special!: Part<Node>;
  text_name!: Part<Label>;
  text_guild!: Part<Label>;
  text_server!: Part<Label>;
  text_time!: Part<Label>;
  text_output!: Part<Label>;
  lv_gains!: Part<hvlistview>;
  field!: Part<Sprite>;
  lv_team!: Part<hvlistview>;
  btn_ok!: Part<Button>;
  btn_close!: Part<Button>;

  private point!: tanbaopointdata;
  private map!: tanbaomapdata;
  private issue!: RowOf<'tanbaoissue'>;
  /** A team of the player's stands here. */
  private isRecall = false;
  /** The player has been told that his team will have to fight. */
  private expectsFight = false;
  /** The chosen team, from 1; 0: none. */
  private _selTeamIdx = 0;

  /**
   * Must run before start, which reads both the point and the map. The map is the manager's own
   * record, updated in place, so later changes to it show up here.
   */
  override receive({ pointData, mapData }: { pointData: tanbaopointdata; mapData: tanbaomapdata }): void {
    const hunt = tanbaomanager.instance;
    this.point = pointData;
    this.map = mapData;
    this.issue = hunt.getIssueCfgById(mapData.issueId)!;
    // Preselects the first team that is at home and unlocked. If team 1 is away, team 2 locked and
    // team 3 free, this gives 3; with no free team it gives 0.
    this._selTeamIdx = hunt.getTeamInfoList().find(({ mapId, lockDay }) => !mapId && !lockDay)?.index ?? 0;
  }

  override start(): void {
    super.start();
    this.closeWith(this.btn_close);
    this.addEvt(NET_EVT.TANBAO_START_CHALLENGE, this.hide);
    this.addEvt(NET_EVT.TANBAO_BEBREAK, (mapId: number) => mapId === this.map.mapId && this.hide());
    // Settled once, from the point as it was when the pop-up opened. It has to be set before
    // updateView is first drawn, because that method hides the pop-up when this flag and the map's
    // teamId disagree.
    this.isRecall = isOwn(this.point);
    if (this.isRecall) {
      this.btn_ok.onClick(() => this.recall());
      this.field.node.active = this.lv_team.node.active = false;
      // With no team to choose, the panel shrinks by the height of the hidden field, 440 in the
      // layout.
      this.stretch(-this.field.node.height, this.field.node, this.node.child('panel')!);
    } else {
      this.btn_ok.onClick(() => this.approach());
      this.addEvt(NET_EVT.TANBAO_POINT_INFO, this.take);
    }
    this.keepDrawn(this.updateView);
  }

  // ---- what it shows ----

  private updateView(): void {
    const { slotId } = this.point;
    // The manager replaces a point's object when news of it arrives, so the current one is looked
    // up by slot. If its level isn't loaded or lacks the slot, the point already held is kept.
    const point = tanbaomanager.instance.getSlotMapDataByLv(levelOfSlot(slotId)).find(point => point.slotId === slotId) ?? this.point;
    // a team was sent or recalled by an answer that never came
    if (this.isRecall !== this.map.teamId > 0) {
      // Reached when the map's teamId no longer fits the pop-up's purpose: one opened to send a
      // team with teamId 0 hides once teamId becomes 2, and one opened to recall hides once it is
      // back to 0.
      this.hide();
      return;
    }
    // his own team leaves the point when its time is up, and is paid here all the same
    if (!this.isRecall || isOwn(point)) this.point = point;
    this.showPoint();
    this.showYield();
    if (!this.isRecall) this.showTeams();
  }

  private showPoint(): void {
    const { point } = this;
    showSpot(this, point);
    this.img_ground.path = isOwn(point) ? 'ui/tanbao/tanbao_304' : 'ui/tanbao/tanbao_305';
    // Ownership is tested first, so the player's own point offers a recall whatever isHeld says of
    // it.
    this.btn_ok.text = text(isOwn(point) ? 'recallHuntTeam' : isHeld(point) ? 'challengeSpot' : 'occupySpot');
  }

  private showYield(): void {
    const hunt = tanbaomanager.instance;
    const row = hunt.getPointCfgBySlotId(this.point.slotId);
    // A map time of 0 falls back to the issue's full time, so the clock and the expected gains
    // below use the same number of seconds.
    const [seconds, period] = [this.map.time || this.issue.param1[0], hunt.getOutputRateNum()];
    this.text_title.text = this.issue.name;
    this.text_time.text = formatclock(seconds, 3);
    showIcon(this.text_output, constants.ITEM_CRUISESCORE);
    // Turns the yield of one period into a yield per minute: a reward of 10 in a period of 300
    // seconds gives 10 * 60 / 300 = 2. A period of 0 shows 0 instead of dividing by it.
    this.text_output.text = text('yieldPerMinute', period ? (row.xiayiReward * 60) / period : 0);
    showGoods(this.lv_gains, yieldOf(row, seconds, period));
  }

  private showTeams(): void {
    // Busy and locked teams can be chosen here as well; hindrance turns them down when the button
    // is pressed. A choice redraws the whole pop-up, which moves the selection mark.
    this.lv_team.show(tanbaomanager.instance.getTeamInfoList(), cell_team, (cell, team) => {
      cell.setData(team);
      cell.setSelect(team.index === this._selTeamIdx);
      cell.setCallBack(index => {
        this._selTeamIdx = index;
        this.redraw();
      });
    });
  }

  // ---- what the player does ----

  private recall(): void {
    const { mapId } = this.map;
    this.removeEvt(NET_EVT.TANBAO_START_CHALLENGE);
    const { TreasureHunt } = Server;
    // The choice between collecting and falling back is made when the request is sent, not when
    // the pop-up was drawn. A team whose time has just run out is therefore marked complete by
    // isOver and collects its reward.
    askForGoods({}, () => (tanbaomanager.instance.isOver(this.map) ? TreasureHunt.rewardMapData(mapId) : TreasureHunt.fallback(mapId)));
    this.close();
  }

  /** The text that says why the chosen team can't go, if it can't. */
  private hindrance(): TextName | undefined {
    const hunt = tanbaomanager.instance;
    // Team numbers start at 1 and the list at 0. With no team chosen the index is -1, which yields
    // undefined and leads to chooseTeamFirst.
    const team = hunt.getTeamInfoList()[this._selTeamIdx - 1];
    // The daily limit stops only a hunt that still has its full time. With a full time of 3600 and
    // no joins left, a map at 3600 is refused while one at 1800 may go on.
    if (!hunt.getCanJoinTimes() && this.map.time === this.issue.param1[0]) return 'noHuntsLeftToday';
    if (!team) return 'chooseTeamFirst';
    if (team.mapId || team.lockDay) return 'thisTeamIsBusy';
    return hunt.getCaptain(team.index) ? undefined : 'huntTeamHasNoHeroes';
  }

  private approach(): void {
    const why = this.hindrance();
    if (why) tipsmanager.instance.refuse(text(why));
    else if (!waitsForServer(this)) {
      // Remembers what the player saw when he pressed, since the point may change before the
      // answer comes. The take method compares this with the holder's team in the answer.
      this.expectsFight = isHeld(this.point);
      askServer(this.btn_ok, () => Server.TreasureHunt.pointInfo(this.map.mapId, this.point.slotId));
    }
  }

  /**
   * An answer without a team means that nobody has to be fought, even if the point was held at the
   * press, so the challenge starts directly. A team that the player didn't expect is refused
   * instead of drawing him into a battle, and one without baseInfo can't be fought.
   */
  private take({ battleTeam }: { battleTeam?: RoleDetail }): void {
    const [{ mapId }, { slotId, tmpRoleInfo }, myTeamIdx] = [this.map, this.point, this._selTeamIdx];
    if (!isHasValue(battleTeam)) askServer(this, () => Server.TreasureHunt.startChallenge(mapId, slotId, myTeamIdx));
    else if (!this.expectsFight) tipsmanager.instance.refuse(text('spotChangedHands'));
    else if (!isHasValue(battleTeam?.baseInfo)) tipsmanager.instance.refuse(text('couldNotLoadOpponent'));
    else {
      // The ids were copied to locals at the top, so the battle needs nothing from the pop-up once
      // it is closed.
      this.close();
      battlemanager.instance.battleStart(G_BATTLE_TYPE_TAB.BattleTanBao, battleTeam, { myTeamIdx, enemyTeamIdx: tmpRoleInfo?.teamId, mapId, slotId });
    }
  }
}
