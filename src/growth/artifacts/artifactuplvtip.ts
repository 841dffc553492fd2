/*
 * Shows one Art with the price of its next level and asks the server to raise it, one level for a
 * press. receive must come first, as it sets the Art which the other methods read. A press
 * compares the price with what the player owns and either sends the request or tells him what is
 * short. The success effect waits for the server's event, which picks between a plain celebration
 * and the display of a new minor attribute.
 */
import type { Button, Label, Node, Part } from '../../engine';
import { audiomanager } from '../../foundation/audiomanager';
import { basetip } from '../../foundation/basetip';
import { type costentry, countOf, rowsOf, text } from '../../foundation/clientdb';
import { commondefine as D } from '../../foundation/commondefine';
import { NET_EVT } from '../../foundation/eventdef';
import { qualityColour } from '../../foundation/qualitycolour';
import { scenemanager } from '../../foundation/scenemanager';
import { tipsmanager } from '../../foundation/tipsmanager';
import { Server } from '../../net/csdefmanager';
import { askServer } from '../../net/waiting';
import { enhanceCost, MINOR_SLOTS } from '../../rules/arts';
import type { Effect } from '../../rules/effects';
import { SYS_VIEW_ENUM as S } from '../../rules/systems';
import { celebrate } from '../../widgets/celebrate';
import type { c_costitem } from '../../widgets/icons/c_costitem';
import type { c_icon } from '../../widgets/icons/c_icon';
import { tellShort } from '../../widgets/obtain/paying';
import { type attrlines, attrText } from '../pieces/attrlines';
import { type artifactdata, getMinorLevels } from './artifactdata';
import { artifactmanager } from './artifactmanager';

/** Seconds for which a newly opened attribute is shown alone. */
const REVEAL = 1.5;

/** Raises a Secret Art by one level at a time. */
export class artifactuplvtip extends basetip {
  text_title!: Part<Label>;
  btn_close!: Part<Button>;
  icon!: Part<c_icon>;
  text_name!: Part<Label>;
  text_worn!: Part<Label>;
  main!: Part<attrlines>;
  minors!: Part<attrlines>;
  cost!: Part<c_costitem[]>;
  btn_up!: Part<Button>;
  text_full!: Part<Label>;
  node_reveal!: Part<Node>;
  text_reveal!: Part<Label>;

  private art!: artifactdata;

  override isHideOtherTip = false;
  protected override _isCanTouchMask = false;

  override onLoad(): void {
    super.onLoad();
    this.text_title.text = text('secretArts') + text('secretArtsEnhance');
    this.closeWith(this.btn_close);
    this.btn_up.onClick(() => this.enhance());
    this.addEvt(NET_EVT.ARTIFACT_UPLV, this.onEnhanced);
  }

  override receive(svrID: number): void {
    this.art = artifactmanager.instance.getArtifact(svrID);
    this.keepDrawn(this.updateView);
  }

  /** The price of the next level, Coins and then Pages; empty at the highest level. */
  private get costs(): costentry[] {
    // Looks for the row one above the present level: an Art at level 4 is priced by the row of
    // level 5. Finding none is what marks the highest level, and updateView goes by the empty
    // list.
    const next = rowsOf('artifactlevel').find(({ level }) => level === this.art.getEnhance() + 1);
    if (!next) return [];
    const { coins, pages } = enhanceCost(next, this.art.getBase().quality);
    return [
      { itemId: D.ITEM_GOLD, need: coins },
      { itemId: D.ITEM_ARTIFACT, need: pages },
    ];
  }

  updateView(): void {
    const { art, costs } = this;
    this.icon.setItem(art);
    this.icon.setNoClicking();
    this.text_name.text = art.getBase().name;
    this.text_name.color = qualityColour(art.getBase().quality);
    this.text_worn.node.active = art.getPetID() > 0;
    this.main.show(art.getMain());
    this.minors.show(art.getMinorLines());
    // There are two cells but perhaps no price, so a cell beyond the list is hidden and given
    // null.
    this.cost.forEach((cell, i) => {
      cell.node.active = i < costs.length;
      cell.setData(costs[i] ?? null);
    });
    // Must be hidden at the highest level: with an empty price enhance would find nothing short
    // and send the request.
    this.btn_up.node.active = costs.length > 0;
    this.text_full.node.active = !costs.length;
  }

  private enhance(): void {
    // Searches from the end, so Pages come before Coins when both are short. If only Coins are
    // short, the player is told so; if Pages are, he is asked where to go for them.
    const short = this.costs.findLast(({ itemId, need }) => countOf(itemId) < need);
    const request = () => Server.Artifact.enhance(this.art.getID());
    if (!short) {
      askServer(this.btn_up, request);
      return;
    }
    if (short.itemId === D.ITEM_GOLD) {
      tellShort(short.itemId);
      return;
    }
    audiomanager.instance.playUIWarningEffect();
    // Answer 1 opens the salvage page, and whatever other answer arrives here opens the other
    // view.
    const go = (answer: number) => scenemanager.instance.changeViewBySysID(answer === 1 ? S.ALTAR_ARTIFACT_REMOVE : S.ARTIFACT_COPY);
    tipsmanager.instance.showConfirm(go, undefined, text('notEnoughPages'), text('goSalvageSecretArts'), text('getMore'));
  }

  private onEnhanced(): void {
    // Reads the level from the Art, which must therefore already hold the new one when the event
    // comes. If minor attributes opened at levels 3 and 6, reaching 6 would give index 1 and so
    // the second slot. At a level between, indexOf gives -1, no slot is found and the plain
    // celebration follows.
    const slot = MINOR_SLOTS[getMinorLevels().indexOf(this.art.getEnhance())];
    const opened = slot && this.art.getAttr()[slot];
    audiomanager.instance.playEffect(opened ? 'audio/ui/scroll_reveal' : 'audio/ui/scroll_enhance');
    if (opened) this.reveal(opened);
    else celebrate(this.icon.node, { quality: this.art.getBase().quality, words: text('secretArtEnhanced') });
  }

  /**
   * The layer blocks touches on the popup while it is up, so the timer below is what gives the
   * popup back, after 1.5 seconds.
   */
  private reveal(attribute: Effect): void {
    this.node_reveal.active = true;
    this.text_reveal.text = attrText(attribute);
    celebrate(this.text_reveal.node, { quality: this.art.getBase().quality });
    this.scheduleOnce(() => (this.node_reveal.active = false), REVEAL);
  }
}
