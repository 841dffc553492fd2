// Which icons the running events make in the top bar, and which events stand together.
import type { ActivityControl } from '../../content/protocol/ActivityConfig';
import { clientdb } from '../foundation/clientdb';
import { CITY_MSG } from '../foundation/eventdef';
import { emit } from '../foundation/eventmanager';
import { player } from '../foundation/ports';
import { ACTIVITY_ICON_TYPE } from '../rules/constants';
import type { EventType } from '../rules/events';
import { activitydata } from './activitydata';
import { type Added, activitymamanager, addToStore, onArrival } from './activitymamanager';
import { activityType } from './types';

/** One icon, and the events behind it. */
export interface activityiconentry {
  name: string;
  icon: string;
  /**
   * Taken from the first record, even if the events behind the icon are of different types.
   */
  tp: EventType;
  /** One of ACTIVITY_ICON_TYPE. */
  iconType: number;
  /**
   * The first record in the order in which the icon was put together; dataList is sorted
   * differently, so its first element may be another one.
   */
  firstData: ActivityControl;
  dataList: ActivityControl[];
}

type Key = 'secGroupID' | 'groupID' | 'groupSort' | 'singleEnterSort';
/**
 * A record without the field sorts as 0, before those with positive values.
 */
const by = (key: Key) => (a: ActivityControl, b: ActivityControl) => (a[key] ?? 0) - (b[key] ?? 0);
const byGroupSort = by('groupSort');

/** Groups the records by their value of `key`, in the order of first appearance. */
export function gathered(records: readonly ActivityControl[], key: Key): ActivityControl[][] {
  // The values 7, 3, 7 give two groups, first both records with 7 and then the one with 3. Within
  // a group the records keep their order.
  return [...new Set(records.map(record => record[key]))].map(value => records.filter(record => record[key] === value));
}

/** The top bar's icons: lists, then groups, then single events. One event may belong to an icon of each kind. */
function iconEntries(records: readonly ActivityControl[]): activityiconentry[] {
  // Keeps the records in which the field is filled, in ascending order of `order`. The filter
  // makes a new array, so the sort leaves the caller's records in place.
  const having = (field: keyof ActivityControl, order: Key) => records.filter(record => record[field]).sort(by(order));
  const lists = gathered(having('secGroupID', 'secGroupID'), 'secGroupID');
  // Only records that have a groupIcon themselves get into a group's icon; others with the same
  // groupID are left out of its dataList.
  const groups = gathered(having('groupIcon', 'groupID'), 'groupID');
  return [
    ...lists.map(list => entry(ACTIVITY_ICON_TYPE.TYPP_2, list, list[0].secGroupName, list[0].secGroupIcon)),
    ...groups.map(group => entry(ACTIVITY_ICON_TYPE.TYPP_3, group, group[0].groupName, group[0].groupIcon)),
    ...having('singleEnterIcon', 'singleEnterSort').map(one => entry(ACTIVITY_ICON_TYPE.TYPP_4, [one], one.activity_name, one.singleEnterIcon)),
  ];
}

/**
 * The two sorts work together because sorting is stable: the second orders by groupID, and within
 * one groupID the order by groupSort from the first remains.
 */
const entry = (iconType: number, records: ActivityControl[], name = '', icon = ''): activityiconentry => ({
  name: clientdb.instance.getConfigTextByID(name),
  icon: `ui/${icon}`,
  tp: records[0].tp,
  iconType,
  firstData: records[0],
  dataList: [...records].sort(byGroupSort).sort(by('groupID')),
});

/** The events that the player's prestige lets him see. */
const reached = (): ActivityControl[] => activitymamanager.instance.controls.filter(({ VIPlevel = 0 }) => VIPlevel <= player.getMyVipLevel());

/**
 * Adds the icon list and its methods to the store of the events. Prestige and isListed are judged
 * when the list is built, level and isShown each time it is read, so a new level counts at once
 * but new prestige only after updateIconList.
 */
const icons = addToStore({
  iconList: [] as readonly activityiconentry[],

  updateIconList(): void {
    this.iconList = iconEntries(reached().filter(({ tp }) => activityType(tp).isListed?.() ?? true));
  },
  getActivityIconList(): activityiconentry[] {
    // A type without an isShown check counts as shown. If showLevel is undefined, Number gives
    // NaN, the comparison fails and the event isn't shown.
    const isShown = ({ tp, activity, showLevel }: ActivityControl) =>
      Number(showLevel) <= player.getLevel() && (activityType(tp).isShown?.(new activitydata(activity)) ?? true);
    // One visible event is enough to keep an icon; its dataList still holds the hidden ones too.
    return this.iconList.filter(({ dataList }) => dataList.some(isShown));
  },
  getGroupActivityList({ groupID, secGroupID }: ActivityControl): ActivityControl[] {
    // A record without a groupID has no group, so the result is empty. If it has a secGroupID, the
    // others must share that as well; otherwise groupID alone decides.
    return reached()
      .filter(other => groupID && other.groupID === groupID && (!secGroupID || other.secGroupID === secGroupID))
      .sort(byGroupSort);
  },
});
declare module './activitymamanager' {
  // Tells the type checker about the members added above, so that they can be called on the
  // store's instance.
  interface activitymamanager extends Added<typeof icons> {}
}

// The list is rebuilt before the event goes out, so the top bar reads the new icons. The queries
// then go through all control records, including those above the player's prestige; types without
// a query are passed over.
onArrival('activityControlConfig', () => {
  const store = activitymamanager.instance;
  store.updateIconList();
  emit(CITY_MSG.UPDATE_ACTIVITY_ICON);
  for (const { tp, activity } of store.controls) activityType(tp).query?.(new activitydata(activity));
});
