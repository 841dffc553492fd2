/*
 * Runs buildings that each ripen over a cycle, and handles unlocking, upgrading, harvesting and
 * speeding them up. A building stores its level, its state and the start of its cycle; whether it
 * is ripe is worked out from these and the clock by `isRipe`, and `ripen` brings the stored state
 * into line. Unlocking and upgrading share `nextRow` and `payFor`, since a locked building counts
 * as level 0. Speed-ups come from a stock that is free at first and then bought at rising prices.
 */
import type { Building, Estate } from '../../content/protocol/Territory';
import territory from '../../content/tables/territory';
import { ADVERT } from '../../src/rules/adverts';
import { COST_COUNT_TYPE } from '../../src/rules/constants';
import { BUILDING_STATE, buildingRowId, canBuild, EVERY_BUILDING, FREE_SPEED_UPS, secondsToHarvest } from '../../src/rules/homestead';
import { HOUR } from '../../src/rules/time';
import { type Player, refuse, serverModule } from '../frame';
import { boughtLeft, needLevel, payIngots, priceOf } from '../shared/allowances';
import { countOf, give, take } from '../shared/holdings';
import { rowOf, rowsOf } from '../shared/tables';

const { PRODUCING, READY } = BUILDING_STATE;

/** The Homestead: each building yields one harvest a cycle, and begins the next when that is collected. */
serverModule('Territory', {
  fresh: () => ({ territory: {}, speedNum: FREE_SPEED_UPS, kept: 0, buySpeed: 0 }),
  /** Caps saved levels, since a building may have had more levels in an earlier version. */
  renew(p) {
    // Building 4 has two levels, so a saved level of 3 or more becomes 2. `presentRow` depends on
    // this, as it expects a row for the level it is given.
    for (const building of buildingsOf(p)) building.level = Math.min(building.level, topLevelOf(building.buildID));
  },
  login: send,
  changed: (p, fields) => p.push.Territory.onUpdateTerritoryDB(fields),
  midnight(p) {
    const estate = p.my.Territory;
    // Bought speed-ups that are left carry over, while unused free ones don't add up. The old kept
    // and buySpeed are needed here, so they may only be overwritten afterwards.
    const kept = boughtLeft(estate.speedNum, FREE_SPEED_UPS, estate.kept + estate.buySpeed);
    Object.assign(estate, { speedNum: FREE_SPEED_UPS + kept, kept, buySpeed: 0 });
  },
  pulse: ripen,
  shares: {
    redPoint: p => ({
      territorySpeedFreeTimes: buildingsOf(p).some(building => !isRipe(building, p.now)) ? p.my.Territory.speedNum : 0,
      territoryIsCanGet: Number(buildingsOf(p).some(building => isRipe(building, p.now))),
      territoryIsCanUp: Number(NUMBERS.some(id => canBuild(nextRow(p, id), p.my.Player.level, item => countOf(p, item)))),
    }),
  },
  adverts: { [ADVERT.HOMESTEAD_RUSH]: (p, { target }) => void finishCycle(p, target) },
  ready: {
    mid: p => settle(p, [2, 2, 1, 2, 1, 1]),
    full: p => settle(p, [5, 5, 5, 2, 2, 3, 4, 2, 3]),
  },
  requests: {
    query(p) {
      send(p);
      p.push.Territory.onQuery({});
    },
    lock(p, id) {
      if (p.my.Territory.territory[id]) refuse('building_unlocked_already');
      // Refusals and payment come before the building is entered, and a number without a row is
      // refused here.
      payFor(p, nextRow(p, id) ?? refuse('common_game_praram'));
      p.my.Territory.territory[id] = { buildID: id, level: 1, state: PRODUCING, buildTime: p.now };
      p.push.Territory.onLock({});
    },
    upgrade(p, id) {
      // This must come first: for a locked building `nextRow` gives the row of level 1, and an
      // upgrade would buy it.
      const building = ownBuilding(p, id);
      payFor(p, nextRow(p, id) ?? refuse('building_level_max'));
      // Only the level changes, so the cycle goes on. The row had to be looked up before this, or
      // the player would pay for one level too high.
      building.level++;
      p.push.Territory.onUpgrade({});
    },
    harvest(p, id) {
      // the client's clock may be a second ahead
      const ripe = (id === EVERY_BUILDING ? buildingsOf(p) : [ownBuilding(p, id)]).filter(building => isRipe(building, p.now + 1));
      if (!ripe.length) refuse('building_not_ready');
      // The new cycle starts now, not when the old one ended, so a long absence yields a single
      // harvest. `ripe` is already a finished list and isn't affected by the reset.
      for (const building of ripe) Object.assign(building, { state: PRODUCING, buildTime: p.now });
      const goods = ripe.map(presentRow).map(row => [row.rewardItem, row.rewardNum] as const);
      p.push.Territory.onHarvest({ dropData: give(p, goods) });
    },
    speed(p, id) {
      // Comes before any purchase, so a locked or ripe building is refused before Ingots are asked
      // for.
      finishCycle(p, id);
      // An empty stock is filled by one, which the next line uses up at once.
      if (p.my.Territory.speedNum <= 0) buySpeedUp(p);
      p.my.Territory.speedNum--;
      p.push.Territory.onSpeed({});
    },
    buySpeedNumber(p) {
      // `speed` needs no such check, since it asks for a building and unlocking one already
      // required this level.
      needLevel(p, 'open_lv_territory');
      buySpeedUp(p);
      p.push.Territory.onBuySpeedNumber({});
    },
  },
});

