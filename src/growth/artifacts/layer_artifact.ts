import type { Button, Label, Node, Part } from '../../engine';
import { basecomponent } from '../../foundation/basecomponent';
import { UI_EVT } from '../../foundation/eventdef';
import type { HeroGrowthPage } from '../../heroes/growth/funcsview';
import type { petdata } from '../../heroes/petdata';
import { ART_TYPES } from '../../rules/arts';
import type { c_icon } from '../../widgets/icons/c_icon';
import { type artifactdata, typeName } from './artifactdata';
import { artifactmanager } from './artifactmanager';
import type { layer_artifactbase } from './layer_artifactbase';
import type { layer_artifactinfo } from './layer_artifactinfo';
import type { layer_artifactlist } from './layer_artifactlist';

/** How far from the middle two cards stand. */
const APART = 178;

/** A hero's page of Secret Arts: his two slots, and beside them what they give or what he could wear. */
export class layer_artifact extends basecomponent implements HeroGrowthPage {
  slot!: Part<c_icon[]>;
  text_slot!: Part<Label[]>;
  page_base!: Part<layer_artifactbase>;
  page_list!: Part<layer_artifactlist>;
  node_cards!: Part<Node>;
  btn_beside!: Part<Button>;
  card_chosen!: Part<layer_artifactinfo>;
  card_worn!: Part<layer_artifactinfo>;

  private hero!: petdata;
  /** The slot for which the list is shown; 0: none. */
  private type = 0;
  /** The Art whose card is open. */
  private chosen?: artifactdata;

  override onLoad(): void {
    super.onLoad();
    for (const type of ART_TYPES) this.slot[type - 1].enableIconClick(() => this.touchSlot(type));
    this.btn_beside.onClick(() => this.hideArtifactInfo());
    this.addEvt(UI_EVT.ARTIFACT_LISTBACK, () => this.showList(0));
  }

  /** The list stays open when another hero comes, a card doesn't. */
  updateData(hero: petdata): void {
    const isOther = hero !== this.hero;
    this.hero = hero;
    if (isOther) this.openList(this.type);
    this.keepDrawn(this.updateView);
  }

  private worn = (type: number) => artifactmanager.instance.getWorn(this.hero.getID(), type);

  /** The first touch shows what would fit, the second the card of what is there. */
  private touchSlot(type: number): void {
    if (type === this.type && this.worn(type)) this.choose(this.worn(type));
    else this.showList(type);
  }

  private showList(type: number): void {
    this.openList(type);
    this.redraw();
  }
  private openList(type: number): void {
    this.type = type;
    this.chosen = undefined;
    if (type) this.page_list.setData(type, this.worn(type), art => this.choose(art));
  }

  private hideArtifactInfo(): void {
    this.choose(undefined);
  }
  private choose(art: artifactdata | undefined): void {
    this.chosen = art;
    this.redraw();
  }

  updateView(): void {
    const { chosen } = this;
    if (chosen && artifactmanager.instance.getMyArtifactByTypeID(chosen.getID()) !== chosen) this.chosen = undefined;
    this.page_base.node.active = !this.type;
    this.page_list.node.active = this.type > 0;
    for (const type of ART_TYPES) {
      const [icon, art] = [this.slot[type - 1], this.worn(type)];
      if (art) icon.setItem(art);
      else icon.showAdd();
      icon.setChecked(type === this.type);
      this.text_slot[type - 1].text = art?.getBase().name ?? typeName(type);
    }
    if (this.type) this.page_list.updateView(this.chosen ?? this.worn(this.type));
    else this.page_base.setData(this.hero);
    this.showCards();
  }

  /** Shows the chosen Art's card, beside that of the Art which it would replace. */
  private showCards(): void {
    const { chosen, hero } = this;
    this.node_cards.active = !!chosen;
    if (!chosen) return;
    const worn = this.worn(this.type);
    const isCompared = !!worn && worn !== chosen;
    this.card_worn.node.active = isCompared;
    if (isCompared) this.card_worn.setData(worn, hero);
    this.card_chosen.node.x = isCompared ? APART : 0;
    this.card_chosen.setData(chosen, hero);
  }
}
