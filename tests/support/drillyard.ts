// A bare field for the Night Run's buffs and weapons: dummies that stand still, and no more of the run's systems than these ask for.
import { onTestFinished, vi } from 'vitest';
import type { Table, Text } from '../../content/schema';
import { Collider, instantiate, letTouch, Node, registerComponent, scene, startHeadless } from '../../src/engine';
import type { Prefab } from '../../src/engine/layout';
import { audiomanager } from '../../src/foundation/audiomanager';
import { resmanager } from '../../src/foundation/resmanager';
import { bulletsystem } from '../../src/minigames/gather/bullets/bulletsystem';
import { baseentity } from '../../src/minigames/gather/entities/baseentity';
import { gathercache } from '../../src/minigames/gather/gathercache';
import { world } from '../../src/minigames/gather/gathercomponent';
import { COLLIDER_TYPE, type DamageInfo, ENTITY_TYPE } from '../../src/minigames/gather/gatherdefine';
import { nearest } from '../../src/minigames/gather/geometry';
import { fire } from '../../src/minigames/gather/skills/fire';
import { fire_chongzhuang } from '../../src/minigames/gather/skills/fire_chongzhuang';
import { firewarn } from '../../src/minigames/gather/skills/firewarn';
import warnings from '../../src/minigames/gather/skills/firewarn.prefab';
import type { GatherSkillRow } from '../../src/minigames/gather/skills/skillrow';
import * as volleys from '../../src/minigames/gather/skills/volleys';
import { seeded } from '../../src/rules/chance';
import { tableAsset } from '../../tools/build/tables';
import type { Words } from '../../tools/build/words';
import { device } from '../../tools/device';
import { prefabOf } from './layouts';

/** The platform's random numbers; a test may replace them. */
export const dice = { roll: seeded(1) };
const game = startHeadless(
  device(
    {},
    {
      // Looks up dice.roll at each call, so a function that a test puts there later takes effect;
      // handing over dice.roll itself would keep the first one.
      random: () => dice.roll(),
      report(error) {
        if (!/^no bundle holds/.test((error as Error).message)) throw error; // there are no pictures here
      },
    },
  ),
);
for (const [name, type] of Object.entries({ fire, fire_chongzhuang, firewarn, ...volleys })) registerComponent(name, type);
letTouch(COLLIDER_TYPE.ROLE_BULLET, COLLIDER_TYPE.ENEMY, COLLIDER_TYPE.HULAN);
letTouch(COLLIDER_TYPE.ENEMY_BULLET, COLLIDER_TYPE.ROLE);

/** The rows of a table as the game reads them, in English. */
export function rowsOf(table: Table): Record<string, unknown>[] {
  // The asset's second entry names the columns, and the later ones are rows of cells in the same
  // order: names id and name with cells 3 and Bow become { id: 3, name: 'Bow' }. Of each text,
  // take picks the second part.
  const [, names, ...rows] = tableAsset(table, { take: ([, english]: Text) => english } as unknown as Words) as [unknown, string[], ...unknown[][]];
  return rows.map(cells => Object.fromEntries(names.map((name, i) => [name, cells[i]])));
}

/** A target with a body of radius 20 and no height. It records the hits that it takes. */
export class dummy extends baseentity {
  readonly hits: DamageInfo[] = [];

  /**
   * The hit is recorded as it came; what the buffs make of it is what costs health.
   */
  override onDamage(hit: DamageInfo): void {
    this.hits.push(hit);
    this.addHp(-this.buffPart.checkBuffEffect(hit));
  }
  override addHp(amount: number): void {
    this.attrPart.curHp = Math.max(0, Math.min(this.attrPart.hp, this.attrPart.curHp + amount));
  }
}

