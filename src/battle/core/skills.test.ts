import { beforeAll, expect, test } from 'vitest';
import activeskill from '../../../content/tables/activeskill';
import { readBattleTables } from '../../../server/shared/battletables';
import { rowsOf } from '../../../server/shared/tables';
import { attrdata } from '../../rules/attributes';
import { G_BATTLE_TYPE_TAB, SOLDIER_SIDE } from '../../rules/battle';
import type { basesoldier } from './basesoldier';
import { battlecore } from './battlecore';
import type { HpMoment, Moment } from './moments';
import { skilldata } from './skilldata';
import { soldiercfg } from './soldiercfg';

beforeAll(readBattleTables);

const CASTER = 2;
const ATTACK = 1000;
/** The fighters' defence: next to nothing, so that it can be raised and lowered, and blows keep their size. */
const DEFENCE = 1;
/** Share of their hit points by place, the same on both sides: 5 is the weakest, then 3, then 6. */
const LIFE = [0.9, 0.7, 0.5, 0.8, 0.4, 0.6];
/** The fighters' attack by place: 4 hits hardest, then 1, then 6. */
const STRENGTH = [1400, ATTACK, 900, 1500, 800, 1100];

/** Whom the words of a description mean, seen from the caster; how many of them, where chance draws. */
const MEANT: readonly [RegExp, (count: number) => number[] | number][] = [
  [/^self$/, () => [CASTER]],
  [/^all (allies|foes)$/, () => [1, 2, 3, 4, 5, 6]],
  [/^front row|^first foe of each lane/, () => [1, 2, 3]],
  [/^back row|^last foe of each lane/, () => [4, 5, 6]],
  [/^one lane/, () => [2, 5]],
  [/^nearest foe('s row and lane| and those beside it)/, () => [1, 2, 3, 5]],
  [/^nearest foe$/, () => [2]],
  [/weakest/, count => [5, 3, 6].slice(0, count)],
  [/of highest Attack/, count => [4, 1, 6].slice(0, count)],
  [/random/, count => count],
];

const clamp = (energy: number) => Math.max(0, Math.min(4, energy));
const RATES: Readonly<Record<string, (who: basesoldier) => number>> = {
  Attack: who => 100 * (who.attr.getAtk() / STRENGTH[(who.getBattlePos() % 100) - 1] - 1),
  Speed: who => 100 * (who.attr.getAtkSpeed() / (who.getBattlePos() === CASTER ? 1000 : 100) - 1),
  Defence: who => 100 * (who.attr.getNorDef() / DEFENCE - 1),
  Accuracy: who => who.attr.getExactPer() / 100,
  Dodge: who => who.attr.getDodgePer() / 100,
  Crit: who => who.attr.getCritPer() / 100,
  'Damage Resist': who => who.attr.getSubHurtPer() / 100,
};
/** States by the words for them, where their icon is called otherwise. */
const ICONS: Readonly<Record<string, string>> = {
  Exposed: 'expose',
  Attack: 'atk',
  Speed: 'spd',
  Defence: 'def',
  Accuracy: 'acc',
  'Damage Resist': 'dres',
  " of the caster's": 'lend',
  ' for each ally still standing': 'unity',
};

/** One cast in a full field, with every chance hit and nothing left to luck. */
function cast(id: number) {
  const skill = new skilldata(id);
  const team = (side: number) =>
    LIFE.map((life, i) => {
      const pos = side === SOLDIER_SIDE.OUR ? i + 1 : i + 101;
      const attr = Object.assign(new attrdata(), {
        _hp: 100_000,
        _atk: STRENGTH[i],
        _def1: DEFENCE,
        _def2: DEFENCE,
        _uncrit: 10_000,
        _speed: pos === CASTER ? 1000 : 100,
        _ang: pos === CASTER && skill.getAtkType() === 2 ? 4 : 2,
      });
      return new soldiercfg({
        petID: 10001,
        side,
        battlePos: pos,
        attr,
        curHp: 100_000 * life,
        norSkill: skill,
        bigSkill: skill,
        battleType: G_BATTLE_TYPE_TAB.BattleLevel,
      });
    });
  const field = new battlecore(
    { battleType: G_BATTLE_TYPE_TAB.BattleLevel, ourFightList: [team(SOLDIER_SIDE.OUR)], enemyFightList: [team(SOLDIER_SIDE.ENEMY)] },
    1,
  );
  field.dice.getRandomNum = (low, high) => (high === 10_000 ? low : Math.ceil((low + high) / 2));
  field.step();
  field.step();
  field.moments = [];
  field.step();
  return { field, moments: field.moments };
}

/** How a fighter's state differs from what a skill's description promises him; undefined when it doesn't. */
function differs(all: string, words: string, who: basesoldier, caster: basesoldier, moments: readonly Moment[]): string | undefined {
  const text = words.replace('\u2212', '-').replace(/^\d+% chance of /, '');
  const number = Number(text.match(/[-+]?\d+/)?.[0] ?? 0);
  const is = (what: string, got: number, wanted: number) =>
    Math.abs(got - wanted) <= Math.max(0.1, Math.abs(wanted) * 0.002) ? undefined : `${what} ${got}, not ${wanted}`;
  const changes = moments.filter((moment): moment is HpMoment => moment.is === 'hp' && moment.soldier === who && !!moment.skill);
  // boons come before the blow; what is taken from a foe comes after it
  const attack = /taken by the caster/.test(all) ? ATTACK : caster.attr.getAtk();

  // a healer of all heals himself second, and his own boons count only from then on
  const healer = who.getBattlePos() < CASTER ? ATTACK : attack;
  const tonic = Number(all.match(/Tonic (\d+)%/)?.[1] ?? 0);

  if (/damage$/.test(text)) return is('damage', changes.find(({ dg }) => dg > 0)?.dg ?? 0, ((attack - DEFENCE) * number) / 100);
  if (/^Heal/.test(text)) return is('healing', -(changes.find(({ dg }) => dg < 0)?.dg ?? 0), ((healer * number) / 100) * (1 + tonic / 100));
  if (/^Energy/.test(text)) return who === caster ? undefined : is('energy', who.getEnergy(), clamp(2 + number));
  if (/Energy taken/.test(text)) return is('energy', who.getEnergy(), clamp(2 - number));
  if (text === 'Encore') return who.skill.isHasExtraSkill() ? undefined : 'no encore';
  if (text === 'Cleanse' || text === 'Dispel') return undefined; // there is nothing to take away yet

  const [, name = '', more = '', rounds = '0'] = text.match(/^([A-Z][A-Za-z ]*?)(?: [-+]?\d+%(.*?))? for (\d+) (?:rounds?|hits)$/) ?? [];
  const icon = /taken by/.test(text) ? 'filch' : (ICONS[more] ?? ICONS[name] ?? name.toLowerCase().replace(' ', ''));
  const state = moments.find(moment => moment.is === 'buff' && moment.soldier === who && moment.buff.getBuffData().icon.startsWith(icon));
  if (state?.is !== 'buff') return `no ${icon}`;
  if (rounds !== '0' && !text.endsWith('hits') && state.round !== Number(rounds)) return `${icon} for ${state.round} rounds`;
  if (name === 'Shield') return is('shield', Math.min(who.buff.getShields(), (ATTACK * number) / 100), (ATTACK * number) / 100); // other parts and boons may add to it
  return RATES[name] && !more ? is(name, RATES[name](who), number) : undefined;
}

test.each(rowsOf(activeskill).map(row => [row.id, row.descr[1]] as const))('%i: %s', (id, description) => {
  const { field, moments } = cast(id);
  const caster = field.getSoldierByBattlePos(CASTER)!;
  for (const part of description
    .replace(/^./, first => first.toLowerCase())
    .replace(/\.$/, '')
    .split('; ')) {
    const [whom, does] = part.split(': ');
    const count = Number(whom.match(/\d+/)?.[0] ?? 1);
    const meant = MEANT.find(([words]) => words.test(whom))![1](count);
    const side = /foe/.test(whom) ? 100 : 0;
    const promised = does.split(', ').filter(words => !/in the next/.test(words)); // what only comes when something happens
    const got = (words: string) => field.soldierList.filter(who => who.getBattlePos() > 100 === side > 0 && !differs(description, words, who, caster, moments));
    for (const words of promised) {
      if (typeof meant === 'number') expect(got(words).length, words).toBeGreaterThanOrEqual(meant);
      else
        for (const pos of meant)
          expect(differs(description, words, field.getSoldierByBattlePos(pos + side)!, caster, moments), `${words} at ${pos + side}`).toBeUndefined();
    }
  }
});
