/*
 * Fills the tip by comparing the hero, who already has his new level, with a copy taken one level
 * back. The same copy then serves to look up the skill to show.
 */
import type { Label, Node, Part } from '../../../engine';
import { clientdb } from '../../../foundation/clientdb';
import type { c_skillicon } from '../../../widgets/icons/c_skillicon';
import type { petdata } from '../../petdata';
import { petmanager } from '../../petmanager';
import type { awakestars } from '../awakestars';
import { successtip } from '../successtip';
import { AWAKENED_FRAME, awakenedBy } from './levels';

/** What an awakening has brought, and the skill that it has brought or leads to. */
export class awakesuccesstip extends successtip {
  stars_before!: Part<awakestars>;
  stars_after!: Part<awakestars>;
  text_before!: Part<Label>;
  text_after!: Part<Label>;
  node_skill!: Part<Node>;
  skill!: Part<c_skillicon>;
  text_skill!: Part<Label>;
  text_desc!: Part<Label>;

  protected showGains(hero: petdata): void {
    // The earlier state is not stored anywhere, so it is worked out: a hero now at level 3 gives a
    // copy at level 2.
    const before = awakenedBy(hero, -1);
    this.stars_before.show(hero.getQuality(), before.getAwake());
    this.stars_after.show(hero.getQuality(), hero.getAwake());
    this.text_before.text = String(petmanager.instance.getCurUnLockGradeLv(before));
    this.text_after.text = String(petmanager.instance.getCurUnLockGradeLv(hero));

    // The second entry of the list is the one wanted; without it the skill sheet is hidden and its
    // parts are left unfilled.
    const [, next] = clientdb.instance.getAwakeViewShowSkillByPetData(before).skillList;
    this.node_skill.active = !!next;
    if (!next) return;
    this.skill.setData(hero, next.skillData, next.awakeData?.awake, AWAKENED_FRAME);
    this.text_skill.text = next.skillData.name;
    this.text_desc.text = next.skillData.descr;
  }
}
