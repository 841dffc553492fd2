// Each kind of effect by the numbers that it is meant to give. Rows are written as table effect has them, so a parameter whose name has slipped is found.
// Fighters have 10000 hit points and 1000 attack, dice fall in the middle.
import { expect, test } from 'vitest';
import { type BuffWish, type Field, stand } from '../../../../tests/support/battles';
import { G_BATTLE_TYPE_TAB } from '../../../rules/battle';
import type { basesoldier } from '../basesoldier';

/**
 * Two fighters on each side. Positions from 100 upwards belong to the enemy, so 1 and 2 face 101
 * and 102. A group of cases that needs other places or fewer hit points passes its own list to
 * run.
 */
const WHO = { 1: {}, 2: {}, 101: {}, 102: {} };
/**
 * The keys of the second part are buff ids, the same numbers that give takes and ids answers. What
 * play returns is compared with the last part, so a case that checks several moments returns them
 * in one array, in the order in which they were read.
 */
type Case = [what: string, buffs: Record<number, BuffWish | BuffWish[]>, play: (field: Field) => unknown, result: unknown];

/** A hit of a skill. Answers what it did. */
function strike(field: Field, from: number, to: number, dmg: number, specialTyp?: number, dmgCount = 2) {
  // The blow enters at onDamage with its damage already fixed, so a case can name round numbers
  // and see just what the buffs on both sides make of them.
  const [atker, defer] = [field.at(from), field.at(to)];
  // The kind of damage is 2 throughout: effects that ask for 1 (any) or 2 react, those that ask
  // for 3 stay out of it. The empty buffList keeps the skill from adding buffs that would blur the
  // result. isCrit stays false even in the case of the critical blow, which is marked by
  // specialTyp alone.
  return defer.onDamage({ cacuData: { dmg, isCrit: false, specialTyp, buffList: [] }, atker, defer, skill: atker.skill.getNorSkill(), dmgType: 2, dmgCount });
}
/**
 * Ids come in the order of the fighter's list, and the comparison minds that order: who was given
 * 8 and then 7 must answer [8, 7].
 */
const ids = (soldier: basesoldier) => soldier.buff.getBuffEntityList().map(buff => buff.getBuffID());
/** The last of its arguments: lets a case run several steps in one expression. */
const last = (...done: unknown[]) => done.at(-1);
/**
 * The field is set up inside the test itself, so every case starts with new fighters and a change
 * to attributes, dice or places can't leak into the next one.
 */
const run = (cases: Case[], who: Parameters<typeof stand>[0] = WHO) =>
  test.each(cases)('%s', (_what, buffs, play, result) => expect(play(stand(who, buffs))).toEqual(result));

