// The pop-ups of funds.
import { type Openers, openers, opens } from '../../foundation/tipsmanager';
import type { eventtip } from '../pieces/eventpage';
import { activityLayout } from '../types';
import type { buymoneysigntip } from './buymoneysigntip';

/**
 * Each entry ties a method name to a layout and to the class whose data the opener takes.
 */
const tips = openers({
  showMonthFundTip: opens<eventtip>(activityLayout('monthfundtip')),
  showBuyMoneySignTip: opens<buymoneysigntip>(activityLayout('buymoneysigntip')),
});
/**
 * Merges the names above into the type of tipsmanager, so that calls such as showMonthFundTip are
 * checked against the pop-up they open. This adds types only; an entry added to the table is
 * picked up here by itself.
 */
declare module '../../foundation/tipsmanager' {
  interface tipsmanager extends Openers<typeof tips> {}
}
