import type { Button, Label, Part } from '../../engine';
import { basecomponent } from '../../foundation/basecomponent';
import { clientdb, text } from '../../foundation/clientdb';
import { UI_EVT } from '../../foundation/eventdef';
import { emit } from '../../foundation/eventmanager';
import type { hvlistview } from '../../widgets/lists/hvlistview';
import { attrText } from '../pieces/attrlines';
import { thingcell } from '../pieces/thingcell';
import type { artifactdata } from './artifactdata';
import { artifactmanager } from './artifactmanager';
import { layer_artifactlistcell } from './layer_artifactlistcell';
import type { tickfilter } from './tickfilter';

const mainType = (art: artifactdata): number => art.getMain()[0]?.type ?? 0;

/** The list of Arts that fit one slot: first the sets, then the player's scrolls of one set, grouped by their main attribute. */
export class layer_artifactlist extends basecomponent {
  btn_back!: Part<Button>;
  text_count!: Part<Label>;
  lv_suits!: Part<hvlistview>;
  lv_arts!: Part<hvlistview>;
  filter!: Part<tickfilter>;

  private type = 0;
  /** The set whose scrolls are listed; 0: the sets are listed. */
  private suitId = 0;
  private marked?: artifactdata;
  private choose = (_art: artifactdata): void => {};

  override onLoad(): void {
    super.onLoad();
    this.btn_back.onClick(() => (this.suitId ? this.showSuit(0) : emit(UI_EVT.ARTIFACT_LISTBACK)));
  }

  /** Makes it the list for a slot, starting in the set of the worn Art. */
  setData(type: number, worn: artifactdata | undefined, choose: (art: artifactdata) => void): void {
    this.type = type;
    this.choose = choose;
    this.openSuit(worn?.getBase().suitId ?? 0);
  }

  private get arts(): artifactdata[] {
    return artifactmanager.instance.getArtifactBySuit(this.suitId, this.type).sort((a, b) => mainType(a) - mainType(b));
  }

  private openSuit(suitId: number): void {
    this.suitId = suitId;
    this.filter.startOver();
  }
  private showSuit(suitId: number): void {
    this.openSuit(suitId);
    this.updateView(this.marked);
  }

  updateView(marked?: artifactdata): void {
    this.marked = marked;
    this.lv_suits.node.active = !this.suitId;
    this.lv_arts.node.active = this.text_count.node.active = this.suitId > 0;
    const { arts } = this;
    const nameOf = (type: number) => clientdb.instance.getEffectTypeStr(type) ?? '';
    this.filter.setKinds([...new Set(arts.map(mainType))], nameOf, () => this.updateView(this.marked));
    if (this.suitId) this.showArts(arts);
    else
      this.lv_suits.show(artifactmanager.instance.getSuits(), layer_artifactlistcell, (cell, suit) =>
        cell.setData(suit, this.type, () => this.showSuit(suit.suitId)),
      );
  }

  private showArts(arts: readonly artifactdata[]): void {
    const shown = arts.filter(art => this.filter.isTicked(mainType(art)));
    this.text_count.text = `${text('secretArtCount')}${shown.length}`;
    this.lv_arts.show(shown, thingcell, (cell, art) => {
      cell.show(art, { isChosen: art === this.marked, isLocked: art.isLocked(), isWorn: art.getPetID() > 0 }, () => this.choose(art));
      // the attribute in place of the name: the names differ only in the volume, which the tile's colour tells
      cell.text_name.text = art.getMain().map(attrText).join();
      // "Outer Defence" needs the whole cell
      cell.text_name.node.width = cell.node.width + 4;
    });
  }
}
