/*
 * Fires volleys in a simulated yard and checks what launchers, charges and bullets do over time. A
 * test builds a volley, hands it to armed, which sets up a yard whose only launcher layout holds
 * it, and arms the hero or a foe with the skill. Nothing moves until run is called with a number
 * of seconds, so the counts and places expected follow from speed, interval and lifetime. The last
 * group replaces the made-up volley with the game's own layouts and skill rows and compares what
 * they show and hit.
 */
import { describe, expect, test, vi } from 'vitest';
import gatherskill from '../../../../content/tables/gatherskill';
import { drillyard, type dummy, rowsOf } from '../../../../tests/support/drillyard';
import { Collider } from '../../../engine';
import { GatherAttrIDEnum as ATTR } from '../../../rules/gatherbuffs';
import { COLLIDER_TYPE, ENTITY_TYPE } from '../gatherdefine';
import { animated, charging, flashing, flying, followed, inPlace, launchers, orbiting, pictured, striking, type Volley, within } from './armoury';
import { ANGLE_SYNC_TYPE, DINGDIAN_CREATE_TYPE, FLY_CREATE_MODEL, FLY_MODEL, SECTION_FIRE_OPPO } from './fireprop';
import foeplay from './foeplay.prefab';
import type { GatherSkillRow } from './skillrow';
import swordplay from './swordplay.prefab';

const dart = pictured('dart', 10);
const flash = flashing('flash', 50);
const strike = animated('strike', 50);
/** One bullet along the owner's heading, 1000 a second. */
const STRAIGHT = { fireCount: 1, span: 1000, createModel: FLY_CREATE_MODEL.角色朝向分布发射 };
/**
 * The name and number must match the layout that armed registers, or no launcher is found. All
 * owners share skillID 1, which matters when bullets are removed by skill.
 */
const SKILL = { skillID: 1, fireRes: 'test', fireId: 1, buff: [], sBuff: [], eBuff: [], hBuff: [], aBuff: [] } as unknown as GatherSkillRow;

/** A yard in which the skill fires this volley. */
function armed(volley: Volley, row: Partial<GatherSkillRow> = {}) {
  const yard = drillyard(launchers('test', { 1: volley }));
  const skill = { ...SKILL, ...row };
  const arm = (owner = yard.hero) => owner.skillPart.addSkill(skill);
  // Adding 0 turns a rounded −0 into 0, which toEqual would otherwise tell apart.
  const places = () => yard.bullets.map(({ node }) => [Math.round(node.x) + 0, Math.round(node.y) + 0]);
  return { ...yard, arm, places };
}
const buffsOf = ({ buffPart }: dummy) => {
  // The stub keeps buffs from taking effect, so they can't disturb the counts; the function
  // returned reads the ids given so far.
  const given = vi.spyOn(buffPart, 'trigBuff').mockImplementation(() => {});
  return () => given.mock.calls.map(([id]) => id);
};

describe('a skill', () => {
  test('that is added twice gives its buffs twice and has one launcher', () => {
    const { hero, arm, run } = armed(flying(dart, {}), { buff: ['5+1'] });
    const buffs = buffsOf(hero);
    arm();
    // The skill is already held, so addSkill only swaps the row and gives the buffs; it doesn't
    // launch again.
    arm();
    run(0.1);
    expect([buffs(), hero.skillPart.fireList.length]).toEqual([[5, 5], 1]);
  });

  test('that is gone when its layout arrives gets no launcher; once the layout is there, it gets one at once', () => {
    const { hero, arm, run } = armed(flying(dart, {}));
    arm();
    hero.skillPart.clear();
    // Two requests for the layout are now open. The holding made first is no longer the current
    // one, so its late layout is dropped and only the second makes a launcher.
    arm();
    run(0.1);
    expect(hero.skillPart.fireList).toHaveLength(1);
    hero.skillPart.clear();
    arm();
    // No run is needed here: the layout is loaded, and the launcher is made within the call.
    expect(hero.skillPart.fireList).toHaveLength(1);
  });

  test('takes all bullets of its id along, and they leave no second stage to a monster who is used again', () => {
    const { foe, arm, run, bullets } = armed(followed(flying(dart, { span: 0 }), SECTION_FIRE_OPPO.子弹销毁时触发, inPlace(flash, {})));
    const [one, other] = [foe(), foe()];
    arm(one);
    arm(other);
    run(0.1);
    expect(bullets).toHaveLength(2);
    // Bullets go by skillID, so the other monster's bullet disappears too. The holding is deleted
    // before the bullets, so a second stage set off by their end finds no skill to belong to.
    one.skillPart.clear();
    expect(bullets).toHaveLength(0);
    run(0.1);
    expect(one.skillPart.fireList).toEqual([]);
  });

  test('of touch hurts without a launcher', () => {
    // Type 3 is what checkColliderHurt looks for, and the empty fireRes means that addSkill
    // launches nothing.
    const { hero, foe, arm } = armed(flying(dart, {}), { type: 3, fireRes: '' });
    const monster = foe();
    arm(monster);
    monster.skillPart.checkColliderHurt([hero]);
    expect(hero.hits).toHaveLength(1);
  });
});