// 1, 10, 16, 19, 23, 27: attributes
run([
  [
    '1: an amount until the end',
    { 1: { round: 1, does: [[1, 1, 200, 200, 1]] } },
    f => {
      // The attack must be read before endRound: the buff lasts one round, so 1000 + 200 = 1200 is
      // there only until then.
      f.give(1, 1);
      const during = f.at(1).attr.getAtk();
      f.endRound();
      return [during, f.at(1).attr.getAtk()];
    },
    [1200, 1000],
  ],
  [
    '1: full hit points take the present ones along, and back',
    { 1: { round: 1, does: [[1, 52, 5000, 5000, 1]] } },
    f => {
      // The loss comes first, so that present and full hit points differ: 6000 of 10000. Raising
      // the full ones to 15000 must then give 6000 * 15000 / 10000 = 9000, not 11000, and the end
      // of the buff must lead back to 6000.
      f.at(1).addHp(-4000, f.at(101));
      f.give(1, 1);
      const during = f.hp(1);
      f.endRound();
      return [...during, ...f.hp(1)];
    },
    [9000, 6000],
  ],
  [
    '1: energy stays within its bounds, and stands still while it is stopped',
    { 1: { round: 0, does: [[1, 6, 9, 9, 0]] }, 2: { does: [[2, 4]] }, 3: { round: 0, does: [[1, 6, -1, -1, 0]] } },
    f => {
      // The 9 asked for ends at 4.
      f.give(1, 1);
      f.give(1, 2);
      // This comes after the buff that stops energy. If the loss of 1 still took hold, the answer
      // would be 3 instead of 4.
      f.give(1, 3);
      return f.at(1).getEnergy();
    },
    4,
  ],
  [
    '10: grows with another attribute, step by step',
    { 1: { does: [[10, 1, 1000, 0, 5, 500]] }, 2: { round: 1, does: [[1, 51, 3000, 3000, 1]] } },
    f => {
      // Written straight into the added attributes, since these fighters have no defence of their
      // own and growth from 0 would show nothing.
      Object.assign(f.at(1).attr.getAddAttr(), { _def1: 400, _def2: 400 });
      f.give(1, 2);
      // Given while buff 2 already raises the attack, so the growth from 400 to 520 can be read at
      // once.
      f.give(1, 1);
      const grown = f.at(1).attr.getNorDef();
      // The raised attack lasts one round only. After two ends of a round the defence must be back
      // at 400, which shows that the growth follows the other attribute down as well as up.
      f.endRound();
      f.endRound();
      return [grown, f.at(1).attr.getNorDef()];
    },
    [520, 400],
  ],
  ['10: an attribute that was 0 never grows', { 1: { does: [[10, 105, 1000, 0, 1, 500]] } }, f => last(f.give(1, 1), f.at(1).attr.getAtk()), 1000],
  [
    '16: what one loses the other gains, and gives back',
    { 1: { round: 1, does: [[16, 1, 300, 10000, 1, 1]] } },
    f => {
      // The arguments are the receiver, the buff and the one who casts it. Fighter 101 loses 300
      // attack and the caster 1 gains them, so the sum stays 2000 during the buff, and both return
      // to 1000 after it.
      f.give(101, 1, 1);
      const during = [1, 101].map(pos => f.at(pos).attr.getAtk());
      f.endRound();
      return [...during, ...[1, 101].map(pos => f.at(pos).attr.getAtk())];
    },
    [1300, 700, 1000, 1000],
  ],
  [
    '19: one attribute becomes another',
    { 1: { round: 1, does: [[19, 1, 2000, 3, 1, 1]] } },
    f => {
      // 2000 in 10000 of 1000 attack are 200: they leave the attack at 800 and appear as defence,
      // which was 0. Both sides of the exchange must be undone at the end.
      f.give(1, 1);
      const during = [f.at(1).attr.getAtk(), f.at(1).attr.getNorDef()];
      f.endRound();
      return [...during, f.at(1).attr.getAtk(), f.at(1).attr.getNorDef()];
    },
    [800, 200, 1000, 0],
  ],
  ['23: a share of the caster’s own attack', { 1: { does: [[23, 1, 3000, 1]] } }, f => last(f.give(1, 1, 2), f.at(1).attr.getAtk()), 1300],
  [
    '27: stronger for each who has fallen, counted anew every round',
    { 1: { does: [[27, 1, 2, 2, 2, 1, 1, 51, 1000]] } },
    f => {
      // The ally falls only after the buff is given, so a count taken once at the start would miss
      // him.
      f.give(1, 1);
      f.at(2).addHp(-99999, f.at(101));
      f.endRound();
      // A second round with the same one fallen. The bonus is 1000 in 10000 of 1000, so 100; it
      // must be replaced and not added again, or the attack would reach 1200.
      f.endRound();
      return f.at(1).attr.getAtk();
    },
    1100,
  ],
]);

// Stands apart from the tables because it needs a battle type of its own. The rule concerns hit
// points on the enemy side only, so one buff carries both a loss of hit points and a loss of
// attack, and just the second may show: 1000 - 100 = 900.
test('the great foe of a boss battle keeps his hit points, his attack may suffer', () => {
  const field = stand(
    WHO,
    {
      1: {
        does: [
          [1, 2, -5000, -5000, 1],
          [1, 1, -100, -100, 1],
        ],
      },
    },
    { type: G_BATTLE_TYPE_TAB.BattleWorldBoss },
  );
  field.give(101, 1, 1);
  expect([field.at(101).getTotalHp(), field.at(101).attr.getAtk()]).toEqual([10000, 900]);
});

