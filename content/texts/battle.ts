// Battles and their results.
import { texts } from '../schema';

/**
 * Holds the words for battles, their results and the form for test fights. The texts mix plain
 * words with markup: skillTipLocked carries its own colour tag, which has to stay closed in both
 * languages. In skippingOpensAt, {0} is the level or stage that opens skipping and {1} the
 * Prestige.
 */
const battle = texts({
  victory: [127006, '得胜', 'Victory'],
  defeat: [127007, '惜败', 'Defeat'],
  battleFight: [127008, '开战', 'Fight!'],
  battleMatch: [127009, '第{0}场', 'Bout {0}'],
  testHeroId: [127010, '武将ID：', 'Hero ID:'],
  testHeroLevel: [127011, '等级：', 'Level:'],
  testAwakening: [127012, '觉醒Lv：', 'Awakening:'],
  testSecretArtId: [127013, '绝学ID：', 'Secret Art ID:'],
  testKeepsake: [127014, '绝技Lv：', 'Keepsake:'],
  testHp: [127015, '生命：', 'HP:'],
  testAttack: [127016, '攻击：', 'Attack:'],
  testSpeed: [127017, '速度：', 'Speed:'],
  testEnergy: [127018, '怒气：', 'Energy:'],
  testDefence: [127019, '防御：', 'Defence:'],
  testAccuracy: [127020, '命中%：', 'Accuracy %:'],
  testDodge: [127021, '闪避%：', 'Dodge %:'],
  testCrit: [127022, '暴击%：', 'Crit %:'],
  testCritResist: [127023, '抗暴%：', 'Crit Resist %:'],
  testBuffs: [127024, 'Buff列表（buffID+buffLv;buffID+buffLv...）', 'Buffs (buffID+buffLv;buffID+buffLv...)'],
  startTestFight: [127025, '开始战斗', 'Start the fight'],
  skillTipBasicSkill: [203684, '普攻', 'Basic Skill'],
  skillTipUltimate: [203685, '大招', 'Ultimate'],
  skillTipLocked: [203686, '<color=#F0A24A>条件：</color>', '<color=#F0A24A>Locked. </color>'],
  recommendedTeams: [204021, '推荐阵容', 'Teams'],
  questionsAndAnswers: [204022, '常见问题', 'Q&A'],
  skippingOpensAt: [204023, '达到{0}或声望{1}可跳过战斗', 'Skipping opens at {0} or\u00a0Prestige\u00a0{1}'],
  campHalo: [204092, '阵营光环', 'Camp Halo'],
  defeatComfort: [204149, '这次没赢，路还在。', 'Not this time. The road is still there.'],
  defeatAdvice: [204150, '先去这些地方转转，回来再试：', 'These will help before the next try:'],
  battleDidNotStart: [500024, '没能开战，请再试一次', "The battle didn't start. Try again."],
  letThemMakeEntrance: [500068, '先让他们亮个相，再跳过', 'Let them make their entrance first'],
  testPlace: [500069, '位置', 'Place '],
  defeatAdviceLocked: [500070, '未开启', 'Locked'],
  lastFightCounts: [500530, '上一场战斗的结果已经记上了', 'Your last fight has counted'],
  battleImmune: [500395, '免疫', 'Immune'],
});
export default battle;

declare module '../schema' {
  interface Texts {
    battle: typeof battle;
  }
}
