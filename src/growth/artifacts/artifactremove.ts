/*
 * Lets the player choose salvageable things and sends their keys to the server to be turned into
 * Pages. Clicks change three pieces of state, the chosen keys, the ticked qualities and the Art
 * being read, and then ask for a redraw. updateView first prunes that state against what the
 * player still has, and then draws the grid, boxes, card and totals from it. salvage sends the
 * choice, and the server's event, not the click, clears it.
 */
import type { Button, Label, Node, Part } from '../../engine';
import { intToString } from '../../foundation/amounts';
import { audiomanager } from '../../foundation/audiomanager';
import { basecomponent } from '../../foundation/basecomponent';
import { clientdb, text } from '../../foundation/clientdb';
import { commondefine as D } from '../../foundation/commondefine';
import { NET_EVT } from '../../foundation/eventdef';
import { qualityColour } from '../../foundation/qualitycolour';
import { tipsmanager, YES } from '../../foundation/tipsmanager';
import { uihelper } from '../../foundation/uihelper';
import { Server } from '../../net/csdefmanager';
import { askForGoods } from '../../net/reports';
import { sumBy } from '../../rules/maths';
import type { c_icon } from '../../widgets/icons/c_icon';
import { labelOf } from '../../widgets/icons/iconparts';
import type { hvlistview } from '../../widgets/lists/hvlistview';
import { thingcell } from '../pieces/thingcell';
import { type artifactdata, typeName } from './artifactdata';
import { artifactmanager } from './artifactmanager';
import type { layer_artifactinfo } from './layer_artifactinfo';
import { type Salvageable, salvageables } from './salvageables';
import type { tickfilter } from './tickfilter';

/** The qualities that have a box to tick. */
const BOXES = [3, 4, 5, 6];
/** Salvaging from this quality on asks for confirmation. */
const PRECIOUS = 6;

/** The altar's page on which spare Secret Arts and books become Pages. */
export class artifactremove extends basecomponent {
  artifactNode!: Part<layer_artifactinfo>;
  node_hint!: Part<Node>;
  ts_icon!: Part<c_icon>;
  text_yield!: Part<Label>;
  text_count!: Part<Label>;
  grid!: Part<hvlistview>;
  node_none!: Part<Node>;
  box!: Part<Button[]>;
  btn_onekey!: Part<Button>;
  btn_remove!: Part<Button>;
  filter!: Part<tickfilter>;

  /** The keys of the chosen salvageables. */
  private readonly _selArtifactList = new Set<number>();
  /**
   * Remembers which boxes were clicked, apart from the chosen keys. Touching a single tile changes
   * the choice but leaves the mark of its box as it was.
   */
  private readonly tickedQualities = new Set<number>();
  /** The Art whose card is shown. */
  private read?: artifactdata;

  override start(): void {
    this.ts_icon.setItemId(D.ITEM_ARTIFACT);
    for (const [i, quality] of BOXES.entries())
      this.box[i].onClick(() => this.tick([quality], !this.tickedQualities.has(quality), thing => thing.quality === quality));
    // Marks the four boxes, but the condition takes in whatever the filter lists, including a
    // thing whose quality has no box.
    this.btn_onekey.onClick(() => this.tick(BOXES, true, () => true));
    this.btn_remove.onClick(() => this.salvage());
    // After a change of a lock the box marks go and listed entries without an Art leave the
    // choice. Chosen Arts stay in it until updateView drops those that are now locked.
    this.addEvt(NET_EVT.ARTIFACT_LOCK, () => {
      this.tickedQualities.clear();
      for (const { key, art } of this.listed) if (!art) this.select(key, false);
      this.redraw();
    });
    this.addEvt(NET_EVT.ARTIFACT_DECOMPOSE, () => {
      tipsmanager.instance.flyMsg(text('secretArtsSalvaged'));
      this.startOver();
    });
    this.keepDrawn(this.updateView);
  }

  private get listed(): Salvageable[] {
    return salvageables().filter(({ type }) => this.filter.isTicked(type));
  }
  /**
   * Goes through the listed things instead of counting keys, so a key whose kind the filter hides
   * is neither counted nor sent.
   */
  private get chosen(): Salvageable[] {
    return this.listed.filter(({ key }) => this._selArtifactList.has(key));
  }

  private startOver(): void {
    this._selArtifactList.clear();
    this.tickedQualities.clear();
    this.read = undefined;
    this.redraw();
  }

