import { Button, type Part, type Sprite } from '../../../engine';
import { basecomponent } from '../../../foundation/basecomponent';
import type { RowOf } from '../../../foundation/clientdb';
import { tipsmanager } from '../../../foundation/tipsmanager';
import type { starrow } from '../../pieces/starrow';
import type { Skill } from './zhenfamanager';

/** One of the three skills of a Formation, with its stars. A touch tells what it does. */
export class arrayskill extends basecomponent {
  img_icon!: Part<Sprite>;
  img_sign!: Part<Sprite>;
  stars!: Part<starrow>;

  private tell = (): void => {};

  override onLoad(): void {
    super.onLoad();
    this.get(Button)!.onClick(() => this.tell());
  }

  /** isPicture: the skill takes no taps. */
  show(row: RowOf<'zhenfa'>, skillType: Skill, star: number, isPicture = false): void {
    this.img_icon.path = row.code2;
    this.img_sign.path = `ui/fazhen/fazhen00${3 + skillType}`;
    this.stars.show(star);
    this.get(Button)!.interactable = !isPicture;
    this.tell = () => tipsmanager.instance.showZhenfaSkillMsg({ zhenFaID: row.id, skillType, star, showIconNode: this.node });
  }
}
