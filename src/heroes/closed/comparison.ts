import { intInFull } from '../../foundation/amounts';
import { basecomponent } from '../../foundation/basecomponent';
import { text } from '../../foundation/clientdb';
import { C } from '../../rules/colours';
import { labelOf } from '../../widgets/icons/iconparts';
import { petcalculatemanager } from '../petcalculatemanager';
import type { petdata } from '../petdata';

export interface ComparedValue {
  name: string;
  now: number;
  next?: number;
}

const NAMES = { _hp: 'heroHp', _atk: 'heroAttack', _def1: 'heroOuterDefence', _def2: 'heroInnerDefence' } as const;
type Field = keyof typeof NAMES;

/** Rows that compare a hero's four attributes with those that he will have. */
export function compareHeroes(hero: petdata, next?: petdata, fields = Object.keys(NAMES) as Field[]): ComparedValue[] {
  const [before, after] = [hero, next].map(one => one && petcalculatemanager.instance.getAttr(one));
  return fields.map(field => ({ name: text(NAMES[field]), now: before![field], next: after?.[field] }));
}

/** Numbers now and after a step; what rises is green and has an arrow. See comparisonRows in parts.ts. */
export class comparison extends basecomponent {
  show(rows: readonly ComparedValue[]): void {
    const write = (value?: number) => (value === undefined ? '' : intInFull(value));
    rows.forEach(({ name, now, next }, i) => {
      const row = this.node.children[i];
      const rises = (next ?? now) > now;
      labelOf(row, 'text_name').text = name;
      labelOf(row, 'text_now').text = write(now);
      Object.assign(labelOf(row, 'text_next'), { text: write(next), color: rises ? C.gain : C.light });
      row.child('img_arrow')!.active = rises;
    });
  }
}
