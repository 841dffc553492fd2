/*
 * Lets a player win the floors of each wing in rising order and send heroes to explore the highest
 * floor won, for a reward once the time is up. One record per wing holds it all: the highest floor
 * in mapID, the exploration in guardID, guardTime and guardData, and the day's count in guardNum.
 * `guard` fills these fields, hurry shortens the wait by moving guardTime back, and `reward` pays
 * and frees the heroes. Opening days are checked for fights and for setting out, not for
 * collecting or hurrying.
 */
import type { ArtifactExplore } from '../../content/protocol/ArtifactCopy';
import type { ById } from '../../content/records';
import activetaskcondition from '../../content/tables/activetaskcondition';
import artifactmap from '../../content/tables/artifactmap';
import artifactmapdata from '../../content/tables/artifactmapdata';
import pet from '../../content/tables/pet';
import { EXPLORATION, FLOORS } from '../../content/world/library';
import { ADVERT } from '../../src/rules/adverts';
import { G_BATTLE_TYPE_TAB } from '../../src/rules/battle';
import { pick } from '../../src/rules/chance';
import { campsAsked, checkParty, exploreLeft } from '../../src/rules/library';
import { closesIn, HOUR } from '../../src/rules/time';
import { type Player, refuse, serverModule } from '../frame';
import { needLevel } from '../shared/allowances';
import { endFight } from '../shared/fights';
import { ownHero, teamOf } from '../shared/heroes';
import { give, take } from '../shared/holdings';
import { notAfter } from '../shared/spans';
import { rowOf, rowsOf, setting } from '../shared/tables';
import { asId, asIds } from '../shared/values';
import { canWin } from '../shared/victories';

const { BattleArtifact } = G_BATTLE_TYPE_TAB;
/**
 * A fresh wing starts as an empty record, hence the readings of a missing floor or count as 0.
 */
type Wing = Omit<ArtifactExplore, 'guardData'> & { guardData?: number[] };
const AT_REST = { guardID: 0, guardTime: 0 };

/** The Lost Library: in each wing floors to win one after the other, and explorations ("guard") of the highest. */
serverModule('ArtifactCopy', {
  fresh: () => Object.fromEntries(rowsOf(artifactmap).map(({ id }) => [id, {}])),
  login: p => p.push.ArtifactCopy.onSetArtifactCopyDB(p.my.ArtifactCopy),
  changed: p => p.push.ArtifactCopy.onUpdateArtifactCopyDB(p.my.ArtifactCopy),
  clockSet(p) {
    for (const wing of Object.values(p.my.ArtifactCopy)) notAfter(p.now, wing, 'guardTime');
  },
  midnight(p) {
    for (const wing of Object.values(p.my.ArtifactCopy)) if (wing.guardNum) wing.guardNum = 0;
  },
  handOver(p, from, to) {
    for (const wing of Object.values(p.my.ArtifactCopy)) {
      // A hero handed over to 0 has no successor and drops out of the party, which goes on without
      // him.
      if (wing.guardData?.includes(from)) wing.guardData = wing.guardData.map(id => (id === from ? to : id)).filter(Boolean);
    }
  },
  adverts: { [ADVERT.LIBRARY_RUSH]: (p, { target, amount }) => hurry(underWay(p, target), amount) },
  ready: { mid: p => furnish(p, [1, 1, 1, 0]), full: p => furnish(p, [24, 24, 24, 25]) },
  fights: {
    [BattleArtifact](p, { wing }) {
      if (wing && wingOf(p, asId(wing)) && !isOpenAt(asId(wing), p.now)) refuse('artifactCopy_open_not');
    },
  },
  requests: {
    query(p) {
      p.push.ArtifactCopy.onSetArtifactCopyDB(p.my.ArtifactCopy);
      p.push.ArtifactCopy.onQuery({});
    },
    challenge(p, groupID, mapID, win) {
      const wing = wingOf(p, groupID);
      // Goes by the time noted with the fight, so one that began before the wing closed still
      // counts when it is reported afterwards.
      if (!isOpenAt(groupID, endFight(p, BattleArtifact)?.at ?? p.now)) refuse('artifactCopy_open_not');
      // The first floor above the highest won, which relies on FLOORS rising within a wing: after
      // 103 in wing 1 comes 104. Past the last floor nothing is found, and the request is refused
      // below.
      const floor = FLOORS.find(({ id, wing: group }) => group === groupID && id > (wing.mapID ?? 0));
      if (floor?.id !== mapID || p.my.Player.level < floor.level) refuse('artifactCopy_found_not');
      // A reported victory counts if canWin holds for every team of the floor. A defeat leaves the
      // wing as it was.
      if (win !== 1 || !floor.teams.every(team => canWin(p, team))) return p.push.ArtifactCopy.onChallenge({ battleResult: 0 });
      wing.mapID = mapID;
      p.push.ArtifactCopy.onChallenge({ battleResult: 1, dropData: give(p, floor.pay) });
    },
    guard(p, groupID, mapID, petIDS) {
      const wing = wingOf(p, groupID);
      if (!isOpenAt(groupID, p.now)) refuse('artifactCopy_open_not');
      if (!mapID || mapID !== wing.mapID) refuse('artifactCopy_found_not');
      // Also refuses while a finished exploration waits to be collected, since guardID is cleared
      // by `reward`.
      if (wing.guardID) refuse('artifactCopy_found_guarding');
      if ((wing.guardNum ?? 0) >= setting('artifactMap_explore_times')) refuse('artifactCopy_none_left');
      const guardData = partyFor(p, mapID, asIds(petIDS));
      Object.assign(wing, { guardID: mapID, guardTime: p.now, guardData, guardNum: (wing.guardNum ?? 0) + 1 });
      p.push.ArtifactCopy.onGuard({});
    },
    reward(p, groupID) {
      const wing = wingOf(p, groupID);
      const { finds } = FLOORS.find(({ id }) => id === wing.guardID) ?? refuse('artifactCopy_not_guarding');
      if (timeLeft(p, wing)) refuse('artifactCopy_time_not');
      const arts = p.random() < EXPLORATION.rare ? finds.rare : finds.usual;
      // Empties guardData as well, because partyFor counts those in it as away, even after their
      // time is up.
      Object.assign(wing, AT_REST, { guardData: [] });
      p.push.ArtifactCopy.onReward({ dropData: give(p, [[pick(arts, p.random), 1], EXPLORATION.pages]) });
    },
    speedUp(p, groupID, count) {
      if (!count) refuse('common_game_praram');
      const wing = underWay(p, groupID);
      // Example with 5000 seconds left and 1800 for an item: a count of 5 is cut to 3, and the
      // start moves back by 5400 seconds.
      const seconds = setting('petbox_time_down');
      // time has passed since the player chose the count, so fewer may be needed
      const used = Math.min(count, Math.ceil(timeLeft(p, wing) / seconds));
      take(p, { [setting('petbox_time_item')]: used });
      hurry(wing, used * seconds);
      p.push.ArtifactCopy.onSpeedUp({});
    },
  },
});

