import type { CardBox } from '../../content/protocol/PetBox';
import dingxiangpetunlock from '../../content/tables/dingxiangpetunlock';
import dingxiangunlock from '../../content/tables/dingxiangunlock';
import petbox from '../../content/tables/petbox';
import { ADVERT } from '../../src/rules/adverts';
import { boxMinutes } from '../../src/rules/cardbox';
import { constants } from '../../src/rules/constants';
import { sumOf } from '../../src/rules/effects';
import { MINUTE } from '../../src/rules/time';
import { type Player, refuse, serverModule } from '../frame';
import { needLevel } from '../shared/allowances';
import { freeRooms, receiveWhileAway } from '../shared/guestrooms';
import { AT_THE_DOOR, addHero, handOver, IN_A_GUEST_ROOM, IN_THE_HOUSE, ownHero, remember, removeHero } from '../shared/heroes';
import { countOf, give, take } from '../shared/holdings';
import { weekAt } from '../shared/spans';
import { rowOf, rowsOf, setting } from '../shared/tables';
import { cardsEach, giftsOf, hostOf, MEETING, nextVisitors } from '../shared/visitors';

const CARDS = setting('petbox_cost_item');
/** Seconds without a sign of the player after which he counts as having been away. */
const AWAY = 2 * MINUTE;

/** The Card Box: visitors who want to join, and the rooms where they wait. */
serverModule('PetBox', {
  // After Item, whose Calling Cards pay for visitors, and before Pet, whose login must include those who came while the player was away.
  order: -7,
  fresh: p => ({
    boxLevel: 1,
    progress: 0,
    levelTime: 0,
    drawCount: 0,
    upPets: {},
    useUpCount: 0,
    time: '',
    openState: 0,
    offlineData: { offlineTime: 0, currentReward: {}, totalReward: {}, costNum: 0 },
    seen: p.now,
  }),
  login(p) {
    stay(p);
    p.push.PetBox.onSetPetBoxDB(record(p));
  },
  changed(p, { seen: _, ...fields }) {
    if (Object.keys(fields).length) p.push.PetBox.onUpdatePetBoxDB(record(p));
  },
  /** The free changes of the invited kinds reset each Monday. */
  midnight(p) {
    const me = p.my.PetBox;
    const week = monday(p.now);
    if (me.time !== week) Object.assign(me, { time: week, useUpCount: 0 });
  },
  pulse: stay,
  /** The lesson of the Card Box comes at this level. What it asks for is in hand, also when somebody has travelled more than he has recruited. */
  deed(p, kind, _, level) {
    if (kind !== constants.T_OWER_LEVEL || level !== setting('open_lv_task')) return;
    const { needItem, boxExp } = rowOf(petbox, p.my.PetBox.boxLevel + 1)!;
    give(p, { [needItem]: Math.max(0, boxExp - countOf(p, needItem)) });
  },
  adverts: {
    [ADVERT.CARD_BOX_RUSH](p, { amount }) {
      if (p.my.PetBox.levelTime <= p.now) refuse('insufficient_conditions');
      hurryBox(p, amount);
    },
  },
  ready: {
    mid: p => Object.assign(p.my.PetBox, { boxLevel: 11, drawCount: 6_000, upPets: { 1: 10024 } }),
    full(p) {
      const box = { boxLevel: 39, drawCount: 190_000, progress: rowOf(petbox, 40)!.boxLvStage, upPets: { 1: 10077, 2: 10078 } };
      Object.assign(p.my.PetBox, box);
    },
  },
  requests: {
    recruit(p, count) {
      if (count < 1 || count > atOnce(p)) refuse('common_game_praram');
      // Who stands at the door is answered first. He may have come from a draw or shards while automatic recruiting was asking, so that is no mistake.
      const isSomebodyThere = Object.values(p.my.Pet.heroes).some(hero => hero.state === AT_THE_DOOR);
      if (isSomebodyThere) return p.push.PetBox.onRecruit({});
      take(p, { [CARDS]: count * cardsEach(p) });
      for (const hero of nextVisitors(p, count)) addHero(p, hero);
      p.push.PetBox.onRecruit({});
    },
    /** A visitor moves in. The hero whom he replaces goes to the door, where he can still be taken back. */
    accept(p, id, currentID) {
      const next = visitorOf(p, id);
      const host = hostOf(p, next.id);
      if (currentID ? ownHero(p, currentID).id !== next.id : host) refuse('common_game_praram');
      Object.assign(next, { state: IN_THE_HOUSE, source: 1 });
      if (currentID) {
        handOver(p, currentID, id);
        // source 0: the player himself decides about him, not automatic recruiting
        Object.assign(p.my.Pet.heroes[currentID], { state: AT_THE_DOOR, source: 0 });
      } else {
        remember(p, next.id);
        give(p, MEETING);
      }
      p.push.PetBox.onAccept({});
    },
    sell(p, id) {
      const gifts = giftsOf(p, visitorOf(p, id));
      removeHero(p, id);
      give(p, MEETING);
      p.push.PetBox.onSell({ dropData: give(p, gifts) });
    },
    savePetPack(p, id) {
      const hero = visitorOf(p, id);
      if (hero.state !== AT_THE_DOOR || freeRooms(p) < 1) refuse('pet_number_limit');
      hero.state = IN_A_GUEST_ROOM;
      p.push.PetBox.onSavePetPack({});
    },
    oneKeySell(p) {
      const guests = Object.entries(p.my.Pet.heroes).filter(([, hero]) => hero.state === IN_A_GUEST_ROOM);
      if (!guests.length) refuse('common_game_praram');
      const gifts = sumOf(...guests.flatMap(([, hero]) => [giftsOf(p, hero), MEETING]));
      for (const [id] of guests) removeHero(p, Number(id));
      p.push.PetBox.onOneKeySell({ dropData: give(p, gifts) });
    },

    upgrade(p) {
      const me = p.my.PetBox;
      const next = rowOf(petbox, me.boxLevel + 1) ?? refuse('insufficient_conditions');
      if (me.levelTime || me.progress >= next.boxLvStage) refuse('insufficient_conditions');
      take(p, { [next.needItem]: next.boxExp });
      me.progress++;
      p.push.PetBox.onUpgrade({});
    },
    /** Starts the upgrade of the Card Box. Asking again while it runs changes nothing. */
    advance(p) {
      const me = p.my.PetBox;
      const next = rowOf(petbox, me.boxLevel + 1);
      if (!next || me.progress < next.boxLvStage) refuse('insufficient_conditions');
      me.levelTime ||= p.now + MINUTE * boxMinutes(me.boxLevel);
      p.push.PetBox.onAdvance({});
    },
    advanceEnd(p) {
      const me = p.my.PetBox;
      if (!me.levelTime || p.now < me.levelTime) refuse('pet_box_time_not_reach');
      Object.assign(me, { boxLevel: me.boxLevel + 1, progress: 0, levelTime: 0 });
      p.push.PetBox.onAdvanceEnd({});
    },
    /** Spends Rush Slips on the upgrade, but no more than it needs. */
    advanceSpeed(p, count) {
      const me = p.my.PetBox;
      const useful = Math.min(count, Math.ceil((me.levelTime - p.now) / setting('petbox_time_down')));
      if (useful < 1) refuse('common_game_praram');
      take(p, { [setting('petbox_time_item')]: useful });
      hurryBox(p, useful * setting('petbox_time_down'));
      p.push.PetBox.onAdvanceSpeed({});
    },

    /** Invites a kind of hero on one place; kind 0 clears the place. */
    changeUpPets(p, place, kind) {
      const me = p.my.PetBox;
      const isOpen = me.boxLevel >= (rowOf(dingxiangunlock, place)?.unlockPetBoxLevel ?? Number.POSITIVE_INFINITY);
      const isKnown = !kind || rowsOf(dingxiangpetunlock).some(row => row.petID === kind && row.PetboxLevel <= me.boxLevel);
      const before = me.upPets[place] ?? 0;
      if (!isOpen || !isKnown || kind === before) refuse('common_game_praram');
      if (before) payChange(p);
      if (kind) me.upPets[place] = kind;
      else delete me.upPets[place];
      p.push.PetBox.onChangeUpPets({});
    },
    changeOfflineOpenStatus(p) {
      needLevel(p, 'lixian_Unlock_level', 'insufficient_conditions');
      p.my.PetBox.openState = 1 - p.my.PetBox.openState;
      p.push.PetBox.onChangeOfflineOpenStatus({});
    },
    getOfflineReward(p) {
      const { offlineData } = p.my.PetBox;
      const dropData = give(p, offlineData.totalReward);
      Object.assign(offlineData, { totalReward: {}, currentReward: {}, costNum: 0 });
      p.push.PetBox.onGetOfflineReward({ dropData });
    },
  },
});

