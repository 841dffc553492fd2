/*
 * Declares the messages for listing award mail and for taking one award by its awardID or all of
 * them at once; both ways of taking have a reply of type Dropped.
 */
import type { ById, Dropped } from '../records';
import { data, int, module } from '../schema';

/** awardFrom: source 1 to 101; take: 1 waiting, 2 taken. */
export interface AwardMail {
  awardID: number;
  awardFrom: number | string;
  awardTime: number;
  take: number;
  objs: ById<number>;
  params: Record<string, string | number>;
}

const AwardCenter = module(
  20,
  {
    takeAward: [int('awardID')],
    oneTakeAward: [],
    cleanAll: [],
  },
  {
    onGetData: data<{ awardCenterDB: AwardMail[] }>(),
    onTakeAward: data<Dropped>(),
    onOneTakeAward: data<Dropped>(),
  },
);
export default AwardCenter;
/**
 * Merges AwardCenter into the Protocol interface; typeof keeps that entry in step with the tables
 * above. This affects types only and adds nothing at run time.
 */
declare module '../schema' {
  interface Protocol {
    AwardCenter: typeof AwardCenter;
  }
}
