// Parts of screens that appear everywhere.
import { texts } from '../schema';

export default texts({
  105014: ['当前拥有数量', 'You have'],
  105046: ['批量使用', 'Use Many'],
  105063: ['批量使用', 'Use Many'],
  105065: ['你的精力不足，赶快补充一下吧～', 'Vigour is running low. Time for a refill.'],
  120047: ['奖励预览', 'Reward preview'],
  144012: ['取消', 'Cancel'],
  144013: ['确定', 'OK'],
  200002: ['获取途径', 'Where to get it'],
  200209: ['未开启', 'Locked'],
  203722: ['路数：', 'Style: '],
  203855: ['集齐{0}个{1}，就能请来{2}。', 'Gather {0} x {1}, and {2} joins you.'],
  400042: ['请从中选择一件奖励', 'Choose one of these rewards'],
  400043: ['还没有选择奖励', 'No reward chosen'],
  401314: ['熔炼中', 'Smelting'],
  401315: ['已完成', 'Done'],
  401316: ['未解锁', 'Locked'],
  402053: ['普攻', 'Basic'],
  402054: ['大招', 'Big Skill'],
  500126: ['这件东西还没有说明', 'Nothing is written about this yet'],
  500127: ['不用了', 'No thanks'],
  500165: ['确定', 'OK'],
  900101: ['恭喜获得', 'Rewards'],
  900102: ['最多', 'Max'],
  590006: ['境界提升', 'Level up'],
});
