// What is counted while battles run, kept by type of battle: who hit how hard, who fell, which big rounds were won.
import { basemanager } from '../foundation/basemanager';
import { sumBy } from '../rules/maths';

/** Sums of one fighter in one big round. */
export interface PetResult {
  /** Damage dealt, damage taken, healing done. */
  atkValue: number;
  hurtValue: number;
  cureValue: number;
}
/**
 * A fighter's figures for the server. c[3] and c[4]: the greatest change of hit points by a normal attack and by anything else; c[5] and c[6]: their sums;
 * c[7]: the round in which he fell.
 */
type Check = [_: 0, c1: number, c2: number, c3: number, c4: number, c5: number, c6: number, c7: number];

/** A record for each type of battle, made when it is first asked for. */
class ByType<T> {
  private readonly all = new Map<number, T>();
  constructor(private readonly make: () => T) {}
  of(type: number): T {
    let found = this.all.get(type);
    if (!found) this.all.set(type, (found = this.make()));
    return found;
  }
  clear(type: number) {
    this.all.delete(type);
  }
}

export class battlestatistics extends basemanager {
  private readonly _checkList = new ByType(() => ({}) as Record<number, Check>);
  private readonly _deadPetList = new ByType(() => new Map<string, number[]>());
  private readonly _bigRoundResult = new ByType((): boolean[] => []);
  private readonly _petResult = new ByType((): Record<number, PetResult>[] => []);

  /** Clears the statistics when a new battle of this type begins. */
  protected clearStatistics(type: number) {
    for (const store of [this._checkList, this._deadPetList, this._bigRoundResult, this._petResult]) store.clear(type);
  }

  setCheckInfo(type: number, pos: number, kind: number, value: number) {
    const list = this._checkList.of(type);
    const c = (list[pos] ??= [0, 0, 0, 0, 0, 0, 0, 0]);
    if (kind === 7) c[7] = value;
    else if (kind === 1 || kind === 2) c[kind]++;
    else if (kind === 3 || kind === 4) {
      const whole = Math.floor(value);
      if (Math.abs(whole) > Math.abs(c[kind])) c[kind] = whole;
      c[kind === 3 ? 5 : 6] += whole;
    }
  }

  /** Kinds of the fighters of a side who were down when a big round ended. */
  getDeadPetList(type: number, bigRound?: number, side?: number): readonly number[] {
    return this._deadPetList.of(type).get(`${bigRound}:${side}`) ?? [];
  }
  setDeadPetList(type: number, bigRound: number, side: number, id: number) {
    this._deadPetList.of(type).set(`${bigRound}:${side}`, [...this.getDeadPetList(type, bigRound, side), id]);
  }

  setBigRoundResult(type: number, bigRound: number, won: boolean) {
    this._bigRoundResult.of(type)[bigRound] = won;
  }
  getBigRoundResult(type: number): readonly boolean[];
  getBigRoundResult(type: number, bigRound: number): boolean | undefined;
  getBigRoundResult(type: number, bigRound?: number): readonly boolean[] | boolean | undefined {
    const all = this._bigRoundResult.of(type);
    return bigRound === undefined ? all : all[bigRound];
  }

  addPetResult(type: number, bigRound: number, pos: number, values: Partial<PetResult>) {
    const round = (this._petResult.of(type)[bigRound] ??= {});
    const sums = (round[pos] ??= { atkValue: 0, hurtValue: 0, cureValue: 0 });
    for (const [name, value] of Object.entries(values)) sums[name as keyof PetResult] += value;
  }
  getPetResult(type: number, bigRound: number): Readonly<Record<number, PetResult>> | undefined {
    return this._petResult.of(type)[bigRound];
  }
  /** One sum over all fighters of both sides. */
  getPetResultTotalValue(type: number, bigRound: number, key: keyof PetResult): number {
    return sumBy(Object.values(this.getPetResult(type, bigRound) ?? {}), values => values[key]);
  }
}