function wingOf(p: Player, groupID: number): Wing {
  needLevel(p, 'artifact_map_open_lv', 'artifactCopy_open_not');
  return p.my.ArtifactCopy[groupID] ?? refuse('artifactCopy_found_not');
}
/**
 * Expects a wing that exists, so callers go through wingOf first.
 */
const isOpenAt = (groupID: number, time: number): boolean => closesIn(rowOf(artifactmap, groupID)!.weekday, time) > 0;

// ---- exploring ----

const timeLeft = (p: Player, wing: Wing): number => exploreLeft(wing, setting('artifactMap_time'), p.now);

/** The player's state of a wing; refuses unless an exploration is under way there. */
function underWay(p: Player, groupID: number): Wing {
  const wing = wingOf(p, groupID);
  return wing.guardID && timeLeft(p, wing) ? wing : refuse('artifactCopy_not_guarding');
}
function hurry(wing: Wing, seconds: number): undefined {
  wing.guardTime = (wing.guardTime ?? 0) - seconds;
}

/** Refuses heroes who are away already, and a party that the floor doesn't ask for. */
function partyFor(p: Player, mapID: number, ids: number[]): number[] {
  const condition = rowOf(activetaskcondition, rowOf(artifactmapdata, mapID)!.conditionId)!;
  const away = Object.values(p.my.ArtifactCopy).flatMap(({ guardData = [] }) => guardData);
  const party = ids.map(id => ownHero(p, id)).map(({ id, quality }) => ({ quality, camp: rowOf(pet, id)!.camp }));
  // A condition that asks for three camps needs exactly three heroes; checkParty then decides
  // whether they meet it.
  const fits = ids.length === campsAsked(condition).length && checkParty(condition, party).isMet;
  return fits && !ids.some(id => away.includes(id)) ? ids : refuse('artifactCopy_condition_not');
}

/** Fills a ready-made account: so many floors of each wing are cleared. The first wing's exploration is back, the second's under way. */
function furnish(p: Player, floors: readonly number[]): void {
  const team = teamOf(p).map(([id]) => id);
  // The first start lies a whole exploration back, the second an hour. Wings beyond these get
  // undefined, so no exploration is spread into their record.
  const begun = [p.now - setting('artifactMap_time'), p.now - HOUR];
  floors.forEach((floor, i) => {
    if (!floor) return;
    // Floor 24 of the second wing is 224, and its party is heroes 4 to 6 of the team.
    const mapID = 100 * (i + 1) + floor;
    p.my.ArtifactCopy[i + 1] = { mapID, ...(begun[i] && { guardID: mapID, guardTime: begun[i], guardData: team.slice(3 * i, 3 * i + 3) }) };
  });
}

declare module '../frame' {
  interface Save {
    /** The state of each wing, by its id. */
    ArtifactCopy: ById<Wing>;
  }
}
