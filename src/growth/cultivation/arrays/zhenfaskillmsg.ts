import type { Label, Node, Part, Sprite } from '../../../engine';
import { basetip } from '../../../foundation/basetip';
import { text } from '../../../foundation/clientdb';
import { clamp } from '../../../rules/maths';
import type { arrayskill } from './arrayskill';
import { type Skill, skillText, zhenfamanager } from './zhenfamanager';

/** The greatest distance of the card's middle from that of the screen. */
const REACH = { x: 170, y: 500 };

/** What a Formation's skill does at a number of stars, shown beside the icon that was touched. */
export class zhenfaskillmsg extends basetip {
  img_bg!: Part<Sprite>;
  skill!: Part<arrayskill>;
  text_name!: Part<Label>;
  text_type!: Part<Label>;
  text_desc!: Part<Label>;

  protected override _isAnim = false;
  override isHideOtherTip = false;

  override receive({ zhenFaID, skillType, star, showIconNode }: { zhenFaID: number; skillType: Skill; star: number; showIconNode?: Node }): void {
    const row = zhenfamanager.instance.getZhenFaCfgByID(zhenFaID)!;
    this.skill.show(row, skillType, star, true);
    this.text_name.text = row.name;
    this.text_type.text = text(`formationSkill${skillType}`);
    this.text_desc.text = skillText(row, skillType, star);
    const { x, y } = showIconNode?.toWorld() ?? { x: 0, y: 0 };
    this.img_bg.node.setPosition(clamp(x, -REACH.x, REACH.x), clamp(y + 50, -REACH.y, REACH.y));
    this.setMaskUIOpacity(1);
  }
}
