/*
 * Lists the chapters with the player's progress, stars and free sweeps, and reopens a chapter's
 * pop-up when the view is entered with a mapID. receive just stores the place and start uses it,
 * so receive has to come first for the place to count. Redraws go through updateUI, which reads
 * its values from the manager and leaves the stored place alone.
 */
import type { Label, Part } from '../../../engine';
import { basetip } from '../../../foundation/basetip';
import type { basetopview } from '../../../foundation/basetopview';
import { baseview } from '../../../foundation/baseview';
import { text } from '../../../foundation/clientdb';
import { scenemanager } from '../../../foundation/scenemanager';
import { tipsmanager } from '../../../foundation/tipsmanager';
import { SYS_VIEW_ENUM } from '../../../rules/systems';
import type { advertbutton } from '../../../widgets/advertbutton';
import type { hvlistview } from '../../../widgets/lists/hvlistview';
import type { TrialPlace } from './trialbattle';
import { trialroadcell } from './trialroadcell';
import { trialroadmanager } from './trialroadmanager';
import type { trialroadtip } from './trialroadtip';

/** The chapters of the Trials, one below the other. After a fight it opens the chapter again, and until that is closed also when the player comes back. */
export class trialroadview extends baseview {
  node_top!: Part<basetopview>;
  lv!: Part<hvlistview>;
  text_provalue!: Part<Label>;
  text_starvalue!: Part<Label>;
  text_timesvalue!: Part<Label>;
  btn_ad!: Part<advertbutton>;

  private _receiveData: TrialPlace = {};

  override receive(place: TrialPlace = {}): void {
    this._receiveData = place;
  }

  override start(): void {
    super.start();
    this.node_top.setHelpCfg(SYS_VIEW_ENUM.TRIAL_ROAD);
    this.keepDrawn(this.updateUI);
    const { mapID } = this._receiveData;
    // Chapters count from 1 and the list from 0, so mapID 5 scrolls to index 4. With no chapter
    // passed, 0 becomes 1 and the list starts at index 0.
    this.lv.scrollToItem((mapID ?? (trialroadmanager.instance.getLastPassed() || 1)) - 1);
    if (!mapID) return;
    const forget = () => scenemanager.instance.setLeaveParam({ mapID: undefined });
    // The whole place is handed on, so the pop-up also gets sceneID and isFirstChallenge.
    tipsmanager.instance.showTip<trialroadtip>('prefab/trialroad/trialroadtip', this._receiveData, node => node.get(basetip)!.setClickCloseCallFunc(forget));
  }

  private updateUI(): void {
    const trials = trialroadmanager.instance;
    const { mapNum, sceneNum } = trials.getProgress();
    this.text_provalue.text = `${text('trialProgress')} ${text('trialChapterAndStage', mapNum, sceneNum)}`;
    this.text_starvalue.text = String(trials.getStarCount());
    this.text_timesvalue.text = `${text('freeTrialSweeps')} ${trials.getSweepsTimes()}`;
    // Hidden until a first chapter has been passed.
    this.btn_ad.node.active = trials.getLastPassed() > 0;
    this.lv.show(trials.getChapterMap(), trialroadcell, (cell, chapter) => cell.setData(chapter));
  }
}
