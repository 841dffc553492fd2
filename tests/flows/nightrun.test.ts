// The Night Run, played: its way in and out, the stick, waves, bosses, and what monsters and pickups do.
import { describe, expect, test } from 'vitest';
import type { AttrSet } from '../../src/minigames/gather/entities/attributes';
import { GATHER_BATTLE_TYPE } from '../../src/minigames/gather/gatherdefine';
import { type Player, play, shared } from '../driver';

const [BANDIT, CRAB, SORCERESS, HUANG] = [101, 102, 203, 301];
const SWEEP = 22002;
/**
 * Values for a wave's monsterType: 1 announces itself with battle_chao, 2 with battle_boss and a
 * stopped clock.
 */
const [TIDE, BOSS] = [1, 2];
const FRAME = 1 / 30;

/**
 * The tests that go through quietRun share this one game, so whatever a test leaves behind has to
 * be undone there. Tests that depend on a first load or a first score call play themselves.
 */
const runner = shared(() => play('mid', 'en'));

/** A run on an empty field, with a hero who has put his swords away. */
async function quietRun(battleType?: number) {
  const game = await runner();
  // he may still hold the stick
  game.client.engine.finger.up(0, 0);
  game.open('ONHOOK', { isClearTips: true });
  const { night } = game.client;
  // The fixed seed makes the rolls of a run repeatable, which tests with exact numbers lean on.
  night.run().onGatherStart({ battleType, seed: 7 });
  game.seconds(1);
  // Called without a wave, so that no monster comes unless a test sends or puts one.
  night.sendWaves();
  for (const id of [SORCERESS, HUANG]) night.spawner({ id }); // fetches them, whose waves would come later
  night.world.enemysystem!.removeEnemyByBoss();
  // With his skills left in, the hero would strike by himself and kill what the tests put on the
  // field.
  night.hero().skillPart.clear();
  game.seconds(2);
  // by now a first run has rolled less than a later one, whose field is there sooner
  night.run().setRandomSeed(7);
  // This is the system's own list and not a copy, so a test can take foes once and still read its
  // length after later steps.
  const foes = night.world.enemysystem!.enemyList;
  /** The hero hits with his first sword. */
  const strike = (foe: (typeof foes)[number], attack = 1e6) => {
    // ATTR_2 is the attack. The default of a million fells whatever the tests strike with it; the
    // damage test passes 100 instead, to see exact amounts.
    night.hero().attrPart.baseAttr.ATTR_2 = attack;
    night.world.gathercontrol!.cacudamage(night.hero(), foe, night.skill(11011));
  };
  return { game, night, foes, strike, run: night.run(), hero: night.hero(), finger: game.client.engine.finger };
}

function closeResult(game: Player) {
  game.see('gameover');
  game.seconds(1);
  game.touch(0, -600);
  game.seconds(1);
}

