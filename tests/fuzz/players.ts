// The players who send the fuzzer's requests. All but the newcomer are so rich that few requests fail for want of something.
import { heroes } from '../../content/world/heroes';
import type { Game } from '../../server/core/game';
import { type Player, Refusal } from '../../server/frame';
import { addHero, newHero } from '../../server/shared/heroes';
import { FORMATION_TYP } from '../../src/rules/battle';
import { constants } from '../../src/rules/constants';
import { blankEntry, slotsOf } from '../../src/rules/lineups';
import { type Visitor, visit } from '../support/testclient';
import { KIND, type Knowledge } from './knowledge';

/** The ready-made accounts, and somebody who has come far alone: he is in no guild, and has begun nothing. */
export const ACCOUNTS = ['new', 'mid', 'full', 'loner'];
const MONEY = 50_000_000;
const LONER = { level: 120, daily_level: 120, roleName: 'loner', isNewPlayer: 0, gold: MONEY, diamond: MONEY, honor: MONEY, spirit: MONEY, petExp: MONEY };

/** How many they get of each item, and the loner of what is kept one by one: the more of that there is, the slower every check of the saves. */
const [ITEMS, OTHERS] = [10_000, 2];

/** Gives the loner some heroes: six of them are his team, and twelve may hunt for treasure. */
function begin(p: Player): void {
  Object.assign(p.my.Player, LONER);
  for (const { id } of heroes.slice(-18)) addHero(p, newHero(p, id, 5));
  for (const [i, hero] of Object.values(p.my.Pet.heroes).slice(-6).entries()) Object.assign(hero, { formation: i + 1, formation_p: i + 1 });
  p.my.Formation[FORMATION_TYP.BATTLETANBAO] = Object.fromEntries([1, 2].flatMap(slotsOf).map(slot => [slot, { ...blankEntry(slot), petID: slot }]));
}

/** Lets them in. */
export async function arrive(game: Game, { goods, tables }: Knowledge): Promise<Map<string, Visitor>> {
  const visitors = new Map<string, Visitor>();
  const items = new Set(tables.get('item')!.ids);
  for (const account of ACCOUNTS) {
    const visitor = await visit(account, game);
    const { p } = visitor;
    visitors.set(account, visitor);
    if (account === 'loner') game.step(() => begin(p));
    if (account === 'new') continue;
    game.step(() => {
      for (const [id, keeper] of goods) {
        const kind = Math.floor(id / KIND);
        if (!items.has(id) && (account !== 'loner' || kind === constants.T_PET || kind === constants.T_ITEM)) continue;
        try {
          keeper.give(p, id, items.has(id) ? ITEMS : OTHERS);
        } catch (error) {
          // the id of another table only looks like a thing
          if (!(error instanceof Refusal)) throw error;
        }
      }
    });
  }
  return visitors;
}