/** The view is 800 by 800 around the origin. Layouts arrive one frame after they are asked for. */
export function drillyard(layouts: readonly Prefab[] = []) {
  const field = new Node('field');
  scene.run(field);
  game.step();
  // Every yard starts with the same random numbers, whatever earlier tests have drawn or put
  // there. This comes after the step, so that what the step draws doesn't count.
  dice.roll = seeded(1);
  const [roleList, enemyList]: dummy[][] = [[], []];
  const bullets = field.addChild(new Node()).add(bulletsystem);
  const shapes = field.addChild(new Node('warnings'));
  const hit = (atker: baseentity, defer: baseentity, dmg: number, skill?: GatherSkillRow) =>
    defer.onDamage({ atker, defer, dmg, dmgType: 0, atkerId: 0, skill: skill! });

  // The world outlives a single yard, so each yard puts its own systems into it. The lists are the
  // very arrays that stand fills, so a foe added later is found too.
  Object.assign(world, {
    rolesystem: { roleList },
    enemysystem: { enemyList, checkOutHuLanBound: () => {} },
    mapsystem: { getViewValidBound: () => ({ left: -400, right: 400, bottom: -400, top: 400 }) },
    gathercontrol: {
      addNodeToTopEft: (node: Node) => field.addChild(node),
      addNodeToBtmEft: (node: Node) => field.addChild(node),
      getMinDisEntity: (entity: baseentity, node: Node) => nearest(entity.getFoundList(), node, one => one.isCanFound),
      // Damage is 1 before buffs, so the health lost shows what the buffs do.
      cacudamage: (atker: baseentity, defer: baseentity, skill: GatherSkillRow) => hit(atker, defer, 1, skill),
    },
    eftsystem: {
      createBulletWarn(shape: number) {
        // A used warning of this shape is taken before a new one is made. Either way it ends up
        // among the warnings that the yard returns.
        const node = gathercache.instance.getRecoverBulletWarn(shape) ?? instantiate(prefabOf(warnings[shape]));
        node.data.warnType = shape;
        return shapes.addChild(node);
      },
    },
  });
  const arriving: (() => void)[] = [];
  vi.spyOn(audiomanager.instance, 'playGatherEffect').mockImplementation(() => {});
  // Loads are put aside instead of answered at once; run delivers them at the start of its next
  // tick. A path that isn't among the layouts gets an error.
  vi.spyOn(resmanager.instance, 'loadResource').mockImplementation((_kind, path, done) => {
    const layout = layouts.find(one => one.path === path);
    arriving.push(() => (layout ? done?.(null, prefabOf(layout) as never) : done?.(new Error(`no ${path}`), null)));
  });
  // This registers with the running test, so a yard has to be made inside one. Clearing the cache
  // keeps nodes of this yard out of the next.
  onTestFinished(() => {
    gathercache.instance.clear();
    vi.restoreAllMocks();
  });

  function stand(list: dummy[], type: number, group: number, x: number, y: number): dummy {
    const made = field.addChild(new Node()).add(dummy);
    made.node.setPosition(x, y);
    made.entityType = type;
    made.initPart();
    made.attrPart.setBaseAttr({ ATTR_1: 1000, ATTR_2: 100, ATTR_3: 10 });
    Object.assign(made.node.add(Collider), { radius: 20, group });
    list.push(made);
    return made;
  }

  return {
    hero: stand(roleList, ENTITY_TYPE.ROLE, COLLIDER_TYPE.ROLE, 0, 0),
    foe: (x = 300, y = 0) => stand(enemyList, ENTITY_TYPE.ENEMY, COLLIDER_TYPE.ENEMY, x, y),
    bullets: bullets.bulletList,
    warnings: shapes.children,
    hit,
    /** Lets time pass, in ticks of a hundredth of a second. */
    run(seconds: number) {
      // 0.07 * 100 is slightly more than 7, so without rounding the loop would run an eighth tick.
      for (let tick = Math.round(seconds * 100); tick > 0; tick--) {
        // The queue is emptied before the first callback runs, so a layout asked for by one of
        // them waits for the next tick.
        for (const arrive of arriving.splice(0)) arrive();
        // Goes over a copy, so whoever joins during a tick gets his first turn in the next.
        // Entities and engine must get the same 0.01, or their times drift apart.
        for (const one of [...enemyList, ...roleList, bullets]) one.onTimer(0.01);
        game.step(0.01);
      }
    },
  };
}
