import { TEAM_MSG } from '../../foundation/eventdef';
import type { petdata } from '../petdata';
import { petmanager } from '../petmanager';
import { ofCamp } from '../pieces/camptabs';
import { herochooser } from '../pieces/herochooser';
import { lookCloser, selectpetcell } from './selectpetcell';

export interface ChooserParams {
  /** Place in the team, or slot of a line-up. */
  idx: number;
  oldpet?: petdata | null;
  /** The heroes to choose from; by default all who may join the team. */
  list?: readonly petdata[] | null;
  isMain?: boolean;
}

/** Chooses a hero for a place in the team, or in a saved line-up. */
export class selectpettip extends herochooser {
  private params!: ChooserParams;

  override onLoad(): void {
    super.onLoad();
    this.addEvt(TEAM_MSG.PETADDTOTEAM, () => this.hide());
  }

  override receive(params: ChooserParams): void {
    const { oldpet } = params;
    this.params = params;
    this.showChoice(!!oldpet);
    if (oldpet) this.node_petInfo.show(oldpet, page => lookCloser([oldpet], 0, page));
  }

  protected showCamp(camp: number): void {
    const { idx, oldpet, list, isMain = false } = this.params;
    const candidates = (!isMain && list) || petmanager.instance.getUnTeamPetList(oldpet);
    for (const hero of candidates) hero.updateAttInfo(); // the roster only keeps the team's up to date
    const shown = ofCamp(candidates, camp).sort((a, b) => b.getPower() - a.getPower());
    const fill = (cell: selectpetcell, hero: petdata, i: number) => cell.setData({ petData: hero, slotIdx: idx, oldPetData: oldpet, isMain }, shown, i);
    this.list.show(shown, selectpetcell, fill);
  }
}
