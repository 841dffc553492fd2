import type { PrivilegeState } from '../../content/protocol/Privilege';
import privilegepack from '../../content/tables/privilegepack';
import { PACK_STATUS } from '../../src/rules/privileges';
import { DAY } from '../../src/rules/time';
import { modules, type Player, refuse, serverModule } from '../frame';
import { give, goods } from '../shared/holdings';
import { holdsPack } from '../shared/privileges';
import { rowOf, rowsOf } from '../shared/tables';
import { sendMail } from './AwardCenter';

const MONTH = 30 * DAY;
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
  midnight(p) {
    for (const [id, pack] of Object.entries(p.my.Privilege)) {
      const gift = giftOf(Number(id));
      if (gift.length && !pack.dailyReward) sendMail(p, LETTER_OF_FORGOTTEN_GIFT, Object.fromEntries(gift));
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

/** Removes the packs that have expired, so that they can be bought again. Returns whether there were any. */
function dropEnded(p: Player): boolean {
  const ended = Object.keys(p.my.Privilege).filter(id => !holdsPack(p, Number(id)));
  for (const id of ended) delete p.my.Privilege[Number(id)];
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
