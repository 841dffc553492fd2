// The skills of a fighter: his two own ones and the queue of those that he gained besides.
import type { basesoldier } from './basesoldier';
import { skilldata } from './skilldata';

export class skillpart {
  private readonly normal: skilldata;
  private readonly big: skilldata;
  private extra: skilldata[] = [];

  constructor(private readonly soldier: basesoldier) {
    const { soldierCfg, baseData } = soldier;
    this.normal = soldierCfg.norSkill ?? new skilldata(baseData.skill);
    this.big = soldierCfg.bigSkill ?? new skilldata(baseData.skill1);
  }

  getNorSkill() {
    return this.normal;
  }
  getBigSkill() {
    return this.big;
  }

  /** Queues an extra skill. A stunned fighter gains none, and keeps what he had until the stun ends. */
  pushExtraSkill(id: number) {
    if (!this.soldier.buff.isDizziness()) this.extra.push(new skilldata(id));
  }
  popExtraSkill(): skilldata | undefined {
    return this.isHasExtraSkill() ? this.extra.shift() : undefined;
  }
  isHasExtraSkill(): boolean {
    return this.extra.length > 0 && !this.soldier.buff.isDizziness();
  }
  clearExtraList() {
    this.extra = [];
  }
}
