/**
 * What tells the player that the line is lost. It can't be fetched any more then, so the build puts it among the login's assets, and logoscene loads it for good.
 */
export const AT_HAND = {
  Prefab: ['prefab/tips/confirmtip', 'prefab/common/flytip', 'prefab/common/tipmask', 'prefab/tips/loadingtip', 'prefab/login/loginerrortip'],
  SkeletonData: ['spine/ui_waiting/ui_waiting'],
} as const;
