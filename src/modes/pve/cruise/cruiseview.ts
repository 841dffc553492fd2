/*
 * Shows the state that cruisemanager keeps and starts two actions from it: a patrol and the boss
 * fight. onLoad wires the buttons; start then sets up the redraws, the tick of each second and the
 * query to the server. Drawing is split, so that the tick refreshes just the points and the
 * countdown through showPoints, while updateView fills the whole screen and ends with the same
 * showPoints. The setting of the tick box lives in local storage and is read again wherever it is
 * needed.
 */
import { battlemanager } from '../../../battle/battlemanager';
import { type Button, type Label, type Part, type ProgressBar, setGray } from '../../../engine';
import { AudioConfig } from '../../../foundation/audioconfig';
import { audiomanager } from '../../../foundation/audiomanager';
import type { basetopview } from '../../../foundation/basetopview';
import { baseview } from '../../../foundation/baseview';
import { text } from '../../../foundation/clientdb';
import { localstoragemanager } from '../../../foundation/localstoragemanager';
import { player } from '../../../foundation/ports';
import { scenemanager } from '../../../foundation/scenemanager';
import { formatclock } from '../../../foundation/timewords';
import { tipsmanager } from '../../../foundation/tipsmanager';
import { manuals } from '../../../items/ports';
import { playerdata } from '../../../main/player/playerdata';
import { systemmanager } from '../../../main/system/systemmanager';
import { Server } from '../../../net/csdefmanager';
import { askForGoods } from '../../../net/reports';
import { waitsForServer } from '../../../net/waiting';
import { G_BATTLE_TYPE_TAB } from '../../../rules/battle';
import { PATROL_FULL, PATROLS_AT_ONCE } from '../../../rules/challenges';
import { SYS_VIEW_ENUM } from '../../../rules/systems';
import type { c_icon } from '../../../widgets/icons/c_icon';
import type { stand } from '../pieces/stand';
import { cruisemanager } from './cruisemanager';
import type { patroller } from './patroller';

const MINUTES_AND_SECONDS = 2;

/**
 * The role's ID is part of the key, so two roles on one device keep separate settings.
 */
const tenKey = () => `cruiseTenTimes${player.getRoleID() || ''}`;
/**
 * Stored values are strings, so the comparison is with 'true'; a setting that was never saved
 * counts as off.
 */
const isTen = () => localstoragemanager.instance.getItem(tenKey()) === 'true';

/** The map of the Patrol: a hero walks his rounds, and at the end of a chapter its boss stands in the way. */
export class cruiseview extends baseview {
  node_top!: Part<basetopview>;
  hero!: Part<patroller>;
  boss!: Part<stand>;
  btn_before!: Part<Button>;
  text_before!: Part<Label>;
  text_chapter!: Part<Label>;
  btn_next!: Part<Button>;
  text_next!: Part<Label>;
  text_percent!: Part<Label>;
  bar_percent!: Part<ProgressBar>;
  icon_boss!: Part<c_icon>;
  text_points!: Part<Label>;
  text_time!: Part<Label>;
  btn_draw!: Part<Button>;
  btn_ten!: Part<Button>;
  btn_go!: Part<Button>;
  btn_battle!: Part<Button>;

  override onLoad(): void {
    super.onLoad();
    this.node_top.setHelpCfg(SYS_VIEW_ENUM.CRUIS);
    // The arrows don't turn pages: each just tells why the neighbouring chapter can't be entered.
    this.btn_before.onClick(() => tipsmanager.instance.flyMsg(text('cleared')));
    this.btn_next.onClick(() => tipsmanager.instance.flyMsg(text('locked')));
    setGray(this.btn_next.node, true);
    this.btn_draw.onClick(() => scenemanager.instance.changeViewBySysID(SYS_VIEW_ENUM.ITEM_SUMMON));
    this.btn_ten.onClick(() => this.onBtnTenClick());
    this.btn_go.onClick(() => this.startCruise());
    // The chapter is looked up at the tap, not when the view loads, so the fight is against the
    // current chapter's boss even after a chapter has been finished on this screen.
    this.btn_battle.onClick(() => battlemanager.instance.battleStart(G_BATTLE_TYPE_TAB.BattleCruise, cruisemanager.instance.getChapter()));
  }