describe('in and out', () => {
  // Starts its own game, because the best score has to begin at 0.
  test('by taps from the idle screen, to a defeat and back to the list, where only a better score counts', async () => {
    const game = await play('mid', 'en');
    game.tap('btm/btn_5');
    game.tap('btn_minigame');
    expect(game.text('text_score')).toBe('Best: 0');
    game.tap('cell_minigame_select');
    game.seconds(20);
    const kills = Number(game.text('text_kill'));
    expect(kills).toBeGreaterThan(5);

    game.client.night.hero().attrPart.curHp = 1;
    // Takes the last point of life through addHp, so that the fall follows from losing life and is
    // not called directly.
    game.client.night.hero().addHp(-1);
    game.seconds(1);
    expect(game.sees('gameover')).toBe(false); // he falls first
    game.seconds(2);
    expect(game.sees('node_fail')).toBe(true);
    // Read after the fall and not taken from the earlier count, since more bandits may have been
    // felled in the meantime.
    const best = game.client.night.run().getKillCount();
    expect(game.text('text_count')).toBe(`Bandits felled this run: ${best}`);
    closeResult(game);
    expect(game.text('text_score')).toBe(`Best: ${best}`);

    game.tap('cell_minigame_select');
    game.tap('btn_pause');
    // btn_2 gives the run up, btn_1 would go on with it. Given up at once, this run has fewer
    // kills than the first, so the best score must stay as it was.
    game.tap('confirmtip/btn_2');
    closeResult(game);
    expect(game.text('text_score')).toBe(`Best: ${best}`);

    // A second account still sees 0, so the best score belongs to the player and not to the
    // device.
    const other = await play('full', 'en');
    other.open('MINIGAME_MAIN_VIEW');
    expect(other.text('text_score')).toBe('Best: 0');
  });

  test('the pause holds the run, and so does the chat', async () => {
    const { game, run } = await quietRun();
    // Lets a second of play pass and compares the run's clock before and after. Every call
    // therefore also moves the game on by a second when the run isn't held.
    const isHeld = () => {
      const before = run.getBattleTime();
      game.seconds(1);
      return run.getBattleTime() === before;
    };
    game.tap('btn_pause');
    // A touch beside the question must not count as an answer and let the run go on.
    game.touch(0, -600);
    expect(isHeld()).toBe(true);
    game.tap('confirmtip/btn_1');
    expect(isHeld()).toBe(false);
    game.tap('btn_chat');
    expect(isHeld()).toBe(true);
    game.tap('chattip/btn_close');
    expect(isHeld()).toBe(false);

    // another question takes the place of the pause's own
    game.tap('btn_pause');
    // The new question closes the old one without an answer. If the hold hung on the old window
    // alone, the run would either go on too early or stay held for good.
    game.open('prefab/tips/confirmtip');
    expect(isHeld()).toBe(true);
    game.tap('confirmtip/btn_1');
    expect(isHeld()).toBe(false);
  });

  test('a blow whose warning ends during the pause waits for the run to go on', async () => {
    const { game, night, hero } = await quietRun();
    night.put(SORCERESS, 300, 0);
    // The blow falls about two seconds after she is put there, so at 1.9 the warning is out but
    // nothing has struck yet.
    game.seconds(1.9);
    game.tap('btn_pause');
    game.seconds(3);
    expect(hero.attrPart.curHp).toBe(100);
    game.tap('confirmtip/btn_1');
    // No wait is added after the tap: the three seconds of pause did not use up the blow, and it
    // is due as soon as the run goes on.
    expect(hero.attrPart.curHp).toBeLessThan(100);
  });

  test('an announced blow can be walked out of at ten frames a second, too', async () => {
    const { game, night, hero, finger } = await quietRun();
    night.put(SORCERESS, 300, 0);
    game.seconds(1.7);
    expect(night.world.bulletsystem!.bulletList).toHaveLength(1); // the warning is on the ground
    finger.down(0, 0);
    finger.move(-100, 0);
    // Three long frames carry the time from 1.7 to 2.0 seconds, past the blow. At his 150 units a
    // second the hero gets about 45 units away, which must be enough even in such coarse steps.
    game.client.engine.run(3, 0.1);
    expect(night.world.bulletsystem!.bulletList).toEqual([]);
    expect(hero.attrPart.curHp).toBe(100);
  });

  test('the first end stands: a hero who falls just before daybreak has won', async () => {
    const { game, run, hero } = await quietRun();
    // Daybreak comes a moment later, while a fall needs more than a second to become a defeat. The
    // win is therefore settled first, and the defeat that follows must not replace it.
    run.setBattleTime(299.8);
    hero.attrPart.curHp = 0;
    hero.checkDead();
    game.seconds(4);
    expect([run.getGameOverInfo().isWin, game.sees('node_win')]).toEqual([true, true]);
  });

  test('a field that did not arrive is asked for again', async () => {
    const game = await play('mid', 'en');
    const { night, innards } = game.client;
    // Loses the field's file, so the first request fails. The message has to appear and the run
    // still has to start without the player doing anything.
    innards.loseFile('meadow');
    night.begin(1);
    game.seconds(8);
    expect(game.client.said).toContain("That didn't load. Check your network.");
    expect(night.run().getBattleTime()).toBeGreaterThan(1);
  });

  test('the run waits for its hero, and ends with his fall, also when his figure never comes', async () => {
    const game = await play('mid', 'en');
    const { night, innards } = game.client;
    innards.loseFile('role_001', 6);
    night.begin(1);
    game.seconds(5);
    // With the hero's figure missing, neither the clock nor the monsters may start: he would lose
    // time and life before he is there.
    expect([night.run().getBattleTime(), night.world.enemysystem!.enemyNum]).toEqual([0, 0]);
    game.seconds(3);
    expect(night.run().getBattleTime()).toBeGreaterThan(1);
    night.hero().attrPart.curHp = 0;
    night.hero().checkDead();
    game.seconds(3.5);
    expect(game.sees('gameover')).toBe(true);
  });

  // Each row has a label for the title, the file that gets lost, and the screen on which the
  // player must end up instead.
  test.each([
    ['result', 'tips/gameover', 'view_minigame_main'],
    ['list of games', 'view_minigame_main', 'onhookview'],
  ])('a run that is over has a way out when the %s does not arrive', async (_, file, next) => {
    const { game, run } = await quietRun();
    game.client.innards.loseFile(file);
    run.gameOver();
    // The list of games is only asked for once the result is closed, so in this case the result
    // has to be shown and closed first.
    if (next === 'onhookview') closeResult(game);
    game.seconds(12);
    expect(game.client.hands.screens()).toContain(next);
  });

  test('a revival calls off the defeat that was on its way, and shields for three seconds', async () => {
    const { game, night, run, hero } = await quietRun();
    hero.attrPart.curHp = 0;
    hero.checkDead();
    // The hero is down but the result isn't up yet: it shows between one and three seconds after a
    // fall.
    game.seconds(1.5);
    run.myHeroRevive();
    night.put(BANDIT, 20, 0);
    game.seconds(2.8);
    // This is 4.3 seconds after the fall, when the defeat would long have shown, and 2.8 after the
    // revival, when the shield still holds against the bandit who touches him. One second later,
    // at 3.8, it no longer does.
    expect([run.isGameOver, hero.attrPart.curHp]).toEqual([false, 100]);
    game.seconds(1);
    expect(hero.attrPart.curHp).toBeLessThan(100);
  });

  test('a monster is fetched shortly before its wave, and does not hold up the start', async () => {
    const game = await play('mid', 'en');
    const { night } = game.client;
    night.begin(1);
    const fetched = () => Object.keys(night.world.enemysystem!.enemyPrefabList);
    game.seconds(3);
    expect(night.run().getBattleTime()).toBeGreaterThan(1);
    expect([fetched().includes('bandit'), fetched().includes('huang')]).toEqual([true, false]);
    // Jumps to shortly before Huang's wave; a second of play is then enough for his figure to be
    // fetched.
    night.run().setBattleTime(80);
    game.seconds(1);
    expect(fetched()).toContain('huang');
  });

  test('a run that is left leaves nothing behind', async () => {
    const game = await play('mid');
    const visit = () => {
      game.client.night.run().onGatherStart();
      game.seconds(1);
      // A late hour and a heap of experience fill each visit with monsters and weapons, so that
      // anything left behind would show in the counters.
      game.client.night.run().setBattleTime(235);
      game.client.night.run().addExp(20_000);
      game.seconds(8);
      game.client.night.run().gameOver();
      closeResult(game);
      game.seconds(15);
      return game.client.counters();
    };
    // The first visit loads things that may stay for good, so the second one is the measure.
    visit();
    const before = visit();
    for (let i = 0; i < 4; i++) visit();
    // This is the fifth visit since the measure was taken. Anything that left just one object
    // behind per visit would have grown by 5 and fail.
    for (const [kind, count] of Object.entries(visit())) expect(count - before[kind as keyof typeof before], kind).toBeLessThan(5);
  });
});

