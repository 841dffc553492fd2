import { type Label, type Part, type ProgressBar, Sprite } from '../../../engine';
import { basecomponent } from '../../../foundation/basecomponent';
import { setting } from '../../../foundation/clientdb';
import { GATHER_BATTLE_TYPE } from '../gatherdefine';
import { gathermanager } from '../gathermanager';

/** The last bar has a colour of its own; those before it take turns. */
const colourOf = (bar: number): string => (bar <= 1 ? 'ui2/common/common_0145' : bar % 2 ? 'ui2/common/common_0063' : 'ui2/common/common_0144');

/** A boss's life. A long one is several bars, and the next lies below the one that runs out. */
export class gatherbossbar extends basecomponent {
  bar_hp!: Part<ProgressBar>;
  img_nexthpbar!: Part<Sprite>;
  text_name!: Part<Label>;
  text_hp!: Part<Label>;

  private get img_curhpbar(): Sprite {
    return this.bar_hp.fill!.get(Sprite)!;
  }

  /** Shows a full bar without a name, for a boss who has yet to come. */
  reset(): void {
    this.draw(1, 1);
    this.text_name.text = '';
  }

  show(hp: number, perBar: number, name: string): void {
    const isWorldBoss = gathermanager.instance.battleType === GATHER_BATTLE_TYPE.世界BOSS;
    this.draw(hp, isWorldBoss ? setting('worldBoss_hp_guan') || 1 : perBar);
    this.text_hp.node.active = isWorldBoss;
    this.text_name.text = name;
  }

  private draw(hp: number, perBar: number): void {
    const bars = Math.ceil(hp / perBar);
    this.img_curhpbar.path = colourOf(bars);
    this.img_nexthpbar.node.active = bars > 1;
    this.img_nexthpbar.path = colourOf(bars - 1);
    this.text_hp.text = `x${bars}`;
    this.bar_hp.progress = bars > 0 ? (hp - perBar * (bars - 1)) / perBar : 0;
  }
}
