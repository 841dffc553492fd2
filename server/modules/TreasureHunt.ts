import type { HuntMap, HuntRecord } from '../../content/protocol/TreasureHunt';
import type { ById, LineUp } from '../../content/records';
import tanbaodailyaward from '../../content/tables/tanbaodailyaward';
import tanbaomapentry from '../../content/tables/tanbaomapentry';
import tanbaoweekmission from '../../content/tables/tanbaoweekmission';
import { FORMATION_TYP, G_BATTLE_TYPE_TAB } from '../../src/rules/battle';
import { COST_COUNT_TYPE, constants, TANBAO_ISSUE_TYPE, TANBAO_STATUS } from '../../src/rules/constants';
import { HUNT_END, HUNT_RANKING, HUNT_TASK, HUNT_TOKENS, isRefreshable, rewardsOf, slotsOfLevel } from '../../src/rules/hunt';
import { blankEntry, cutTeam } from '../../src/rules/lineups';
import { clamp } from '../../src/rules/maths';
import { FIRST_NEIGHBOUR } from '../../src/rules/neighbours';
import { DAY } from '../../src/rules/time';
import { type Goods, type Player, refuse, serverModule, touched } from '../frame';
import { hasLevel, needLevel, payIngots, priceOf } from '../shared/allowances';
import { endFight } from '../shared/fights';
import { IN_THE_HOUSE } from '../shared/heroes';
import { give, take } from '../shared/holdings';
import { announce, catchUp, type Holder, holderOf, holdersOf, pointOf, rollRaid, shareAGuild } from '../shared/hunt/huntpoints';
import { hunterCard, huntRanks, payRanks } from '../shared/hunt/huntranks';
import { beginStay, collect, type Ended, endStay, isDigging, issueOf, NO_TEAM, placeIssue, type Site, sitesOf } from '../shared/hunt/huntsites';
import { lineUpPower, replaceIn } from '../shared/lineups';
import { detailOf, person } from '../shared/people';
import { addScore, noSeason, type Season, turnSeason } from '../shared/ranks';
import { dayAt, notAfter, weekAt } from '../shared/spans';
import { rowOf, rowsOf, setting } from '../shared/tables';
import { standsAChance } from '../shared/victories';

const { ITEM_CRUISETIMES: TOKENS, ITEM_CRUISESCORE: SCORE } = constants;

