// The parts of the Night Run that no run opens by itself, each through its opener: teams, pets, picks, the wheel, revives, statistics, the world boss.
import { describe, expect, test } from 'vitest';
import { countOf, give, take } from '../../server/shared/holdings';
import { ANIMAL_STATUS, GATHER_BATTLE_TYPE, ROLE_STATUS } from '../../src/minigames/gather/gatherdefine';
import type { GatherStartArgs } from '../../src/minigames/gather/gathermanager';
import { type Player, play, shared } from '../driver';

const [COINS, INGOTS, SLIP] = [43001, 43501, 40551];
/**
 * BANDIT and HUANG are monster ids, while BOSS is the monsterType that goes with a wave.
 */
const [BANDIT, HUANG, BOSS] = [101, 301, 2];
const [SWORD, LANTERN] = [1006, 1201];
const tip = (name: string) => `prefab/minigame/gather/tips/${name}`;

/** Starts a run on an empty field. */
function begin(game: Player, args: GatherStartArgs = {}) {
  // The args come after the seed, so a test may replace it. Otherwise runs start from seed 7 and
  // repeat themselves.
  const { night } = game.client;
  night.run().onGatherStart({ seed: 7, ...args });
  game.seconds(0.5);
  // Sending no waves and removing what has already come leaves the field empty. A run without a
  // factory is left as it started, which is how the world boss test still finds its boss.
  if (night.world.factory) {
    night.sendWaves();
    night.world.enemysystem!.removeEnemyByBoss();
  }
  game.seconds(2);
  // foes is the enemy list itself and not a snapshot. Tests send waves later and then read
  // foes[0], so it has to remain the same array for the whole run.
  return { game, night, run: night.run(), hero: night.hero(), heroes: night.world.rolesystem!, foes: night.world.enemysystem!.enemyList };
}
/**
 * One client serves the solo tests one after another, which spares a new start for each. What a
 * test leaves behind in it reaches the next.
 */
const runner = shared(() => play('mid', 'en'));
async function solo(args?: GatherStartArgs) {
  const game = await runner();
  // Leaves the previous run and its pop-ups before a new one begins on the shared client.
  game.open('ONHOOK', { isClearTips: true });
  return begin(game, args);
}

/** The player has exactly so many of these. */
function own(game: Player, goods: Record<number, number>) {
  // Takes away whatever the player holds of each item before giving the wanted number, so a count
  // of 0 empties it.
  game.change(p => {
    for (const [id, count] of Object.entries(goods)) {
      take(p, { [id]: countOf(p, Number(id)) });
      give(p, { [id]: count });
    }
  });
}

/**
 * Leaves one point of health and takes it through addHp, so the hero dies by the usual way with
 * all that follows from it. Setting health to 0 directly would skip that.
 */
function fell({ client }: Player) {
  client.night.hero().attrPart.curHp = 1;
  client.night.hero().addHp(-1);
}

/**
 * Builds the players' data keyed by role id, with the same weapon and attributes for each.
 * Attribute 1 is the health of 500 that a revived teammate is expected to have.
 */
const rosterOf = (...ids: number[]) =>
  Object.fromEntries(ids.map(id => [id, { baseInfo: { roleID: id, name: `No. ${id}`, lvl: 9 }, weaponSkillID: SWORD, attr: { 1: 500, 2: 10, 1030: 180 } }]));