  override start(): void {
    super.start();
    this.eachSecond(this.showPoints);
    this.keepDrawn(this.updateView);
    this.keepAsked(() => Server.Cruise.query());
  }

  private updateView(): void {
    const patrol = cruisemanager.instance;
    // The numbers are offsets from the current chapter. map calls getChapter without its object
    // and also passes an index, so getChapter has to work when detached and must not give a second
    // argument a meaning. The first and last chapters have no neighbour on one side, hence the
    // fallbacks below; the current one must exist.
    const [before, chapter, next] = [-1, 0, 1].map(patrol.getChapter);
    this.btn_before.node.active = !!before;
    this.text_before.text = before?.name ?? '';
    this.text_chapter.text = chapter!.name;
    this.btn_next.node.active = !!next;
    this.text_next.text = next?.name ?? '';

    // Progress is stored in hundredths of a percent: 2550 reads as 25.5%. Capping it at
    // PATROL_FULL keeps the bar's fraction from passing 1.
    const percent = Math.min(PATROL_FULL, patrol.getCruise().percent);
    this.text_percent.text = `${percent / 100}%`;
    this.bar_percent.progress = percent / PATROL_FULL;
    this.icon_boss.setItemId(chapter!.bossRes);
    this.icon_boss.disabledTouch(true);
    this.boss.show(patrol.isBossOut() ? chapter!.bossRes : 0);
    // The button follows the same isBossOut test as the figure above, so both change in one draw.
    this.btn_battle.node.active = patrol.isBossOut();
    this.btn_draw.node.active = systemmanager.instance.isOpenSys(SYS_VIEW_ENUM.ITEM_SUMMON);
    this.btn_ten.node.child('mark')!.active = isTen();
    this.showPoints();
  }

  private showPoints(): void {
    const patrol = cruisemanager.instance;
    // An undefined wait means that no countdown is running and hides the clock; a wait of 0 still
    // shows it. The test below is therefore against undefined and not for a falsy value.
    const wait = patrol.getPointWait();
    this.text_points.text = `${text('patrolsLeft')}${patrol.getPoints()}/${playerdata.instance.getCPMaxTimes()}`;
    this.text_time.node.active = wait !== undefined;
    this.text_time.text = text('nextPatrolIn') + formatclock(wait ?? 0, MINUTES_AND_SECONDS);
  }

  private onBtnTenClick(): void {
    audiomanager.instance.playEffect(AudioConfig.UI_Trip);
    localstoragemanager.instance.setItem(tenKey(), String(!isTen()));
    // The mark is set in updateView, so the new setting shows only after another draw.
    this.redraw();
  }

  /** Sends the hero walking; the request goes out when he has arrived. */
  private startCruise(): void {
    // The points left limit the count: with the box unticked and 5 points it is 1, and with 0
    // points it is 0 either way, which leads to the refusal below. It is fixed here, before the
    // walk, and the request on arrival uses this same number.
    const count = Math.min(isTen() ? PATROLS_AT_ONCE : 1, cruisemanager.instance.getPoints());
    // The walk needs its own test because the request is sent only at its end, so until then there
    // is nothing of this round for waitsForServer to find. Without it, a second tap on the way
    // would start another walk and another request.
    if (this.hero.isWalking || waitsForServer(this) || manuals.isHolyBagFull(count)) return;
    if (count) this.hero.walk(() => askForGoods(this, () => Server.Cruise.cruise(count)));
    else tipsmanager.instance.refuse(text('noPatrolsLeft'));
  }
}