/** The Treasure Hunt: clues on the player's own map, and the shared points on which teams dig for treasures and that they fight over. */
serverModule('TreasureHunt', {
  // the ready-made accounts send out heroes, who must be there first
  order: 5,
  fresh: () => ({
    openedAt: 0,
    day: 0,
    week: 0,
    hunt: { item1: 0, item2: 0, recoverTime: 0, buyTimes: 0, dailyTask: { value: 0, rewardList: [] }, weekTask: { value: 0, taskId: 1 } },
    sites: Object.fromEntries(rowsOf(tanbaomapentry).map(({ ID, openDay }) => [ID, { mapId: ID, lockDay: openDay, issueId: 0, time: 0, ...NO_TEAM }])),
    log: [],
  }),
  world: () => ({ season: noSeason(), seized: {} }),
  login(p) {
    tend(p);
    p.push.TreasureHunt.onSetMapDataDB(sitesOf(p).map(mapOf));
    p.push.TreasureHunt.onSetTreasureHuntDB(p.my.TreasureHunt.hunt);
  },
  changed(p, { hunt }, { sites }) {
    if (hunt) p.push.TreasureHunt.onUpdateTreasureHuntDB(hunt);
    if (sites) p.push.TreasureHunt.onUpdateMapDataDB(Object.values(touched(p.my.TreasureHunt.sites, sites).changed).map(mapOf));
  },
  pulse: tend,
  worldMidnight: realm => turnSeason(realm, realm.world.TreasureHunt.season, weekAt(realm.now), payRanks),
  clockSet(p) {
    notAfter(dayAt(p.now).start, p.my.TreasureHunt, 'openedAt');
    notAfter(p.now, p.my.TreasureHunt.hunt, 'recoverTime');
  },
  midnight: beginDay,
  lineUps: p => sitesOf(p).flatMap(({ stay }) => (stay ? [stay.team] : [])),
  handOver(p, from, to) {
    catchUp(p);
    for (const site of sitesOf(p)) {
      if (!site.stay) continue;
      replaceIn(site.stay.team, from, to);
      if (isDigging(site) && !heroesIn(site.stay.team).length) withdraw(p, site);
    }
  },
  keeps: {
    [TOKENS]: {
      count: p => HUNT_TOKENS.at(p.my.TreasureHunt.hunt, p.now, PACE).item1,
      give: (p, _, count) => void addTokens(p, count),
      take: (p, _, count) => addTokens(p, -count),
    },
    [SCORE]: { count: p => p.my.TreasureHunt.hunt.item2, give: (p, _, count) => void score(p, count), take: (p, _, count) => score(p, -count) },
  },
  ready: { full: huntedSoFar },
  requests: {
    query(p) {
      enter(p);
      p.push.TreasureHunt.onUpdateTreasureHuntDB(p.my.TreasureHunt.hunt);
      p.push.TreasureHunt.onQuery({});
    },
    rewardTask(p, id, kind) {
      enter(p);
      if (kind !== HUNT_TASK.DAILY_BOX && kind !== HUNT_TASK.WEEKLY) refuse('common_game_praram');
      p.push.TreasureHunt.onRewardTask({ dropData: give(p, kind === HUNT_TASK.DAILY_BOX ? openBox(p, id) : finishTask(p, id)) });
    },
    buyItem(p) {
      enter(p);
      payIngots(p, priceOf(COST_COUNT_TYPE.TANBAO_TIMES, ++p.my.TreasureHunt.hunt.buyTimes));
      addTokens(p, setting('tanbao_xunyouling_buy_num'));
      p.push.TreasureHunt.onBuyItem({});
    },
    refreshMapData(p) {
      enter(p);
      const sites = sitesOf(p).filter(isRefreshable);
      if (!sites.length) refuse('hunt_nothing_to_refresh');
      needJoin(p);
      take(p, { [TOKENS]: sites.length * setting('tanbao_refresh_cost') }, 'hunt_no_tokens');
      for (const site of sites) placeIssue(p, site);
      p.push.TreasureHunt.onRefreshMapData({});
    },
    /** The client also asks this after a fight, when the clue may be gone. */
    queryMapData(p, mapId) {
      const level = issueOf(siteOf(p, mapId))?.param2[0];
      if (level) {
        const holders = holdersOf(p, level);
        p.push.TreasureHunt.onLoadCrossMap({ level, mapData: slotsOfLevel(level).map(slotId => pointOf(p, slotId, holders.get(slotId))) });
      }
      p.push.TreasureHunt.onQueryMapData({ mapId });
    },
    rewardMapData(p, mapId) {
      const site = siteOf(p, mapId);
      const issue = issueOf(site) ?? refuse('hunt_no_clue');
      if (issue.type === TANBAO_ISSUE_TYPE.NORMAL) {
        join(p, site);
        placeIssue(p, site, 0);
        return p.push.TreasureHunt.onRewardMapData({ dropData: give(p, { [SCORE]: issue.param1[0] }) });
      }
      // the client's clock may be a second ahead
      if (!site.stay || site.endTime > p.now + 1) refuse('hunt_not_over');
      if (isDigging(site)) leave(p, site, HUNT_END.COMPLETE, site.endTime);
      p.push.TreasureHunt.onRewardMapData({ dropData: collect(p, site) });
    },
    /** Recalls a team. One that has finished or was driven off meanwhile is paid for that outcome. */
    fallback(p, mapId) {
      const site = siteOf(p, mapId);
      if (!site.stay) refuse('hunt_no_clue');
      if (isDigging(site)) withdraw(p, site);
      p.push.TreasureHunt.onFallback({ dropData: collect(p, site) });
    },
    pointInfo(p, mapId, slotId) {
      const { holder } = approach(p, mapId, slotId);
      if (holder && shareAGuild(p, holder.who.id)) refuse('hunt_own_guild');
      if (holder) p.my.TreasureHunt.fight = { slotId, roleID: holder.who.id, teamId: holder.site?.teamId ?? 0, power: powerOf(holder) };
      p.push.TreasureHunt.onUpdateCrossMap(pointOf(p, slotId, holder));
      p.push.TreasureHunt.onPointInfo(holder ? { battleTeam: battleTeamOf(p, holder) } : {});
    },
    startChallenge(p, mapId, slotId, teamId) {
      const { site, holder } = approach(p, mapId, slotId);
      if (holder) refuse('hunt_point_changed');
      occupy(p, site, slotId, teamId);
      p.push.TreasureHunt.onStartChallenge({});
    },
    /** Reports a victory. It wins the point from the holder who was fought, even if he has left since, but never from a player's team that came later. */
    challengeInfo(p, _constant, mapId, slotId, teamId) {
      const { site, holder } = approach(p, mapId, slotId);
      const { fight } = p.my.TreasureHunt;
      if (fight?.slotId !== slotId) refuse('common_game_praram');
      if (holder?.site && (holder.who.id !== fight.roleID || holder.site.teamId !== fight.teamId)) refuse('hunt_point_changed');
      if (shareAGuild(p, fight.roleID)) refuse('hunt_own_guild');
      endFight(p, G_BATTLE_TYPE_TAB.BattleTanBao);
      const isWon = standsAChance(p, fight.power, idleTeam(p, teamId));
      delete p.my.TreasureHunt.fight;
      if (isWon && holder?.site) endStay(holder.who.player!, holder.site, HUNT_END.DRIVEN_OFF, p.now, p.id);
      if (isWon) occupy(p, site, slotId, teamId);
      p.push.TreasureHunt.onChallengeInfo({ battleResult: isWon ? 1 : 0 });
    },
    log(p) {
      enter(p);
      p.push.TreasureHunt.onLog(
        p.my.TreasureHunt.log.map(({ gains, by, ...ended }) => ({
          ...ended,
          dropData: gains.map(([objectID, objectCount]) => ({ objectID, objectCount })),
          ...(by && { tmpRoleInfo: hunterCard(p, person(p, by)) }),
        })),
      );
    },
    rankList(p, type) {
      enter(p);
      if (type !== HUNT_RANKING.PLAYERS && type !== HUNT_RANKING.GUILDS) refuse('common_game_praram');
      p.push.TreasureHunt.onRankList(huntRanks(p, type));
    },
  },
});

