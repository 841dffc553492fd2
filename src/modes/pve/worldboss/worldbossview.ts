/*
 * Draws the boss from the state that worldbossmanager holds, and leads the player into the fight.
 * Opening the screen asks the server for that state; updateView then draws the whole screen from
 * it, while a tick each second redraws only the line about the hours and asks again when they
 * begin or end. The fight button asks once more before it decides between battle, ticket and
 * refusal. The view keeps no copy of the boss, so drawing and ticking stop early while the manager
 * has none.
 */
import { battlemanager } from '../../../battle/battlemanager';
import { type Button, type Label, type Part, setGray } from '../../../engine';
import { intToString } from '../../../foundation/amounts';
import { audiomanager } from '../../../foundation/audiomanager';
import type { basetopview } from '../../../foundation/basetopview';
import { baseview } from '../../../foundation/baseview';
import { clientdb, countOf, setting, text } from '../../../foundation/clientdb';
import { obtain, server } from '../../../foundation/ports';
import { formatclock } from '../../../foundation/timewords';
import { tipsmanager } from '../../../foundation/tipsmanager';
import { uihelper } from '../../../foundation/uihelper';
import { Server } from '../../../net/csdefmanager';
import { askServer } from '../../../net/waiting';
import { G_BATTLE_TYPE_TAB } from '../../../rules/battle';
import { BOSS_STATUS, windowAt } from '../../../rules/challenges';
import { goodsOf } from '../../../rules/eventgoods';
import { SHOP } from '../../../rules/shops';
import { SYS_VIEW_ENUM } from '../../../rules/systems';
import type { advertbutton } from '../../../widgets/advertbutton';
import { showGoods } from '../../../widgets/icons/goods';
import type { hvlistview } from '../../../widgets/lists/hvlistview';
import { openShop } from '../pieces/screens';
import type { stand } from '../pieces/stand';
import type { bosslife } from './bosslife';
import { worldbossmanager } from './worldbossmanager';

/** The summit of the Kunlun Realm: today's boss, what the others have left of him, and how long he stays. */
export class worldbossview extends baseview {
  node_top!: Part<basetopview>;
  boss!: Part<stand>;
  life!: Part<bosslife>;
  text_state!: Part<Label>;
  text_free!: Part<Label>;
  lv_scroll!: Part<hvlistview>;
  btn_battle!: Part<Button>;
  btn_rank!: Part<Button>;
  btn_reward!: Part<Button>;
  btn_shop!: Part<Button>;
  btn_ad!: Part<advertbutton>;

  /** Whether the device's clock was within the boss's hours at the last tick. */
  private wasTime?: boolean;

  override onLoad(): void {
    super.onLoad();
    this.node_top.setHelpCfg(SYS_VIEW_ENUM.WORLDBOSS);
    this.btn_battle.onClick(() => this.challenge());
    uihelper.instance.eftBtn(this.btn_battle.node);
    this.btn_rank.onClick(() => tipsmanager.instance.showWorldBossRankTip());
    this.btn_reward.onClick(() => tipsmanager.instance.showTip('prefab/worldboss/worldbossrewardtip'));
    this.btn_shop.onClick(() => openShop(SHOP.KUNLUN));
  }

  override start(): void {
    super.start();
    audiomanager.instance.playEffect('audio/ui/kunlun_call');
    this.eachSecond(this.tick);
    this.keepDrawn(this.updateView);
    this.query();
  }

  private query(): void {
    this.keepAsked(() => Server.WorldBoss.query());
  }

