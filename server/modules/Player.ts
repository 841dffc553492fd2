/*
 * Keeps the role record and answers the requests that change it. Currencies move through the
 * Keepers under `keeps`; experience goes through `gainExp`, which reports every level gained, and
 * the `deed` hook answers such reports by unlocking frames. Requests make their checks and
 * payments before they write, so a refusal leaves the record as it was. Changed fields reach the
 * client through `changed`, apart from the request's own answer.
 */
import type { Role } from '../../content/protocol/Player';
import face from '../../content/tables/face';
import faceframe from '../../content/tables/faceframe';
import playerlv from '../../content/tables/playerlv';
import { constants } from '../../src/rules/constants';
import { isUnlocked } from '../../src/rules/looks';
import { gather, type Keeper, type Player, refuse, serverModule } from '../frame';
import { take } from '../shared/holdings';
import { detailOf, person } from '../shared/people';
import { notAfter } from '../shared/spans';
import { rowOf, rowsOf, setting } from '../shared/tables';
import { GIVEN, givenName, textLike } from '../shared/wording';
import { vipLevel } from './Topup';

/** The role itself: name, level, currencies, looks. Other modules fill the records that show it to others. */
serverModule('Player', {
  order: -10,
  // Frame 1 is worn and also listed as owned, since `modifyRoleFrame` accepts listed frames only.
  fresh: p => ({
    roleID: p.id,
    roleName: '',
    level: 1,
    exp: 0,
    diamond: 100,
    gold: 2_000, // enough to enhance one hero's gear once
    battlepet_coin: 0,
    face: 1,
    frame: 1,
    faceFramDB: [1],
    spirit: 0,
    honor: 0,
    petExp: 0,
    isModifiedName: false,
    isNewPlayer: 1,
    registerTime: p.now,
    createTime: p.now,
    cp: 0,
    cpTime: 0,
    mp: 0,
    hp: 0,
    wp: 0,
    titan: 0,
    starCoin: 0,
    prestige: 0,
    medal: 0,
    daily_level: 1,
    newbieCamp: 0,
  }),
  // Adding nothing still runs the level loop and the cap, which brings a saved record in line with
  // the level table.
  renew: p => gainExp(p, 0),
  login(p) {
    // Has to come before the record is pushed, so that the client receives the name in its own
    // language.
    if (p.isReadyMade) p.my.Player.roleName = givenName(p, p.my.Player.roleName);
    p.push.Player.onSetRoleDB(p.my.Player);
    p.push.Player.onRedPoint(gather(p, 'redPoint'));
  },
  changed: (p, fields) => p.push.Player.onUpdateRoleDB(fields),
  clockSet: p => notAfter(p.now, p.my.Player, 'createTime'),
  midnight(p) {
    // Holds the level of the last midnight all day, however far the player rises meanwhile.
    p.my.Player.daily_level = p.my.Player.level;
  },
  // Both kinds matter because `reached` feeds the level as well as the VIP level into the frame
  // conditions.
  deed(p, kind) {
    if (kind === constants.T_OWER_LEVEL || kind === constants.T_VIP_LEVEL) addFrames(p);
  },
  keeps: {
    [constants.ITEM_GOLD]: counter('gold'),
    [constants.ITEM_DIAMOND]: { ...counter('diamond'), take: spendIngots },
    [constants.ITEM_HONOR]: counter('honor'),
    [constants.ITEM_SPIRIT]: counter('spirit'),
    [constants.ITEM_PETEXP]: counter('petExp'),
    [constants.ITEM_EXP]: { ...counter('exp'), give: (p, _, count) => gainExp(p, count) },
  },
  ready: {
    mid: p =>
      Object.assign(p.my.Player, {
        roleName: GIVEN.mid[0],
        isNewPlayer: 0,
        level: 69,
        exp: 3_400,
        gold: 30_000_000,
        diamond: 5_000,
        spirit: 5_000,
        honor: 5_000,
      }),
    full: p =>
      Object.assign(p.my.Player, {
        roleName: GIVEN.full[0],
        isNewPlayer: 0,
        level: 160,
        exp: 61_000,
        gold: 999_000_000,
        diamond: 999_999,
        spirit: 999_999,
        honor: 999_999,
      }),
  },
  requests: {
    roleCreate(p, name) {
      if (!p.my.Player.isNewPlayer) refuse('role_create_dup');
      if (!NAME.test(name)) refuse('role_create_name_valid');
      if (isTaken(p, name)) refuse('role_create_name_used');
      // `isModifiedName` stays false here, which is why the first rename after creation is free.
      Object.assign(p.my.Player, { roleName: name, isNewPlayer: 0, createTime: p.now });
      p.push.Player.onRoleCreate({});
    },
    queryRedPoint(p) {
      p.push.Player.onRedPoint(gather(p, 'redPoint'));
    },
    queryRoleDetailInfo(p, roleID) {
      p.push.Player.onQueryRoleDetailInfo(detailOf(p, person(p, roleID)));
    },
    modifyRoleFace(p, faceID) {
      if (!hasFace(p, faceID)) refuse('insufficient_conditions');
      p.my.Player.face = faceID;
      p.push.Player.onModifyRoleFace({});
    },
    modifyRoleFrame(p, frameID) {
      if (!p.my.Player.faceFramDB.includes(frameID)) refuse('insufficient_conditions');
      p.my.Player.frame = frameID;
      p.push.Player.onModifyRoleFrame({});
    },
    modifyRoleName(p, name) {
      const me = p.my.Player;
      if (!NAME.test(name)) refuse('player_role_modify_name_invalid');
      // Comes before `isTaken`, which makes no exception for the player's own name and would give
      // the wrong reason.
      if (name === me.roleName) refuse('player_role_modify_name_same');
      if (isTaken(p, name)) refuse('player_role_modify_name_dup');
      // Paying is the last step that can refuse: a bad or taken name costs nothing, and too few
      // Ingots leave the old name in place.
      if (me.isModifiedName) take(p, { [constants.ITEM_DIAMOND]: setting('nickname_modify_expend') }, 'player_role_modify_name_diamond');
      Object.assign(me, { roleName: name, isModifiedName: true });
      p.push.Player.onModifyRoleName({});
    },
    getArenaInfo(p) {
      p.push.Player.onGetArenaInfo(gather(p, 'arena'));
    },
  },
});

