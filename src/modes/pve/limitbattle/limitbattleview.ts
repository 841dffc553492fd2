/*
 * Shows the raid's stages with the captain, rewards and first clearer of one of them, and starts
 * the fight for the next stage. Progress lives in limitbattlemanager; this class keeps only the
 * chosen stage, and updateView draws from the two. start draws what is already known and then
 * queries, and the first answer redraws and scrolls the list to the group that the player has
 * reached.
 */
import type { countdown } from '../../../activities/pieces/countdown';
import { battlemanager } from '../../../battle/battlemanager';
import { type Button, type Label, type Part, type Sprite, setGray } from '../../../engine';
import { audiomanager } from '../../../foundation/audiomanager';
import type { basetopview } from '../../../foundation/basetopview';
import { baseview } from '../../../foundation/baseview';
import { text } from '../../../foundation/clientdb';
import { NET_EVT } from '../../../foundation/eventdef';
import { tipsmanager } from '../../../foundation/tipsmanager';
import { Server } from '../../../net/csdefmanager';
import { askServer } from '../../../net/waiting';
import { G_BATTLE_TYPE_TAB } from '../../../rules/battle';
import { RAID_STAGES } from '../../../rules/challenges';
import { goodsOf } from '../../../rules/eventgoods';
import { SYS_VIEW_ENUM } from '../../../rules/systems';
import type { c_faceicon } from '../../../widgets/icons/c_faceicon';
import { showGoods } from '../../../widgets/icons/goods';
import { rewardcell } from '../../../widgets/icons/rewardcell';
import type { hvlistview } from '../../../widgets/lists/hvlistview';
import { nameOfKind } from '../pieces/screens';
import type { stand } from '../pieces/stand';
import { limitbattlemanager } from './limitbattlemanager';

/** Stages are revealed in groups of this size. */
const GROUP = 5;

/** The Timed Raid: its stages in a row, and the captain of the chosen one. */
export class limitbattleview extends baseview {
  node_top!: Part<basetopview>;
  text_time!: Part<countdown>;
  lv_stages!: Part<hvlistview>;
  boss!: Part<stand>;
  img_kill!: Part<Sprite>;
  text_stage!: Part<Label>;
  lv_reward!: Part<hvlistview>;
  head!: Part<c_faceicon>;
  text_name!: Part<Label>;
  text_nobody!: Part<Label>;
  btn_battle!: Part<Button>;

  /** The stage that the player has chosen; without one, the furthest is shown. */
  private chosen?: number;

  override start(): void {
    super.start();
    this.node_top.setHelpCfg(SYS_VIEW_ENUM.LIMIT_BATTLE);
    this.btn_battle.onClick(() => this.challenge());
    // Listens before keepAsked below sends the query, so that its answer finds the listener in
    // place.
    this.addEvt(NET_EVT.LIMITBATTLE_QUERY, this.onProgress);
    this.keepDrawn(this.updateView);
    this.scrollToFurthest();
    audiomanager.instance.playEffect('audio/ui/raid_drums');
    this.keepAsked(() => Server.LimitBattle.query());
  }

  /**
   * Once all stages are passed, getNextStage is one beyond the last, so the cap keeps the last
   * stage on show.
   */
  private get furthest(): number {
    return Math.min(RAID_STAGES, limitbattlemanager.instance.getNextStage());
  }

  /** The first answer tells how far the player has come. */
  private onProgress(): void {
    // challenge sends the same query; without this its answer would scroll the list away from
    // where the player left it.
    this.removeEvt(NET_EVT.LIMITBATTLE_QUERY);
    this.redraw();
    this.scrollToFurthest();
  }
  private scrollToFurthest(): void {
    // Goes to the first stage of the group: a furthest of 7 gives 5 * floor(6 / 5) = 5, the index
    // of stage 6. Without the - 1, stage 5 would already scroll to the next group.
    this.lv_stages.scrollToItem(GROUP * Math.floor((this.furthest - 1) / GROUP));
  }

  private select(stage: number): void {
    this.chosen = stage;
    this.redraw();
  }

  private updateView(): void {
    const raid = limitbattlemanager.instance;
    const next = raid.getNextStage();
    // Whole groups are listed: a furthest of 7 gives 5 * ceil(7 / 5) = 10 rows, so stages 8 to 10
    // can be looked at before they can be fought. Index 0 holds stage 1.
    const rows = Array.from({ length: GROUP * Math.ceil(this.furthest / GROUP) }, (_, i) => raid.getLimitBattleData(i + 1)!);
    // The cap keeps rows[stage - 1] within the list.
    const stage = Math.min(this.chosen ?? this.furthest, rows.length);
    this.text_time.until(raid.getTimes()[1]);
    this.lv_stages.show(rows, rewardcell, (cell, { id, petId5 }) => {
      cell.setData(petId5);
      cell.icon.setChecked(id === stage);
      cell.icon.enableIconClick(() => this.select(id));
      if (id < next) cell.icon.gray();
      else cell.icon.ungray();
    });

    const row = rows[stage - 1];
    const isBeaten = stage < next;
    this.boss.show(row.petId5, figure => setGray(figure, isBeaten));
    setGray(this.boss.node, isBeaten);
    this.img_kill.node.active = isBeaten;
    this.text_stage.text = `${text('stageToFight', stage)} · ${nameOfKind(row.petId5)}`;
    // Beaten stages and those further ahead are view only. After the last stage is beaten no
    // listed stage equals next, and the button stays hidden.
    this.btn_battle.node.active = stage === next;
    showGoods(this.lv_reward, goodsOf(row, 'reward', 'num'));

    const first = raid.getLimitBattleDB().passList[stage];
    this.head.node.active = !!first;
    this.text_nobody.node.active = !first;
    this.text_name.text = first?.name ?? '';
    if (first) this.head.setData(first.face);
  }

  /** Queries before the fight, because only the server knows the level that this raid is made for. */
  private challenge(): void {
    const raid = limitbattlemanager.instance;
    // The next stage is read again after the answer, so the fight follows the server's progress
    // and not the chosen stage. No fight starts when isAnswered is false or when no row is left
    // beyond the last stage.
    const fight = (isAnswered: boolean) => {
      const row = isAnswered && raid.getLimitBattleData(raid.getNextStage());
      if (row) battlemanager.instance.battleStart(G_BATTLE_TYPE_TAB.BattleLimitBattle, raid.getArmy(row));
    };
    if (raid.isOpen()) askServer(this.btn_battle, () => Server.LimitBattle.query(), fight);
    else tipsmanager.instance.refuse(text('eventOver'));
  }
}
