// The loading screen: a progress bar and a figure that runs along it.
import type { Label, Node, Part, ProgressBar } from '../../engine';
import { baseview } from '../../foundation/baseview';
import { LOGIN_MSG, UI_EVT } from '../../foundation/eventdef';
import { emit } from '../../foundation/eventmanager';
import { httpproxy } from '../../net/httpproxy';
import { GAME_EVT_DEF } from '../../rules/constants';
import { loadresmanager } from './loadresmanager';

/** Where the bar begins, seen from the middle, and how long it is. */
const BAR = { left: -304, length: 619 };

export class loadview extends baseview {
  loadpros!: Part<ProgressBar>;
  run_eft!: Part<Node>;
  barani!: Part<Node>;
  label_tip!: Part<Label>;

  /** The progress shown, 0 to 1; it follows the real progress. */
  private _curPer = 0;

  override onLoad(): void {
    super.onLoad();
    this.addEvt(LOGIN_MSG.SET_LOAD_TIP, (text: string) => {
      this.label_tip.text = text;
    });
    httpproxy.instance.evtRequest(GAME_EVT_DEF.LOAD_VIEW);
  }

  override start(): void {
    super.start();
    emit(UI_EVT.HIDE_CHANGE_URL_BTN);
  }

  override receive(): void {
    loadresmanager.instance.loadAllRes();
  }

  override update(dt: number): void {
    const { instance } = loadresmanager;
    const real = instance.getMaxLoadCount() ? instance.getloadIndex() / instance.getMaxLoadCount() : 0;
    this._curPer = real >= 1 ? 1 : Math.min(real, this._curPer + (real - this._curPer) * dt);
    this.loadpros.progress = this._curPer;
    this.barani.x = this.run_eft.x = BAR.left + BAR.length * this._curPer;
  }
}
