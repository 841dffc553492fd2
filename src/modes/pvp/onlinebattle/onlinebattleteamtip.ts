import type { Button, Part } from '../../../engine';
import { basetip } from '../../../foundation/basetip';
import { NET_EVT, TEAM_MSG, UI_EVT } from '../../../foundation/eventdef';
import { emit } from '../../../foundation/eventmanager';
import { tipsmanager } from '../../../foundation/tipsmanager';
import { exchangeable } from '../../../heroes/lineups/dragging';
import type { TeamActions } from '../../../heroes/lineups/pieces/setformationcell';
import { petmanager } from '../../../heroes/petmanager';
import { Server } from '../../../net/csdefmanager';
import { askServer } from '../../../net/waiting';
import { firstLineUp } from '../../../rules/contests';
import { slotsOf, teamOf } from '../../../rules/lineups';
import { SYS_VIEW_ENUM } from '../../../rules/systems';
import { exchangeHeroes, onlinebattlemanager } from './onlinebattlemanager';
import { isShut, type onlinebattleteamcell, tellLock } from './onlinebattleteamcell';

/** The three teams of the Grand Meet: drag heroes from slot to slot, swap whole teams, open a team's editors. Closing saves. */
export class onlinebattleteamtip extends basetip implements TeamActions {
  team!: Part<onlinebattleteamcell[]>;
  btn_close!: Part<Button>;

  protected override _isCanTouchMask = false;
  /** The first team chosen for a swap; 0: none. */
  private chosen = 0;
  wasDrag = (): boolean => false;

  override onLoad(): void {
    super.onLoad();
    this.addEvt([TEAM_MSG.PETADDTOTEAM, UI_EVT.OB_UPDATE_FORMATION], this.redraw);
    this.addEvt(NET_EVT.OB_JUST_FORMATION, () => this.hide());
    this.btn_close.onClick(() => this.save());
  }

  override start(): void {
    super.start();
    const icons = this.team.flatMap(row => row.icons.map(({ node }) => node));
    this.wasDrag = exchangeable(icons, {
      canDrag: i => !isShut(i + 1),
      over: from => this.raise(from + 1),
      drop: (from, target) => this.drop(from + 1, target + 1),
    });
    this.makeFirst();
    this.keepDrawn(this.updateView);
  }

  /** Whoever has no teams yet begins with the heroes of his team. */
  private makeFirst(): void {
    const lineUp = onlinebattlemanager.instance.getFormationDB();
    if (!Object.keys(lineUp).length) Object.assign(lineUp, firstLineUp(petmanager.instance.getTeamPetList().map(hero => hero.getID())));
  }

  /** Whoever leaves without saving fights with the teams that the server has. */
  override onDestroy(): void {
    super.onDestroy();
    onlinebattlemanager.instance.revertFormation();
  }

  override hideOver(): void {
    emit(UI_EVT.OB_UPDATE_POWER);
  }

  private updateView(): void {
    this.team.forEach((row, i) => {
      row.setData(this, i + 1, this.chosen);
    });
  }

  /** Brings a slot's row to the front, so that a dragged hero is drawn above all teams. */
  private raise(slot: number): void {
    const row = this.team[teamOf(slot) - 1]?.node;
    row?.parent?.addChild(row);
  }

  private drop(from: number, target: number): void {
    if (isShut(target)) {
      tellLock(target);
      return;
    }
    exchangeHeroes(onlinebattlemanager.instance.getFormationDB(), from, target);
    this.redraw();
  }

  /** The first call chooses a team; the second swaps it with another. */
  swapTeam(team: number): void {
    const meet = onlinebattlemanager.instance;
    const others = slotsOf(team);
    if (this.chosen) for (const [i, slot] of slotsOf(this.chosen).entries()) meet.changePetTeamDB(meet.getFormationDB(), slot, others[i]);
    this.chosen = this.chosen ? 0 : team;
    this.redraw();
  }

  editTeam(team: number): void {
    tipsmanager.instance.showSetTeamInfoTip(onlinebattlemanager.instance.getFormationDB(), { index: team }, SYS_VIEW_ENUM.ARENA_ONLINE);
  }
  editPlaces(team: number): void {
    tipsmanager.instance.showFormationTip({ index: team, formationDB: onlinebattlemanager.instance.getFormationDB(), sysID: SYS_VIEW_ENUM.ARENA_ONLINE });
  }

  /** Saves the line-up. A refused one is reverted, or the pop-up could never be closed; after a lost connection the player closes it once more. */
  private save(): void {
    let isLost = false;
    this.addEvt(UI_EVT.DATA_RENEWED, () => (isLost = true));
    askServer(
      this.btn_close,
      () => {
        Server.OnlineBattle.justFormation(onlinebattlemanager.instance.getFormationDB());
        Server.OnlineBattle.query();
      },
      isAnswered => {
        this.removeEvt(UI_EVT.DATA_RENEWED);
        if (isAnswered || isLost) return;
        onlinebattlemanager.instance.revertFormation();
        this.makeFirst();
        this.redraw();
      },
    );
  }
}
