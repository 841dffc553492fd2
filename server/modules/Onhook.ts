import type { IdleRecord } from '../../content/protocol/Onhook';
import { constants } from '../../src/rules/constants';
import { total } from '../../src/rules/maths';
import { PRIVILEGE } from '../../src/rules/privileges';
import { HOUR } from '../../src/rules/time';
import { type Player, refuse, serverModule } from '../frame';
import { priceOf, vipOf } from '../shared/allowances';
import { give, take } from '../shared/holdings';
import { idleIncome } from '../shared/income';
import { privilegeOf } from '../shared/privileges';
import { setting } from '../shared/tables';

/** The shortest time that is paid at a login, in seconds. Less is paid with the next: nobody is told of a few coins after each reload. */
const LEAST = 600;
const QUICK_BATTLE = 901;
const BOXES = (['mapdataBox1_Time', 'mapdataBox2_Time', 'mapdataBox3_Time'] as const).map(name => setting(name));

/** Idling: income for the time away, three timed boxes a day for whoever stays, and quick battles. */
serverModule('Onhook', {
  fresh: p => ({ startTime: p.now, isBack: false, boxStart: p.now, boxStatus: 0, speedNum: 0, freeNum: 1 }),
  login(p) {
    p.my.Onhook.isBack = true;
    p.push.Onhook.onSyncHookDB(record(p));
  },
  midnight(p) {
    Object.assign(p.my.Onhook, { boxStart: p.now, boxStatus: 0, speedNum: 0, freeNum: 1 });
    if (p.online) p.push.Onhook.onSyncHookDB(record(p));
  },
  pulse(p) {
    const me = p.my.Onhook;
    const idle = p.now - me.startTime;
    // the clock was set back
    if (idle < 0) me.startTime = p.now;
    if ((me.isBack && idle >= LEAST) || idle >= HOUR * vipOf(p).mapdataOutTime) payIdleTime(p);
    if (me.isBack) me.isBack = false;
    openBox(p);
  },
  privilegesChanged: p => p.push.Onhook.onSyncHookDB(record(p)),
  requests: {
    speedAward(p) {
      const me = p.my.Onhook;
      if (freeBattles(p)) me.freeNum--;
      else {
        if (me.speedNum >= vipOf(p).mapdataBuyTimes) refuse('insufficient_conditions');
        take(p, { [constants.ITEM_DIAMOND]: priceOf(QUICK_BATTLE, ++me.speedNum) });
      }
      p.did(constants.T_QUICKBATTLE_CNT);
      const dropData = give(p, idleIncome(p, setting('mapdata_reward_time3')));
      p.push.Onhook.onSpeedAward({ speedNum: me.speedNum, freeNum: freeBattles(p), dropData });
    },
  },
});

const record = (p: Player): IdleRecord => {
  const { startTime, boxStart, boxStatus, speedNum } = p.my.Onhook;
  return { syncTime: p.now, startTime, boxTime: p.now - boxStart, boxStatus, speedNum, freeNum: freeBattles(p) };
};
/** The free quick battles left today. Using those of a privilege takes the saved count below zero. */
const freeBattles = (p: Player): number => Math.max(0, p.my.Onhook.freeNum + privilegeOf(p, PRIVILEGE.QUICK_BATTLES));

/** Pays for the time since the last payment, up to the hours that the player's Prestige allows. */
function payIdleTime(p: Player): void {
  const me = p.my.Onhook;
  const seconds = Math.min(p.now - me.startTime, HOUR * vipOf(p).mapdataOutTime);
  me.startTime = p.now;
  p.push.Onhook.onHookAward({ syncTime: p.now, startTime: p.now, dropData: give(p, idleIncome(p, seconds / 60)) });
}

/** Opens the next timed box, which pays the idle income of its waiting time once more. */
function openBox(p: Player): void {
  const me = p.my.Onhook;
  const wait = BOXES[me.boxStatus];
  const due = total(BOXES.slice(0, me.boxStatus + 1));
  if (!wait || p.now - me.boxStart < due) return;
  me.boxStatus++;
  p.push.Onhook.onBoxAward({ boxTime: p.now - me.boxStart, boxStatus: me.boxStatus, dropData: give(p, idleIncome(p, wait / 60)) });
}

declare module '../frame' {
  interface Save {
    /** The times are in server seconds. isBack: he has just logged in and is paid for the time away. */
    Onhook: { startTime: number; isBack: boolean; boxStart: number; boxStatus: number; speedNum: number; freeNum: number };
  }
}
