// Parts of screens that appear everywhere.
import { texts } from '../schema';

/**
 * Collects wording shared by many screens, so a change here shows in several places at once.
 * confirmUseMany and onlyOk read the same but have separate numbers, and can be reworded apart.
 * gatherShardsForHero takes the count, the shard's name and the hero's name, in that order, in
 * both languages.
 */
const widgets = texts({
  youHaveItems: [105014, '当前拥有数量', 'You have'],
  useManyItems: [105046, '批量使用', 'Use Many'],
  useManyTitle: [105063, '批量使用', 'Use Many'],
  vigourRunningLow: [105065, '你的精力不足，赶快补充一下吧～', 'Vigour is running low. Time for a refill.'],
  rewardPreviewTitle: [120047, '奖励预览', 'Reward preview'],
  cancelUseMany: [144012, '取消', 'Cancel'],
  confirmUseMany: [144013, '确定', 'OK'],
  whereToGetIt: [200002, '获取途径', 'Where to get it'],
  wayLocked: [200209, '未开启', 'Locked'],
  heroStyle: [203722, '路数：', 'Style: '],
  gatherShardsForHero: [203855, '集齐{0}个{1}，就能请来{2}。', 'Gather {0} x {1}, and {2} joins you.'],
  chooseOneOfTheseRewards: [400042, '请从中选择一件奖励', 'Choose one of these rewards'],
  noRewardChosen: [400043, '还没有选择奖励', 'No reward chosen'],
  smeltingOre: [401314, '熔炼中', 'Smelting'],
  smeltingDone: [401315, '已完成', 'Done'],
  furnaceLocked: [401316, '未解锁', 'Locked'],
  basicSkillMark: [402053, '普攻', 'Basic'],
  ultimateMark: [402054, '大招', 'Ultimate'],
  nothingWrittenYet: [500126, '这件东西还没有说明', 'Nothing is written about this yet'],
  noThanks: [500127, '不用了', 'No thanks'],
  onlyOk: [500165, '确定', 'OK'],
  rewardsReceived: [900101, '恭喜获得', 'Rewards'],
  useMaxItems: [900102, '最多', 'Max'],
  realmLevelUp: [590006, '境界提升', 'Level up'],
});
export default widgets;

declare module '../schema' {
  interface Texts {
    /**
     * Adds the table's own type to Texts, so that keys and types can't drift apart.
     */
    widgets: typeof widgets;
  }
}
