/*
 * Fills one list row from a suit's table row and from the number of artifacts that artifactmanager
 * finds for that suit and type. With none, the picture turns grey and a tap shows a message;
 * otherwise a tap runs the open callback given to setData.
 */
import { Button, type Label, type Part, type Sprite } from '../../engine';
import { basecomponent } from '../../foundation/basecomponent';
import { type RowOf, text } from '../../foundation/clientdb';
import { tipsmanager } from '../../foundation/tipsmanager';
import { uihelper } from '../../foundation/uihelper';
import { artifactmanager } from './artifactmanager';

/** A set of Secret Arts, and how many of its scrolls the player has for one slot. */
export class layer_artifactlistcell extends basecomponent {
  img_suit!: Part<Sprite>;
  text_name!: Part<Label>;
  text_effect!: Part<Label>;
  text_count!: Part<Label>;

  private touch = (): void => {};

  override onLoad(): void {
    super.onLoad();
    // Reads touch at the time of the tap, so setData can change the action without adding another
    // listener.
    this.get(Button)!.onClick(() => this.touch());
  }

  setData({ suitId, suitName, suitEffect, suitIcon }: RowOf<'artifactsuit'>, type: number, open: () => void): void {
    const count = artifactmanager.instance.getArtifactBySuit(suitId, type).length;
    this.touch = count ? open : () => tipsmanager.instance.flyMsg(text('noSecretArtForSlot', suitName));
    this.img_suit.path = uihelper.instance.getIconResByCode(suitIcon);
    this.img_suit.gray = !count;
    this.text_name.text = suitName;
    this.text_effect.text = suitEffect;
    this.text_count.text = `x${count}`;
  }
}
