/*
 * Joins camp tabs, a list of heroes and a card of the place's present holder into one pop-up. A
 * subclass calls showChoice once it knows whether the place is taken, and fills the list in
 * showCamp. The camp field links the two: a tab writes it, then asks for a redraw.
 */
import type { Button, Label, Part } from '../../engine';
import { basetip } from '../../foundation/basetip';
import type { hvlistview } from '../../widgets/lists/hvlistview';
import { petmanager } from '../petmanager';
import type { camptabs } from './camptabs';
import type { herosummary } from './herosummary';

/** Chooses a hero for one place: who stands there now, and who could. Its layout is chooserParts. */
export abstract class herochooser extends basetip {
  returnBtn!: Part<Button>;
  tabs!: Part<camptabs>;
  node_petInfo!: Part<herosummary>;
  text_no!: Part<Label>;
  list!: Part<hvlistview>;

  protected override _isCanTouchMask = false;
  protected override _isAnim = false;

  private camp = 0;

  /** Fills the list; camp 0 is everybody. */
  protected abstract showCamp(camp: number): void;

  override onLoad(): void {
    super.onLoad();
    this.tabs.onChoose(camp => {
      this.camp = camp;
      this.list.scrollToTop();
      this.redraw();
    });
    this.returnBtn.onClick(() => {
      // lookCloser sets this record, and teamview.changePet opens the chooser again while it is
      // set, so leaving by this button has to clear it.
      petmanager.instance.setPetSelRecord(false);
      this.close();
    });
  }

  protected showChoice(isPlaceTaken: boolean): void {
    this.node_petInfo.node.active = isPlaceTaken;
    this.text_no.node.active = !isPlaceTaken;
    this.tabs.show(this.camp);
    this.keepDrawn(() => this.showCamp(this.camp));
  }
}
