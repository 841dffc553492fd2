// The inside of a Night Run, for flow tests. Runs inside the client.
import { Node, platform, scene } from '../../src/engine';
import { clientdb } from '../../src/foundation/clientdb';
import type { enemy } from '../../src/minigames/gather/enemies/enemy';
import { enemyfactory } from '../../src/minigames/gather/enemies/enemyfactory';
import { mapsystem } from '../../src/minigames/gather/field/mapsystem';
import { type MonsterData, wave } from '../../src/minigames/gather/field/waves';
import { world } from '../../src/minigames/gather/gathercomponent';
import { gathermanager } from '../../src/minigames/gather/gathermanager';
import { seeded } from '../../src/rules/chance';

export { enemyaipart3 } from '../../src/minigames/gather/enemies/enemyaipart';
export { teammanager } from '../../src/minigames/gather/team/teammanager';
export { pilot } from './pilot';
export { world };

export const run = () => gathermanager.instance;
/** Starts a run in which all chance comes from the seed. The idle screen, which would roll the same dice, rests. */
export function begin(seed: number): void {
  run().onGatherStart({ seed });
  scene.current.find('onhookview')!.active = false;
  platform.random = seeded(seed);
}
export const hero = () => world.rolesystem!.getMyRole()!;
export const rowOf = (monster: number) => clientdb.instance.getBaseVoById('gathermonster', monster)!;
export const skill = (id: number) => clientdb.instance.getSkillByCfgID(id)!;

type Wave = Partial<MonsterData> & { id: number };
export const spawner = (said: Wave) => new enemyfactory(wave(said), rowOf(said.id));

/** These waves take the place of the map's own; one more, which never begins, keeps the run from being won. */
export function sendWaves(...waves: Wave[]): void {
  endWaves().push(...[...waves, { id: 101, time_s: 1e9, time_e: 1e9 }].map(spawner));
}
export function endWaves(): enemyfactory[] {
  const { spawners } = world.factory as unknown as { spawners: enemyfactory[] };
  spawners.length = 0;
  return spawners;
}

/** Another map takes the place of the run's own. */
export function replaceMap(said: Partial<mapsystem>): mapsystem {
  const map = Object.assign(new Node().add(mapsystem), said);
  world.mapsystem!.node.destroy();
  world.gatherview!.node_map.addChild(map.node);
  return map;
}

/** Spawns one monster at this offset from the hero. */
export const put = (id: number, x: number, y: number, more: Partial<MonsterData> = {}): enemy => spawner({ id, node_pos: [{ x, y }], ...more }).createEnemy();