describe('a launcher', () => {
  test.each([
    ['keeps its rhythm', {}, 0, 4],
    ['is quickened', { [ATTR.coolReduce]: 10000, [ATTR.atkSpeed]: 10000 }, 0, 8],
    ['and more so as a weapon', { [ATTR.coolReduce]: 10000, [ATTR.atkSpeed]: 10000 }, 1, 16],
    ['has more bullets', { [ATTR.fireCount]: 2 }, 0, 12],
  ])('%s', (_, attrs, weaponType, count) => {
    // Firing every 495 ms puts the fourth shot at 1980 ms, just inside the two seconds. Intervals
    // of a half and a quarter give 8 and 16 in the same time, and two extra bullets per shot give
    // 4 × 3 = 12.
    const { hero, arm, run, bullets } = armed(flying(dart, { firstTiggerTime: 495, triggerTime: 495 }), { weaponType });
    for (const [id, value] of Object.entries(attrs)) hero.attrPart.addAttr(Number(id), value);
    arm();
    run(2);
    expect(bullets).toHaveLength(count);
  });

  test('waits for an opponent within reach, and saves up nothing meanwhile', () => {
    const { hero, foe, arm, run, bullets } = armed(flying(dart, { ...within(200), triggerTime: 500, span: 0 }));
    const monster = foe(201);
    arm();
    // Three seconds would be six intervals. If they were saved up, more than one bullet would
    // appear in the 0.4 seconds after the foe steps within reach.
    run(3);
    expect([bullets.length, hero.skillPart.fireList[0].isWatkAtk]).toEqual([0, false]);
    monster.node.x = 200;
    run(0.4);
    expect([bullets.length, hero.skillPart.fireList[0].isWatkAtk]).toEqual([1, true]);
  });

  test('is gone after the last bullet of its last firing, with buffs at each firing and at the end', () => {
    const { hero, arm, run, bullets } = armed(inPlace(flash, { fireCount: 2, triggerTime: 1000, count: 3, intervals: [300, 300] }), {
      sBuff: ['1+1'],
      eBuff: ['2+1'],
    });
    const buffs = buffsOf(hero);
    arm();
    // Bullets leave at 0, 300 and 600 ms, and again from 1000 ms on, so four are out by 1.2
    // seconds and the second firing is still under way.
    run(1.2);
    expect([bullets.length, hero.skillPart.fireList.length, buffs()]).toEqual([4, 1, [1, 1]]);
    run(2);
    expect([bullets.length, hero.skillPart.fireList.length, buffs()]).toEqual([6, 0, [1, 1, 2]]);
  });

  test("of a pet gives buffs to the pet's hero", () => {
    const { hero, foe, arm, run } = armed(flying(dart, {}), { aBuff: ['3+1'] });
    const buffs = buffsOf(hero);
    // The foe is turned into a pet by its type and its bindEntity, which decides who receives the
    // aBuff.
    arm(Object.assign(foe(), { entityType: ENTITY_TYPE.ANIM, bindEntity: hero }));
    run(0.1);
    expect(buffs()).toEqual([3]);
  });

  test.each([
    ['子弹生成时触发', 0],
    ['子弹命中后触发', 280],
    ['子弹销毁时触发', 500],
    ['发射器触发时触发', 0],
    ['发射器销毁时触发', 0],
  ] as const)('brings its second stage at the moment %s', (moment, x) => {
    // Piercing keeps the dart alive past the foe, so the hit at 280 and the end near 500, after
    // 505 ms at 1000 a second, remain separate moments.
    const first = flying(dart, { ...STRAIGHT, lifeTime: 505, flyModel: FLY_MODEL.穿透, hitCount: 9 });
    const { foe, arm, run, places } = armed(followed(first, SECTION_FIRE_OPPO[moment], inPlace(flash, { isFollow: false })));
    foe(305);
    arm();
    run(1);
    expect(places()).toEqual([[x, 0]]);
  });
});

