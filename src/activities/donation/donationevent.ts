// A donation as its pages and its red point read it.
import type { DonationRow } from '../../../content/events/donation';
import type { FestivalState } from '../../../content/protocol/ActivitySpringFestival';
import type { ById } from '../../../content/records';
import { goodsOf } from '../../rules/eventgoods';
import type { activitydata } from '../activitydata';
import { activitymamanager } from '../activitymamanager';
import { boxRows, type ScoreBox } from '../fair/scorerows';

export type DonationEvent = activitydata<object, object, DonationRow>;

/** A kind of item that can be given. */
export interface DonationItem {
  item: number;
  /** How much one item counts. */
  step: number;
  /** Roadwork only: donating `goal` items earns the item `reward`; `given` is the count so far. */
  goal: number;
  reward: number;
  given: number;
}

const KINDS = [1, 2, 3, 4];
const festivals = () => activitymamanager.instance.getValue<ById<FestivalState>>('Festival') ?? {};

export const keepFestival = (record: FestivalState): void => activitymamanager.instance.setValue('Festival', { ...festivals(), [record.actId]: record });
export const festivalOf = ({ id }: DonationEvent): Partial<FestivalState> => festivals()[id] ?? {};

/** The donation's score boxes, the lowest first. */
export function donationBoxes(event: DonationEvent): ScoreBox[] {
  const { contribution = 0, awarded = 0 } = festivalOf(event).role ?? {};
  return boxRows(event.extra)
    .map(row => ({ number: row.number_1, have: contribution, need: row.point, goods: goodsOf(row), isTaken: row.number_1 <= awarded }))
    .sort((a, b) => a.need - b.need);
}

/** The kinds of item that can be donated, the one that counts least first. */
export function giftsOf(event: DonationEvent): DonationItem[] {
  const { subProgress = {} } = festivalOf(event).role ?? {};
  return KINDS.map(k => {
    const item = event.setting(`cost_item${k}`);
    const step = event.setting(`item_dmg${k}`) || event.setting(`item_speed${k}`);
    return { item, step, goal: event.setting(`reward_speed${k}`), reward: event.setting(`reward_static${k}`), given: subProgress[item] ?? 0 };
  })
    .filter(({ item }) => item)
    .sort((a, b) => a.step - b.step);
}
