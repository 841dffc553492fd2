// Chi and treasures.
import { texts } from '../schema';

/**
 * Builds the wording for Chi and treasures in two shapes: a named entry starts with its number,
 * and one keyed by a number, such as 203910, holds only Chinese and English. Some wordings are
 * pieces to be joined to a value, so their edge spaces count: 'Each failure adds ' would run into
 * its figure without the last one, and ' only' into the name before it. Chinese needs no such
 * space. Equal wordings under different numbers, as in drawOnce and drawTreasureOnce, are separate
 * entries, so changing one leaves the other as it was.
 */
const manuals = texts({
  starUpTreasure: [101141, '升星', 'Star Up'],
  chiBagFull: [103071, '你的真气背包已满，请先前往合成！', 'Your Chi bag is full. Merge some first.'],
  goMergeChi: [103072, '合成真气', 'Merge Chi'],
  removeChi: [114015, '卸下', 'Remove'],
  lockedUntilLevel: [123049, '{0}级开放', 'Opens at Lv. {0}'],
  notEnoughChiToMerge: [203184, '材料不足', 'Not enough materials'],
  drawChestNotReady: [203434, '条件不足，无法领取奖励', "This reward isn't ready yet"],
  203910: ['请先选择要合成的真气', 'Choose the Chi to merge first'],
  chiEquipped: [203915, '装备成功', 'Equipped'],
  chiTitle: [203946, '当前真气', 'Chi'],
  chiAttributes: [203947, '真气属性', 'Attributes'],
  drawOnce: [204302, '寻珍1次', 'Draw ×1'],
  drawTenTimes: [204303, '寻珍10次', 'Draw ×10'],
  treasureHeroBonus: [204318, '专属属性', 'Hero bonus'],
  treasureHelpsAll: [204319, '受益：', 'For:'],
  allHeroes: [204320, '全体侠客', 'All heroes'],
  treasureHelpsOne: [204321, '受益：', 'For:'],
  treasureHeroOnly: [204322, '专享', ' only'],
  treasureAllStarsReached: [204323, '已满星', 'All stars reached'],
  treasureActivationCost: [204324, '激活消耗', 'To activate'],
  treasureStarUpCost: [204325, '升星消耗', 'To star up'],
  improveUnderTreasures: [204326, '可在法宝界面激活和升星。', 'Activate it or star it up under Treasures.'],
  treasureActive: [204327, '法宝已激活', 'Treasure active'],
  treasureGainedStar: [204328, '升星成功', 'One more star'],
  treasureSets: [204330, '法宝套', 'Sets'],
  treasureSingles: [204331, '单件', 'Singles'],
  chooseChi: [204332, '选择真气', 'Choose Chi'],
  treasureSetDetails: [204355, '详情', 'Details'],
  chiDrawLocked: [205034, '未开启', 'Locked'],
  treasureSetStarsNow: [205037, '当前星级：', 'Stars now:'],
  treasureSetBonus: [205038, '套装效果', 'Set bonus'],
  aboutTreasureSet: [205039, '介绍', 'About'],
  mergeAllChi: [400055, '一键合成', 'Merge All'],
  drawTreasureOnce: [402074, '寻珍1次', 'Draw ×1'],
  drawTreasureTenTimes: [402075, '寻珍10次', 'Draw ×10'],
  onlyUnusedChiListed: [402076, '只列出没有装备的真气', 'Only unused Chi is listed'],
  chiMergeTab: [402079, '合成', 'Merge'],
  chiDrawTab: [402080, '寻珍', 'Draw'],
  treasuresTab: [402081, '法宝', 'Treasures'],
  treasureDrawTab: [402082, '寻珍', 'Draw'],
  askPatronLuckAgain: [500156, '这道真气已经有过贵客好运，还要再来一次？', 'This Chi has had its Patron Luck already. Once more?'],
  chooseChiToMake: [500157, '选择要合成的真气', 'Choose a Chi to make'],
  skipDrawAnimation: [500158, '跳过动画', 'Skip animation'],
  chiMergeChance: [500159, '成功率：', 'Chance: '],
  eachChiFailureAdds: [500160, '每失败一次，成功率增加', 'Each failure adds '],
  chiFailureBonus: [500161, '失败加成：', 'Failure bonus: '],
  chiLuckAddsUp: [500162, '这次没成，好运先攒着', 'Not this time. Your luck adds up.'],
  204603: ['已经十拿十稳了', 'This merge is certain already'],
  giftForEveryDraws: [204610, '每寻珍{0}次，得一份礼', 'A gift for every {0} draws'],
  noSpareChi: [204611, '没有闲置的真气', 'No spare Chi'],
  fullTreasureSet: [204619, '集齐', 'Full set'],
});
/**
 * The table has a name of its own before it is exported, because the typeof below needs something
 * to point at.
 */
export default manuals;

declare module '../schema' {
  interface Texts {
    /**
     * The type is taken from the table itself, so a key added or renamed above changes Texts with
     * it. This is for type checking alone and puts no value anywhere at run time.
     */
    manuals: typeof manuals;
  }
}
