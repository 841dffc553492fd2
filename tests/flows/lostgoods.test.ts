// What a player buys, opens or is given survives every loss of the line: it is paid once, and he sees what it has brought. Fights: brokenline.test.ts.
import { expect, test } from 'vitest';
import { EVENT_ID } from '../../content/events/calendar';
import { ORES } from '../../content/world/mine';
import { sendMail } from '../../server/modules/AwardCenter';
import { AT_THE_DOOR, addHero, newHero, removeHero, teamOf } from '../../server/shared/heroes';
import { ADVERT } from '../../src/rules/adverts';
import { constants } from '../../src/rules/constants';
import { play, shared } from '../driver';
import { type Deed, suffer } from '../support/brokenline';
import { tapAll } from '../support/gestures';
import { closeNews } from '../support/results';

const CHEST = 'item_46001';

/** What brings goods, on the account mid unless it says another. */
const GOODS: Record<string, Omit<Deed, 'isSeen'> & { who?: 'full' }> = {
  'a sweep': {
    request: 'DailyCopy.reward',
    // The deed is gone through three times on one account, so the record is emptied to leave the
    // sweep open; `void` drops the value of the assignment.
    ready: p => void (p.my.DailyCopy.dc_record = {}),
    does(me) {
      me.open('DAILY_COPY');
      me.tap('btn_sweep');
    },
  },
  'a purchase': {
    request: 'Shop.buy',
    does(me) {
      me.open('SHOP');
      tapAll(me, 'goods_10102/btn_buy', 'buyshoptip/btn_buy');
    },
  },
  'a top-up': {
    request: 'Topup.queryOrderID',
    ready: p => void (p.my.Item[constants.ITEM_VOUCHER] = 0),
    does(me) {
      me.open('RECHARGE');
      tapAll(me, 'btn_buy');
    },
  },
  "one of the Pedlar's offers": {
    who: 'full',
    request: 'Topup.queryOrderID',
    ready(p) {
      p.my.Item[constants.ITEM_VOUCHER] = 0;
      const { made } = p.my.ActivityDaily.runs[EVENT_ID.THE_PEDLAR].state as { made: Record<string, object> };
      // Brings all offers already made into the same state, so it doesn't matter which of them the
      // button belongs to.
      for (const offer of Object.values(made)) Object.assign(offer, { num: 1, time: p.now });
    },
    does(me) {
      me.client.hands.openEvent(EVENT_ID.THE_PEDLAR);
      tapAll(me, 'btn_way');
    },
  },
  'a letter': {
    request: 'AwardCenter.takeAward',
    // Taking a letter uses it up, so a fresh one with 100 diamonds is sent.
    ready: p => void sendMail(p, 6, { [constants.ITEM_DIAMOND]: 100 }),
    does(me) {
      me.open('AWARD_CENTER');
      tapAll(me, 'lv_mail/awardcentercell/text_title', 'btn_take');
    },
  },
  'a chest': {
    request: 'Item.openBox',
    does(me) {
      me.open('BAG');
      for (let drags = 0; drags < 20 && !me.sees(CHEST); drags++) {
        me.drag('lv_content', 0, 150);
        me.seconds(2);
      }
      tapAll(me, CHEST, 'btn_use');
    },
  },
  'a smelted ore': {
    who: 'full',
    request: 'Dig.complSmelt',
    // An end time of now means that the ore is done at once. The furnace has the number 1 because
    // the tap goes to `smelter_1`.
    ready: p => void (p.my.Dig.furnaces = [{ furnaceID: 1, materialID: ORES[0].id, endTime: p.now }]),
    does(me) {
      me.open('MINING_MAIN_VIEW');
      me.tap('smelter_1');
    },
  },
  'a gift from the sky': {
    who: 'full',
    request: 'AdReward.useAdRewardById',
    ready: p => void delete p.my.AdReward.uses[ADVERT.SKY_GIFT],
    does(me) {
      me.open('prefab/onhook/adrewardtip');
      me.tap('btn_claim');
    },
  },
  'a Keepsake that the newcomer cannot wear': {
    request: 'PetBox.accept',
    ready(p) {
      const [[id, host]] = teamOf(p);
      // Clears away whoever else waits at the door, so that the one added below is the only one to
      // be compared. `Object.entries` has made its list beforehand, so removing heroes doesn't
      // disturb the loop.
      for (const [key, { state }] of Object.entries(p.my.Pet.heroes)) if (state === AT_THE_DOOR) removeHero(p, Number(key));
      host.awake = 14;
      p.my.SpecialEquip[id] = { grade: 0, quality: 0, star: 3 };
      // The one at the door has the same id as the host, the first of the team, whose `awake` and
      // special gear were set just above.
      addHero(p, { ...newHero(p, host.id, 4), state: AT_THE_DOOR, source: 1 });
    },
    does(me) {
      me.open('ONHOOK');
      // the chest of the idle gains may be due by now
      for (let tries = 0; tries < 9 && !me.sees('petcontrasttip'); tries++) {
        // Closes whatever lies on top and looks again after a second, nine times at most, until
        // the comparison shows.
        closeNews(me);
        me.seconds(1);
      }
      me.tap('btn_save');
    },
  },
  'a wiped pane': {
    who: 'full',
    request: 'ActivityDaily.draw_Tp121',
    does(me) {
      me.client.hands.openEvent(EVENT_ID.WIPE_THE_PANE);
      tapAll(me, 'btn_one/btn_draw');
    },
  },
  'a turned card': {
    who: 'full',
    request: 'Flop.flop',
    does(me) {
      me.client.hands.openEvent(EVENT_ID.CARDS_UPSTAIRS);
      tapAll(me, 'floor_4/btn_back');
    },
  },
  'a visit to the Tea House': {
    who: 'full',
    request: 'ActivityDaily.gameCircles',
    ready: p => Object.assign(p.my.ActivityDaily.runs[EVENT_ID.TEA_HOUSE].state as object, { dailyRewardCount: 0 }),
    does(me) {
      me.client.hands.openEvent(EVENT_ID.TEA_HOUSE);
      tapAll(me, 'btn_way');
    },
  },
};
/** Where the goods are seen. */
const GAINS = ['getrewardtip', 'tip_mining_smeltcomplete', 'activityrewardtip121'];

const customers = { mid: shared(() => play('mid', 'en')), full: shared(() => play('full', 'en')) };

test.each(Object.entries(GOODS))(
  '%s whose answer is lost is paid once and shows what it has brought; one that never came can be done again',
  async (_, action) => {
    const me = await customers[action.who ?? 'mid']();
    me.open('MAIN');
    // `me.sees` is handed over without its object, so it has to work without `this`. One of the
    // three pop-ups is enough.
    const deed: Deed = { ...action, isSeen: () => GAINS.some(me.sees) };
    // A request that never arrived must count nothing and show nothing. It comes first, so the
    // rounds below also prove that the deed can still be done after it.
    expect(suffer(me, deed, ['request', 'closed'], 10)).toEqual({ counted: 0, isSeen: false });
    for (const how of ['reloaded', 'silent'] as const) {
      me.open('MAIN');
      // The deed went through and only its answer was lost: it has to count once, not twice, and
      // still show its goods. `how` stands on both sides so that a failure names the kind of loss.
      expect([how, suffer(me, deed, ['answer', how], 60)]).toEqual([how, { counted: 1, isSeen: true }]);
      me.seconds(1);
      // A pop-up left open would be taken by `isSeen` for the goods of the next round.
      closeNews(me);
    }
  },
);