describe('the hero', () => {
  test('follows the stick once it is pulled far enough, and the camera follows him over a ground without end', async () => {
    const { game, night, hero, finger } = await quietRun();
    const { gatherview, mapsystem } = night.world;
    finger.down(100, 0);
    // A pull of 16 is too short to count, so the hero stays where he is.
    finger.move(100, 16);
    game.seconds(1);
    expect(hero.node.y).toBe(0);
    finger.move(100, 500);
    // The finger is 500 away, but the knob stops at 120 from where the stick was set down.
    expect(gatherview!.img_controlFg.y).toBeCloseTo(120);
    game.seconds(30);
    finger.up(100, 500);
    game.seconds(2);
    // Thirty seconds at 150 units a second make 4500. The two seconds after letting go must add
    // nothing.
    expect(hero.node.y).toBeCloseTo(30 * 150);
    expect(hero.node.toWorld().y).toBeCloseTo(0);
    const rows = new Set(mapsystem!.node.children.map(tile => tile.y));
    // Four rows of tiles, 512 apart, lie around his 4500 and have moved along with him. The plain
    // sort compares them as text, which gives the right order here because all have four digits.
    expect([...rows].sort()).toEqual([3840, 4352, 4864, 5376]);
  });

  test('gains two levels at once, and has their life and one weapon', async () => {
    const { game, run, hero } = await quietRun();
    hero.attrPart.curHp = 40;
    run.addExp(130);
    game.seconds(1);
    // The 130 points are used up exactly by two levels, which bring 100 life: 40 becomes 140.
    // Levels count from 0 inside, so level 2 reads 3 on the screen.
    expect([run.getBattleLevel(), run.getExpProgress(), hero.attrPart.curHp, hero.skillPart.fireList.length]).toEqual([2, 0, 140, 1]);
    expect([game.text('text_lv'), game.sees('node_lvup')]).toEqual(['3', true]);
  });

  test('is hurt twice a second by a monster that touches him, but not by the gold beast’s', async () => {
    const lostIn = async (battleType: number) => {
      const { game, night, hero } = await quietRun(battleType);
      const { atk } = night.put(BANDIT, 20, 0).attrPart;
      game.seconds(1.3);
      // Counts the loss in blows. Blows land at contact and every half second after it, at about
      // 0, 0.5 and 1.0, so 1.3 seconds make 3.
      return (100 - hero.attrPart.curHp) / Math.floor(atk);
    };
    expect([await lostIn(GATHER_BATTLE_TYPE.主线关卡), await lostIn(GATHER_BATTLE_TYPE.吞金兽)]).toEqual([3, 0]);
  });

  test('is hurt once by two who strike at the same moment, and the next blow counts again', async () => {
    const { game, night, hero } = await quietRun();
    const [one] = [20, -20].map(x => night.put(BANDIT, x, 0).attrPart);
    const lost = (seconds: number) => {
      game.seconds(seconds);
      return (100 - hero.attrPart.curHp) / Math.floor(one.atk);
    };
    // The loss is counted from full life both times. Two bandits touch him at once but cost him
    // one blow, then two more follow by 1.3 seconds: 3 and not 6.
    expect([lost(0.3), lost(1)]).toEqual([1, 3]);
  });

  test('has life that comes back every five seconds, up to what he can have', async () => {
    const { game, hero } = await quietRun();
    hero.attrPart.baseAttr.ATTR_1008 = 30;
    hero.attrPart.curHp = 25;
    const after = [5, 5, 5, 5].map(seconds => {
      game.seconds(seconds);
      return hero.attrPart.curHp;
    });
    // 30 points every five seconds: 25, 55, 85, and then 100 instead of 115.
    expect(after).toEqual([55, 85, 100, 100]);
  });
});

