// The ranking of the donation.
import { type Openers, openers, opens } from '../../foundation/tipsmanager';
import { activityLayout } from '../types';
import type { activity118ranktip } from './activity118ranktip';

/**
 * The key is the method name that activitytip118 calls on tipsmanager.
 */
const tips = openers({
  showActivity118RankTip: opens<activity118ranktip>(activityLayout('activity118ranktip')),
});
/**
 * Adds the opener to the type only, so that such calls compile.
 */
declare module '../../foundation/tipsmanager' {
  interface tipsmanager extends Openers<typeof tips> {}
}
