// The Homestead: words of its buildings, and its refusals.
import { texts } from '../schema';

/**
 * Named entries put their number before the Chinese and English, while those under a bare number
 * hold just the two wordings. {0} and {1} keep their meaning in both languages.
 */
const homestead = texts({
  speedUpBuilding: [640001, '加速', 'Speed Up'],
  collectAllHarvests: [640002, '一键收获', 'Collect All'],
  buildingNameAndLevel: [640003, '{0} {1}级', '{0} Lv. {1}'],
  640011: ['已经可以收获了', 'It is ready already'],
  640012: ['这座建筑还没解锁', 'This building is still locked'],
  640013: ['这座建筑已经解锁了', 'This building is unlocked already'],
  640014: ['这座建筑已满级', 'This building is at its highest level'],
});
export default homestead;

declare module '../schema' {
  interface Texts {
    homestead: typeof homestead;
  }
}
