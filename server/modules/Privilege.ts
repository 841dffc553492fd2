import type { PrivilegeState } from '../../content/protocol/Privilege';
import privilegepack from '../../content/tables/privilegepack';
import { PACK_STATUS, PRIVILEGE_DAYS } from '../../src/rules/privileges';
import { DAY } from '../../src/rules/time';
import { modules, type Player, refuse, serverModule } from '../frame';
import { dayOf } from '../shared/calendar';
import { give, goods } from '../shared/holdings';
import { holdsPack } from '../shared/privileges';
import { rowOf, rowsOf } from '../shared/tables';
import { sendDaily } from './AwardCenter';

const MONTH = PRIVILEGE_DAYS * DAY;
const LETTER_OF_FORGOTTEN_GIFT = 67;
const NOT_BOUGHT = { status: PACK_STATUS.NOT_BOUGHT, expireTime: 0, dailyReward: 0 };
const FOR_GOOD = { status: PACK_STATUS.FOR_GOOD, expireTime: 0 };
const timed = (p: Player, months: number) => ({ status: PACK_STATUS.TIMED, expireTime: p.now + months * MONTH });

/** Privilege packs: bought for a month or for good, some with a gift each day. What they change is for each module to ask, see shared/privileges.ts. */
serverModule('Privilege', {
  // Before every module that asks for a privilege.
  order: -9,
  fresh: () => ({}),
  login(p) {
    dropEnded(p);
    p.push.Privilege.onSetPrivilegeDB(states(p));
  },
  changed: (p, packs) => p.push.Privilege.onUpdatePrivilegeDB(states(p).filter(({ id }) => id in packs)),
  midnight(p, nights) {
    for (const [id, pack] of Object.entries(p.my.Privilege)) {
      // up to its last day, whose gift can still be claimed or goes out with the pack
      const daysOver = pack.status === PACK_STATUS.TIMED ? Math.max(0, dayOf(p.now) - dayOf(pack.expireTime - 1)) : 0;
      const days = nights - daysOver;
      if (days < 1) continue;
      sendForgotten(p, Number(id), days - pack.dailyReward);
      pack.dailyReward = 0;
    }
    dropEnded(p);
  },
  pulse: expire,
  sells(p, { topupID, actID, packageID }) {
    const row = actID ? undefined : rowOf(privilegepack, packageID);
    if (!row || ![row.costMonth, row.costForever].includes(topupID)) return undefined;
    if (p.my.Player.level < row.unlockLevel) refuse('insufficient_conditions');
    if (holdsPack(p, row.id)) refuse('topup_cannot_buy_anymore');
    dropEnded(p);
    p.my.Privilege[row.id] = { ...(topupID === row.costForever ? FOR_GOOD : timed(p, 1)), dailyReward: 0 };
    announce(p);
    return goods(row.reward1, row.rewardNum1);
  },
  ready: {
    // Today's gifts count as claimed, or his first midnight would mail them as forgotten.
    full(p) {
      for (const { id, costForever } of rowsOf(privilegepack)) p.my.Privilege[id] = { ...(costForever ? FOR_GOOD : timed(p, 12)), dailyReward: 1 };
    },
  },
  requests: {
    queryPrivilege(p) {
      expire(p);
      p.push.Privilege.onQueryPrivilege(states(p));
    },
    getDailyReward(p, id) {
      const gift = giftOf(id);
      if (!gift.length || !holdsPack(p, id)) refuse('insufficient_conditions');
      const pack = p.my.Privilege[id];
      if (pack.dailyReward) refuse('has_already_taken');
      pack.dailyReward = 1;
      p.push.Privilege.onGetDailyReward({ dropData: give(p, gift) });
    },
  },
});

/** The state of all packs, also those not bought: the client ignores updates of a pack that it doesn't know. */
const states = (p: Player): PrivilegeState[] => rowsOf(privilegepack).map(({ id }) => ({ id, ...(p.my.Privilege[id] ?? NOT_BOUGHT) }));

function giftOf(id: number): [id: number, count: number][] {
  const row = rowOf(privilegepack, id);
  return row ? goods(row.reward2, row.rewardNum2) : [];
}

const sendForgotten = (p: Player, id: number, days: number) => sendDaily(p, days, LETTER_OF_FORGOTTEN_GIFT, giftOf(id));

/** Removes the packs that have expired, so that they can be bought again, and sends the gifts of their last day. Returns whether there were any. */
function dropEnded(p: Player): boolean {
  const ended = Object.keys(p.my.Privilege)
    .map(Number)
    .filter(id => !holdsPack(p, id));
  for (const id of ended) {
    if (!p.my.Privilege[id].dailyReward) sendForgotten(p, id, 1);
    delete p.my.Privilege[id];
  }
  return ended.length > 0;
}

/** Removes expired packs during play and tells the modules; at login and midnight these send their records anyway. */
function expire(p: Player): void {
  if (dropEnded(p)) announce(p);
}

function announce(p: Player): void {
  for (const module of modules.values()) module.privilegesChanged?.(p);
}

declare module '../frame' {
  interface Save {
    /** The packs that he has, by id. */
    Privilege: Record<number, Omit<PrivilegeState, 'id'>>;
  }
}