describe('a team', () => {
  async function team() {
    const games = [await play('mid', 'en'), await play('full', 'en')];
    const ids = games.map(game => game.role.id);
    // Both clients get the same roster and the same recruiter, so they agree that the first player
    // leads. The roster is set before the run begins.
    const [ann, bob] = games.map(game => {
      game.client.night.teammanager.instance.setTeamUpData({ roleInfo: rosterOf(...ids), recruiter: ids[0], mapId: 20001 });
      return begin(game, { battleType: GATHER_BATTLE_TYPE.三人组队, players: rosterOf(...ids), recruiter: ids[0] });
    });
    // annThere is Ann as Bob's client shows her, and bobThere the reverse. Time runs for both
    // clients when it is advanced through Ann's game.
    return { ann, bob, annThere: bob.heroes.getRoleByID(ids[0])!, bobThere: ann.heroes.getRoleByID(ids[1])!, seconds: (n: number) => ann.game.seconds(n) };
  }

  test('sees each other move, learn, fall and rise', async () => {
    const { ann, bob, annThere, bobThere, seconds } = await team();
    ann.game.client.engine.finger.down(0, -300);
    bob.game.client.engine.finger.down(0, -300);
    // The stick points from where the finger went down to where it is now: Ann's goes 100 to the
    // right, Bob's 100 up.
    ann.game.client.engine.finger.move(100, -300);
    bob.game.client.engine.finger.move(0, -200);
    seconds(1);
    const gaits = new Set<number | undefined>();
    // Looks at each of ten single frames. If the copy stopped between two messages, WAIT would
    // turn up in the set beside RUN.
    for (let frame = 0; frame < 10; frame++) {
      seconds(1 / 30);
      gaits.add(annThere.status);
    }
    expect([[...gaits], annThere.node.x > 100, bobThere.node.y > 100]).toEqual([[ROLE_STATUS.RUN], true, true]);
    ann.game.client.engine.finger.up(100, -300);
    bob.game.client.engine.finger.up(0, -200);
    seconds(1);
    expect(annThere.node.x).toBeCloseTo(ann.hero.node.x);
    expect(bobThere.node.y).toBeCloseTo(bob.hero.node.y);
    expect(annThere.status).toBe(ROLE_STATUS.WAIT);

    ann.run.skillPool.addSkill(ann.run.skillPool.skillPool.get(LANTERN)!);
    seconds(0.5);
    expect(annThere.skillPart.fireList.map(launcher => launcher.skillData.skillID)).toContain(LANTERN);

    fell(ann.game);
    ann.game.open(tip('revivetip'));
    expect(annThere.status).toBe(ROLE_STATUS.DIE);
    ann.game.tap('btn_revive');
    expect([annThere.status, annThere.attrPart.curHp]).toEqual([ROLE_STATUS.WAIT, 500]);
  });

  test('meets its boss together, and he falls for all when he falls for the leader', async () => {
    const { ann, bob, seconds } = await team();
    // Disarms the heroes and their copies in both clients, so the boss loses health only through
    // strike and the exact difference of 100 can be checked.
    for (const { hero, heroes } of [ann, bob]) for (const one of [hero, ...heroes.roleList]) one.skillPart.clear();
    // Only Ann's client has the boss at first, and he is held back for eight seconds until Bob's
    // client has him too.
    ann.night.sendWaves({ id: HUANG, time_e: 60_000, monsterType: BOSS });
    seconds(8);
    expect(ann.foes[0].isWaitCreate).toBe(true);
    bob.night.sendWaves({ id: HUANG, time_e: 60_000, monsterType: BOSS });
    seconds(4);
    expect([ann.foes[0].isWaitCreate, bob.foes[0].isWaitCreate]).toEqual([false, false]);

    // Sets Ann's attack and deals one hit on her side alone. With 100 the boss in Bob's client
    // must lose exactly 100, and with a million he must fall there as well.
    const strike = (attack: number) => {
      ann.hero.attrPart.baseAttr.ATTR_2 = attack;
      ann.night.world.gathercontrol!.cacudamage(ann.hero, ann.foes[0], ann.night.skill(11011));
    };
    strike(100);
    seconds(0.2);
    expect(bob.foes[0].attrPart.curHp).toBe(bob.foes[0].attrPart.hp - 100);
    strike(1e6);
    seconds(3);
    // Read from Bob's client: the boss is gone, the kill is credited to Ann, and the clock, which
    // a boss stops, runs again.
    expect([bob.foes.length, bob.run.getKillCount(ann.hero.roleID), bob.night.world.gathercontrol!.isPauseTime]).toEqual([0, 1, false]);
  });

  test('doesn’t wait for one who has given up', async () => {
    const { ann, bob, seconds } = await team();
    ann.night.sendWaves({ id: HUANG, time_e: 60_000, monsterType: BOSS });
    seconds(4);
    bob.run.gameOver();
    seconds(6);
    expect(ann.foes[0].isWaitCreate).toBe(false);
  });

  test('waits a while for one whose connection is gone, and no longer', async () => {
    const { ann, bob, bobThere, seconds } = await team();
    bob.game.break('silent');
    ann.night.sendWaves({ id: HUANG, time_e: 60_000, monsterType: BOSS });
    // Twelve seconds after the wave the boss still waits for the silent player, and after nineteen
    // he no longer does. The limit lies between the two, and by then the missing teammate counts
    // as dead.
    seconds(12);
    expect(ann.foes[0].isWaitCreate).toBe(true);
    seconds(7);
    expect([ann.foes[0].isWaitCreate, bobThere.isDead]).toEqual([false, true]);
  });

  test('is not heard in another run', async () => {
    const [ann, bob] = [await play('mid'), await play('full')];
    const teamed = begin(ann, { players: rosterOf(ann.role.id, 5) });
    const alone = begin(bob);
    // A battle time of 200 can't arise in these few seconds. If it reached the other run, that
    // run's clock would jump far above 10.
    teamed.run.setBattleTime(200);
    teamed.night.world.teamsyncsystem!.syncBattleTime();
    ann.seconds(1);
    expect(alone.run.getBattleTime()).toBeLessThan(10);
  });

  test('picks skills while the run and the stick go on', async () => {
    const { ann, seconds } = await team();
    ann.run.showSkillSelectedTip();
    seconds(0.5);
    ann.game.client.engine.finger.down(0, -200);
    ann.game.client.engine.finger.move(-100, -200);
    seconds(1);
    ann.game.client.engine.finger.up(-100, -200);
    // The hero has moved while the choice of skills is open, which a paused run would not allow.
    expect(ann.hero.node.x).toBeLessThan(-100);
    const { x, y } = ann.game.client.hands.spot('card_1/btn_card');
    // Two quick taps on the same card must count as one pick. What is left is the starting skill
    // and the new one, both at level 1, with no second skill or level.
    for (const _tap of [1, 2]) {
      ann.game.client.engine.finger.down(x, y);
      ann.game.client.engine.finger.up(x, y);
    }
    expect([...ann.run.skillPool.mySkill.values()].map(skill => skill.curLevel)).toEqual([1, 1]);
  });

  test('is left for another type of battle only after a question', async () => {
    const game = await play('mid', 'en');
    const roster = game.client.night.teammanager.instance;
    roster.setTeamUpData({ roleInfo: rosterOf(300, 100, 200), recruiter: 200, mapId: 20000 });
    // The recruiter comes first and the others follow by rising id, whatever order they were given
    // in. This player isn't the recruiter, so he doesn't lead.
    expect([roster.roleInfoList.map(one => one.roleId), roster.isTeamLeader]).toEqual([[200, 100, 300], false]);
    let battles = 0;
    // Asks to start a battle of the given type, answers the question if an answer is given, and
    // returns the battles started so far with the size of the roster.
    const go = (type: number, answer?: string) => {
      roster.checkOtherTeamBattle(type, () => battles++);
      game.seconds(0.5);
      if (answer) game.tap(`confirmtip/${answer}`);
      return [battles, roster.roleInfoList.length];
    };
    expect(go(GATHER_BATTLE_TYPE.主线关卡)).toEqual([1, 3]);
    // btn_2 declines, so no battle starts and the three stay together. btn_1 then lets the battle
    // start and leaves the player alone in the roster.
    expect(go(GATHER_BATTLE_TYPE.三人组队, 'btn_2')).toEqual([1, 3]);
    expect(go(GATHER_BATTLE_TYPE.三人组队, 'btn_1')).toEqual([2, 1]);
  });
});