/** A place as the client gets it: without the stay, which would give a coming raid away. */
const mapOf = ({ stay: _, ...map }: Site): HuntMap => map;

// ---- the clock ----

/** Opens the hunt when the player reaches its level, and settles what is due by the clock. */
function tend(p: Player): void {
  const me = p.my.TreasureHunt;
  if (!me.openedAt && hasLevel(p, 'tanbao_unlock_playerlevel')) {
    me.openedAt = dayAt(p.now).start;
    addTokens(p, PACE.most);
    for (const site of sitesOf(p)) if (!site.lockDay) placeIssue(p, site);
  }
  catchUp(p);
}

function beginDay(p: Player): void {
  const me = p.my.TreasureHunt;
  const [today, week] = [dayAt(p.now).start, p.world.TreasureHunt.season.start];
  if (me.day !== today) Object.assign(me.hunt, { buyTimes: 0, dailyTask: { value: 0, rewardList: [] } });
  if (me.week !== week) Object.assign(me.hunt, { item2: 0, weekTask: { value: 0, taskId: 1 } });
  Object.assign(me, { day: today, week });
  if (!me.openedAt) return;
  const days = Math.round((today - me.openedAt) / DAY);
  for (const site of sitesOf(p).filter(({ lockDay }) => lockDay)) {
    site.lockDay = clamp(site.lockDay, 0, rowOf(tanbaomapentry, site.mapId)!.openDay - days);
    if (!site.lockDay) placeIssue(p, site);
  }
}

