// The record of one skill: a normal attack, a big skill or one gained besides.
import { type BuffRef, buffRefs, type SkillRow, tables } from './tables';

/** One group of targets of a skill, and what the skill does to them. */
export interface SkillLogic {
  readonly ally: boolean;
  /** The rule by which the targets are found: see findtarget.ts. */
  readonly order: number;
  /** How many targets the rule takes. */
  readonly count: number;
  /** Extra chances in 1/10000: against dodging, for a critical hit. */
  readonly exact: number;
  readonly crit: number;
  readonly force: number;
  readonly flat: number;
  /** 1 physical, 2 magic, 3 heals; an ally group of another kind gives buffs only. */
  readonly attType: number;
  /** When the buffs come: 0 at once, 1 with the hit. */
  readonly time: number;
  readonly buffs: readonly { readonly ref: BuffRef; readonly rate: number }[];
}

const logics = new WeakMap<SkillRow, readonly SkillLogic[]>(); // lasts: worked out from the tables

/** The groups of a row, allies first: that is the order in which they act. */
function logicsOf(row: SkillRow): readonly SkillLogic[] {
  let list = logics.get(row);
  if (!list) {
    const cells = row as unknown as Record<string, unknown>;
    const read = (side: 'ally' | 'enemy', n: number): SkillLogic => {
      const cell = (name: string) => cells[`${side}${n}${name}`];
      const pair = (name: string) => (cell(name) as number[] | undefined) ?? [];
      const rate = cell('Rate') as number[] | undefined;
      const buffs = rate?.length ? ((cell('Buff') as string[] | undefined) ?? []) : [];
      return {
        ally: side === 'ally',
        order: Number(cell('TargetOrder')) || 0,
        count: Number(cell('TargetCount')) || 0,
        exact: pair('ForceSelf')[0] ?? 0,
        crit: pair('ForceSelf')[1] ?? 0,
        force: pair('Force')[0] ?? 0,
        flat: pair('Force')[1] ?? 0,
        attType: Number(cell('AttType')) || 0,
        time: Number(cell('Time')) || 0,
        buffs: buffs.map((text, i) => ({ ref: buffRefs(text)[0], rate: rate![i] ?? Number.NaN })), // a chance left out always hits
      };
    };
    const side = (name: 'ally' | 'enemy', count: number) => Array.from({ length: count || 0 }, (_, i) => read(name, i + 1));
    logics.set(row, (list = [...side('ally', row.allyLogicCount), ...side('enemy', row.enemyLogicCount)]));
  }
  return list;
}

export class skilldata<R extends SkillRow = SkillRow> {
  private readonly row: R | undefined;

  constructor(
    private readonly id: number,
    private level = 1,
  ) {
    this.row = tables.skill(id) as R | undefined;
  }

  getId() {
    return this.id;
  }
  /** The row of table skillnew; shared, so read only. */
  getBase(): R | undefined {
    return this.row;
  }
  getLevel() {
    return this.level;
  }
  setLevel(level: number) {
    this.level = level;
  }

  /** The skill's type: 1 normal attack, 2 big skill, 3 a third kind that is computed like a big one. */
  getAtkType(): number {
    return this.row?.type || 1;
  }
  getLogics(): readonly SkillLogic[] {
    return this.row ? logicsOf(this.row) : [];
  }
}
