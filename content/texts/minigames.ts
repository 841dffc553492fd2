// The mini-games: Night Run and Storeys.
import { texts } from '../schema';

/**
 * Holds the wording of both mini-games as pairs of Chinese and English under fixed numbers. A
 * placeholder may move between the languages: banditsFelled has {0} in the middle of the Chinese
 * and at the end of the English, so a count of 12 reads "Bandits felled this run: 12". Such a text
 * has to be filled in as a whole, not glued to its number. Others are made for gluing: 'Normal: '
 * and 'Elite: ' end in a space, ': not enough' opens with its colon, and ' {0} s' starts with a
 * space in both languages. Trimming them would make the words run together.
 */
const minigames = texts({
  leavingNotice: [204015, '提示', 'Notice'],
  nightRunLevel: [411638, 'Lv.{0}', 'Lv. {0}'],
  nightRunNotEnough: [421015, '不足', ': not enough'],
  nightRunMaxLevel: [429001, '已满级', 'Max Lv.'],
  miniGameBest: [500166, '最佳战绩：{0}', 'Best: {0}'],
  nightRunName: [500167, '夜行拾灯', 'Night Run'],
  nightRunNormal: [500168, '普通·', 'Normal: '],
  nightRunElite: [500169, '精英·', 'Elite: '],
  nightRunTeamOfThree: [500170, '三人组队·', 'Team of three: '],
  nightRunChapterAndStage: [500171, '第{0}章第{1}关', 'Chapter {0}, Stage {1}'],
  nightWalksPayOff: [500172, '夜路走多了，本事见长', 'The night walks are paying off'],
  askLeaveNightRun: [500173, '现在离开，这一局就结束了。要离开吗？', 'Leave now and this run is over. Leave?'],
  nightRunProgress: [500174, '进度：', 'Progress: '],
  greatFoeNears: [500401, '强敌来袭', 'A great foe nears'],
  wolvesAttack: [500402, '狼群来袭', 'Wolves!'],
  nightRunWon: [500403, '恭喜通关！', 'Daybreak!'],
  nightRunLost: [500404, '挑战失败，不要气馁！', 'Down, but not out!'],
  banditsFelled: [500405, '本次游戏共歼灭{0}山贼', 'Bandits felled this run: {0}'],
  nightRunMetres: [500406, '{0}米', '{0} m'],
  nightRunHint: [500407, '按住屏幕拖动，飞剑自己会打', 'Drag to walk. Your swords fight by themselves.'],
  storeysHint: [500470, '先挑弱的打，越打越强', 'Beat the weaker foes and grow by their power.'],
  storeysNowAt: [500471, '当前：{0}-{1}', 'Now at {0}-{1}'],
  storeysOpenAtLevel: [500472, '{0}级时开启', 'Opens at Lv. {0}'],
  clearCurrentStoreyFirst: [500473, '请先完成当前小节', 'Clear the current scene first'],
  storeysTitle: [500474, '登楼 {0}-{1}', 'Storeys {0}-{1}'],
  storeysWon: [500475, '这座楼拿下了！', 'The tower is yours!'],
  storeysLost: [500476, '战力要高过对手才能赢，再试一次吧', 'Only the greater power wins. Try again!'],
  storeysHowToPlay: [500477, '把侠客拖到宝箱或对手身上。战力相同也会输。', 'Drag your hero onto a chest or a weaker foe.\\nAn equal foe beats you.'],
  couldNotJoinTeam: [500420, '加入失败！', 'Could not join the team.'],
  askLeaveMainStageTeam: [
    500421,
    '正在主线副本组队中，进行其他副本战斗将请离队伍，是否继续？',
    'You are in a team for the main stages. Another battle means leaving it. Go on?',
  ],
  askLeaveTeamOfThree: [
    500422,
    '正在三人组队副本组队中，进行其他副本战斗将请离队伍，是否继续？',
    'You are in a team of three. Another battle means leaving it. Go on?',
  ],
  pickSkill: [500423, '选择技能', 'Pick a Skill'],
  newSkillStamp: [500424, '新', 'New'],
  refreshSkills: [500425, '刷新', 'Refresh'],
  notEnoughToRefreshSkills: [500426, '所需不足，刷新失败！', 'Not enough to pay for a refresh.'],
  pickSkillsForMe: [500427, '自动选择', 'Pick for me'],
  skillPickSeconds: [500428, ' {0}秒', ' {0} s'],
  activeSkills: [500429, '主动', 'Active'],
  passiveSkills: [500430, '被动', 'Passive'],
  skillLearnt: [500431, '技能提升', 'Skill Learnt'],
  lanternWheel: [500432, '走马灯', 'Lantern Wheel'],
  mySkills: [500433, '我的技能', 'My Skills'],
  fightOn: [500434, '继续战斗', 'Fight on'],
  quitNightRun: [500435, '退出', 'Quit'],
  askQuitNightRun: [500436, '确认是否退出本场战斗？', 'Quit this battle?'],
  nightRunDamage: [500437, '伤害统计', 'Damage'],
  noDamageDealtYet: [500438, '还没有造成伤害', 'No damage dealt yet'],
  stillASpark: [500439, '灯还没灭', 'Still a Spark'],
  revivesLeft: [500440, '剩余次数：{0}', 'Revives left: {0}'],
  giveUpReviving: [500441, '放弃复活', 'Give up'],
  reviveHero: [500442, '复活', 'Revive'],
  nothingToReviveWith: [500443, '缺少复活道具！', 'Nothing to pay the revive with.'],
});
/**
 * Entries are found by key or number, not by place, so the 5004xx numbers may stand out of order
 * above. What matters is that a number keeps its meaning.
 */
export default minigames;

declare module '../schema' {
  interface Texts {
    /**
     * Merges this table's type into Texts under the key minigames. A misspelt name is then caught
     * by the type checker, where a plain record of strings would let it through.
     */
    minigames: typeof minigames;
  }
}