test('a pet follows, strolls, fights for no credit, and is gone while its hero is dead', async () => {
  const { game, night, run, hero, heroes } = await solo();
  hero.skillPart.clear();
  heroes.createAnimal({ roleId: hero.roleID }, 1);
  game.seconds(0.1);
  const [pet] = heroes.animalList;
  expect([pet.node.x, pet.node.y]).toEqual([-200, 0]);

  hero.node.x = 100;
  game.seconds(0.8);
  // The hero has moved 100 to the right, but the pet doesn't set off at once. Two seconds after
  // the move it stands near -100, again 200 behind him.
  expect(pet.node.x).toBe(-200);
  game.seconds(1.2);
  expect([pet.status, Math.round(pet.node.x / 10)]).toEqual([ANIMAL_STATUS.WAIT, -10]);
  game.seconds(8);
  // Left alone, the pet strolls at a distance of about 150 from the hero, who stands at (100, 0).
  expect(Math.abs(Math.hypot(pet.node.x - 100, pet.node.y) - 150)).toBeLessThan(6);

  const bandit = night.put(BANDIT, 0, 300);
  game.seconds(3);
  // The hero's skills were cleared, so the pet did the killing. Neither the kill nor the damage
  // goes to the player's account.
  expect([bandit.isDead, run.getKillCount(), run.getThisTimeDamage()]).toEqual([true, 0, 0]);

  fell(game);
  expect(pet.node.active).toBe(false);
  run.myHeroRevive();
  expect([pet.node.active, pet.status]).toEqual([true, ANIMAL_STATUS.WAIT]);
});