const record = ({ my: { PetBox } }: Player): CardBox => {
  const { seen: _, ...box } = PetBox;
  return box;
};

/** Notes that the player is online. After an absence, receives the visitors who came meanwhile. */
function stay(p: Player): void {
  const me = p.my.PetBox;
  const away = p.now - me.seen;
  if (away >= 0 && away < MINUTE) return;
  me.seen = p.now;
  if (away < 0) me.levelTime = Math.min(me.levelTime, p.now + MINUTE * boxMinutes(me.boxLevel));
  if (away >= AWAY && me.openState) receiveWhileAway(p, Math.floor(away / MINUTE));
}

/** A visitor at the door or in a Guest Room, by server id; refuses any other. */
function visitorOf(p: Player, id: number) {
  const hero = Object.hasOwn(p.my.Pet.heroes, id) ? p.my.Pet.heroes[id] : undefined;
  return hero && hero.state !== IN_THE_HOUSE ? hero : refuse('pet_upgrade_target');
}

/** How many visitors the player may recruit at once. */
function atOnce({ my }: Player): number {
  const { boxLevel } = my.PetBox;
  return 1 + (['open_lv_petbox_doubleDraw', 'open_lv_petbox_tripleDraw'] as const).filter(name => boxLevel >= setting(name)).length;
}

/** Shortens the upgrade of the Card Box by `seconds`. */
function hurryBox(p: Player, seconds: number): void {
  p.my.PetBox.levelTime = Math.max(p.now, p.my.PetBox.levelTime - seconds);
}

function payChange(p: Player): void {
  const item = setting('dingxiang_exchange_cost_ID');
  if (++p.my.PetBox.useUpCount > setting('dingxiang_exchange_freetimes') && item) take(p, { [item]: setting('dingxiang_exchange_cost_num') });
}

/** The date of this week's Monday, as text. */
function monday(now: number): string {
  const day = new Date(1000 * weekAt(now).start);
  const two = (n: number) => String(n).padStart(2, '0');
  return `${day.getFullYear()}-${two(day.getMonth() + 1)}-${two(day.getDate())} 00:00:00`;
}

declare module '../frame' {
  interface Save {
    /** seen: when the player was last here, to the minute. */
    PetBox: CardBox & { seen: number };
  }
}
