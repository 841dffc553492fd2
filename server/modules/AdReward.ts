import type { AdProgress, AdUse } from '../../content/protocol/AdReward';
import adprogress from '../../content/tables/adprogress';
import adreward from '../../content/tables/adreward';
import { ADVERT, advertState } from '../../src/rules/adverts';
import { PRIVILEGE_PACK_ID } from '../../src/rules/constants';
import { sumBy } from '../../src/rules/maths';
import { type Advert, modules, type Player, refuse, serverModule } from '../frame';
import { give, goods } from '../shared/holdings';
import { holdsPack } from '../shared/privileges';
import { rowOf, rowsOf } from '../shared/tables';
import { asRecord, asWhole } from '../shared/values';

const itsGoods = (_: Player, advert: Advert) => advert.goods;

/** Adverts: who may claim one, how often and how soon, and the boxes for many in a day. What one gives, its feature says in `adverts`. */
serverModule('AdReward', {
  fresh: () => ({ uses: {}, boxes: [] }),
  login(p) {
    // the clock may have been set back
    for (const use of Object.values(p.my.AdReward.uses)) use.cd = Math.min(use.cd, p.now);
    p.push.AdReward.onSetAdRewardDB(uses(p));
    p.push.AdReward.onSetAdTimesRewardDB(progress(p));
  },
  changed(p) {
    p.push.AdReward.onUpdateAdRewardDB(uses(p));
    p.push.AdReward.onUpdateAdTimesRewardDB(progress(p));
  },
  midnight: p => Object.assign(p.my.AdReward, { uses: {}, boxes: [] }),
  adverts: { [ADVERT.SKY_GIFT]: itsGoods, [ADVERT.HALL_CARDS]: itsGoods, [ADVERT.HALL_COINS]: itsGoods, [ADVERT.HALL_RUSH_SLIPS]: itsGoods },
  requests: {
    useAdRewardById(p, adId, param) {
      const row = rowOf(adreward, adId) ?? refuse('common_game_praram');
      const grant = [...modules.values()].find(({ adverts }) => adverts?.[adId])?.adverts?.[adId] ?? refuse('common_func_disable');
      if (!holdsPack(p, PRIVILEGE_PACK_ID.NORMAL) || p.my.Player.level < (row.parm3[0] ?? 0)) refuse('insufficient_conditions');
      const use = useOf(p, adId);
      const { left, wait } = advertState(row, use, p.now);
      if (!left) refuse('advert_none_left');
      // the client's clock may be a second ahead
      if (wait > 1) refuse('operating_too_fast');
      p.my.AdReward.uses[adId] = { times: use.times + 1, cd: p.now };
      const gained = grant(p, { target: targetOf(param), amount: row.parm1[0], goods: goods(row.parm1, row.parm2) });
      p.push.AdReward.onUseAdRewardById({ adId, ...(gained && { dropData: give(p, gained) }) });
    },
    getAdTimesReward(p, id) {
      const box = rowOf(adprogress, id) ?? refuse('common_game_praram');
      const { list, adTimes } = progress(p);
      if (list.includes(id)) refuse('has_already_taken');
      if (adTimes < box.progress) refuse('insufficient_conditions');
      p.my.AdReward.boxes.push(id);
      p.push.AdReward.onGetAdTimesReward({ dropData: give(p, { [box.item1]: box.itemNum1 }) });
    },
  },
});

const useOf = (p: Player, id: number) => p.my.AdReward.uses[id] ?? { times: 0, cd: 0 };
/** Today's uses of all adverts, unused ones too, because the client replaces its list. */
const uses = (p: Player): AdUse[] => rowsOf(adreward).map(({ ID }) => ({ id: ID, ...useOf(p, ID) }));
const progress = (p: Player): AdProgress => ({ list: p.my.AdReward.boxes, adTimes: sumBy(uses(p), ({ times }) => times) });

/** Reads what the advert is used on: param1 of the claim, which comes as JSON text. */
function targetOf(param: string): number {
  let claim: unknown;
  try {
    claim = JSON.parse(param || '{}');
  } catch {
    refuse('common_game_praram');
  }
  return asWhole(asRecord(claim).param1 ?? 0);
}

declare module '../frame' {
  interface Save {
    /** Today's uses by advert, and the rows of adprogress that he has taken. */
    AdReward: { uses: Record<number, Omit<AdUse, 'id'>>; boxes: number[] };
  }
}
