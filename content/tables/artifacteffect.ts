// The attributes that a Secret Art can have: main ones from 1001 on, minor ones from 2001.
import { AttrIDEnum as A } from '../../src/rules/attributes';
import { powerOf } from '../../src/rules/fighters';
import { GROWTH } from '../../src/rules/growth';
import { table } from '../schema';
import { byQuality } from '../world/arts';

const { rows: TOP, gives } = GROWTH.arts;
/** The power that one of a hero's two Arts is to give at a level. */
function worth(level: number): number {
  const [atk, hp, def] = gives(level);
  return powerOf({ atk, hp, def }) / 2;
}
/** Power of one point of the attributes that count in points. */
const POINT: Readonly<Record<number, number>> = { [A.ATK]: 5, [A.HP]: 0.525, [A.DEF1]: 2.5, [A.DEF2]: 2.5, [A.DEF]: 5 };
const ofQuality = (quality: number) => 0.3 + 0.1 * quality;

/** share: its part of the Art's worth. Rates have no worth of their own: they begin at `rate` for each step of quality, and grow by `rise`. */
const attribute = (first: number, share: number, rate: number, rise: number) => (effectType: number, i: number) => {
  const points = (power: number, quality: number) => (share * ofQuality(quality) * power) / POINT[effectType];
  const isFlat = effectType in POINT;
  return {
    id: first + i,
    effectType,
    sort: i + 1,
    ...byQuality('effectNum', quality => (isFlat ? points(worth(1), quality) : rate * (quality - 1))),
    ...byQuality('effectGrow', quality => (isFlat ? points((worth(TOP) - worth(1)) / (TOP - 1), quality) : rise)),
  };
};
const FLAT = [A.ATK, A.HP, A.DEF1, A.DEF2, A.DEF];
const SHARES = [A.ATKPER, A.HPPER, A.DEF1PER, A.DEF2PER, A.DEFPER];
const RATES = [A.EXACT, A.DODGE, A.CRIT, A.UNCRIT, A.SUBHURT, A.ADDHURT, A.CRITHURT, A.CRITHURTSUB, A.PVPSUBHURT];

const artifacteffect = table(
  'artifacteffect',
  {
    id: 'int',
    effectType: 'int',
    sort: 'int',
    effectNum3: 'int',
    effectNum4: 'int',
    effectNum5: 'int',
    effectNum6: 'int',
    effectNum7: 'int',
    effectGrow3: 'int',
    effectGrow4: 'int',
    effectGrow5: 'int',
    effectGrow6: 'int',
    effectGrow7: 'int',
  },
  [...[...FLAT, A.CRIT, A.DODGE].map(attribute(1001, 0.6, 30, 1)), ...[...FLAT, ...SHARES, ...RATES].map(attribute(2001, 0.1, 15, 0))],
);
export default artifacteffect;
declare module '../schema' {
  interface Tables {
    artifacteffect: typeof artifacteffect;
  }
}
