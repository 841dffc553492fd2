/*
 * Lays out the town as a tall map that scrolls, with its houses in two columns, and a strip of
 * mountains held at the top. The picture reaches BEYOND further than node_buildList at both ends,
 * so the houses' y counts from the town's own top, not the picture's. The order of the houses
 * matters: showWaiting highlights the first one that waits and lies wholly below the horizon. A
 * house's system decides whether it is open, but mainview.doorOf may lead the tap to another
 * screen.
 */
import { BEYOND } from '../../engine/design';
import { prefab } from '../../engine/layout';
import { node, scroll, spine } from '../../engine/specs';
import { SYS_VIEW_ENUM as S } from '../../rules/systems';
import { TOWN } from '../../rules/town';
import { picture, touchArea, WHOLE } from '../../widgets/kit';
import type { mainview } from './mainview';
import { hubHouse } from './pieces';

/**
 * The middles of the two columns. A house's node is 230 wide, so they take 51 to 281 and 437 to
 * 667 of the 720.
 */
const [LEFT, RIGHT] = [166, 552];
/** The sky over the town: above it no house is seen or touched. */
const HORIZON = [0, -BEYOND, 720, BEYOND + TOWN.horizon] as const;
/** The y of a row of houses. The town's upper half is for challenges, the lower one for trade and people. */
const terrace = (row: number) => 910 + TOWN.terrace * row;

/**
 * While its system is closed, btn_limitbattle vanishes and leaves its place empty; the other
 * houses stay, grey and locked. The pagoda's scale of 0.62 brings its 270 down to about 167, near
 * the 175 of an ordinary house at 0.92.
 */
export default prefab<mainview>('prefab/main/mainview', {
  scrollView: scroll({ size: WHOLE, content: [720, TOWN.height + 2 * BEYOND], bounce: false }),
  img_town: picture('ui/main/town', { in: 'scrollView', box: [0, -BEYOND, 720, TOWN.height + 2 * BEYOND] }),
  fireflies: spine('spine/effect_ui_hd/effect_ui_hd', { in: 'scrollView', box: [360, 1440, 0, 0], animation: 'wait' }),
  node_buildList: node({
    in: 'scrollView',
    box: [0, 0, 720, TOWN.height],
    inner: {
      btn_guild: hubHouse('hall', { x: LEFT, y: terrace(0), name: 'guildScreen', system: S.GUILD }),
      btn_tower: hubHouse('pagoda', { x: RIGHT, y: terrace(0), name: 'lampTowerScreen', system: S.TOWER_MAIN, scale: 0.62 }),
      btn_bounty: hubHouse('cart', { x: LEFT, y: terrace(1), name: 'escortAgency', system: S.BOUNTY }),
      btn_arena: hubHouse('ring', { x: RIGHT, y: terrace(1), name: 'contests', system: S.ARENA }),
      btn_dailycopy: hubHouse('gate', { x: LEFT, y: terrace(2), name: 'dailyDrills', system: S.DAILY_COPY }),
      btn_limitbattle: hubHouse('tent', { x: RIGHT, y: terrace(2), name: 'timedRaid', system: S.LIMIT_BATTLE, isHidden: true }),
      btn_awardcenter: hubHouse('inn', { x: LEFT, y: terrace(3), name: 'mailScreen', system: S.AWARD_CENTER, scale: 0.84 }),
      btn_shop: hubHouse('stall', { x: RIGHT, y: terrace(3), name: 'exchangeScreen', system: S.SHOP2 }),
      btn_altar: hubHouse('pavilion', { x: LEFT, y: terrace(4), name: 'farewellPavilionScreen', system: S.ALTAR }),
      btn_friend: hubHouse('farm', { x: RIGHT, y: terrace(4), name: 'friendsScreen', system: S.FRIEND }),
      btn_rank: hubHouse('board', { x: LEFT, y: terrace(5), name: 'rankingsScreen', system: S.RANK }),
      btn_bag: hubHouse('library', { x: RIGHT, y: terrace(5), name: 'bagScreen', system: S.BAG, scale: 0.84 }),
      btn_cruise: hubHouse('stable', { x: LEFT, y: terrace(6), name: 'patrol', system: S.CRUIS }),
      btn_godwill: hubHouse('studio', { x: RIGHT, y: terrace(6), name: 'portraitHallScreen', system: S.GODWILL }),
    },
  }),
  // the houses scroll away behind the mountains, where the events' icons stand
  horizon: {
    ...picture('ui/main/horizon', { box: HORIZON, hold: 'top' }),
    inner: { cover: { ...touchArea({ box: HORIZON }), components: { Button: { zoom: 1 } } } },
  },
});
