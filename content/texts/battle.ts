// Battles and their results.
import { texts } from '../schema';

export default texts({
  127006: ['得胜', 'Victory'],
  127007: ['惜败', 'Defeat'],
  127008: ['开战', 'Fight!'],
  127009: ['第{0}场', 'Match {0}'],
  203684: ['普攻', 'Basic Skill'],
  203685: ['大招', 'Big Skill'],
  203686: ['<color=#F0A24A>条件：</color>', '<color=#F0A24A>Locked. </color>'],
  204021: ['推荐阵容', 'Teams'],
  204022: ['常见问题', 'Q&A'],
  204023: ['达到{0}或声望{1}可跳过战斗', 'Skipping opens at {0} or Prestige {1}'],
  204092: ['阵营光环', 'Camp Halo'],
  204149: ['这次没赢，路还在。', 'Not this time. The road is still there.'],
  204150: ['先去这些地方转转，回来再试：', 'These will help before the next try:'],
  500024: ['没能开战，请再试一次', "The battle didn't start. Try again."],
  500068: ['先让他们亮个相，再跳过', 'Let them make their entrance first'],
  500069: ['位置', 'Place '],
  500070: ['未开启', 'Locked'],
  500395: ['免疫', 'Immune'],
});
