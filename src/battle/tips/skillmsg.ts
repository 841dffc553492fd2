// What a skill does, beside the icon that was touched; when it isn't learnt yet, also what opens it.
import type { Label, Node, Part, RichText, Sprite } from '../../engine';
import { basetip } from '../../foundation/basetip';
import { type RowOf, text } from '../../foundation/clientdb';
import { uihelper } from '../../foundation/uihelper';
import { clamp } from '../../rules/maths';
import type { c_skillicon } from '../../widgets/icons/c_skillicon';

export interface SkillMsgData {
  node: Node;
  petData: Parameters<c_skillicon['setData']>[0] & { getAwake?(): number; getBase?(): { quality?: number } | null };
  skillData: RowOf<'skillnew'>;
  needAwakeLv?: number;
  frameType?: number;
}

const WIDTH = 360;
/** Room above the description. */
const HEAD = 108;
/** Room around everything. */
const EDGE = 22;
const LOCK = 42;
/** How far the panel's centre may be from that of the screen. */
const REACH = { x: 170, y: 480 };
/** Stars of an awakening before the next tier begins. */
const TIER = 6;

export class skillmsg extends basetip {
  img_bg!: Part<Sprite>;
  icon!: Part<c_skillicon>;
  text_name!: Part<Label>;
  text_type!: Part<Label>;
  text_desc!: Part<Label>;
  /** The condition that unlocks the skill. */
  node_condition!: Part<RichText>;

  protected override _isAnim = false;
  override isHideOtherTip = false;

  override receive({ node, petData, skillData, needAwakeLv = 0, frameType }: SkillMsgData) {
    this.setMaskUIOpacity(100);
    const isLocked = (petData.getAwake?.() ?? Number.POSITIVE_INFINITY) < needAwakeLv;
    this.icon.setData(petData, skillData, needAwakeLv, frameType);
    this.icon.showGray(isLocked);
    this.text_name.text = skillData.name;
    this.text_type.text = text(skillData.type === 1 ? 'skillTipBasicSkill' : 'skillTipUltimate');
    this.text_desc.text = skillData.descr;
    this.node_condition.node.active = isLocked;
    if (isLocked) this.node_condition.text = text('skillTipLocked') + text('awakeningOpensAt', signs(petData.getBase?.()?.quality ?? 1, needAwakeLv));

    const height = HEAD + this.text_desc.node.height + EDGE + (isLocked ? LOCK : 0);
    const at = node.toWorld();
    const { img_bg, text_desc, node_condition } = this;
    img_bg.node.setSize(WIDTH, height);
    img_bg.node.setPosition(clamp(at.x, -REACH.x, REACH.x), clamp(at.y + 50, -REACH.y, REACH.y));
    for (const part of [this.icon, this.text_name, this.text_type]) part.node.y += height / 2;
    text_desc.node.y = height / 2 - HEAD;
    node_condition.node.y = -height / 2 + EDGE / 2 + LOCK - 6;
  }
}

/** Rich text that shows an awakening level as heroes do: its frame and its stars. */
function signs(quality: number, awake: number): string {
  const picture = (path: string, size: number) => `<img src='${path}' width=${size} height=${size}/>`;
  return (
    picture(uihelper.instance.getPetIconAwakeRes(quality, awake), 30) + picture(uihelper.instance.getPetIconStarRes(quality, awake), 22).repeat(awake % TIER)
  );
}
