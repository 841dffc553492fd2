// Arena, Gauntlet, Grand Meet, ranks and profiles.
import { RIBBON_PERIOD } from '../../src/rules/contests';
import { MINUTE } from '../../src/rules/time';
import { texts } from '../schema';

/**
 * Pairs the Chinese and English words of the contest screens under keys and numbers. Two kinds of
 * gaps occur in them: a ${...} is filled once, when the module loads, while {0} stays in the text
 * for whoever shows it. ribbonYield uses both, so its minutes follow RIBBON_PERIOD and its yield
 * is filled in later. The period should be a whole number of minutes, or the text shows a
 * fraction.
 */
const arena = texts({
  opponentLineUp: [104001, '阵容', 'Line-up'],
  likePlayer: [106024, '点赞', 'Like'],
  noLikesLeftToday: [111002, '今日的点赞次数已用完，明天再来吧', 'No likes left today. Come back tomorrow.'],
  nowOnYourBlacklist: [111039, '已添加{0}到黑名单', '{0} is now on your blacklist'],
  myGauntletRank: [121054, '我的排名：', 'My rank: '],
  gauntletPower: [127048, '战斗力', 'Power'],
  contestPoints: [128103, '积分：', 'Points: '],
  noGauntletAttemptsLeft: [203436, '挑战次数不足', 'No attempts left'],
  noGauntletRefreshesLeft: [203498, '刷新次数不足', 'No refreshes left'],
  contestRank: [203661, '排名', 'Rank'],
  contestStandings: [203817, '比武榜', 'Standings'],
  matchUp: [203818, '对战', 'Match-up'],
  noArenaBattlesLeft: [203903, '免费次数和擂台帖都用完了', 'No free battles, no Arena Pass left'],
  newOpponentsFound: [203913, '对手已刷新', 'New opponents found'],
  playerLiked: [203981, '已赞', 'Liked'],
  yourArenaRank: [203994, '当前名次', 'Your rank'],
  nextArenaRank: [203995, '下一档名次', 'Next rank'],
  grandMeetOpponents: [204102, '选择对手', 'Opponents'],
  grandMeetTeamsNeedHeroes: [204107, '三支队伍都要有侠客', 'Each team needs a hero'],
  ribbonYield: [204109, `每${RIBBON_PERIOD / MINUTE}分钟产出彩绸：{0}`, `{0} Ribbons every ${RIBBON_PERIOD / MINUTE} minutes`],
  opponentServer: [204110, '({0}服) ', '(S{0}) '],
  rankLabel: [204111, '排名：', 'Rank:'],
  nextRewardsIn: [204112, '距离发奖：', 'Next rewards in:'],
  boutNumber: [204113, '第{0}场', 'Bout {0}'],
  tapBoutForDetails: [204114, '点击场次查看详情', 'Tap a bout for details'],
  seasonEndsIn: [204116, '赛季剩余：{0}', 'Season ends in {0}'],
  grandMeetRecord: [204117, '对战记录', 'Record'],
  noGrandMeetBattlesYet: [204118, '还没有对战记录', 'No battles yet'],
  grandMeetTeams: [204122, '群英会队伍', 'Grand Meet teams'],
  noSeasonRunning: [204129, '赛季未开启', 'No season running'],
  opponentIsFriend: [204269, '{0}已经是你的好友了', '{0} is your friend already'],
  opponentIsBlacklisted: [204270, '{0}在你的黑名单里', '{0} is on your blacklist'],
  likesReceived: [204288, '获赞：', 'Likes: '],
  gauntletTitle: [204296, '破阵赛', 'Gauntlet'],
  gauntletRewards: [204297, '排名奖励', 'Rank rewards'],
  noPointsLeftHere: [204309, '对方没有积分了，换一位吧', 'No Points left here. Try another.'],
  gauntletRefreshesLeft: [204314, '剩余刷新：', 'Refreshes left: '],
  seasonRewards: [204358, '赛季奖励', 'Season rewards'],
  gauntletRankings: [400185, '破阵赛排行榜', 'Gauntlet rankings'],
  500063: ['今日次数已用完，明天再来', 'None left today. Come back tomorrow.'],
  serverInBrackets: [500125, '({0}服) ', '(S{0}) '],
  challengeTeamsNeedHeroes: [500180, '三支队伍都要有侠客', 'Each team needs a hero'],
  opponentPage: [500203, '第{0}页', 'Page {0}'],
  refreshArenaOpponents: [500358, '刷新', 'Refresh'],
  winOnceForArenaRewards: [617001, '赢一场就有名次，每晚至少可领：', 'Win once, and every night brings at least:'],
  contestShop: [617002, '兑换', 'Shop'],
  contestRecord: [617003, '记录', 'Record'],
  contestTeams: [617004, '队伍', 'Teams'],
  dragHeroesToExchange: [617005, '拖动侠客可以换位置，关闭时保存', 'Drag heroes to exchange them. Closing saves.'],
  damageDealt: [617006, '伤害', 'Damage'],
  healingDone: [617007, '治疗', 'Healing'],
  damageTaken: [617008, '承伤', 'Taken'],
  rankedPlayerGuild: [617009, '联盟：{0}', 'Guild: {0}'],
  617010: ['彩绸还没攒下，过会儿再来', 'No Ribbons yet. Come back later.'],
});
/**
 * Some wordings occur twice under different numbers, such as 204107 and 500180 for the three
 * teams, or 204110 and 500125 for the server. They are separate entries, so a change to one leaves
 * the other as it was. The server texts end in a space in both languages, which keeps them apart
 * from what follows; trimming it would run the two together.
 */
export default arena;

/**
 * Merges this block into the shared Texts interface. Its type is taken from the value, so a key
 * added or renamed above changes the type without a second edit.
 */
declare module '../schema' {
  interface Texts {
    arena: typeof arena;
  }
}
