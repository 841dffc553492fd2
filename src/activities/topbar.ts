// The events' buttons in the top bar: what each shows and opens.
import { scenemanager } from '../foundation/scenemanager';
import { tipsmanager } from '../foundation/tipsmanager';
import type { ActivityIcon } from '../main/ports';
import { ACTIVITY_ICON_TYPE } from '../rules/constants';
import { EVENT } from '../rules/events';
import { SYS_VIEW_ENUM } from '../rules/systems';
import { activitymamanager } from './activitymamanager';
import type { activityiconentry } from './iconentries';
import { activityLayout, activityType } from './types';

/** The timed gifts have a button of their own on the idle screen. */
export const topBarIcons = (): ActivityIcon[] =>
  activitymamanager.instance
    .getActivityIconList()
    .filter(({ tp }) => tp !== EVENT.THE_PEDLAR)
    .map(iconOf);

function iconOf(entry: activityiconentry): ActivityIcon {
  const { tp, name, icon, firstData, dataList } = entry;
  // The first event of the entry speaks for the whole button. Without a window title there is no
  // hint, even if there is content.
  const { windowTitle: title, windowContent: content = '' } = firstData;
  return {
    tp,
    name,
    icon,
    about: entry,
    hasGlow: tp === EVENT.A_REGULAR,
    // Inside the arrow, open is the module's function below and not this property, so it does not
    // call itself.
    open: () => open(entry),
    // A function instead of a value, so the bar gets the present answer whenever it asks; it
    // covers the entry's whole list of events.
    isRedPoint: () => activitymamanager.instance.isPrizeIn(dataList),
    timeLeft: activityType(tp).timeLeft,
    hint: title ? { title, content } : undefined,
  };
}

/**
 * Chooses by icon type: the privilege screen, a list pop-up that gets the whole entry, or the
 * pop-up of the first event alone. The list's layout follows the first event's listType; without
 * one it is activitylisttip1.
 */
function open(entry: activityiconentry): void {
  const [first] = entry.dataList;
  if (entry.iconType === ACTIVITY_ICON_TYPE.TYPP_1) scenemanager.instance.changeViewBySysID(SYS_VIEW_ENUM.PRIVILEGE);
  else if (entry.iconType === ACTIVITY_ICON_TYPE.TYPP_2) tipsmanager.instance.showTip(activityLayout(`activitylisttip${first.listType ?? 1}`), entry);
  else tipsmanager.instance.showActivityTipByTP(first);
}