describe('picking skills', () => {
  test('pauses the run, costs a coin a refresh, and arms the hero', async () => {
    const { game, run, hero } = await solo();
    own(game, { [COINS]: 1 });
    run.showSkillSelectedTip();
    game.seconds(1);
    // A touch beside the cards must not close the choice, or the run would go on without a pick.
    game.touch(0, 600);
    expect([run.pause, game.text('text_cost')]).toEqual([true, '1/1']);
    game.tap('btn_refresh');
    // The single coin paid for the first refresh and the next costs 200, so the second tap can
    // only bring the message.
    expect([countOf(game.role, COINS), game.text('text_cost')]).toEqual([0, '0/200']);
    game.tap('btn_refresh');
    expect([run.resetSkillCount, game.client.said.at(-1)]).toEqual([2, expect.stringContaining('not enough')]);

    const name = game.text('card_2/text_name');
    // A pick may add a weapon or a buff, so the two counts are added and the sum must grow by
    // exactly one.
    const before = hero.skillPart.fireList.length + hero.buffPart.getBuffEntityList().length;
    game.tap('card_2/btn_card');
    expect(run.skillPool.getMySkillList().flat().at(-1)!.name).toBe(name);
    expect(hero.skillPart.fireList.length + hero.buffPart.getBuffEntityList().length).toBe(before + 1);
    expect([run.pause, run.isSelectSkilling, game.sees('skillselected')]).toEqual([false, false, false]);
  });

  test('by itself goes on until nothing is left, and never leaves the run paused', async () => {
    // picking by itself stays on for later runs
    const { game, run } = begin(await play('mid', 'en'));
    run.addLv();
    game.seconds(0.5);
    game.tap('btn_auto');
    expect(run.skillPool.mySkill.size).toBe(2);
    // Thirty rounds are more than the pool can fill. The later ones find nothing to offer and must
    // still leave the run unpaused.
    for (let pick = 0; pick < 30; pick++) {
      run.showSkillSelectedTip();
      game.seconds(0.6);
      expect([run.pause, game.sees('skillselected'), game.sees('skillup')]).toEqual([false, false, false]);
    }
    expect(run.skillPool.getThreeRandomValues()).toEqual([]);
  });

  test('the wheel stops on what was won; a touch cuts it short', async () => {
    const { game, run } = await solo();
    run.showSkillWheel();
    game.seconds(0.5);
    expect(run.pause).toBe(true);
    game.see('skillup');
    // The first entry is the skill the hero starts with, so the rest is what the wheel gave. Both
    // lists are sorted because their order may differ.
    const won = run.skillPool.getMySkillList().flat().slice(1);
    expect(game.texts('skillup/text_name').sort()).toEqual(won.map(row => row.name).sort());
    game.seconds(0.5);
    expect(run.pause).toBe(false);

    run.showSkillWheel();
    game.seconds(0.5);
    game.touch(0, -600);
    game.seconds(0.5);
    expect([run.pause, game.sees('skillwheel')]).toEqual([false, false]);

    run.showSkillWheel();
    game.seconds(0.5);
    // Leaving while the wheel still turns must not let its result pop up over the next screen.
    game.open('ONHOOK');
    expect(game.client.hands.screens()).not.toContain('skillup');
  });

  test('the owned skills lead to the statistics and out of the run', async () => {
    const { game, run } = await solo();
    run.addStatistica(1102, 100); // the second form of the sword
    // The sums are 100 and 300, which makes 25% and 75%. The larger share is listed first although
    // it was added last.
    run.addStatistica(SWORD, 300);
    game.open(tip('myskill'));
    game.tap('active_1/btn_card');
    expect(game.text('skillinfotip/text_desc')).toContain('flying sword');
    game.touch(0, -600);
    game.tap('btn_statistica');
    expect([game.texts('statistica/text_name'), game.texts('text_share')]).toEqual([
      ['Flying Swords', 'Flying Swords Lv. 2'],
      ['75%', '25%'],
    ]);
    game.tap('statistica/btn_close');
    // Closing the statistics leads back to the owned skills, which still hold the run. Only
    // btn_continue lets it go on.
    expect(run.pause).toBe(true);
    game.tap('btn_continue');
    expect(run.pause).toBe(false);

    game.open(tip('myskill'));
    game.tap('btn_quit');
    game.tap('confirmtip/btn_2');
    expect([game.sees('node_fail'), run.pause]).toEqual([true, true]);
    game.touch(0, -600);
    game.seconds(1);
    expect(game.client.hands.screens()).toEqual(['view_minigame_main']);
  });
});

