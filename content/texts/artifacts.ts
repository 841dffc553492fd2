// Secret Arts and the Lost Library.
import { texts } from '../schema';

/**
 * Holds the words for Secret Arts and for exploring the Lost Library. Most entries are named, some
 * are keyed by their bare number, and secretArtType groups three texts under the keys 1 to 3, so
 * it is read with one more step than the rest. Within the group each text still has a number of
 * its own. Numbers do not run in order down the list, so look for a number across the whole object
 * before giving it to a new text.
 */
const artifacts = texts({
  removeSecretArt: [101133, '卸下', 'Remove'],
  equipSecretArt: [102027, '穿戴', 'Equip'],
  secretArtsEnhance: [102034, '强化', ' Enhance'],
  goSalvageSecretArts: [102092, '去分解', 'Salvage'],
  notEnoughPages: [105030, '道具不足，请去收集完成再来吧', 'Not enough Pages. Collect some more first.'],
  secretArtBaseAttributes: [113004, '基础属性', 'Base attributes'],
  viewMore: [116204, '查看', 'View'],
  secretArtListBack: [128034, '返回', 'Back'],
  explorationReady: [190028, '可领取', 'Ready'],
  selectAllSecretArts: [204054, '一键选择', 'Select All'],
  204055: ['筛选', 'Filter'],
  secretArtMainAttribute: [204056, '主属性', 'Main attribute'],
  secretArtMinorAttributes: [204057, '副属性', 'Minor attributes'],
  secretArtSet: [204060, '套路', 'Set'],
  secretArtMaxLevel: [204062, '绝学已满级', 'Max Lv.'],
  secretArtEnhanced: [204063, '强化成功', 'Enhanced'],
  secretArtEquipped: [204065, '装备成功', 'Equipped'],
  secretArtsSalvaged: [204066, '分解成功', 'Salvaged'],
  explorationLuck: [204069, '运气', 'Luck'],
  explorationConditions: [204070, '探索条件', 'Conditions'],
  exploreLibrary: [204071, '探索', 'Explore'],
  exploringLibrary: [204072, '探索中', 'Exploring'],
  noSecretArtForSlot: [204074, '还没有这一篇{0}', '{0}: none for this slot yet'],
  explorationHeroes: [204075, '出行侠客', 'Heroes'],
  newMinorAttribute: [204076, '新的副属性', 'New minor attribute'],
  explorationConditionsNotMet: [204077, '探索条件还没满足', 'Not all conditions are met yet'],
  explorersOnTheirWay: [204078, '已出发探索', 'They are on their way'],
  clearFloorThenExplore: [204079, '先通关一层，再来探索', 'Clear a floor first, then explore'],
  everyLibraryFloorCleared: [204081, '这里已全部通关', 'Every floor here is cleared'],
  secretArtType: {
    1: [204084, '外篇', 'Outer Scroll'],
    2: [204085, '内篇', 'Inner Scroll'],
    3: [204086, '经验道具', 'EXP items'],
  },
  tapEmptySecretArtSlot: [204087, '点击上方空位，选一卷装备。', 'Tap an empty slot above to choose one.'],
  wearBothScrollsOfSet: [204088, '装备同一套路的外篇和内篇即可激活。', 'Wear the Outer and the Inner Scroll of one Set.'],
  noSecretArtsYet: [204089, '还没有绝学，去遗卷秘境找找吧。', 'No Secret Arts yet. Look in the Lost Library.'],
  noSecretArtWorn: [204090, '还没有装备绝学', 'No Secret Art worn'],
  noMatchingSecretArt: [204091, '没有找到相配的绝学', 'No matching Secret Art found'],
  chooseSecretArtsToSalvage: [204096, '请先选择要分解的绝学', 'Choose what to salvage first'],
  turnSecretArtsIntoPages: [204097, '多余的绝学可换成残页。', 'Turn Secret Arts you do not need into Pages.'],
  openFilter: [204216, '筛选', 'Filter'],
  204235: ['运气', 'Luck'],
  explorationsLeft: [204271, '探索次数：', 'Explorations: '],
  noExplorationsLeft: [204272, '探索次数已用完', 'No explorations left'],
  secretArtCount: [204274, '数量：', 'Count: '],
  chooseExplorer: [204365, '选择侠客', 'Choose a hero'],
  askSalvageRareSecretArts: [
    204377,
    '选中的绝学里有红色及以上品质，仍要分解吗？',
    'Your choice includes Secret Arts of Red quality or better. Salvage them all the same?',
  ],
  speedUpExploration: [500064, '加速', 'Speed Up'],
  500065: ['今日次数已用完，明天再来', 'None left today. Come back tomorrow.'],
  explorationTimeSaved: [500066, '缩短时间', 'Time saved'],
  204601: ['装备中或已锁定的绝学不能分解', "What is worn or locked can't be salvaged"],
  204602: ['这里没有人在路上', 'Nobody is on the way here'],
  tapSecretArtToRead: [204604, '点一卷绝学，可以查看和锁定。', 'Tap a Secret Art to read it or to lock it.'],
  libraryFirstClear: [204605, '首通奖励', 'First clear'],
  fillExplorationParty: [204606, '一键上阵', 'Fill Party'],
  nobodyFitsExploration: [204607, '没有合适的侠客', 'Nobody fits, or all are away'],
  noSecretArtsToSalvage: [204608, '没有可以分解的绝学', 'Nothing to salvage'],
});
export default artifacts;

/**
 * The type of secretArtType keeps its nesting here, since the interface takes over whatever texts
 * returns for the object.
 */
declare module '../schema' {
  interface Texts {
    artifacts: typeof artifacts;
  }
}
