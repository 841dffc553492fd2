import type { DrawRecord } from '../../content/protocol/Recruit';
import type { Drop } from '../../content/records';
import type { Tunable } from '../../content/tables/control';
import { campDraw, cardDraw, friendDraw, type Prize, plainDraw, TEN_CARDS_GIVE } from '../../content/world/draws';
import { constants } from '../../src/rules/constants';
import { type Draw, drawPrice } from '../../src/rules/draws';
import { HOUR } from '../../src/rules/time';
import { chiDrawEvent } from '../events/chidraw';
import { type Goods, type Player, refuse, serverModule } from '../frame';
import { needLevel } from '../shared/allowances';
import { countOf, give, take } from '../shared/holdings';
import { chiDraw, drawForTickets, openBox, treasureDraw } from '../shared/itemdraws';
import { dayAt } from '../shared/spans';
import { setting } from '../shared/tables';
import { receive, roomFor } from '../shared/visitors';
import { vipLevel } from './Topup';

/** Seconds between two free draws of a Plain Card. */
const PLAIN_PAUSE = 4 * HOUR;
const CAMPS = 3;

/** Draws by card: what they cost, when one is free, the score that they bring. What they give stands in content/world/draws.ts. */
serverModule('Recruit', {
  fresh: () => ({ plainFreeAt: 0, cardFreeAt: 0, juniorFreeCount: 0, score: 0, itemCount: 0, treasureCount: 0 }),
  login: p => p.push.Recruit.onSetDrawDB(record(p)),
  // Sends the whole record each time: the client counts the waits for free draws from the last message.
  changed: p => p.push.Recruit.onUpdateDrawDB(record(p)),
  midnight(p) {
    Object.assign(p.my.Recruit, { juniorFreeCount: 0, plainFreeAt: 0, cardFreeAt: 0 });
  },
  ready: {
    mid: p => Object.assign(p.my.Recruit, { score: 62, itemCount: 12, treasureCount: 23 }),
    full: p => Object.assign(p.my.Recruit, { score: 240, itemCount: 25, treasureCount: 25 }),
  },
  requests: {
    drawJunior(p, ten) {
      const me = p.my.Recruit;
      mustBeOpen(p);
      if (!ten && me.juniorFreeCount < setting('draw_junior_free_time') && me.plainFreeAt <= p.now) {
        me.juniorFreeCount++;
        me.plainFreeAt = p.now + PLAIN_PAUSE;
      } else pay(p, 'junior', ten, 'draw_junior_item');
      p.push.Recruit.onDrawJunior({ dropData: draw(p, ten ? 10 : 1, plainDraw) });
    },
    drawMedium(p, ten) {
      const me = p.my.Recruit;
      mustBeOpen(p);
      if (!ten && me.cardFreeAt <= p.now) me.cardFreeAt = dayAt(p.now).end;
      else pay(p, 'medium', ten, 'draw_medium_diamond');
      me.score += ten ? 10 : 1;
      p.did(constants.T_PET_HIGH_CALL_CNT, ten ? 10 : 1);
      p.push.Recruit.onDrawMedium({ dropData: draw(p, ten ? TEN_CARDS_GIVE : 1, cardDraw) });
    },
    drawFriend(p, ten) {
      mustBeOpen(p);
      pay(p, 'friend', ten);
      p.push.Recruit.onDrawFriend({ dropData: draw(p, ten ? 10 : 1, friendDraw) });
    },
    drawSenior(p, ten, camp) {
      if (!isReached(p, 'draw_senior_open_level', 'draw_senior_open_vip_level')) refuse('insufficient_conditions');
      if (camp < 1 || camp > CAMPS) refuse('common_game_praram');
      pay(p, 'senior', ten);
      p.did(constants.T_PET_CAMP_CALL_CNT, ten ? 10 : 1);
      p.push.Recruit.onDrawSenior({ dropData: draw(p, ten ? 10 : 1, drawer => campDraw(camp, drawer)) });
    },
    drawItems(p, ten, activity) {
      chiDrawEvent(p, activity);
      p.push.Recruit.onDrawItems({ dropData: drawForTickets(p, chiDraw, ten > 0) });
    },
    drawItemsReward(p, activity) {
      chiDrawEvent(p, activity);
      p.push.Recruit.onDrawItemsReward({ dropData: openBox(p, chiDraw) });
    },
    drawTreasure: (p, ten) => p.push.Recruit.onDrawTreasure({ dropData: drawForTickets(p, treasureDraw, ten > 0) }),
    drawTreasureReward: p => p.push.Recruit.onDrawTreasureReward({ dropData: openBox(p, treasureDraw) }),
    /** Exchanges draw score for a fixed gift. */
    reward(p) {
      const price = setting('draw_reward_cost_score');
      if (!isReached(p, 'draw_reward_role_lv', 'draw_reward_vip_lv') || p.my.Recruit.score < price) refuse('insufficient_conditions');
      p.my.Recruit.score -= price;
      const gift: Goods = { [setting('draw_score_rewardId')]: setting('draw_score_rewardNum') };
      p.push.Recruit.onReward({ dropData: give(p, gift) });
    },
  },
});

/** The client's record, with the times of the free draws as seconds from now. */
function record(p: Player): DrawRecord {
  const { plainFreeAt, cardFreeAt, ...counts } = p.my.Recruit;
  return { ...counts, juniorFreeTime: Math.max(0, plainFreeAt - p.now), mediumFreeTime: Math.max(0, cardFreeAt - p.now) };
}

function mustBeOpen(p: Player): void {
  needLevel(p, 'open_lv_recruit', 'insufficient_conditions');
}
/** Whether the player has the level or the VIP level; either is enough. */
const isReached = (p: Player, level: Tunable, vip: Tunable): boolean => p.my.Player.level >= setting(level) || vipLevel(p) >= setting(vip);

function pay(p: Player, draw: Draw, ten: number, refusal?: string): void {
  const { itemId, need } = drawPrice(draw, !!ten, setting, item => countOf(p, item));
  take(p, { [itemId]: need }, refusal);
}

/** Rolls `times` prizes and gives them. Each is an entry of its own in the reward list. */
function draw(p: Player, times: number, roll: (drawer: { level: number; boxLevel: number; random: () => number }) => Prize): Drop[] {
  if (roomFor(p) < times) refuse('draw_pet_max');
  const drawer = { level: p.my.Player.level, boxLevel: p.my.PetBox.boxLevel, random: p.random };
  return Array.from({ length: times }, () => {
    const prize = roll(drawer);
    return 'kind' in prize ? { objectID: prize.kind.id, objectCount: 1, petID: receive(p, prize) } : give(p, { [prize.id]: prize.count })[0];
  });
}

declare module '../frame' {
  interface Save {
    /** When the next draw is free, in server seconds. */
    Recruit: Omit<DrawRecord, 'juniorFreeTime' | 'mediumFreeTime'> & { plainFreeAt: number; cardFreeAt: number };
  }
}