describe('a charge', () => {
  const CHARGE = { ...within(500), ramDis: 300, ramSpeed: 1000, isOpenWarn: true, warnTime: 1000, fireCount: 1 };

  test('is announced, runs its length, and gives its owner back, also at the last firing', () => {
    const { foe, arm, run, warnings } = armed(charging(CHARGE));
    const monster = foe(200);
    arm(monster);
    // Just over half of the warning second has passed, so the filling is half as long as the
    // charge of 300, while the monster hasn't moved yet.
    run(0.51);
    const filling = warnings[0].child('node_2')!;
    expect([warnings[0].x, warnings[0].angle, filling.width, filling.height, filling.scaleY]).toEqual([200, 180, 300, 40, 1]);
    expect(filling.scaleX).toBeCloseTo(0.5, 1);
    expect([monster.node.x, monster.isPauseAI]).toEqual([200, true]);
    run(2);
    // From 200 towards the hero at 0 the charge covers 300 and ends at −100. With a fireCount of 1
    // it is the last firing too, and the launcher must not leave with the AI still paused.
    expect([Math.round(monster.node.x), monster.orient, monster.isPauseAI, warnings.length, monster.skillPart.fireList.length]).toEqual([
      -100,
      -1,
      false,
      0,
      0,
    ]);
  });

  test('that is broken off lets its owner walk again', () => {
    const { foe, arm, run } = armed(charging(CHARGE));
    const monster = foe(200);
    arm(monster);
    run(0.5);
    // Still within the warning, so the monster stands at 200; the two seconds that follow would be
    // enough for the whole charge if it went on.
    monster.skillPart.clear();
    run(2);
    expect([monster.node.x, monster.isPauseAI]).toEqual([200, false]);
  });
});

