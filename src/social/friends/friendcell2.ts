/*
 * Shows a recommended person with either a button or a stamp. The click handler set in onLoad
 * calls whatever ask the last setData left, so a reused row acts for the person it shows now.
 */
import type { Button, Part, Sprite } from '../../engine';
import { isPlayerOffline } from '../../foundation/timewords';
import { friendmanager, type ListedPerson } from './friendmanager';
import { personrow } from './personrow';

/** Somebody who is recommended. */
export class friendcell2 extends personrow {
  btn_add!: Part<Button>;
  img_asked!: Part<Sprite>;
  img_friend!: Part<Sprite>;

  /**
   * Replaced by each setData; until then a click does nothing.
   */
  private ask = (): void => {};

  override onLoad(): void {
    super.onLoad();
    this.btn_add.onClick(() => this.ask());
  }

  setData(who: ListedPerson, isAsked: boolean, ask: () => void): void {
    this.ask = ask;
    this.showPerson(who);
    this.text_online.node.active = !isPlayerOffline(who.interval);
    const isFriend = friendmanager.instance.isFriend(who.ID);
    // Exactly one of the three shows, and friendship outweighs a request: somebody both asked and
    // a friend gets the friend stamp.
    this.btn_add.node.active = !isAsked && !isFriend;
    this.img_asked.node.active = isAsked && !isFriend;
    this.img_friend.node.active = isFriend;
  }
}