describe('a revive', () => {
  // Brings a run to the point where the revive is offered. The goods are set before the fall, so
  // the offer already reckons with them.
  async function offered(goods: Record<number, number>, battleType?: number) {
    const started = await solo({ battleType });
    own(started.game, goods);
    fell(started.game);
    started.game.open(tip('revivetip'));
    return started;
  }

  test('cancels the pending defeat', async () => {
    const { game, run, hero } = await solo();
    fell(game);
    game.seconds(1.5);
    expect(run.isGameOver).toBe(false);
    run.myHeroRevive();
    // The defeat follows some time after the fall. These three seconds go past that moment, so a
    // defeat that was still pending would show.
    game.seconds(3);
    expect([run.isGameOver, hero.isDead]).toEqual([false, false]);
  });

  // shown is the price on the button and left the slips and ingots afterwards. One slip is used if
  // there is one, otherwise 20 ingots: with no slip and 20 ingots the price reads 20 and nothing
  // remains.
  test.for([
    { battleType: GATHER_BATTLE_TYPE.主线关卡, slips: 1, shown: '1', left: [0, 20] },
    { battleType: GATHER_BATTLE_TYPE.世界BOSS, slips: 0, shown: '20', left: [0, 0] },
    { battleType: GATHER_BATTLE_TYPE.巡游挑战, slips: 2, shown: '1', left: [1, 20] },
  ])('in a run of type $battleType is paid, and the next fall ends the run again', async ({ battleType, slips, shown, left }) => {
    const { game, run, hero } = await offered({ [SLIP]: slips, [INGOTS]: 20 }, battleType);
    game.seconds(6);
    expect(game.text('text_cost')).toBe(shown);
    game.tap('btn_revive');
    game.seconds(4);
    expect([run.isGameOver, hero.isDead, run.getMyReviveCount()]).toEqual([false, false, 1]);
    expect([countOf(game.role, SLIP), countOf(game.role, INGOTS)]).toEqual(left);
    fell(game);
    game.see('node_fail');
  });

  // 19 ingots are one short of the price, so the attempt fails and takes nothing. The first case
  // lets the offer run out by itself.
  test.for([
    { how: 'is left alone', ingots: 20, act: (game: Player) => game.seconds(9.5) },
    { how: 'is given up', ingots: 20, act: (game: Player) => game.tap('btn_giveup') },
    { how: 'can’t be paid', ingots: 19, act: (game: Player) => game.tap('btn_revive') },
  ])('that $how ends the run at no cost', async ({ ingots, act }) => {
    const { game } = await offered({ [SLIP]: 0, [INGOTS]: ingots });
    act(game);
    expect([game.sees('node_fail'), countOf(game.role, INGOTS)]).toEqual([true, ingots]);
  });

  test('whose request is lost ends the run when the player is back', async () => {
    const { game } = await offered({ [SLIP]: 1 });
    // The connection goes silent before the tap, so the request gets no answer, and then closes.
    // The slip must still be there when the run has ended.
    game.break('silent');
    game.tap('btn_revive');
    game.break('closed');
    game.seconds(20);
    expect([game.sees('node_fail'), countOf(game.role, SLIP)]).toEqual([true, 1]);
  });
});

test('the world boss starts his run, stands and strikes, and his fall wins it', async () => {
  const { game, night, run, hero, foes } = await solo({ battleType: GATHER_BATTLE_TYPE.世界BOSS });
  const [boss] = foes;
  expect(run.getBattleTime()).toBeGreaterThan(0);
  // begin has let 2.5 seconds pass, so a battle time below 2.2 shows that the clock didn't start
  // with the run but a little later.
  expect(run.getBattleTime()).toBeLessThan(2.2);
  hero.node.setPosition(-200, 200);
  game.seconds(5);
  // The hero stands to the left at x = -200, and an orient of -1 means that the boss faces him.
  expect([boss.node.x, boss.node.y, boss.orient]).toEqual([0, 200, -1]);
  expect([hero.attrPart.curHp < hero.attrPart.hp, boss.attrPart.curHp < boss.attrPart.hp]).toEqual([true, true]);
  hero.attrPart.baseAttr.ATTR_2 = 1e6;
  night.world.gathercontrol!.cacudamage(hero, boss, night.skill(11011));
  game.seconds(2);
  expect(game.sees('node_win')).toBe(true);
});
