// What the team has earned while the player was away, or in a quick battle.
import { type Label, type Part, type ProgressBar, type Sprite, tween } from '../../engine';
import { basetip } from '../../foundation/basetip';
import { clientdb, text } from '../../foundation/clientdb';
import { guide } from '../../foundation/ports';
import type { dropentry } from '../../foundation/tipsmanager';
import type { c_faceicon } from '../../widgets/icons/c_faceicon';
import { rewardcell, showReward } from '../../widgets/icons/rewardcell';
import type { hvlistview } from '../../widgets/lists/hvlistview';
import { fitToList } from '../../widgets/popups/fittolist';
import { playerdata } from '../player/playerdata';

/** Greatest height of the reward list: four rows; more are scrolled. */
const LONGEST = 4 * 140;

export class onhookrewardtip extends basetip {
  img_rays!: Part<Sprite>;
  node_face_ts!: Part<c_faceicon>;
  text_lv!: Part<Label>;
  bar_exp!: Part<ProgressBar>;
  ground!: Part<Sprite>;
  sv_drop!: Part<hvlistview>;

  override onLoad(): void {
    super.onLoad();
    // A full turn in 24 seconds ends at the angle where it began, so the endless repeat shows no
    // jump.
    tween(this.img_rays.node).by(24, { angle: -360 }).repeatForever().start();
    guide.hideGuideNode();
    guide.pause(this.node);
  }

  override receive(drops: readonly dropentry[]): void {
    const player = playerdata.instance;
    this.node_face_ts.setData(player.getFaceID(), true, undefined, undefined, player.getFaceFrameID());
    this.text_lv.text = `${text('lv')}${player.getLevel()}`;
    // The bar shows experience as a share of what the current level asks for: 300 of 1200 fills a
    // quarter.
    this.bar_exp.progress = player.getExp() / clientdb.instance.getExpForLvup(player.getLevel());
    // The value for appear grows by 0.05 with each cell, from 0.05 for the first to 0.25 for the
    // fifth, so the rewards come in one after another.
    this.sv_drop.show(drops, rewardcell, (cell, drop, index) => {
      showReward(cell, drop);
      cell.appear(0.05 * (index + 1));
    });
    // Comes after show, since the size depends on the drops that the list holds. LONGEST caps it
    // at 560, and the ground is handed over to go with the list.
    fitToList(this, this.sv_drop, { longest: LONGEST, ground: [this.ground.node] });
  }
}