describe('a bullet', () => {
  test('that stands hits again and again who stays in it, knocks back and gives buffs', () => {
    const { foe, arm, run } = armed(inPlace(flash, { fireCount: 1, hurtDelay: 500, repel: 5 }), { hBuff: ['4+1'] });
    const [stays, leaves] = [foe(30), foe(30)];
    const [buffs] = [stays, leaves].map(buffsOf);
    arm();
    run(0.7);
    // Shifting the collider takes this foe out of the flash. It was hit at about 0 and 0.5
    // seconds; the one who stays is hit again at 1.0.
    leaves.get(Collider)!.offsetY = 300;
    run(0.5);
    expect([stays.hits.length, leaves.hits.length, buffs()]).toEqual([3, 2, [4, 4, 4]]);
    expect(stays.node.x).toBeLessThanOrEqual(25);
  });

  // The expected pairs are hits on the hero, who owns the skill, and on the monster: fireTarget 0
  // means the opponents, 1 the owner's own side.
  test.each([
    [{}, 0, [0, 1]],
    [{}, 1, [1, 0]],
    [{ isCheckDamage: false }, 0, [0, 0]],
  ])('hurts the side that its skill names: %o, %i', (group, fireTarget, hits) => {
    const { hero, foe, arm, run } = armed(inPlace(flash, group), { fireTarget });
    const monster = foe(30);
    arm();
    run(0.1);
    expect([hero.hits.length, monster.hits.length]).toEqual(hits);
  });

  // The owner is mirrored and turned by 90 degrees. Following the facing mirrors 30 to 180 − 30 =
  // 150 and 200 to −20, which is 340; following the heading adds 90 and gives 120 and 290.
  test.each([
    [ANGLE_SYNC_TYPE.无, [30, 200]],
    [ANGLE_SYNC_TYPE.同步朝面, [150, 340]],
    [ANGLE_SYNC_TYPE.同步朝向, [120, 290]],
  ])('in place turns with its owner in the way %i, and stays with him', (angleSyncType, angles) => {
    const { hero, arm, run, bullets } = armed(inPlace(flash, { count: 2, angles: [30, 200], angleSyncType, distance: 100 }));
    hero.node.scaleX = -1;
    hero.angle = 90;
    arm();
    run(0.1);
    hero.node.x = 500;
    run(0.1);
    expect(bullets.map(({ node }) => node.angle)).toEqual(angles);
    expect(bullets[0].node.x).toBeCloseTo(500 + 100 * Math.cos((angles[0] * Math.PI) / 180));
  });

  test.each([
    [{ distance: 100 }, [50, 100]],
    [{ distance: 100, angleSpeed: 720 }, [-50, 0]],
    [{ distanceAdd: 50, isFollow: false }, [0, 25]],
  ])('orbits: %o', (group, place) => {
    const { hero, arm, run, places } = armed(orbiting(dart, group));
    arm();
    run(0.1);
    // A bullet that follows has its centre moved to 50: a quarter turn puts it at (50, 100), and
    // half a turn at 50 − 100 = −50. Without following, the centre stays at 0 and the distance has
    // grown by 50 × 0.5 = 25.
    hero.node.x = 50;
    run(0.4);
    expect(places()).toEqual([place]);
  });

  test('with a warning strikes where its target stood, and neither hurts nor ages before', () => {
    // The life of 300 ms is shorter than the warning. The strike is still there at 0.9 seconds, so
    // its age must start counting only when the warning ends.
    const { hero, foe, arm, run, places, warnings } = armed(striking(strike, { ...within(500), isOpenWarn: true, warnTime: 1000, lifeTime: 300 }));
    hero.node.y = 70;
    arm(foe());
    run(0.9);
    expect([warnings[0].x, warnings[0].y, places(), hero.hits.length]).toEqual([0, 70, [[0, 70]], 0]);
    const [shape] = warnings;
    run(0.5);
    expect([warnings.length, places(), hero.hits.length]).toEqual([0, [], 1]);
    run(0.65);
    expect(warnings).toEqual([shape]);
    // The filling is read from the first shape, so a small value shows that the same shape is used
    // again and has been reset.
    expect(shape.child('node_2')!.scaleY).toBeLessThan(0.1);
  });

  test('strikes fixed places, or anywhere in view when nobody is there', () => {
    const fixed = striking(strike, { count: 2, createType: DINGDIAN_CREATE_TYPE.固定坐标, createPosList: [{ x: 5, y: 6 }] });
    const { hero, arm, run, places } = armed(followed(fixed, SECTION_FIRE_OPPO.发射器触发时触发, striking(strike, { count: 20 })));
    hero.node.x = 1000;
    arm();
    run(0.1);
    // The second strike has no place of its own in the list and lands on the hero. The other
    // twenty lie within 400 of the origin, not of the hero at 1000.
    const [first, second, ...anywhere] = places();
    expect([...first, ...second]).toEqual([1005, 6, 1000, 0]);
    expect(new Set(anywhere.map(String)).size).toBe(20);
    expect(Math.max(...anywhere.flat().map(Math.abs))).toBeLessThanOrEqual(400);
  });

  // Foes stand in its way at 100, 200, 300 and 400. The hero pierces and rebounds once more than the group says.
  test.each([
    ['is gone at a hit', {}, [1, 0, 0, 0], 0],
    ['pierces', { flyModel: FLY_MODEL.穿透, hitCount: 2 }, [1, 1, 1, 0], 0],
    ['returns', { flyModel: FLY_MODEL.回收, recoveryFlyDis: 250 }, [2, 2, 0, 0], 0],
    ['rebounds', { flyModel: FLY_MODEL.回弹, kickCount: 1 }, [1, 0, 0, 0], 1],
    ['rebounds, and off the edge too', { flyModel: FLY_MODEL.回弹, kickCount: 1, isViewKick: true }, [2, 0, 0, 0], 0],
    ['ends at the edge', { flyModel: FLY_MODEL.穿透, hitCount: 9, isCanOutBound: false }, [1, 1, 1, 1], 0],
    ['comes to rest', { flyModel: FLY_MODEL.穿透, hitCount: 9, maxDis: 200 }, [1, 1, 0, 0], 1],
  ])('in flight %s', (_, group, hits, left) => {
    const { hero, foe, arm, run, bullets } = armed(flying(dart, { ...STRAIGHT, ...group }));
    const foes = [100, 200, 300, 400].map(x => foe(x));
    // With this bonus a hitCount of 2 reaches three foes. A kickCount of 1 becomes two rebounds,
    // used up on the foe at 100 and at the edge, so the next hit on that foe ends the dart.
    hero.attrPart.addAttr(ATTR.pierceCount, 1);
    hero.attrPart.addAttr(ATTR.reboundCount, 1);
    arm();
    run(2);
    expect([foes.map(one => one.hits.length), bullets.length]).toEqual([hits, left]);
  });

  test.each([true, false])('is not used up by a fence post; it bounces off: %s', isViewKick => {
    const { foe, arm, run, bullets } = armed(flying(dart, { ...STRAIGHT, isViewKick }));
    const post = foe(100);
    post.attrPart.curHp = 0;
    // The post has no life left and is marked only by its collider group. After 0.3 seconds a dart
    // that bounced is back beyond the hero, while one that didn't has flown on.
    post.get(Collider)!.group = COLLIDER_TYPE.HULAN;
    arm();
    run(0.3);
    expect([bullets[0].node.x < 0, post.hits.length]).toEqual([isViewKick, 0]);
  });

  // The dart starts out at 0 degrees and covers 600 in two seconds, which leaves 250 for turning
  // towards a target 350 away. The angle of 350 asks for a turn across zero.
  test.each([45, 135, 225, 300, 350])('homes in on a target at %i degrees', angle => {
    const { foe, arm, run } = armed(flying(dart, { ...STRAIGHT, span: 300, isLockEntity: true }));
    const target = foe(350 * Math.cos((angle * Math.PI) / 180), 350 * Math.sin((angle * Math.PI) / 180));
    arm();
    run(2);
    expect(target.hits).toHaveLength(1);
  });

  test('that is only for its target passes through others, and finds a new one when that falls', () => {
    const { foe, arm, run } = armed(flying(dart, { ...STRAIGHT, span: 300, isLockEntity: true, autofindtarget: { isLockEntityCollider: true } }));
    const [first, second] = [foe(300), foe(350)];
    arm();
    run(0.1);
    // It is added only once the dart has locked on to the first foe, so that it can't be chosen as
    // the target itself.
    const between = foe(100);
    run(0.5);
    // The one in between falls too, which leaves the second foe as the only target to be found.
    between.attrPart.curHp = first.attrPart.curHp = 0;
    run(1);
    expect([between, first, second].map(one => one.hits.length)).toEqual([0, 0, 1]);
  });
});