describe('a hit', () => {
  test('deals what attack, defence and bonuses say', async () => {
    const { night, hero, strike } = await quietRun();
    // The rows lay attributes over the hero's and the monster's, and name what an attack of 100
    // then takes. A defence of 10 lets 75 through, one of 1000 still lets 1 through, and the last
    // row takes a whole life of 1000.5 unrounded.
    const cases: [mine: Partial<AttrSet>, theirs: Partial<AttrSet>, damage: number][] = [
      [{}, { ATTR_3: 10 }, 75],
      [{}, { ATTR_3: 1000 }, 1],
      [{ ATTR_1003: 10000 }, {}, 140],
      [{ ATTR_1003: 10000 }, { ATTR_1006: 9000 }, 100],
      [{ ATTR_1012: 20, ATTR_1015: 500 }, {}, 120],
      [{ ATTR_1024: 5000, ATTR_1028: 9000, ATTR_1035: 10000 }, {}, 300],
      [{ ATTR_1022: 0 }, { ATTR_1023: 50000, ATTR_3: -2 }, 10],
      [{}, { ATTR_1001: 10000 }, 0],
      [{ ATTR_1007: 10000 }, { ATTR_1: 1000.5 }, 1000.5],
    ];
    const dealt = cases.map(([mine, theirs]) => {
      const foe = night.put(BANDIT, 300, 0);
      // The hero is the same in every row, so his attributes are set anew each time; a bonus from
      // the row before would spoil the next result.
      hero.attrPart.setBaseAttr({ ATTR_1: 100, ...mine });
      foe.attrPart.setBaseAttr({ ATTR_1: 1000, ...theirs });
      strike(foe, 100);
      return foe.attrPart.hp - foe.attrPart.curHp;
    });
    expect(dealt).toEqual(cases.map(([, , damage]) => damage));
  });

  test('that kills counts once, drops what the hero gains, and the monster comes again from the pool, stronger later on', async () => {
    const { game, night, foes, run, strike } = await quietRun();
    const foe = night.put(BANDIT, 300, 0);
    // Kept as a number now, because the same object comes back from the pool later with other
    // values.
    const { hp } = foe.attrPart;
    strike(foe);
    // The second blow hits a monster that is already dying and must not count as another kill or
    // drop.
    strike(foe);
    game.seconds(2);
    expect([run.getKillCount(), run.getGameOverInfo().exp, foes.length]).toEqual([1, 3, 0]);

    run.setBattleTime(45);
    expect(night.put(BANDIT, 300, 0)).toBe(foe);
    game.seconds(1);
    // At 45 seconds the same monster has 1.2 times its life. It must also be fully visible and
    // walking again, with nothing left over from its death.
    expect([foe.attrPart.curHp, foe.node.opacity, foe.node.x < 300]).toEqual([hp * 1.2, 255, true]);
  });
});

