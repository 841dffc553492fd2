// The gift of each day, and the pack of each level and week, that prestige brings.
import { activitymamanager } from '../../activities/activitymamanager';
import { player } from '../../foundation/ports';
import { GIFT_WAITS } from '../../rules/prestige';

export const hasGift = (level: number): boolean => level === player.getMyVipLevel() && activitymamanager.instance.getActVipDB().vipDaily === GIFT_WAITS;
export const hasPack = (level: number): boolean => level <= player.getMyVipLevel() && !activitymamanager.instance.getActVipDB().vipWeekly?.includes(level);
