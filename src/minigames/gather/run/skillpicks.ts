import { basetip } from '../../../foundation/basetip';
import { tipsmanager } from '../../../foundation/tipsmanager';
import type { gathermanager } from '../gathermanager';
import { showLearnt, skillTip } from '../openers';
import type { herolevel } from './herolevel';

/** Opens the pop-ups in which the player of one run gets new skills. The run is paused below them. */
export class skillpicks {
  /** A choice for each level is being offered, one after the other. */
  isOpen = false;

  constructor(
    private readonly run: gathermanager,
    private readonly level: herolevel,
  ) {}

  /** Offers a choice for each level reached. */
  offerAll(): void {
    const { run, level } = this;
    level.now++;
    this.isOpen = true;
    const next = () => {
      if (run.isLive && level.now < level.reached) this.offerAll();
      else this.isOpen = false;
    };
    const path = skillTip(run.isTeam ? 'skillselected_team' : 'skillselected');
    tipsmanager.instance.showTip(path, undefined, node => node.get(basetip)?.setHideCallFunc(next), run.isTeam ? 0 : undefined);
    run.pause = true;
  }

  /** Offers one choice, while the pool has something left. */
  offerOne(): void {
    if (!this.run.skillPool.getThreeRandomValues().length) return;
    tipsmanager.instance.showTip(skillTip('skillselected'));
    this.run.pause = true;
  }

  /** Opens the wheel of skills. A team has no time to watch it and is only told what was won. */
  turnWheel(): void {
    const { run } = this;
    const values = run.skillPool.get16RandomValues();
    run.pause = true;
    if (run.isTeam) showLearnt(values[1]);
    else tipsmanager.instance.showTip(skillTip('skillwheel'), values);
  }
}