test('out of reach the book stays on the ground, and a pointer shows the way to it', async () => {
  const { game, night, hero } = await quietRun();
  // Shrinks his reach so far that nothing is drawn to him from a distance.
  hero.attrPart.baseAttr.ATTR_1033 = -9999;
  night.world.itemsystem!.createItem({ ...night.rowOf(BANDIT), rewardId: [1001, 1104, 1102], rewardPer: [0, 10000, 10000] }, { x: 1000, y: 0 });
  game.seconds(0.1);
  const pointer = night.world.gathercontrol!.node_eftTop.child('item_arrow')!;
  // A chance of 0 drops nothing and 10000 is certain, so two of the three rewards lie there, 30 to
  // either side of x 1000.
  expect(night.world.itemsystem!.itemList.map(item => item.node.x)).toEqual([970, 1030]);
  expect([pointer.active, pointer.x, pointer.y, pointer.angle]).toEqual([true, 320, 0, -90]);
  hero.node.x = 1000;
  game.seconds(0.1);
  expect([pointer.active, night.run().getGold()]).toEqual([false, 10]);
});

describe('waves', () => {
  // The crabs appear 600 away and keep 550 from the hero, so they don't come near enough to
  // disturb the counts.
  const far = { id: CRAB, node_pos: [{ x: 0, y: 600 }], keepDis: 550 };

  test('send their monsters at their rate and in batches, and the run is won when all are gone', async () => {
    const { game, night, foes, run, strike } = await quietRun();
    run.setBattleTime(10);
    night.sendWaves({ ...far, time_s: 10_000, time_e: 20_000, time_interval: 2000, count: 2, atkCount: 4, monsterType: TIDE });
    const released = () => foes.filter(foe => foe.isCanFound).length;
    game.seconds(1);
    expect(game.sees('battle_chao')).toBe(true);
    game.seconds(2.5);
    // Two per two seconds make one crab a second. Three are there after 3.5 seconds, but they wait
    // until the batch of 4 is full.
    expect([foes.length, released()]).toEqual([3, 0]);
    game.seconds(1);
    expect(released()).toBe(4);
    game.seconds(8);
    // Ten seconds at that rate give ten crabs, released as 4, 4 and 2: the rest goes too, although
    // it fills no batch.
    expect(released()).toBe(10);

    night.endWaves();
    for (const foe of foes) strike(foe);
    game.seconds(3);
    expect(game.sees('node_win')).toBe(true);
  });

  test('never put more than 200 on the field', async () => {
    const { game, night, foes } = await quietRun(GATHER_BATTLE_TYPE.吞金兽);
    night.sendWaves({ ...far, time_e: 60_000, count: 300 });
    game.seconds(9);
    // The wave asks for more than the field may hold, so an exact 200 shows that the limit is
    // reached and kept.
    expect(foes.length).toBe(200);
  });

  test('a boss clears the field and holds the clock until he has fallen, and the interrupted wave goes on', async () => {
    const { game, night, foes, run, strike } = await quietRun();
    run.setBattleTime(10);
    night.sendWaves({ ...far, time_e: 60_000, time_interval: 1000, atkCount: 4 }, { id: HUANG, time_s: 16_500, time_e: 17_000, monsterType: BOSS });
    game.seconds(7);
    expect(game.sees('battle_boss')).toBe(true);
    game.seconds(2.2);
    const [boss] = foes;
    // Only the boss is left. The crabs that were cleared away for him count as no kills.
    expect([foes.length, boss.isCanFound, run.getKillCount(), game.text('node_hp/text_name')]).toEqual([1, true, 0, 'Three-Oar Huang']);
    // After 9.2 seconds of play from 10 the clock would stand at 19.2, had it not stopped at the
    // boss's 16.5.
    expect(run.getBattleTime()).toBeCloseTo(16.5, 1);

    strike(boss);
    expect(night.world.gatherview!.node_hp.bar_hp.progress).toBe(0);
    game.tap('btn_pause');
    game.seconds(4);
    // The boss's end lets the clock go on, but it must not lift the pause that the player has
    // asked for in the meantime.
    expect([game.sees('node_hp'), run.pause]).toEqual([false, true]);
    game.tap('confirmtip/btn_1');
    game.seconds(2);
    expect(foes.map(foe => [foe.enemyCfg.id, foe.isCanFound])).toEqual([
      [CRAB, true],
      [CRAB, true],
    ]);
  });

  test('the world boss’s run waits for him, and counts his life in bars', async () => {
    const game = await play('mid');
    const { night } = game.client;
    night.run().onGatherStart({ battleType: GATHER_BATTLE_TYPE.世界BOSS });
    game.seconds(0.3);
    night.world.gatherview!.updateBossHp(250, 1e9);
    const { bar_hp, img_nexthpbar } = night.world.gatherview!.node_hp;
    expect([night.run().getBattleTime(), night.world.factory]).toEqual([0, undefined]);
    // A life of 250 is shown as two full bars and half of a third, so the label says x3 and the
    // bar in front is half full.
    expect([game.text('text_hp'), bar_hp.progress, img_nexthpbar.path]).toEqual(['x3', 0.5, 'ui2/common/common_0144']);
  });
});

