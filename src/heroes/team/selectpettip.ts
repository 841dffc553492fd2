// Chooses a hero for one place: who stands there now, and who could.
import type { Button, Label, Part } from '../../engine';
import { basetip } from '../../foundation/basetip';
import { TEAM_MSG } from '../../foundation/eventdef';
import type { hvlistview } from '../../widgets/lists/hvlistview';
import type { petdata } from '../petdata';
import { petmanager } from '../petmanager';
import { type camptabs, ofCamp } from '../pieces/camptabs';
import type { herosummary } from '../pieces/herosummary';
import { lookCloser, selectpetcell } from './selectpetcell';

export interface chooserparams {
  /** Place in the team, or slot of a line-up. */
  idx: number;
  oldpet?: petdata | null;
  /** Without one: whoever may join the team. */
  list?: readonly petdata[] | null;
  isMain?: boolean;
}

export class selectpettip extends basetip {
  returnBtn!: Part<Button>;
  tabs!: Part<camptabs>;
  node_petInfo!: Part<herosummary>;
  text_no!: Part<Label>;
  list!: Part<hvlistview>;

  private params!: chooserparams;
  private candidates: readonly petdata[] = [];

  protected override _isCanTouchMask = false;
  protected override _isAnim = false;

  override onLoad(): void {
    super.onLoad();
    this.addEvt(TEAM_MSG.PETADDTOTEAM, () => this.hide());
    this.tabs.onChoose(camp => this.showCamp(camp));
    this.returnBtn.onClick(() => {
      petmanager.instance.setPetSelRecord(false);
      this.close();
    });
  }

  override receive(params: chooserparams): void {
    const { oldpet } = params;
    this.params = params;
    this.candidates = params.list ?? petmanager.instance.getUnTeamPetList(oldpet);
    this.node_petInfo.node.active = !!oldpet;
    this.text_no.node.active = !oldpet;
    if (oldpet) this.node_petInfo.show(oldpet, page => lookCloser([oldpet], 0, page));
    this.tabs.show(0);
    this.showCamp(0);
  }

  private showCamp(camp: number): void {
    const { idx, oldpet, isMain = false } = this.params;
    const shown = ofCamp(this.candidates, camp).sort((a, b) => b.getPower() - a.getPower());
    const fill = (cell: selectpetcell, hero: petdata, i: number) => cell.setData({ petData: hero, slotIdx: idx, oldPetData: oldpet, isMain }, shown, i);
    this.list.show(shown, selectpetcell, fill, true);
  }
}
