/*
 * Lets the player pick a seat and then a hero for it, and hands the two to changeUpPet. Its own
 * state is the chosen seat's index and the chosen camp: a tap on a seat changes the first and
 * redraws the pop-up, a tab changes the second and redraws the heroes alone. The seat itself is
 * looked up in petboxmanager whenever it is needed.
 */
import type { Button, Label, Part } from '../../engine';
import { basetip } from '../../foundation/basetip';
import { clientdb, text } from '../../foundation/clientdb';
import { tipsmanager } from '../../foundation/tipsmanager';
import type { camptabs } from '../../heroes/pieces/camptabs';
import type { hvlistview } from '../../widgets/lists/hvlistview';
import type { InvitationSeat } from '../cardbox';
import { petboxmanager } from '../petboxmanager';
import { changeUpPet } from './invitation';
import { invitecell } from './invitecell';
import { selectedupcell } from './selectedupcell';

/** The pop-up in which the player chooses whom to invite to which seat. */
export class petselectedupselecttip extends basetip {
  btn_close!: Part<Button>;
  text_hint!: Part<Label>;
  lv_seats!: Part<hvlistview>;
  tabs!: Part<camptabs>;
  lv_pet!: Part<hvlistview>;

  /**
   * An index into the list of getUpSlotInfo, not a seat's ID.
   */
  private selected = 0;
  /** The camp that is shown; 0: all. */
  private camp = 0;

  override onLoad(): void {
    super.onLoad();
    this.closeWith(this.btn_close);
    this.text_hint.text = text('inviteCostPerHero', petboxmanager.instance.getUpPetOnePetAddCost());
    this.tabs.show(this.camp);
    this.tabs.onChoose(camp => {
      this.camp = camp;
      // Another camp brings a different list, so it is shown from its start; refresh leaves
      // toStart false, as the player may be in the middle of the list.
      this.showKinds(true);
    });
    this.keepDrawn(this.refresh);
  }

  /** seat: the one that was tapped, from 0 on. */
  override receive({ seat = 0 }: { seat?: number } = {}): void {
    this.selected = seat;
    this.redraw();
  }

  /**
   * Undefined when the index lies beyond the list, which is why showKinds and choose allow for a
   * missing seat.
   */
  private get seat(): InvitationSeat | undefined {
    return petboxmanager.instance.getUpSlotInfo()[this.selected];
  }

  private refresh(): void {
    this.lv_seats.show(petboxmanager.instance.getUpSlotInfo(), selectedupcell, (cell, seat, i) => {
      // setData has to come before setSelect, which reads from the seat whether it is locked.
      cell.setData(seat);
      cell.setSelect(i === this.selected);
      cell.setClickFun(() => {
        this.selected = i;
        this.redraw();
      });
    });
    this.showKinds();
  }

  private showKinds(toStart = false): void {
    const kinds = petboxmanager.instance.getCanSelPetIdByLv();
    // Camp 0 skips the filter and shows all kinds. Under a camp, a kind without a row in the table
    // drops out.
    const shown = this.camp ? kinds.filter(kind => clientdb.instance.getBaseVoById_not_Clone('pet', kind)?.camp === this.camp) : kinds;
    this.lv_pet.show(shown, invitecell, (cell, kind) => cell.setData(kind, kind === this.seat?.petId, () => this.choose(kind)), toStart);
  }

  private choose(kind: number): void {
    const { seat } = this;
    if (!seat) return;
    // Choosing the hero who already has the seat ends in a message, so it neither sends a request
    // nor asks for a payment that would change nothing.
    if (seat.petId === kind) tipsmanager.instance.flyMsg(text('heroInvitedAlready'));
    else changeUpPet(seat, kind);
  }
}
