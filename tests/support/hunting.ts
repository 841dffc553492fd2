// Players for tests of the Treasure Hunt.
import type { Game } from '../../server/core/game';
import type { Role } from '../../server/core/player';
import type { Player } from '../../server/frame';
import { holdersOf } from '../../server/shared/hunt/huntpoints';
import { placeIssue } from '../../server/shared/hunt/huntsites';
import { FORMATION_TYP } from '../../src/rules/battle';
import { blankEntry, slotsOf } from '../../src/rules/lineups';
import { ordinary } from './ordinary';
import { visit } from './testclient';

/** Two teams of the heroes 1 to 12. */
export const huntTeams = () => Object.fromEntries([1, 2].flatMap(slotsOf).map(slot => [slot, { ...blankEntry(slot), petID: slot }]));

/** Offline, on the hunt's first day, with two teams and a treasure of level 1 on his first two places. */
export async function readyToHunt(game: Game, name: string, power?: number): Promise<Role> {
  await ordinary(game, name, { level: 90, power });
  const { p, leave } = await visit(name, game);
  game.step(() => {
    p.my.Formation[FORMATION_TYP.BATTLETANBAO] = huntTeams();
    for (const mapId of [1, 2]) placeIssue(p, p.my.TreasureHunt.sites[mapId], 2001);
  });
  leave();
  return p;
}

/** A plain point of level 1 that nobody holds in this hour. */
export const freePoint = (p: Player): number => [101, 102, 103, 104, 106, 107, 108, 109, 110, 111, 112, 113].find(slot => !holdersOf(p, 1).has(slot))!;
