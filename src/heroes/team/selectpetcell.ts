import type { Button, Part } from '../../engine';
import { basecomponent } from '../../foundation/basecomponent';
import { scenemanager } from '../../foundation/scenemanager';
import { SYS_VIEW_ENUM } from '../../rules/systems';
import { type JoinEvent, tellJoin } from '../joining';
import type { petdata } from '../petdata';
import { petmanager } from '../petmanager';
import type { herosummary } from '../pieces/herosummary';

/** A row of the hero chooser: one hero who may join. */
export class selectpetcell extends basecomponent {
  summary!: Part<herosummary>;
  btn_right!: Part<Button>;

  private choice?: JoinEvent;

  override onLoad(): void {
    super.onLoad();
    this.btn_right.onClick(() => {
      if (!this.choice) return;
      petmanager.instance.setPetSelRecord(false);
      tellJoin(this.choice);
    });
  }

  /** list: all who are shown, to page through them. */
  setData(choice: JoinEvent, list: readonly petdata[], index: number): void {
    this.choice = choice;
    this.summary.show(choice.petData, page => lookCloser(list, index, page));
  }
}

/** Opens the growth screen for a hero of the list; the team screen reopens the chooser when it comes back. */
export function lookCloser(petList: readonly petdata[], idex: number, pageIdx: number): void {
  petmanager.instance.setPetSelRecord(true);
  scenemanager.instance.changeViewBySysID(SYS_VIEW_ENUM.PET_GENIUS, { pageIdx, idex, petList, params: SYS_VIEW_ENUM.PET_LIST });
}