// 4, 6, 12, 20, 21, 26: damage
run([
  [
    '6: at once and at the end of two rounds',
    { 1: { round: 2, does: [[6, 3, 5000, 10, 0, 0, 0, 1]] } },
    f => last(f.give(101, 1, 1), f.endRound(), f.endRound(), f.endRound(), f.hp(101)),
    [8470],
  ],
  [
    '6: capped by the caster’s attack, flat amount and all',
    { 1: { does: [[6, 1, 5000, 50, 0, 3, 6000, 1]] } },
    f => last(f.give(101, 1, 1), f.hp(101)),
    [9400],
  ],
  [
    '6: shares of hit points pass by who is immune to them',
    { 1: { does: [[6, 1, 5000, 7, 0, 0, 0, 1]] }, 2: { does: [[17, 101, 10000]] } },
    f => last(f.give(101, 2), f.give(101, 1, 1), f.hp(101)),
    [9993],
  ],
  ['6: more from every blow taken', { 1: { does: [[6, 4, 2000, 0]] } }, f => last(f.give(101, 1), strike(f, 1, 101, 1000), f.hp(101)), [8800]],
  ['6: more with every blow dealt', { 1: { does: [[6, 6, 2000, 0]] } }, f => last(f.give(1, 1), strike(f, 1, 101, 1000), f.hp(101)), [8800]],
  [
    '4: gives back a share and some of his own strength',
    { 1: { does: [[4, 1, 0, 2000, 3, 0, 1000, 0, 10000]] } },
    f => last(f.give(101, 1), strike(f, 1, 101, 1000), f.hp(1, 101)),
    [9700, 9000],
  ],
  ['4: only physical blows', { 1: { does: [[4, 3, 0, 2000, 0, 0, 0, 0, 10000]] } }, f => last(f.give(101, 1), strike(f, 1, 101, 1000), f.hp(1)), [10000]],
  [
    '26: the first blow is weaker by 30 %, in favour of the blow; the buff stays',
    { 1: { does: [[26, 1, 1, 1, -3000, 1]] } },
    f => last(f.give(101, 1), [strike(f, 1, 101, 1001), strike(f, 1, 101, 1001), ids(f.at(101))]),
    [701, 1001, [1]],
  ],
  [
    '26: only blows at groups',
    { 1: { does: [[26, 2, 2, 3, 10000]] } },
    f => last(f.give(1, 1), [strike(f, 1, 101, 100), strike(f, 1, 101, 100, undefined, 3)]),
    [100, 200],
  ],
  [
    '21: what he suffered comes back to all, split',
    { 1: { round: 1, does: [[21, 1, 3, 3, 1, 1, 10000]] } },
    f => last(f.give(1, 1), strike(f, 101, 1, 1000), f.endRound(), f.hp(101, 102)),
    [9667, 9667],
  ],
  [
    '21: a shield for an ally, that lasts until it is used up',
    { 1: { round: 1, does: [[21, 2, 1, 1, 2, 0, 5000]] } },
    f => last(f.give(1, 1), strike(f, 101, 1, 1000), f.endRound(), [strike(f, 101, 1, 400), strike(f, 101, 1, 400), ids(f.at(1))]),
    [0, 300, []],
  ],
  ['21: dies with a last word', { 1: { does: [[21, 1, 2, 1, 1, 0, 10000]] } }, f => last(f.give(1, 1), strike(f, 101, 1, 10500), f.endRound(), f.hp(101)), [0]],
  [
    '12: two who pass by half the armour leave none',
    { 1: { does: [[12, 10000, 1, 5000]] }, 2: { does: [[12, 10000, 2, 5000]] } },
    f =>
      last(
        f.give(1, 1),
        f.give(1, 2),
        [2, 3].map(kind => f.at(1).buff.getNeglectDefResult(800, kind)),
      ),
    [0, 400],
  ],
  ['20: does nothing', { 1: { does: [[20]] } }, f => last(f.give(1, 1), strike(f, 101, 1, 100)), 100],
]);

