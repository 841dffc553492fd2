/*
 * Runs the hall of the player's own agency on top of agencyhall, which decides when query and
 * updateView are called. Drawing takes its data from bountymanager and skips until there are jobs.
 * A refresh can be free, paid or earned by an advert; the last two pass through unlessPointless,
 * which may ask the player first.
 */
import type { Button, Label, Node, Part } from '../../../engine';
import { setting, text } from '../../../foundation/clientdb';
import { player } from '../../../foundation/ports';
import { scenemanager } from '../../../foundation/scenemanager';
import { ASK, tipsmanager } from '../../../foundation/tipsmanager';
import { Server } from '../../../net/csdefmanager';
import { askServer } from '../../../net/waiting';
import { AGENCY, JOB } from '../../../rules/escorts';
import { SYS_VIEW_ENUM as S } from '../../../rules/systems';
import type { advertbutton } from '../../../widgets/advertbutton';
import { celebrate } from '../../../widgets/celebrate';
import { checkIngots } from '../../../widgets/obtain/paying';
import { agencyhall } from '../agencyhall';
import { bountymanager } from '../bountymanager';

/** The player's own agency: his five jobs, new ones, and the ways to everything else. */
export class bountyview extends agencyhall {
  btn_lv!: Part<Button>;
  btn_bountyList!: Part<Button>;
  btn_bountyDetail!: Part<Button>;
  btn_record!: Part<Button>;
  point_record!: Part<Node>;
  btn_refresh!: Part<Button>;
  point_refresh!: Part<Node>;
  text_cost!: Part<Label>;
  text_time!: Part<Label>;
  btn_ad!: Part<advertbutton>;

  /**
   * The level drawn last. It is 0 until the first drawing, so opening the hall at level 3
   * celebrates nothing, while a later change from 3 to 4 does.
   */
  private shownLevel = 0;

  override onLoad(): void {
    super.onLoad();
    const tips = tipsmanager.instance;
    // Read at the click, so a back view set after loading still counts; with none set the way
    // leads to the main view.
    this.node_basetop.setReturnClick(() => scenemanager.instance.changeViewBySysID(bountymanager.instance.getBountyBackView() ?? S.MAIN));
    this.btn_lv.onClick(() => tips.showBountyLevelTip());
    this.btn_bountyList.onClick(() => tips.showBountylisttip());
    this.btn_bountyDetail.onClick(() => tips.showBountydetailtip());
    this.btn_record.onClick(() => tips.showBountyrecordtip());
    this.btn_refresh.onClick(() => this.onRefresh());
    this.btn_ad.onClaim(claim => unlessPointless(text('askRefreshEscorts'), claim));
    this.text_time.text = text('freeEscortRefreshesReturn', 0);
  }

  protected query(): void {
    Server.Bounty.query(player.getRoleID());
  }

  protected updateView(): void {
    const agency = bountymanager.instance;
    // Tests the full list, not the unfinished one: when all jobs are done the hall must still be
    // drawn, with its text for an empty hall.
    if (!agency.getBountyFullTaskList().length) return;
    const { level, freeTimes } = agency.getBountyBaseData();
    // bountycell tells own jobs from others by roleID, so each gets the player's. The spread makes
    // copies and leaves the tasks in bountymanager unchanged.
    const tasks = agency.getBountyTaskList().map(task => ({ ...task, roleID: player.getRoleID() }));
    this.showHall(level, tasks);
    this.text_cost.text = freeTimes > 0 ? text('freeEscortRefresh') : String(setting('daily_task_refresh_Cost'));
    if (this.shownLevel && level > this.shownLevel) celebrate(this.btn_lv.node, { quality: 4, words: text('agencyLevelUp') });
    this.shownLevel = level;
    this.updateRedPoint();
  }

  override updateRedPoint(): void {
    const agency = bountymanager.instance;
    this.point_record.active = agency.getBountyStatus() === AGENCY.NEWS_IN_LOG;
    this.point_refresh.active = agency.getBountyBaseData().freeTimes > 0;
  }

  private onRefresh(): void {
    const refresh = () => askServer(this.btn_refresh, () => Server.Bounty.refresh());
    const price = setting('daily_task_refresh_Cost');
    // A free refresh goes out without a question. Otherwise the ingots are checked first, so that
    // a player who lacks them is not asked to confirm.
    if (bountymanager.instance.getBountyBaseData().freeTimes > 0) refresh();
    else if (checkIngots(price)) unlessPointless(text('askPayToRefreshEscorts', price), refresh);
  }
}

/** Refreshes the jobs, but asks first if all carts are under way, since a refresh leaves those as they are. */
function unlessPointless(question: string, refresh: () => void): void {
  // One free or finished job is enough to go on without asking. This needs the full list, since
  // getBountyTaskList leaves finished jobs out.
  if (bountymanager.instance.getBountyFullTaskList().some(({ status }) => status === JOB.FREE || status === JOB.DONE)) refresh();
  else
    tipsmanager.instance.showConfirm(answer => answer === 1 && refresh(), text('notice'), question, text('noticeOk'), text('noticeCancel'), ASK.FIRST_GOLDEN);
}
