import { type Button, type Label, type Node, type Part, platform, type Sprite, stopTweens, tween } from '../../engine';
import { AudioConfig } from '../../foundation/audioconfig';
import { audiomanager } from '../../foundation/audiomanager';
import { basecomponent } from '../../foundation/basecomponent';
import { clientdb } from '../../foundation/clientdb';
import { pick } from '../../rules/chance';
import { PUZZLE_STRIPS } from '../../rules/fair';
import { reel, STRIP } from './reel';

/** Seconds by which each strip starts after the one above. */
const APART = 0.1;

/** One strip of the puzzle: its slice of a hero's picture, and its lock. */
export class rotatingcardcell extends basecomponent {
  img_pet!: Part<Sprite[]>;
  img_sel!: Part<Sprite>;
  name_node!: Part<Node>;
  text_petName!: Part<Label>;
  img_unlock!: Part<Button>;
  img_lock!: Part<Button>;

  private index = 0;
  private hero = 0;
  private reel?: reel;

  /** index: from 0 at the top. */
  initPetPos(index: number, changeLock: () => void): void {
    this.index = index;
    for (const { node } of this.img_pet) node.y = STRIP.height * (index - (PUZZLE_STRIPS - 1) / 2);
    for (const button of [this.img_lock, this.img_unlock])
      button.onClick(() => {
        audiomanager.instance.playEffect(AudioConfig.UI_Lock);
        changeLock();
      });
  }

  get isStopMove(): boolean {
    return !this.reel;
  }

  updateLock(isLocked: boolean, canLock: boolean): void {
    this.img_sel.node.active = this.img_lock.node.active = isLocked;
    this.img_unlock.node.active = !isLocked && canLock;
  }

  /** Shows a hero, or makes a moving strip stop on him. Without a hero, the strip stops on the one that it began with. */
  setShowPetID(hero = this.hero): void {
    this.hero = hero;
    if (this.reel) this.reel.target = hero;
    else if (hero) {
      this.showFaces([hero, hero], 0);
      this.text_petName.text = clientdb.instance.getBaseVoById('pet', hero)?.name ?? '';
    }
  }

  startTurn(heroes: readonly number[]): void {
    this.reel = new reel(this.hero, APART * this.index, () => pick(heroes, platform.random));
    this.fadeName(0);
  }

  override update(dt: number): void {
    const { reel } = this;
    if (!reel) return;
    const isThere = reel.move(dt);
    this.showFaces(reel.faces, reel.offset);
    if (!isThere) return;
    this.reel = undefined;
    this.setShowPetID();
    this.fadeName(255);
    audiomanager.instance.playEffect(AudioConfig.UI_StopTurn);
  }

  private showFaces(faces: readonly number[], offset: number): void {
    this.img_pet.forEach((picture, i) => {
      picture.path = portraitOf(faces[i]);
      picture.node.x = STRIP.width * i - offset;
    });
  }

  private fadeName(opacity: number): void {
    stopTweens(this.name_node);
    tween(this.name_node).to(0.2, { opacity }).start();
  }
}

export const portraitOf = (hero: number): string => `ui/fair/portrait_${hero}`;