// 3, 5, 13, 25: healing
run(
  [
    [
      '5: at once and at the end of two rounds',
      { 1: { round: 2, does: [[5, 1, 1000, 0]] } },
      f => last(f.give(1, 1), f.endRound(), f.endRound(), f.endRound(), f.hp(1)),
      [8000],
    ],
    ['5: at once, without rounds', { 1: { round: 0, does: [[5, 2, 10000, 5]] } }, f => last(f.give(1, 1, 2), f.endRound(), f.hp(1)), [6005]],
    [
      '13: two that lessen heals work one on the other',
      { 1: { does: [[13, -4000]] }, 2: { does: [[13, -4000]] } },
      f => last(f.give(1, 1), f.give(1, 2), f.at(1).addHp(1000, f.at(2)), f.hp(1)),
      [5360],
    ],
    ['13: a heal never hurts', { 1: { does: [[13, -20000]] } }, f => last(f.give(1, 1), f.at(1).addHp(1000, f.at(2)), f.hp(1)), [5000]],
    ['25: the joy of others hurts', { 1: { does: [[25, 2, 5000]] } }, f => last(f.give(1, 1), f.at(101).addHp(1000, f.at(101)), f.hp(1, 101)), [4500, 6000]],
    [
      '25: two who share each other’s heals stop somewhere',
      { 1: { does: [[25, 2, -10000]] } },
      f => last(f.give(1, 1), f.give(101, 1), f.at(101).addHp(1000, f.at(101)), f.hp(1, 101)),
      [6000, 6000],
    ],
    [
      '3: drinks from a blow that a shield takes up',
      { 1: { does: [[3, 1, 0, 3000]] }, 2: { does: [[9, 5000]] } },
      f => last(f.give(1, 1), f.give(101, 2), strike(f, 1, 101, 1000), f.hp(1, 101)),
      [5300, 5000],
    ],
  ],
  { 1: { curHp: 5000 }, 2: {}, 101: { curHp: 5000 } },
);