describe('monsters', () => {
  test('of one layer push each other apart, those of two layers don’t', async () => {
    const { night } = await quietRun();
    const all = [night.put(BANDIT, 300, 0), night.put(BANDIT, 340, 0), night.put(BANDIT, 320, 0, { group: 2 })];
    night.world.collidersystem!.updateEnemyAreaPos(all, 0.9);
    // The one of the second layer stands between the others and stays at 320, while those two go
    // from 40 to about 63 apart. No frame runs in between, so only this one call has moved them.
    expect(all.map(foe => Number(foe.node.x.toFixed(3)))).toEqual([282, 345.445, 320]);
  });

  test('that are left behind come again; one who keeps his distance backs away', async () => {
    const { game, night, hero } = await quietRun();
    const [slow, shy] = [night.put(CRAB, 0, 300), night.put(CRAB, 200, 0, { keepDis: 300 })];
    game.seconds(1);
    expect(shy.node.x).toBeGreaterThan(250);
    hero.node.x = 5000;
    // The few frames on top of the five seconds make sure that the return has happened, whichever
    // frame it falls on.
    game.seconds(5 + 3 * FRAME);
    expect(Math.hypot(slow.node.x - 5000, slow.node.y - 300)).toBeLessThan(20);
  });

  test('turn to the hero before they strike', async () => {
    const { game, night, hero } = await quietRun();
    const huang = night.put(HUANG, 200, -50);
    // Without his own movement and skills Huang stays put and has just the sweep. He was put there
    // with the hero on his left, who then jumps to his right, so a blow without a turn would miss.
    huang.clearAIPart();
    huang.skillPart.clear();
    huang.skillPart.useEquipSkill(SWEEP);
    hero.node.x = 400;
    game.seconds(7);
    expect(hero.attrPart.curHp).toBeLessThan(100);
  });

  test('that run straight on, or to the gate, end without a kill or a drop', async () => {
    const { game, night, foes, run, hero } = await quietRun();
    // Hides the shared game of the same name inside this test.
    const runner = night.put(CRAB, 300, 0, { aiType: 1, maxDis: 200 });
    const leaver = night.put(CRAB, 0, -150);
    leaver.clearAIPart();
    leaver.addAIPart(leaver.node.add(night.enemyaipart3));
    // The runner takes its direction while the hero is still at height 0. He moves up afterwards,
    // and it must not follow him.
    game.seconds(0.1);
    hero.node.y = 300;
    game.seconds(1);
    expect(runner.node.y).toBeCloseTo(0);
    game.seconds(4);
    expect([foes.length, run.getKillCount(), run.getGameOverInfo().exp]).toEqual([0, 0, 0]);
    // A precision of -1 allows a difference of up to 5.
    expect(leaver.node.y).toBeCloseTo(-300, -1);
  });
});