  private select(key: number, isOn: boolean): void {
    this._selArtifactList[isOn ? 'add' : 'delete'](key);
  }
  /**
   * The key is toggled first, so that chosen already reflects this touch. Touching the one chosen
   * Art again leaves nothing chosen and closes the card; with two chosen, it shows the card of the
   * Art just dropped. A locked Art opens its card too, though updateView takes its key out again.
   * An entry without an Art leaves the card alone.
   */
  private touch({ key, art }: Salvageable): void {
    this.select(key, !this._selArtifactList.has(key));
    if (art) this.read = art.isLocked() || this.chosen.length ? art : undefined;
    this.redraw();
  }
  /**
   * If the box for quality 5 is unticked, its click passes [5] and true, which adds the listed
   * things of quality 5; the next click passes false and takes them out. Locked Arts may be added
   * here as well, and updateView removes them before it draws.
   */
  private tick(qualities: readonly number[], isOn: boolean, isMeant: (thing: Salvageable) => boolean): void {
    for (const quality of qualities) this.tickedQualities[isOn ? 'add' : 'delete'](quality);
    for (const { key } of this.listed.filter(isMeant)) this.select(key, isOn);
    this.read = undefined;
    this.redraw();
  }

  /** What was chosen stays so, as far as it is still there and may be salvaged. */
  updateView(): void {
    const all = salvageables();
    // Entries without an Art have no lock and so count as free. The full list is used here, before
    // the filter, so that hiding a kind is not mistaken for losing it.
    const free = new Set(all.flatMap(({ key, art }) => (art?.isLocked() ? [] : [key])));
    for (const key of this._selArtifactList) if (!free.has(key)) this.select(key, false);
    // Compares the objects themselves: the card closes when the Art is gone, and also when another
    // object now stands under its ID.
    if (this.read && artifactmanager.instance.getMyArtifactByTypeID(this.read.getID()) !== this.read) this.read = undefined;
    // The kinds must be handed over before isTicked is asked below. A change of the filter starts
    // the page over, so nothing chosen stays behind in a hidden kind.
    this.filter.setKinds([...new Set(all.map(({ type }) => type))].sort(), typeName, () => this.startOver());
    const listed = all.filter(({ type }) => this.filter.isTicked(type));
    this.node_none.active = !listed.length;
    this.grid.show(listed, thingcell, (cell, thing) => {
      const marks = { isChosen: this._selArtifactList.has(thing.key), isLocked: thing.art?.isLocked() };
      cell.show(thing.record, marks, () => this.touch(thing));
      // the count goes below the name: on the tile the tick would cover it
      if (thing.count) cell.text_name.text += `\nx${intToString(thing.count)}`;
    });
    // The number on a box counts listed entries, locked ones included; a stack with a count of 5
    // adds one.
    for (const [i, quality] of BOXES.entries()) {
      const { node } = this.box[i];
      node.child('mark')!.active = this.tickedQualities.has(quality);
      const words = `${uihelper.instance.getWordByQuality(quality)} x${listed.filter(thing => thing.quality === quality).length}`;
      Object.assign(labelOf(node, 'Label'), { text: words, color: qualityColour(quality) });
    }
    this.node_hint.active = !this.read;
    this.artifactNode.node.active = !!this.read;
    if (this.read) this.artifactNode.setData(this.read);

    const chosen = listed.filter(({ key }) => this._selArtifactList.has(key));
    const pages = sumBy(chosen, thing => thing.pages);
    this.text_yield.text = text('labelled', clientdb.instance.getDataByID(D.ITEM_ARTIFACT)?.getBase().name, intToString(pages));
    this.text_count.text = text('labelled', text('secretArts'), `${chosen.length}/${listed.length}`);
  }

  private salvage(): void {
    // The choice is taken once here, so what is sent after the confirmation is what was chosen
    // when the button was pressed.
    const { chosen } = this;
    if (!chosen.length) {
      tipsmanager.instance.refuse(text('chooseSecretArtsToSalvage'));
      return;
    }
    // Sorts the keys as numbers before they become strings: 10, 9 and 100 go out as 9, 10, 100,
    // where sorting the strings would give 10, 100, 9.
    const request = () =>
      Server.Artifact.decompose(
        chosen
          .map(({ key }) => key)
          .sort((a, b) => a - b)
          .map(String),
      );
    const send = () => {
      audiomanager.instance.playEffect('audio/ui/scroll_salvage');
      askForGoods(this.btn_remove, request);
    };
    // Entries without an Art don't ask for confirmation, whatever their quality. An Art of quality
    // 6 does, one of quality 5 doesn't.
    if (!chosen.some(({ art, quality }) => art && quality >= PRECIOUS)) {
      send();
      return;
    }
    audiomanager.instance.playUIWarningEffect();
    tipsmanager.instance.showConfirm(
      answer => answer === YES && send(),
      text('reminder'),
      text('askSalvageRareSecretArts'),
      text('reminderCancel'),
      text('goAhead'),
    );
  }
}