// 2, 7, 9, 17, 22: control and protection
run([
  [
    '2: petrified, 30 % less',
    { 1: { does: [[2, 2, 1, 3000]] } },
    f => last(f.give(101, 1), [strike(f, 1, 101, 1000), f.at(101).buff.isDizziness()]),
    [700, true],
  ],
  [
    '2: petrified, but brittle against physical blows',
    { 1: { does: [[2, 2, 1, 5000, 2, 2000, 50]] } },
    f => last(f.give(101, 1), strike(f, 1, 101, 1000)),
    1250,
  ],
  [
    '2: two blows blocked',
    { 1: { does: [[2, 7, 1, 5000, 0, 2]] } },
    f =>
      last(
        f.give(101, 1),
        [1, 2, 3].map(() => strike(f, 1, 101, 1000)),
      ),
    [500, 500, 1000],
  ],
  [
    '2: behind an iron wall each attacker hits once',
    { 1: { does: [[2, 9]] } },
    f =>
      last(
        f.give(101, 1),
        [1, 1, 2, 2].map(pos => strike(f, pos, 101, 100)),
      ),
    [100, 0, 100, 0],
  ],
  [
    '2: the latest taunt counts, as long as he lives',
    { 1: { does: [[2, 5]] }, 2: { does: [[2, 5]] } },
    f => {
      // Two taunts from different casters, 102 last: the search must answer him and not 101.
      f.give(1, 1, 101);
      f.give(1, 2, 102);
      const help = f.findEnemy(f.at(1), 3, 6, 1);
      // Far more than his 10000 hit points, so he surely falls. The same search then gives its
      // usual answer, [1, 2], and the older taunt of 101 doesn't step in.
      f.at(102).addHp(-99999, f.at(2));
      f.endRound();
      return [help?.posList, f.findEnemy(f.at(1), 3, 6, 1)?.posList];
    },
    [[102], [1, 2]],
  ],
  [
    '17: immune to one part of a buff, he gets none of it',
    {
      1: { does: [[17, 1, 10000]] },
      2: {
        does: [
          [1, 1, 500, 500, 1],
          [2, 1],
        ],
      },
    },
    f => last(f.give(1, 1), f.give(1, 2, 101), [f.at(1).attr.getAtk(), ids(f.at(1))]),
    [1000, [1]],
  ],
  [
    '22: unless he disregards that part',
    { 1: { does: [[17, 1, 10000]] }, 5: { does: [[2, 1]] }, 3: { does: [[22, 2, 1, '2;9', 10000]] } },
    f => last(f.give(1, 1), f.give(1, 3), f.give(1, 5, 101), ids(f.at(1))),
    [1, 3, 5],
  ],
  [
    '22: who disregards everything strikes through shields and gives no buffs',
    { 1: { does: [[22, 1, 1, '0', 10000]] }, 2: { does: [[9, 5000]] }, 3: {} },
    f => last(f.give(1, 1), f.give(101, 2), f.give(101, 3, 1), [strike(f, 1, 101, 1000), ids(f.at(101))]),
    [1000, [2]],
  ],
  [
    '7: stands with 1 hit point until the round ends',
    { 1: { does: [[7, 10000, 1, 1, 1, 0, 1, 2]] } },
    f => {
      // The first blow finds 10000 hit points and may take 9999, which leaves 1. The second finds
      // 1 and takes floor(1 - 1) = 0: the buff is used by then but goes only when the round ends,
      // hence the empty list after endRound.
      f.give(101, 1);
      const [hit] = [strike(f, 1, 101, 50000)];
      strike(f, 1, 101, 50000);
      f.endRound();
      return [hit, ...f.hp(101), ids(f.at(101))];
    },
    [9999, 1, []],
  ],
  ...[50000, 9500].map<Case>(dmg => [
    `7: whole, also when what raises damage comes last (${dmg})`,
    { 1: { does: [[7, 10000, 1, 1, 1, 0, 1, 2]] }, 2: { does: [[26, 1, 1, 1, 3000]] } },
    f => {
      // Half a point checks the rounding: the lock lets floor(9999.5 - 1) = 9998 through, a whole
      // number.
      f.at(101).attr.setCurHp(9999.5);
      f.give(101, 1);
      // Given after the lock, yet its 30 % must count before the lock is asked. A blow of 9500
      // alone would leave 499.5 and not need the lock, but 9500 + 2850 = 12350 kills. Raising the
      // 9998 that the lock allows would kill too.
      f.give(101, 2, 1);
      strike(f, 1, 101, dmg);
      return f.hp(101);
    },
    [1],
  ]),
  [
    '7: what it has held is not left to chance once more',
    { 1: { does: [[7, 5000, 1, 1, 1, 0, 1, 2]] }, 2: { does: [[26, 1, 1, 1, 3000]] } },
    f => {
      // One low roll and one high roll against a chance of 5000: the first lets the lock hold.
      // Were it asked again for the same blow, it would draw 10000 and let him die.
      const rolls = [1, 10000];
      f.dice.getRandomNum = () => rolls.shift()!;
      f.give(101, 1);
      f.give(101, 2, 1);
      strike(f, 1, 101, 50000);
      return f.hp(101);
    },
    [1],
  ],
  [
    '7: may even raise him',
    { 1: { does: [[7, 10000, 0, 3000, 0, 5000]] } },
    f => last(f.give(101, 1), f.at(101).addHp(-6000, f.at(1)), f.at(101).attr.setCurHp(2000), strike(f, 1, 101, 100), f.hp(101)),
    [5000],
  ],
  [
    '9: the newer shield first; half of it heals',
    { 1: { does: [[9, 50, 0, 0, 0, 1]] }, 2: { does: [[9, 100, 0, 0, 5000, 1]] } },
    f => {
      // Makes room for the heal, which would be lost on a fighter with full hit points. He stands
      // at 9000 now.
      f.at(101).addHp(-1000, f.at(1));
      f.give(101, 1);
      f.give(101, 2);
      // The entries are worked out from left to right, so the second and third see the state
      // between the blows. First blow of 120: the newer shield takes 100, heals 50 (9050) and
      // goes, the older takes 20 and keeps 30. Second blow: 30 are taken up, 90 get through, 9050
      // - 90 = 8960, and no buff is left.
      const hits = [strike(f, 1, 101, 120), f.at(101).buff.getShields(), ids(f.at(101)), strike(f, 1, 101, 120)];
      return [...hits, ...f.hp(101), ids(f.at(101))];
    },
    [0, 30, [1], 90, 8960, []],
  ],
  ['9: a share of the caster’s attack', { 1: { does: [[9, 0, 3, 6000, 0, 1]] } }, f => last(f.give(1, 1, 2), f.at(1).buff.getShields()), 600],
]);

