/*
 * Offers one chance encounter at a time from a count of waiting ones. The requests first go
 * through meet, which brings the count up to date and refuses when none waits; reward and skip
 * then call part, which uses one up and draws the next.
 */
import type { MysteryRecord } from '../../content/protocol/Mystery';
import activitymystery from '../../content/tables/activitymystery';
import { constants } from '../../src/rules/constants';
import { ENCOUNTER_KIND, ENCOUNTERS, encountersAt } from '../../src/rules/pacing';
import { type Player, refuse, serverModule } from '../frame';
import { give, take } from '../shared/holdings';
import { notAfter } from '../shared/spans';
import { rowOf, rowsOf } from '../shared/tables';

/** Chance encounters: one more waits every two hours. */
serverModule('Mystery', {
  fresh: p => ({ number: 0, refreshTime: p.now, eventID: anyone(p) }),
  login: p => p.push.Mystery.onSetMysteryDB(p.my.Mystery),
  changed: (p, fields) => p.push.Mystery.onUpdateMysteryDB(fields),
  clockSet: p => notAfter(p.now, p.my.Mystery, 'refreshTime'),
  ready: {
    mid: p => void (p.my.Mystery.number = 3),
    full: p => void (p.my.Mystery.number = ENCOUNTERS.most),
  },
  requests: {
    query(p) {
      meet(p);
      p.push.Mystery.onQuery({});
    },
    reward(p, eventID) {
      // These values belong to the current encounter and must be read before part draws another.
      const { eventType, discountedPrice, rewardItem, rewardNum } = meet(p);
      // Refuses a claim for an encounter that is no longer the current one.
      if (eventID !== p.my.Mystery.eventID) refuse('insufficient_conditions');
      if (eventType !== ENCOUNTER_KIND.GIFT) take(p, { [constants.ITEM_DIAMOND]: discountedPrice });
      part(p);
      p.push.Mystery.onReward({ dropData: give(p, { [rewardItem]: rewardNum }) });
    },
    skip(p) {
      if (meet(p).eventType === ENCOUNTER_KIND.GIFT) refuse('mysteryevent_cannotskip');
      part(p);
      p.push.Mystery.onSkip({});
    },
  },
});

/**
 * Counts from 1, so the table's ids must run without gaps: a roll of 0.5 over 40 rows gives 21.
 */
const anyone = (p: Player): number => 1 + Math.floor(p.random() * rowsOf(activitymystery).length);

/** Adds the encounters that have come since the last call, and returns the one that is next. */
function meet(p: Player) {
  const me = p.my.Mystery;
  // The count is updated before the check below, which may still find it at zero.
  Object.assign(me, encountersAt(me, p.now));
  const row = rowOf(activitymystery, me.eventID);
  if (!me.number || !row) refuse('insufficient_conditions');
  return row;
}
function part(p: Player): void {
  p.my.Mystery.number--;
  p.my.Mystery.eventID = anyone(p);
}

declare module '../frame' {
  interface Save {
    Mystery: MysteryRecord;
  }
}