const NUMBERS = [...new Set(rowsOf(territory).map(row => row.territoryNum))];

/**
 * Counts the rows, which equals the top level as long as levels run from 1 without a gap.
 */
export const topLevelOf = (id: number): number => rowsOf(territory).filter(row => row.territoryNum === id).length;
const buildingsOf = (p: Player): Building[] => Object.values(p.my.Territory.territory);
const ownBuilding = (p: Player, id: number): Building => p.my.Territory.territory[id] ?? refuse('building_locked');
const presentRow = ({ buildID, level }: Building) => rowOf(territory, buildingRowId(buildID, level))!;
/** The row of a building's next level; for a locked building, that of its first. */
const nextRow = (p: Player, id: number) => rowOf(territory, buildingRowId(id, (p.my.Territory.territory[id]?.level ?? 0) + 1));
const isRipe = (building: Building, now: number): boolean => !secondsToHarvest(building, presentRow(building).costTime, now);

function ripen(p: Player): void {
  for (const building of buildingsOf(p)) {
    // the clock may have been set back
    building.buildTime = Math.min(building.buildTime, p.now);
    if (isRipe(building, p.now)) building.state = READY;
  }
}

function send(p: Player): void {
  // Without this the client could be sent a ripe building that is still marked as producing.
  ripen(p);
  p.push.Territory.onSetTerritoryDB(p.my.Territory);
}

function payFor(p: Player, { lockLv, costItem, costNum }: ReturnType<typeof presentRow>): void {
  needLevel(p, 'open_lv_territory');
  if (p.my.Player.level < lockLv) refuse('role_common_level');
  // A price of 0 is skipped, so such a building or level is free.
  if (costNum) take(p, { [costItem]: costNum });
}

function finishCycle(p: Player, id: number): void {
  const building = ownBuilding(p, id);
  if (isRipe(building, p.now)) refuse('building_ready_already');
  // Only the state changes; buildTime stays, and the next harvest sets it anew. Adverts come here
  // directly and use up no speed-up.
  building.state = READY;
}

function buySpeedUp(p: Player): void {
  const estate = p.my.Territory;
  // Counted before the price is looked up, so the first purchase of a day asks for the first
  // price: 50, 50, then 100.
  payIngots(p, priceOf(COST_COUNT_TYPE.TERRITORY_SPEED, ++estate.buySpeed));
  estate.speedNum++;
}

/** For the ready-made accounts: buildings of these levels, every third one ripe. */
function settle(p: Player, levels: readonly number[]): void {
  for (const [i, level] of levels.entries()) {
    // Indexes 0, 3 and 6 began nine hours ago. The others began 0.75 hours ago per index, so
    // building 2 started 0.75 hours ago and building 6 started 3.75.
    p.my.Territory.territory[i + 1] = { buildID: i + 1, level, state: PRODUCING, buildTime: p.now - (i % 3 ? 0.75 * i : 9) * HOUR };
  }
}

declare module '../frame' {
  interface Save {
    /** kept: the speed-ups left that were bought before today. */
    Territory: Estate & { kept: number };
  }
}