// 8, 15, 18, 24: further buffs
const MARK = { 7: {}, 8: {} };
// Buffs 7 and 8 do nothing by themselves; they are marks whose ids show who was given something.
// As the dice fall in the middle, a chance of 6000 succeeds and one of 4000 fails.
run([
  [
    '8: who hits him gets both or none',
    { ...MARK, 1: { does: [[8, 2, 6000, '7+1;8+1']] }, 2: { does: [[8, 2, 4000, '7+1']] } },
    f => last(f.give(101, 1), f.give(102, 2), strike(f, 1, 101, 9), strike(f, 2, 102, 9), [ids(f.at(1)), ids(f.at(2))]),
    [[7, 8], []],
  ],
  [
    '15: for a kill, and only for a kill',
    { ...MARK, 1: { does: [[15, 1, 1, 0, '7+1', '10000', 0]] } },
    f => {
      // The blow of 100 leaves 9900 hit points and must bring nothing; the one of 20000 kills and
      // brings buff 7. The list is read between the two, since afterwards they couldn't be told
      // apart.
      f.give(1, 1);
      strike(f, 1, 101, 100);
      const before = ids(f.at(1));
      strike(f, 1, 101, 20000);
      return [before, ids(f.at(1))];
    },
    [[1], [1, 7]],
  ],
  [
    '15: who carries a buff gets another; then the effect’s own buff goes',
    { ...MARK, 1: { does: [[15, 5, 8, 1, '7+1', '10000', 1]] } },
    f =>
      last(
        f.give(1, 1),
        f.give(101, 8),
        strike(f, 1, 102, 1),
        strike(f, 1, 101, 1),
        [1, 101, 102].map(pos => ids(f.at(pos))),
      ),
    [[], [8, 7], []],
  ],
  [
    '15: what a blow gives, the same blow may ask for',
    { ...MARK, 1: { does: [[15, 2, 0, 1, '7+1', '10000', 0]] }, 2: { does: [[15, 5, 7, 1, '8+1', '10000', 0]] } },
    f => last(f.give(1, 1), f.give(1, 2), strike(f, 1, 101, 1), ids(f.at(101))),
    [7, 8],
  ],
  [
    '15: a critical blow',
    { ...MARK, 1: { does: [[15, 3, 1, 0, '7+1', '10000', 0]] } },
    f => last(f.give(1, 1), strike(f, 1, 101, 1), strike(f, 1, 101, 1, 1001), ids(f.at(1))),
    [1, 7],
  ],
  [
    '18: each round below 30 %',
    { ...MARK, 1: { does: [[18, 1, 1, 1, 2, 3000, 2, 3, 0, '10000;0', '7+1;8+1']] } },
    f => {
      // The bearer is 1, but the buffs go to his ally 2. The first round ends with the bearer
      // unhurt, so nothing may come.
      f.give(1, 1);
      f.endRound();
      const well = ids(f.at(2));
      // 10000 - 7100 = 2900, just under the 3000 that 30 % make. At the next end of a round buff 7
      // comes with its chance of 10000, while buff 8 with a chance of 0 stays away.
      f.at(1).addHp(-7100, f.at(101));
      f.endRound();
      return [well, ids(f.at(2))];
    },
    [[], [7]],
  ],
  [
    '24: when a buff hurts him, once, even if chance says no',
    { ...MARK, 1: { does: [[24, 3, 5, 1, 2, 1, 1, '0', '7+1', 1]] } },
    f => last(f.give(1, 1), f.at(1).addHp(-1, f.at(101)), [ids(f.at(1)), f.at(1).buff.getBuffEntityList()[0].getEffectEntityList()]),
    [[1], []],
  ],
  [
    '24: after a physical blow',
    { ...MARK, 1: { does: [[24, 4, 2, 1, 1, 3, 0, '10000', '7+1', 0]] } },
    f => last(f.give(1, 1), strike(f, 101, 1, 1), ids(f.at(102))),
    [7],
  ],
]);

// 11, 14: the course of the battle
run(
  [
    [
      '11: one more turn at once',
      { 1: { does: [[11, 1, 0, 10000, 1]] } },
      f => last(f.give(1, 1), [f.at(1).skill.isHasExtraSkill(), f.at(1).buff.getBuffEntityList()[0].getEffectEntityList()]),
      [true, []],
    ],
    [
      '11: not for the stunned',
      { 1: { does: [[11, 1, 0, 10000, 1]] }, 2: { round: 1, does: [[2, 1]] } },
      f => last(f.give(1, 2), f.give(1, 1), f.endRound(), f.at(1).skill.isHasExtraSkill()),
      false,
    ],
    [
      '14: knocked back where nobody stands',
      { 1: { does: [[14, 1]] } },
      f => last(f.give(2, 1), f.give(1, 1), [f.at(2).getCurBattlePos(), f.at(2).getBattlePos(), f.at(1).getCurBattlePos()]),
      [5, 2, 1],
    ],
    ['14: pulled forward', { 1: { does: [[14, 2]] } }, f => last(f.give(105, 1), f.at(105).getCurBattlePos()), 102],
    ['14: neighbours close ranks', { 1: { does: [[14, 3]] } }, f => last(f.give(2, 1), f.at(4).getCurBattlePos()), 5],
  ],
  { 1: {}, 2: {}, 4: {}, 105: {} },
);