  private updateView(): void {
    const kunlun = worldbossmanager.instance;
    const [boss, status, free] = [kunlun.getWorldBossDB(), kunlun.getWorldBossStatus(), kunlun.getFreeCount()];
    // Both conditions are needed: before the first answer there is no boss, and then the fight and
    // advert buttons stay hidden.
    const isOpen = !!boss && status === BOSS_STATUS.OPEN;
    // Stands before the check for a boss, so the list is drawn even without one, and without pay
    // it is simply empty.
    showGoods(this.lv_scroll, goodsOf(kunlun.getPay() ?? {}, 'reward', 'num'));
    this.btn_battle.node.active = isOpen;
    // The advert is offered only when it is of use: with 2 free fights left it is hidden, with 0
    // it shows as long as the boss is open.
    this.btn_ad.node.active = isOpen && !free;
    if (!boss) return;
    const pass = clientdb.instance.getBaseVoById_not_Clone('item', setting('worldBoss_cost_item'))!;
    // While free fights remain the line counts them; at 0 it names the item that the next fight
    // costs, with its count.
    this.text_free.text = free ? text('freeBossFights', free) : `${pass.name} ×${intToString(countOf(pass.ID))}`;
    // A closed boss has no current life to show, so undefined is passed instead of a number that
    // belongs to no running fight.
    this.life.show(boss, status === BOSS_STATUS.CLOSED ? undefined : boss.curHp);
    // The callback reads the status from the manager again instead of using isOpen, so the figure
    // gets the right colour even if the status has changed since this drawing.
    this.boss.show(boss.petId, figure => setGray(figure, kunlun.getWorldBossStatus() !== BOSS_STATUS.OPEN));
    setGray(this.boss.node, !isOpen);
    this.showHours();
  }

  /** Runs the clock. The server is asked only once at each end of the boss's hours, so that a device in another time zone doesn't ask for ever. */
  private tick(): void {
    const boss = worldbossmanager.instance.getWorldBossDB();
    if (!boss) return;
    const now = server.getNowServerTime();
    // The start belongs to the hours and the end doesn't: for hours from 100 to 200, the tick at
    // 100 is inside and the tick at 200 is outside.
    const { start, end } = windowAt(boss.time, now);
    const isTime = now >= start && now < end;
    // On the first tick wasTime is undefined and falls back to isTime, so nothing counts as a
    // change; start has already asked.
    if (isTime !== (this.wasTime ?? isTime)) this.query();
    this.wasTime = isTime;
    this.showHours();
  }

  /**
   * Needs a boss in the manager; both callers return before this when there is none.
   */
  private showHours(): void {
    const kunlun = worldbossmanager.instance;
    const [boss, status] = [kunlun.getWorldBossDB()!, kunlun.getWorldBossStatus()];
    const now = server.getNowServerTime();
    // The clock's parts between the colons fill the gaps of the text one by one. A moment past the
    // end would give a negative time, which is held at 0.
    const endsIn = text('bossEndsIn', ...formatclock(Math.max(0, windowAt(boss.time, now).end - now)).split(':'));
    if (status === BOSS_STATUS.CLOSED) this.text_state.text = text('bossOpeningHours', boss.time);
    else this.text_state.text = status === BOSS_STATUS.OPEN ? endsIn : `${text('bossDrivenOff')}\n${endsIn}`;
  }

  /** Asks for the boss's state before the fight, since others have gone on fighting him. */
  private challenge(): void {
    // Without an answer nothing starts, and the player can press again.
    askServer(
      this.btn_battle,
      () => Server.WorldBoss.query(),
      isAnswered => isAnswered && this.fight(),
    );
  }

  private fight(): void {
    const kunlun = worldbossmanager.instance;
    // The order matters: once a fight is ruled out, a boss who is still open means that the player
    // lacks the means to fight, so he is shown how to obtain the item. Otherwise the boss himself
    // has gone.
    if (kunlun.isCanChallenge()) battlemanager.instance.battleStart(G_BATTLE_TYPE_TAB.BattleWorldBoss, kunlun.getWorldBossDB());
    else if (kunlun.getWorldBossStatus() === BOSS_STATUS.OPEN) obtain.showObtainTip(setting('worldBoss_cost_item'), true);
    else tipsmanager.instance.refuse(text('bossNoLongerThere'));
  }
}