test('a fence keeps the hero in, until a boss falls', async () => {
  const { game, night, hero, finger } = await quietRun();
  night.spawner({ id: BANDIT }).createHuLan();
  const posts = () => night.world.gathercontrol!.node_entity.children.filter(node => node.name === 'hulan').length;
  finger.down(0, 0);
  finger.move(100, -100);
  game.seconds(8);
  // Eight seconds at 150 units a second would take him about 848 along each axis, so it is the
  // fence that stops him near 650.
  expect([posts(), hero.node.x, hero.node.y]).toEqual([76, 649, -646]);
  night.world.enemysystem!.bossDead();
  game.seconds(1);
  // The stick is still held, so he walks on by himself as soon as the posts are gone.
  expect([posts(), hero.node.x > 700]).toEqual([0, true]);
});

test('a map with edges stops the hero and the camera at every zoom', async () => {
  const { game, night, hero, finger } = await quietRun();
  const map = night.replaceMap({ mapRow: 3, mapCol: 3, mapSF: Array.from({ length: 9 }, () => ['ui/gather/ground/1']) });
  map.mapScale = 0.9;
  finger.down(0, 0);
  finger.move(-100, 100);
  game.seconds(8);
  const { left, top } = map.getViewBound();
  // Nine tiles of 512 reach 768 from the middle. The hero stops 200 short of that, while the view
  // may go right up to the edge.
  expect([hero.node.x, hero.node.y, Math.round(left), Math.round(top)]).toEqual([-568, 568, -768, 768]);
  // The map's left edge lies on the left edge of the screen, so nothing beyond the map is seen at
  // a zoom of 0.9.
  expect(night.world.gatherview!.node_battle.toWorld(-768, 768).x).toBeCloseTo(-360);
});
