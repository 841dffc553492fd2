// Six lamps that show which halo a team's camps have lit; a touch explains it.
import { haloOf, signsOf } from '../battle/halo';
import { type Button, loadShown, type Part, type Sprite } from '../engine';
import { basecomponent } from '../foundation/basecomponent';
import { tipsmanager } from '../foundation/tipsmanager';
import type { Halo } from '../rules/halo';

/** Lights six lamps. Each stays as it is until its next picture has arrived. */
export function lightLamps(lamps: readonly Sprite[], halo: Halo): void {
  const lit = signsOf(halo);
  lamps.forEach((lamp, i) => {
    loadShown(lamp, 'SpriteFrame', lit[i] ?? 'ui/battle/halo_none', (_error, frame) => {
      if (frame) lamp.frame = frame;
    });
  });
}

export class halostrip extends basecomponent {
  img_halo1!: Part<Sprite>;
  img_halo2!: Part<Sprite>;
  img_halo3!: Part<Sprite>;
  img_halo4!: Part<Sprite>;
  img_halo5!: Part<Sprite>;
  img_halo6!: Part<Sprite>;
  btn_halo!: Part<Button>;

  private counts: Readonly<Record<number, number>> = {};

  override onLoad(): void {
    super.onLoad();
    this.btn_halo.onClick(() => tipsmanager.instance.showHaloTip(this.counts));
  }

  /** counts: the number of heroes of each camp. */
  show(counts: Readonly<Record<number, number>>): void {
    this.counts = counts;
    const lamps = [this.img_halo1, this.img_halo2, this.img_halo3, this.img_halo4, this.img_halo5, this.img_halo6];
    lightLamps(lamps, haloOf(counts));
  }
}
