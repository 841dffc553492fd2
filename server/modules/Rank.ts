/*
 * Ranks people by power, by level or by likes, and lets a player like somebody in the top rows.
 * Both requests get their list from boardOf, which also holds the level gate. The likes a player
 * has given today sit in his own save and are emptied at midnight, while the likes received add up
 * in a season that the world shares and that is turned at the world's midnight. Liking somebody
 * pays the giver.
 */
import { BOARD, LIKE_PAYS, LIKES_A_DAY } from '../../src/rules/contests';
import { type Player, refuse, serverModule } from '../frame';
import { needLevel } from '../shared/allowances';
import { give } from '../shared/holdings';
import { cardOf, listedPower, people, person } from '../shared/people';
import { addScore, type Contest, noSeason, ranking, rankOf, type Season, type Standing, scoreOf, standings, TOP_ROWS, turnSeason } from '../shared/ranks';
import { weekAt } from '../shared/spans';
import { setting } from '../shared/tables';

const CALLING_CARD = 45002;
const LIKES: Contest = { name: 'likes', fromLevel: setting('open_lv_rank'), par: () => 7 * LIKES_A_DAY };

/** The Rankings: everybody by power, by level, and by the likes of this week. */
serverModule('Rank', {
  fresh: () => ({ liked: [] }),
  world: () => ({ season: noSeason() }),
  // The callback is empty, so nothing is given out here when a season turns.
  worldMidnight: realm => turnSeason(realm, realm.world.Rank.season, weekAt(realm.now), () => {}),
  midnight(p) {
    p.my.Rank.liked = [];
  },
  // fills the cache between requests, so that no list has to wait for it
  pulse: p => void listedPower(p),
  shares: { redPoint: p => ({ praiseCnt: likesLeft(p) }) },
  requests: {
    getRank(p, rankType) {
      const all = boardOf(p, rankType);
      const top = all.slice(0, TOP_ROWS).map(({ who }) => who);
      const { season } = p.world.Rank;
      // The player's own card goes first, so he gets one even when he is outside the top rows. If
      // he is in them too, Object.fromEntries folds his two entries into one, as both have the
      // same id.
      const hots = [person(p, p.id), ...top].map(who => [who.id, { ...cardOf(p, who), praise: scoreOf(LIKES, season, who, p.now) }]);
      p.push.Rank.onGetRank({
        rankType,
        rankArray: top.map(({ id }) => id),
        hots: Object.fromEntries(hots),
        myRank: Math.max(0, rankOf(all, p.id) - 1),
        praise: season.scores[p.id] ?? 0,
        ...likesOf(p),
      });
    },
    praise(p, roleID, rankType) {
      if (rankType === BOARD.LIKES || roleID === p.id) refuse('common_game_praram');
      const top = boardOf(p, rankType).slice(0, TOP_ROWS);
      // Looks among the same top rows that getRank sends, so nobody further down can be liked.
      const { who } = top.find(({ who }) => who.id === roleID) ?? refuse('rank_praise_not_top_rank');
      if (p.my.Rank.liked.includes(roleID)) refuse('rank_praise_priase_dup');
      if (likesLeft(p) < 1) refuse('rank_praise_count_limit');
      p.my.Rank.liked.push(roleID);
      addScore(p.world.Rank.season, roleID, 1);
      // a neighbour returns the like at once
      if (!who.player) addScore(p.world.Rank.season, p.id, 1);
      p.push.Rank.onPraise({ dropData: give(p, { [CALLING_CARD]: LIKE_PAYS }), ...likesOf(p) });
    },
  },
});

/**
 * Derived from the list rather than stored, so emptying the list at midnight also restores the
 * allowance.
 */
const likesLeft = (p: Player) => LIKES_A_DAY - p.my.Rank.liked.length;
const likesOf = (p: Player) => ({ praiseCnt: likesLeft(p), praiseArray: p.my.Rank.liked });

function boardOf(p: Player, type: number): Standing[] {
  needLevel(p, 'open_lv_rank');
  if (type === BOARD.POWER) return ranking(people(p), who => who.power);
  if (type === BOARD.LEVEL) return ranking(people(p), who => who.level);
  return type === BOARD.LIKES ? standings(p, LIKES, p.world.Rank.season) : refuse('common_game_praram');
}

declare module '../frame' {
  interface Save {
    /** Whom he has liked today. */
    Rank: { liked: number[] };
  }
  interface World {
    Rank: { season: Season };
  }
}
