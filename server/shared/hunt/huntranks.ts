// The week's rankings of the Treasure Hunt, of players and of guilds, and their pay.
import type { HuntRankEntry, HuntRanks } from '../../../content/protocol/TreasureHunt';
import tanbaorankreward from '../../../content/tables/tanbaorankreward';
import { HUNT_RANKING, rewardsOf } from '../../../src/rules/hunt';
import type { Player } from '../../frame';
import { sendMail } from '../../modules/AwardCenter';
import { type Guild, guildAround, guildCard, guildName, guildStandings } from '../guilds/guilds';
import { cardOf, type Person } from '../people';
import { type Contest, rankOf, type Standing, standings, TOP_ROWS } from '../ranks';
import { rowsOf, setting } from '../tables';

/** The mean Hunt Points of a clue, weighted over table tanbaoissue. */
const MEAN_PAY = 360;
/**
 * The level is read once, when the module loads, but par is worked out at each call: a setting of
 * 10 would give 7 * 10 * 360 = 25200.
 */
const HUNT: Contest = { name: 'hunt', fromLevel: setting('tanbao_unlock_playerlevel'), par: () => 7 * setting('tanbao_join_issue_max') * MEAN_PAY, step: 20 };
/**
 * Ids of the letters that sendMail takes; the keys also limit which types pay() accepts.
 */
const LETTER = { [HUNT_RANKING.PLAYERS]: 72, [HUNT_RANKING.GUILDS]: 73 };

const hunters = (p: Player) => standings(p, HUNT, p.world.TreasureHunt.season);

/** Somebody as the ranking and the log show him. */
export function hunterCard(p: Player, who: Person) {
  const { roleID, name, face, frame, lvl, power, serverID } = cardOf(p, who);
  const guild = guildAround(p, who.id);
  // Somebody without a guild gets symbol 0 and an empty guild name.
  return { roleID, name, face, frame, lvl, power, serverId: serverID, symbol: guild?.symbol ?? 0, allianceName: guild ? guildName(p, guild) : '' };
}

function guildEntry(p: Player, guild: Guild) {
  const { symbol, level, alliance_name, leader_name, member_num } = guildCard(p, guild);
  return { symbol, level, allianceName: alliance_name, allianceLeaderName: leader_name, allianceMemberNum: member_num, serverId: 1 };
}

/**
 * Looks for the player's own entry in the whole list before it is cut to TOP_ROWS, so he sees his
 * rank even far below the rows shown. Without an entry he gets rank 0 and no card.
 */
function listed<T>(type: number, all: readonly Standing<T>[], isOwn: (who: T) => boolean, card: (who: T) => Omit<HuntRankEntry, 'score'>): HuntRanks {
  const entry = ({ who, score }: Standing<T>) => ({ ...card(who), score });
  const own = all.find(({ who }) => isOwn(who));
  return { type, rankList: all.slice(0, TOP_ROWS).map(entry), myRank: own ? { ...entry(own), rank: own.rank } : { rank: 0 } };
}

export function huntRanks(p: Player, type: number): HuntRanks {
  const isHe = (who: Person) => who.id === p.id;
  const isHis = (guild: Guild) => p.id in guild.members;
  // Any type other than PLAYERS is answered with the guilds, whose standings are built from those
  // of the hunters.
  return type === HUNT_RANKING.PLAYERS
    ? listed(type, hunters(p), isHe, who => hunterCard(p, who))
    : listed(type, guildStandings(p, hunters(p)), isHis, guild => guildEntry(p, guild));
}

/** Mails the rank rewards at the end of the week, to a player who has scored. */
export function payRanks(p: Player): void {
  // Both payments start from this one list, so the two ranks agree with each other.
  const all = hunters(p);
  pay(p, HUNT_RANKING.PLAYERS, rankOf(all, p.id));
  pay(p, HUNT_RANKING.GUILDS, guildStandings(p, all).find(({ who }) => p.id in who.members)?.rank);
}

function pay(p: Player, type: keyof typeof LETTER, rank = 0): void {
  // Needs each type's rows in rising order of rankMin: with rows from 1, 4 and 10, rank 5 gets the
  // row from 4, and rank 30 the last. Rank 0, for no standing, is below them all and gets no mail.
  const row = rowsOf(tanbaorankreward).findLast(row => row.type === type && row.rankMin <= rank);
  if (row) sendMail(p, LETTER[type], Object.fromEntries(rewardsOf(row)), { rank });
}