/** Letters, digits and Chinese characters, as the client's form lets through. */
const NAME = /^[A-Za-z0-9\u4e01-\u9fa4]{1,18}$/;
/**
 * Given names count as taken even if no role bears them. Names of other roles are compared
 * exactly, so "Ann" and "ann" can exist side by side.
 */
const isTaken = (p: Player, name: string) => !!textLike(name, [GIVEN.mid, GIVEN.full]) || p.everyone().some(other => other.my.Player.roleName === name);

/**
 * Read afresh for each check. Faces are judged by it at the moment of choosing, whereas frames,
 * once unlocked, are kept in a list.
 */
const reached = (p: Player) => ({ level: p.my.Player.level, prestige: vipLevel(p), heroes: p.my.Pet.album });
function hasFace(p: Player, id: number): boolean {
  const row = rowOf(face, id);
  return !!row && isUnlocked(row, reached(p));
}

/** Unlocks the avatar frames of the player's level and VIP level. They are kept for good. */
function addFrames(p: Player): void {
  // The list only grows, and the check for `row.ID` prevents duplicates, so this may run after any
  // level gain.
  const { faceFramDB } = p.my.Player;
  for (const row of rowsOf(faceframe)) if (isUnlocked(row, reached(p)) && !faceFramDB.includes(row.ID)) faceFramDB.push(row.ID);
}

/**
 * Maps each field of the role to its own name if it holds a number and to `never` otherwise;
 * indexing then leaves a union of the numeric fields. `counter('roleName')` therefore doesn't
 * compile.
 */
type Counter = { [K in keyof Role]: Role[K] extends number ? K : never }[keyof Role];

/** The Keeper of a currency that is a field of the role record. */
function counter(field: Counter): Keeper {
  // `keeps` calls this function while the module is loading, which works because function
  // declarations are hoisted; a `const` down here would not be ready yet. The methods don't look
  // at the balance, so `count` must be compared before `take`.
  return {
    count: p => p.my.Player[field],
    give(p, _, count) {
      p.my.Player[field] += count;
    },
    take(p, _, count) {
      p.my.Player[field] -= count;
    },
  };
}

/** Takes Ingots, and tells the events that count spending. */
function spendIngots(p: Player, id: number, count: number): void {
  p.my.Player.diamond -= count;
  p.did(constants.T_ITEM_BUY_CNT, count, id);
}

/** Adds experience and levels up. `exp` counts from the current level; the next level's row says how much it takes, and the last one's where all ends. */
function gainExp(p: Player, count: number): undefined {
  const me = p.my.Player;
  me.exp += count;
  // The next row is read again after each level. If the next two levels ask for 10 and 20, a total
  // of 35 gives both and leaves 5. Reporting inside the loop matters: a listener that waits for
  // one exact level, as the Card Box does, would miss it if only the final level were told.
  for (let next = rowOf(playerlv, me.level + 1); next && me.exp >= next.exp; next = rowOf(playerlv, me.level + 1)) {
    me.exp -= next.exp;
    me.level++;
    p.did(constants.T_OWER_LEVEL, 1, me.level);
  }
  // On the last level there is no next row, so experience stops at the amount in that level's own
  // row.
  if (!rowOf(playerlv, me.level + 1)) me.exp = Math.min(me.exp, rowOf(playerlv, me.level)!.exp);
}

declare module '../frame' {
  interface Save {
    Player: Role;
  }
}