/** Call first in a request: checks the level and settles what is due, also for offline players, whose teams may have left their points. */
function enter(p: Player): void {
  needLevel(p, 'tanbao_unlock_playerlevel');
  tend(p);
  for (const other of p.everyone()) catchUp(other);
}

function siteOf(p: Player, mapId: number): Site {
  enter(p);
  return p.my.TreasureHunt.sites[mapId] ?? refuse('common_game_praram');
}

// ---- tokens, points and tasks ----

const PACE = { most: setting('tanbao_xunyouling_max'), seconds: setting('tanbao_xunyouling_recover_time') };
const addTokens = (p: Player, count: number): void => void Object.assign(p.my.TreasureHunt.hunt, HUNT_TOKENS.with(count, p.my.TreasureHunt.hunt, p.now, PACE));

function score(p: Player, points: number): void {
  p.my.TreasureHunt.hunt.item2 += points;
  addScore(p.world.TreasureHunt.season, p.id, points);
}

function needJoin(p: Player): void {
  if (p.my.TreasureHunt.hunt.dailyTask.value >= setting('tanbao_join_issue_max')) refuse('hunt_no_joins');
}

/** Counts a clue as followed, for the day's limit and the tasks. */
function join(p: Player, site: Site): void {
  needJoin(p);
  const { dailyTask, weekTask } = p.my.TreasureHunt.hunt;
  const issue = issueOf(site)!;
  const [count, quality, type] = rowOf(tanbaoweekmission, weekTask.taskId)?.param ?? [];
  dailyTask.value++;
  if (issue.type === type && issue.quality >= quality) weekTask.value = Math.min(count, weekTask.value + 1);
  p.did(constants.T_3302, 1, issue.quality);
}

function openBox(p: Player, id: number): Goods {
  const { value, rewardList } = p.my.TreasureHunt.hunt.dailyTask;
  const row = rowOf(tanbaodailyaward, id) ?? refuse('common_game_praram');
  if (rewardList.includes(id)) refuse('activity_reward_taken');
  if (value < row.eventNum) refuse('activity_reward_not_reached');
  rewardList.push(id);
  return rewardsOf(row);
}

function finishTask(p: Player, id: number): Goods {
  const { hunt } = p.my.TreasureHunt;
  const row = rowOf(tanbaoweekmission, id) ?? refuse('common_game_praram');
  if (id !== hunt.weekTask.taskId || hunt.weekTask.value < row.param[0]) refuse('activity_reward_not_reached');
  hunt.weekTask = { value: 0, taskId: rowOf(tanbaoweekmission, id + 1)?.id ?? 0 };
  return rewardsOf(row);
}

// ---- teams on points ----

const heroesIn = (team: LineUp): number[] => Object.values(team).flatMap(({ petID }) => petID || []);
/** Whether nobody has dug for this treasure yet. One that was started on has been counted as followed already. */
const isUntouched = (site: Site) => site.time === issueOf(site)!.param1[0];
const powerOf = ({ who, site }: Holder) => (site ? lineUpPower(who.player!, site.stay!.team) : who.power);

function battleTeamOf(p: Player, holder: Holder) {
  const detail = detailOf(p, holder.who, holder.site?.stay?.team);
  return { ...detail, baseInfo: { ...detail.baseInfo, power: powerOf(holder) } };
}

/** Refuses unless the treasure of this place may be dug for on that point. Returns the place and the point's holder. */
function approach(p: Player, mapId: number, slotId: number): { site: Site; holder?: Holder } {
  const site = siteOf(p, mapId);
  const level = issueOf(site)?.param2[0] ?? refuse('hunt_no_clue');
  if (!slotsOfLevel(level).includes(slotId)) refuse('common_game_praram');
  if (site.status !== TANBAO_STATUS.WAIT) refuse('hunt_team_out');
  if (isUntouched(site)) needJoin(p);
  const holder = holderOf(p, slotId);
  if (holder?.who.id === p.id) refuse('hunt_own_point');
  return { site, holder };
}

