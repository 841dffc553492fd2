// A house on a painted map that opens a screen. Only a touch inside its outline counts; others reach what lies beneath.
import { Label, type Node, Polygon, Sprite, setGray, stopTweens, type Touch, tween } from '../../engine';
import { audiomanager } from '../../foundation/audiomanager';
import { basecomponent } from '../../foundation/basecomponent';
import { clientdb, text } from '../../foundation/clientdb';
import { C } from '../../rules/colours';
import { systemmanager } from '../system/systemmanager';

const GROWN = 1.05;

export class hubhouse extends basecomponent {
  /** Set by the layout: the screen behind it, and whether the house is there at all while that is closed. */
  system = 0;
  isHidden = false;

  isOpen = true;
  private isGrown = false;
  private waits = () => systemmanager.instance.isRedPoint(this.system);

  /** Sets what a tap does. waits gives the red point of a house that has none in the system table. */
  setData(enter: () => void, waits = this.waits): void {
    this.waits = waits;
    this.showDoor();
    for (const type of ['touchstart', 'touchmove', 'touchend', 'touchcancel'] as const)
      this.node.on(type, touch => {
        const isInside = this.isInside(touch);
        if (type === 'touchstart' && !isInside) touch.passOn();
        this.grow(isInside && (type === 'touchstart' || type === 'touchmove'));
        if (type !== 'touchend' || !isInside) return;
        audiomanager.instance.palyButtonEffect();
        enter();
      });
  }

  private part(...names: string[]): Node {
    return names.reduce((node, name) => node.child(name)!, this.node);
  }
  /** Shows whether the house is open. A locked one is grey, with a padlock and the realm in which it opens. */
  showDoor(): void {
    const isOpen = systemmanager.instance.isOpenSys(this.system);
    this.node.active = isOpen || !this.isHidden;
    this.part('img_title', 'img_lock').active = !isOpen;
    if (isOpen === this.isOpen) return;
    this.isOpen = isOpen;
    for (const name of ['img_build', 'img_title']) setGray(this.part(name), !isOpen);
    this.part('img_build').get(Sprite)!.color = isOpen ? '#ffffff' : '#8c989c';
    const { level } = systemmanager.instance.getSysByID(this.system)!;
    this.part('text_note').get(Label)!.text = isOpen ? '' : text('unlocksAt', clientdb.instance.playerLvToLvStr(level));
  }

  get isWaiting(): boolean {
    return this.isOpen && this.waits();
  }
  showRedPoint(): void {
    if (this.isOpen) this.part('img_title', 'redPoint').active = this.isWaiting;
  }
  /** Highlights the house that the player should visit first. */
  light(on: boolean): void {
    this.part('glow').active = this.part('arrow').active = on;
    if (this.isOpen) this.part('img_title', 'Label').get(Label)!.color = on ? C.goldHi : C.light;
  }

  private isInside({ x, y }: Touch): boolean {
    const at = this.node.toLocal(x, y);
    return this.get(Polygon)!.contains(at.x, at.y);
  }
  private grow(on: boolean): void {
    if (on === this.isGrown) return;
    this.isGrown = on;
    stopTweens(this.node);
    tween(this.node)
      .to(0.1, { scale: on ? GROWN : 1 })
      .start();
  }
}

/** Shows which houses are open and which have a red point, and highlights the first of these that is in sight. */
export function showWaiting(houses: readonly hubhouse[], isInSight = (_house: hubhouse) => true): void {
  for (const house of houses) house.showDoor();
  const first = houses.find(house => house.isWaiting && isInSight(house));
  for (const house of houses) {
    house.showRedPoint();
    house.light(house === first);
  }
}
