// All heroes of the player, by camp; from here to each of them, and to the handbook.
import type { Button, Label, Part } from '../../engine';
import { basecomponent } from '../../foundation/basecomponent';
import { text } from '../../foundation/clientdb';
import { scenemanager } from '../../foundation/scenemanager';
import { tipsmanager } from '../../foundation/tipsmanager';
import { SYS_VIEW_ENUM } from '../../rules/systems';
import { s_bustIcon } from '../../widgets/icons/s_bustIcon';
import type { hvlistview } from '../../widgets/lists/hvlistview';
import type { petdata } from '../petdata';
import { petmanager } from '../petmanager';
import { type camptabs, ofCamp } from '../pieces/camptabs';

export class petherolist extends basecomponent {
  tabs!: Part<camptabs>;
  label_count!: Part<Label>;
  btn_handbook!: Part<Button>;
  list!: Part<hvlistview>;

  override onLoad(): void {
    super.onLoad();
    this.tabs.onChoose(camp => {
      // Stored first, since updateView reads the chosen camp back from petmanager and not from the
      // tabs.
      petmanager.instance.setPetChooseHandBookRecord(camp);
      this.redraw();
      this.toRememberedPlace();
    });
    this.btn_handbook.onClick(() => tipsmanager.instance.showGeniusHandbookTip());
  }

  override start(): void {
    super.start();
    this.tabs.show(petmanager.instance.getPetChooseHandBookRecord());
    this.keepDrawn(this.updateView);
    // Comes after updateView has been handed over for drawing, since an offset makes sense only
    // for a filled list.
    this.toRememberedPlace();
  }

  /**
   * Called only from open, so scrolling alone saves nothing; toRememberedPlace reads the value
   * back through petmanager, not from a field of this page.
   */
  private rememberPlace(): void {
    petmanager.instance.saveGuniusHeroListReprotData(this.list.getOffset().y);
  }
  private toRememberedPlace(): void {
    // Without a saved offset the list goes to 0, its start.
    this.list.scrollToOffset({ y: petmanager.instance.getGuniusHeroListReprotData() ?? 0 });
  }

  updateView(): void {
    const all = petmanager.instance.getNotExpItem();
    const shown = ofCamp(all, petmanager.instance.getPetChooseHandBookRecord());
    // Counts the heroes before the filter by camp, so choosing another tab does not change the
    // number.
    this.label_count.text = `${text('heroCount')}${all.length}`;
    const fill = (card: s_bustIcon, hero: petdata, i: number) => {
      card.setItem(hero);
      card.showLevel();
      // The index counts within shown, so the two must be passed together: the third card of a
      // camp opens index 2 of that camp's list, not of all heroes.
      card.enableIconClick(() => this.open(shown, i));
    };
    this.list.show(shown, s_bustIcon, fill);
  }

  private open(petList: readonly petdata[], idex: number): void {
    scenemanager.instance.changeViewBySysID(SYS_VIEW_ENUM.PET_GENIUS, { idex, petList, params: SYS_VIEW_ENUM.PET_LIST });
    this.rememberPlace();
  }
}
