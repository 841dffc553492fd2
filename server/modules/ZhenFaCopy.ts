import type { PeakState } from '../../content/protocol/ZhenFaCopy';
import type { ById } from '../../content/records';
import zhenfamap from '../../content/tables/zhenfamap';
import zhenfamapdata from '../../content/tables/zhenfamapdata';
import { DIFFICULTIES } from '../../content/world/peaks';
import { ADVERT } from '../../src/rules/adverts';
import { G_BATTLE_TYPE_TAB } from '../../src/rules/battle';
import { peakRewards, raised } from '../../src/rules/peaks';
import { closesIn } from '../../src/rules/time';
import { type Player, refuse, serverModule } from '../frame';
import { boughtLeft, needLevel, payIngots, vipOf } from '../shared/allowances';
import { dropFight, endFight, type Try, useTry } from '../shared/fights';
import { give } from '../shared/holdings';
import { rowOf, rowsOf, setting } from '../shared/tables';
import { asId } from '../shared/values';
import { standsAChance } from '../shared/victories';

const { BattleZhenFaCopy } = G_BATTLE_TYPE_TAB;

/** The Five Peaks, which pay for Formations. Wins and sweeps share a peak's attempts of the day. */
serverModule('ZhenFaCopy', {
  fresh: () => ({}),
  login: p => p.push.ZhenFaCopy.onSetCopyDB(p.my.ZhenFaCopy),
  changed: (p, peaks) => p.push.ZhenFaCopy.onUpdateCopyDB(peaks as ById<PeakState>),
  midnight(p) {
    for (const { id } of rowsOf(zhenfamap)) reach(p, id, p.my.ZhenFaCopy[id]?.stageID ?? 0, boughtAt(p, id));
  },
  adverts: {
    [ADVERT.PEAK_SWEEP]: (p, { target }) => stageAt(p, target, openPeak(p, target).stageID).rewards,
  },
  ready: {
    mid: p => rowsOf(zhenfamap).forEach(({ id }) => void reach(p, id, 1)),
    full: p => rowsOf(zhenfamap).forEach(({ id }) => void reach(p, id, DIFFICULTIES + id - 2)),
  },
  fights: {
    [BattleZhenFaCopy](p, { peak }): Try | undefined {
      if (!peak) return undefined;
      const { challenges } = attemptAt(p, asId(peak));
      // a bought one is still there after midnight, and is used up then, too
      return { place: asId(peak), price: challenges > boughtAt(p, asId(peak)) ? {} : undefined };
    },
  },
  requests: {
    query: p => p.push.ZhenFaCopy.onQuery({}),
    challenge(p, _power, _checkList, _attributes, mapID, difficulty) {
      const begun = endFight<Try>(p, BattleZhenFaCopy);
      const peak = attemptAt(p, mapID, begun?.at);
      if (difficulty !== peak.stageID + 1) refuse('insufficient_conditions');
      const { power, rewards } = stageAt(p, mapID, difficulty);
      if (!standsAChance(p, power)) return p.push.ZhenFaCopy.onChallenge({ battleResult: 0 });
      useTry(p, begun, () => peak.challenges--, mapID);
      peak.stageID++;
      p.push.ZhenFaCopy.onChallenge({ battleResult: 1, dropData: give(p, rewards) });
    },
    sweeps(p, mapID, difficulty) {
      const peak = attemptAt(p, mapID);
      if (difficulty > peak.stageID) refuse('insufficient_conditions');
      // a fight under way had this try, too
      dropFight(p, BattleZhenFaCopy);
      peak.challenges--;
      p.push.ZhenFaCopy.onSweeps({ dropData: give(p, stageAt(p, mapID, difficulty).rewards) });
    },
    buySweepsCount(p, mapID) {
      const peak = openPeak(p, mapID);
      if (peak.buyNum >= vipOf(p).zhenfaMapdataBuyTimes) refuse('peak_bought_out');
      payIngots(p, setting('zhenfa_mapdata_buy_cost'));
      peak.buyNum++;
      peak.challenges++;
      p.push.ZhenFaCopy.onBuySweepsCount({});
    },
  },
});

/** Sets a peak as cleared up to `stageID`, with all of a day's attempts left and those that he has `kept`. */
function reach(p: Player, copyID: number, stageID: number, kept = 0): void {
  p.my.ZhenFaCopy[copyID] = { copyID, stageID, challenges: vipOf(p).zhenfaMapdataTimes + kept, kept, buyNum: 0 };
}

function boughtAt(p: Player, id: number): number {
  const { challenges = 0, kept = 0, buyNum = 0 } = p.my.ZhenFaCopy[id] ?? {};
  return boughtLeft(challenges, vipOf(p).zhenfaMapdataTimes, kept + buyNum);
}

/** The player's state of a peak. Refuses one that is closed at this time. */
function openPeak(p: Player, mapID: number, time = p.now): PeakState {
  needLevel(p, 'open_lv_zhenfa_mapdata');
  const { weekday } = rowOf(zhenfamap, mapID) ?? refuse('common_game_praram');
  return closesIn(weekday, time) > 0 ? p.my.ZhenFaCopy[mapID] : refuse('daily_copy_open_time');
}

function attemptAt(p: Player, mapID: number, time?: number): PeakState {
  const peak = openPeak(p, mapID, time);
  return peak.challenges > 0 ? peak : refuse('peak_no_attempts');
}

/** How strong the lord is at a difficulty, of the table or beyond it, and what he pays. */
function stageAt(p: Player, mapID: number, difficulty: number) {
  const beyond = difficulty - DIFFICULTIES;
  const row = rowOf(zhenfamapdata, 100 * mapID + Math.min(difficulty, DIFFICULTIES));
  if (!row || beyond > setting('zhenfaMapdata_difficulty_max')) refuse('insufficient_conditions');
  if (p.my.Player.level < row.needLevel) refuse('role_common_level');
  return {
    power: raised(row.power, beyond, setting('zhenfaMapdata_attr_increase')),
    rewards: peakRewards(row, beyond, setting('zhenfaMapdata_reward_increase')),
  };
}

declare module '../frame' {
  interface Save {
    /** kept: the attempts left that were bought before today. */
    ZhenFaCopy: ById<PeakState & { kept?: number }>;
  }
}