/** A copy of a team that may set out. Refuses one that is locked or empty, or has a hero who is away, however the line-up was changed since. */
function idleTeam(p: Player, teamId: number): LineUp {
  const { lockDay } = p.my.TreasureHunt.sites[teamId] ?? refuse('common_game_praram');
  const saved = cutTeam(p.my.Formation[FORMATION_TYP.BATTLETANBAO] ?? {}, teamId);
  const team = Object.fromEntries(Object.entries(saved).map(([slot, entry]) => [slot, { ...entry }]));
  const away = sitesOf(p).flatMap(({ stay }) => heroesIn(stay?.team ?? {}));
  if (lockDay || sitesOf(p).some(site => site.teamId === teamId) || heroesIn(team).some(id => away.includes(id))) refuse('hunt_team_busy');
  return heroesIn(team).length ? team : refuse('hunt_team_empty');
}

function occupy(p: Player, site: Site, slotId: number, teamId: number): void {
  const team = idleTeam(p, teamId);
  const raid = rollRaid(p, slotId, team, site.time);
  if (isUntouched(site)) join(p, site);
  // a team that is still there belongs to somebody whom nobody sees now
  for (const other of p.everyone()) {
    for (const theirs of sitesOf(other)) if (isDigging(theirs) && theirs.slotId === slotId) endStay(other, theirs, HUNT_END.WITHDREW, p.now);
  }
  beginStay(site, slotId, teamId, { team, since: p.now, ...(raid && { raid }) });
  delete p.world.TreasureHunt.seized[slotId];
  announce(p, slotId);
}

function leave(p: Player, site: Site, how: number, at: number): void {
  endStay(p, site, how, at);
  announce(p, site.slotId);
}
const withdraw = (p: Player, site: Site) => leave(p, site, HUNT_END.WITHDREW, p.now);

/** Fills a ready-made account: four days in, with one team back, one digging, one driven off and one at home. */
function huntedSoFar(p: Player): void {
  const me = p.my.TreasureHunt;
  const heroes = Object.keys(p.my.Pet.heroes)
    .map(Number)
    .filter(id => p.my.Pet.heroes[id].state === IN_THE_HOUSE);
  const lineUp = Object.fromEntries(heroes.slice(0, 4 * constants.PET_ARRAY_NUM).map((petID, i) => [i + 1, { ...blankEntry(i + 1), petID }]));
  p.my.Formation[FORMATION_TYP.BATTLETANBAO] = lineUp;
  me.openedAt = dayAt(p.now).start - 3 * DAY;
  beginDay(p);
  for (const [i, issueId] of [2003, 2006, 1003, 2004, 2005].entries()) placeIssue(p, me.sites[i + 1], issueId);
  const send = (mapId: number, slotId: number, teamId: number, minutesAgo: number) =>
    beginStay(me.sites[mapId], slotId, teamId, { team: idleTeam(p, teamId), since: p.now - 60 * minutesAgo });
  send(1, 302, 1, 50);
  send(2, 605, 2, 18);
  send(4, 405, 3, 40);
  endStay(p, me.sites[4], HUNT_END.DRIVEN_OFF, p.now - 900, FIRST_NEIGHBOUR + 4);
  addTokens(p, 43);
  score(p, 4200);
  Object.assign(me.hunt, { dailyTask: { value: 12, rewardList: [] }, weekTask: { value: 2, taskId: 2 } });
}

declare module '../frame' {
  interface Save {
    TreasureHunt: {
      /** The start of the day on which the hunt opened for him; 0 before that. */
      openedAt: number;
      /** The starts of the day and the week that `hunt` counts for. */
      day: number;
      week: number;
      hunt: HuntRecord;
      sites: ById<Site>;
      /** His ended stays, the newest first. */
      log: Ended[];
      /** The holder whom he was last shown for a fight. */
      fight?: { slotId: number; roleID: number; teamId: number; power: number };
    };
  }
  interface World {
    /** seized: by slot, the neighbour who has raided it, and in which hour. */
    TreasureHunt: { season: Season; seized: ById<{ roleID: number; hour: number }> };
  }
}
