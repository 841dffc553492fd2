// Ordinary players for tests in which people meet: mid and full are in nobody's lists while they are offline.
import { onTestFinished, vi } from 'vitest';
import type { Game } from '../../server/core/game';
import type { Role } from '../../server/core/player';
import { modules, type Player } from '../../server/frame';
import { addHero, teamOf, teamPower } from '../../server/shared/heroes';
import { neighbourHousehold } from '../../server/shared/neighbours';
import * as people from '../../server/shared/people';
import { blankEntry } from '../../src/rules/lineups';
import { usualPower } from '../../src/rules/neighbours';
import { writeAttributes } from '../../src/rules/power';
import { visit } from './testclient';

/** A player named like his account, offline and past the tutorial. His heroes have the ids 1 to 18, the first six are his team. */
export async function ordinary(game: Game, name: string, { level = 60, power = usualPower(level) }: { level?: number; power?: number } = {}): Promise<Role> {
  const { p, leave } = await visit(name, game);
  leave();
  const error = game.step(() => {
    Object.assign(p.my.Player, { roleName: name, isNewPlayer: 0, level, daily_level: level });
    modules.get('Guide')?.ready?.mid?.(p);
    moveIn(p, level, power);
    // his gear has added to his power, so correct for that
    moveIn(p, level, power * (power / teamPower(p)));
  });
  if (error) throw new Error(`${name} can't be made: ${error}`);
  return p;
}

/** Gives a player heroes like a neighbour's, with the grown attributes as their base ones. */
function moveIn(p: Player, level: number, power: number): void {
  const { heroes, attributesOf } = neighbourHousehold({ id: p.id, level, power });
  Object.assign(p.my.Pet, { lastID: 0, heroes: {} });
  for (const { extAttr1, extAttr2, ...hero } of Object.values(heroes)) {
    const petID = p.my.Pet.lastID + 1;
    const place = teamOf(p).length < 6 ? petID : 0;
    addHero(p, { ...hero, baseAttr: writeAttributes(attributesOf({ ...blankEntry(petID), petID })), formation: place, formation_p: place });
  }
}

/** Until the test ends, `near` offers this player or neighbour to p, in the first place. */
export function introduce(p: Player, other: { id: number }): void {
  const before = vi.isMockFunction(people.near) ? (vi.mocked(people.near).getMockImplementation() ?? people.near) : people.near;
  const spy = vi.spyOn(people, 'near').mockImplementation((asker, count, ...rest) => {
    const offered = before(asker, count, ...rest);
    return asker.id === p.id ? [people.person(asker, other.id), ...offered.filter(({ id }) => id !== other.id)].slice(0, count) : offered;
  });
  onTestFinished(() => spy.mockRestore());
}