describe("the game's own skills", () => {
  const skills = (rowsOf(gatherskill) as GatherSkillRow[]).filter(row => row.fireRes);

  /** The bullets that a skill shows within nine seconds, and how often it hits a crowd that stands around its owner. */
  function drill(row: GatherSkillRow) {
    const { hero, foe, run, bullets } = drillyard([...swordplay, ...foeplay]);
    const isFoes = row.fireRes.startsWith('fire_foe');
    // Steps of 2.4 radians with a radius growing from 110 to 371 spread the crowd all round the
    // owner instead of in lines. A foe's skill needs only its owner, with the hero as opponent.
    const crowd = Array.from({ length: isFoes ? 1 : 30 }, (_, i) => foe((110 + i * 9) * Math.cos(i * 2.4), (110 + i * 9) * Math.sin(i * 2.4)));
    crowd[0].angle = 180;
    for (const one of [hero, ...crowd]) {
      // Buffs and knockback are switched off so that the crowd keeps its strength and place, and
      // the hits of different levels can be compared.
      buffsOf(one);
      one.repel = () => {};
    }
    const owner = isFoes ? crowd[0] : hero;
    owner.skillPart.addSkill(row);
    const shown = new Set<string>();
    // 450 steps of 0.02 make nine seconds. The names are noted after each step, so that bullets
    // that live briefly are seen as well.
    for (let i = 0; i < 450; i++) {
      run(0.02);
      for (const { node } of bullets) shown.add(node.name);
    }
    return { shown, owner, hits: [hero, ...crowd].flatMap(one => one.hits).length };
  }

  test('every level of the swords shows something new, hits more, and piles up no launchers; the last has it all', () => {
    const levels = skills.filter(row => row.fireRes === 'fire_yujianshu_1').map(drill);
    expect(levels).toHaveLength(10);
    levels.forEach(({ shown, hits, owner }, at) => {
      const earlier = levels.slice(0, at).flatMap(level => [...level.shown]);
      // the second level is a second sword
      if (at !== 1) expect(earlier, `level ${at + 1}`).not.toEqual(expect.arrayContaining([...shown]));
      expect(hits, `level ${at + 1}`).toBeGreaterThan(levels[at - 1]?.hits ?? 0);
      expect(owner.skillPart.fireList.length).toBeLessThan(5);
    });
    expect(levels[9].shown.size).toBe(7);
  });

  test('every other one fires', () => {
    for (const row of skills.filter(({ fireRes, level }) => fireRes !== 'fire_yujianshu_1' && level === 1)) {
      const { shown, owner } = drill(row);
      expect(shown.size > 0 || owner.node.x !== 110, `skill ${row.ID}`).toBe(true);
    }
  });
});
