/*
 * Shows one Art on a card and sends the requests to lock, wear or take it off. setData must come
 * before a click, since the handlers are set once in onLoad and read the Art and the hero at the
 * moment of the click. The card doesn't change itself after a request; it shows the new state when
 * its owner calls setData again.
 */
import type { Button, Label, Part, Sprite } from '../../engine';
import { basecomponent } from '../../foundation/basecomponent';
import { text } from '../../foundation/clientdb';
import { replaceSpriteFrame } from '../../foundation/hvuitool';
import { qualityColour } from '../../foundation/qualitycolour';
import { tipsmanager } from '../../foundation/tipsmanager';
import type { petdata } from '../../heroes/petdata';
import { Server } from '../../net/csdefmanager';
import { askServer } from '../../net/waiting';
import type { c_icon } from '../../widgets/icons/c_icon';
import type { attrlines } from '../pieces/attrlines';
import type { artifactdata } from './artifactdata';
import { artifactmanager } from './artifactmanager';

/** Height of the card without its buttons. */
const BARE = 420;

/** The card of one Secret Art, with its lock. Shown for a hero, it also has the buttons to enhance and to wear it. */
export class layer_artifactinfo extends basecomponent {
  img_ground!: Part<Sprite>;
  icon!: Part<c_icon>;
  text_name!: Part<Label>;
  text_wearer!: Part<Label>;
  btn_lock!: Part<Button>;
  main!: Part<attrlines>;
  minors!: Part<attrlines>;
  btn_enhance!: Part<Button>;
  btn_wear!: Part<Button>;

  private art!: artifactdata;
  private hero?: petdata;

  override onLoad(): void {
    super.onLoad();
    // Sends the same request whether the Art is locked or not, so no wanted state goes with it.
    this.btn_lock.onClick(() => askServer(this.btn_lock, () => Server.Artifact.lock([this.art.getID()])));
    this.btn_enhance.onClick(() => tipsmanager.instance.showArtifactUpLvTip(this.art.getID()));
    this.btn_wear.onClick(() => askServer(this.btn_wear, () => this.wearOrTakeOff()));
  }

  setData(art: artifactdata, hero?: petdata): void {
    const { name, quality, type } = art.getBase();
    const wearer = art.getPetData();
    this.art = art;
    this.hero = hero;
    this.icon.setItem(art);
    this.text_name.text = name;
    this.text_name.color = qualityColour(quality);
    this.text_wearer.text = wearer ? text('labelled', text('wornBy'), wearer.getBase().name) : '';
    replaceSpriteFrame(this.btn_lock.node, art.isLocked() ? 'ui/sign/padlock' : 'ui/sign/padlock_open_steel');
    this.main.show(art.getMain());
    this.minors.show(art.getMinorLines());
    // Without a hero there is nobody to wear the Art, so both buttons go and the ground shrinks to
    // the part above them.
    this.btn_enhance.node.active = this.btn_wear.node.active = !!hero;
    // An Art that is worn offers removal, even if its wearer is another hero. Otherwise the word
    // depends on this hero's slot for the type: swap if it is taken, equip if it is empty.
    if (hero) this.btn_wear.text = text(wearer ? 'removeSecretArt' : artifactmanager.instance.getWorn(hero.getID(), type) ? 'swap' : 'equipSecretArt');
    else this.img_ground.node.height = BARE;
  }

  /**
   * Taking off needs just the Art's ID, whoever wears it. The hero is needed for wearing alone,
   * and he is there because the button shows only when setData was given one.
   */
  private wearOrTakeOff(): void {
    if (this.art.getPetID()) Server.Artifact.takeOff(this.art.getID());
    else Server.Artifact.useArtifact(this.hero!.getID(), this.art.getID());
  }
}
