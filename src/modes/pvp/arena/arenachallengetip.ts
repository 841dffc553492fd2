/*
 * Lists the Arena's opponents and turns a choice into a battle or a sweep. The course of asking
 * and drawing lies in opponentstip; this class supplies the Arena's requests, its allowance and
 * its rows. A choice passes through the allowance, the opponent's details and the saved standing
 * before anything is fought.
 */
import type { RoleDetail } from '../../../../content/protocol/Player';
import { battlemanager } from '../../../battle/battlemanager';
import { text } from '../../../foundation/clientdb';
import { NET_EVT } from '../../../foundation/eventdef';
import { tipsmanager } from '../../../foundation/tipsmanager';
import { petmanager } from '../../../heroes/petmanager';
import { Server } from '../../../net/csdefmanager';
import { askForGoods } from '../../../net/reports';
import { G_BATTLE_TYPE_TAB } from '../../../rules/battle';
import { constants } from '../../../rules/constants';
import { arenaplayer } from '../arenaplayer';
import { askDetail } from '../askdetail';
import { opponentstip } from '../opponentstip';
import { type Allowance, mayFight } from '../passes';
import { arenaplayercell } from '../pieces/arenaplayercell';
import { sweep } from './arenabattle';
import { arenamanager } from './arenamanager';

/** An opponent whose profile opens together with the screen. */
export interface PreselectedOpponent {
  data: RoleDetail;
}

/** The opponents around the player's rank: those above are fought, those below swept. */
export class arenachallengetip extends opponentstip {
  private _opponent?: PreselectedOpponent;

  /**
   * Read anew at each use, because the number of free battles changes with every answer stored in
   * the manager.
   */
  protected get allowance(): Allowance {
    return { free: arenamanager.instance.getFreeBattle(), pass: constants.ITEM_ARENA };
  }

  override onLoad(): void {
    super.onLoad();
    this.addEvt(NET_EVT.ARENA_GET_ARENA_DATA, this.introduce);
  }

  override receive(opponent?: PreselectedOpponent): void {
    this._opponent = opponent;
  }

  protected askForOpponents(): void {
    Server.Arena.getArenaData();
  }
  protected askForOthers(): void {
    Server.Arena.refresh();
  }

  private introduce(): void {
    if (this._opponent?.data) tipsmanager.instance.showOpponentInfo(this._opponent.data);
    // Forgotten after the first answer, so that asking for the opponents again doesn't reopen his
    // profile.
    this._opponent = undefined;
  }

  protected showOpponents(): void {
    this.lv_opponent.show(arenamanager.instance.getArenaPlayers(), arenaplayercell, (cell, who) => {
      cell.setData(who);
      // The player's own row shows his power; the others get the cost and the button that
      // challenges them.
      if (who.isPlayer) cell.setFight(petmanager.instance.getTeamFightPoint(true));
      else cell.setCost(this.allowance, () => this.challenge(who));
    });
  }

  private challenge({ _userid, _challengeType }: arenaplayer): void {
    // Checked before the server is asked, so a player without free battles or passes is refused at
    // once.
    if (!mayFight(this.allowance)) {
      tipsmanager.instance.refuse(text('noArenaBattlesLeft'));
      return;
    }
    askDetail(this, 'team', _userid, detail => {
      // Saves the present standing as the old one. It must happen before the fight or sweep, since
      // arenawintip measures the rise against it.
      arenamanager.instance.setCurOpponent(_userid);
      // The kind was set from the ranks: for a player at 10, an opponent at 12 is swept and one at
      // 8 is fought. For an unranked player nobody counts as below, so all are fought.
      if (_challengeType === arenaplayer.ArenaLoser) askForGoods(this, () => sweep(detail));
      else battlemanager.instance.battleStart(G_BATTLE_TYPE_TAB.BattleArena, detail);
    });
  }
}
