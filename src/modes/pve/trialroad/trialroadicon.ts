/*
 * Draws one stage from its row and the stars that trialroadmanager holds for it. Which stage is
 * chosen is the owner's business: it passes isChosen in, and a click just plays a sound and calls
 * choose.
 */
import type { Label, Node, Part, Sprite } from '../../../engine';
import { audiomanager } from '../../../foundation/audiomanager';
import { basecomponent } from '../../../foundation/basecomponent';
import type { c_icon } from '../../../widgets/icons/c_icon';
import { starPicture } from './pictures';
import { type TrialRow, trialroadmanager } from './trialroadmanager';

/** One stage in the row of its chapter: its keeper's face and its stars. */
export class trialroadicon extends basecomponent {
  node_icon!: Part<c_icon>;
  img_star!: Part<Sprite[]>;
  text_title!: Part<Label>;
  node_new!: Part<Node>;

  setData(row: TrialRow, isChosen: boolean, choose: () => void): void {
    const trials = trialroadmanager.instance;
    this.node_icon.setItemId(row.petID);
    this.node_icon.setChecked(isChosen);
    this.node_icon.enableIconClick(() => {
      audiomanager.instance.playEffect('audio/ui/trial_choose');
      choose();
    });
    // Gray until the stage before it has a star. The click stays on, so a gray stage can still be
    // chosen. Both branches are needed when the icon is given another row.
    if (trials.canFight(row)) this.node_icon.ungray();
    else this.node_icon.gray();
    // Star i is lit when the count is above i: two stars light 0 and 1 and leave 2 dark.
    for (const [i, star] of this.img_star.entries()) star.path = starPicture(trials.getStarsOf(row) > i);
    this.text_title.text = `${row.mapNum}-${row.sceneNum}`;
    // Compared by ID with the first stage not yet won; when all are won there is no such stage and
    // no badge.
    this.node_new.active = trials.getNewLevel()?.ID === row.ID;
  }
}
