/*
 * Shows one building and answers taps on it. show reads the building and its row from
 * territorymanager, fills in the texts and picks a look, and setLook switches the parts on and off
 * to match. A tap draws afresh and then acts on the look it finds. Harvests and speed-ups are only
 * requested here; their outcome shows at a later call of show.
 */
import { type Button, type Label, type Node, type Part, type ProgressBar, type Skeleton, type Sprite, setGray, tween } from '../../engine';
import { intOnTile } from '../../foundation/amounts';
import { AudioConfig } from '../../foundation/audioconfig';
import { audiomanager } from '../../foundation/audiomanager';
import { basecomponent } from '../../foundation/basecomponent';
import { text } from '../../foundation/clientdb';
import { server } from '../../foundation/ports';
import { formatclock } from '../../foundation/timewords';
import { tipsmanager } from '../../foundation/tipsmanager';
import { uihelper } from '../../foundation/uihelper';
import { Server } from '../../net/csdefmanager';
import { askForGoods } from '../../net/reports';
import { askServer } from '../../net/waiting';
import { secondsToHarvest } from '../../rules/homestead';
import { type territorybuild, territorymanager } from './territorymanager';

const PRESSED = 1.3;
const HAND_DIPS = 20;

/** hurriable: producing, while a free speed-up is left. */
type Look = 'locked' | 'producing' | 'hurriable' | 'ready';

export const buildingPicture = (id: number): string => `ui/territory/building_${id}`;

/** One building on the Homestead. A tap collects from it, offers to hurry it, or leads to where it is unlocked. */
export class territoryitem extends basecomponent {
  img_building!: Part<Sprite>;
  node_yield!: Part<Node>;
  img_icon!: Part<Sprite>;
  text_amount!: Part<Label>;
  eft_producing!: Part<Skeleton>;
  eft_ready!: Part<Skeleton>;
  img_hand!: Part<Sprite>;
  text_name!: Part<Label>;
  node_lock!: Part<Node>;
  bar_time!: Part<ProgressBar>;
  text_time!: Part<Label>;
  text_ready!: Part<Label>;
  btn_building!: Part<Button>;
  btn_speed!: Part<Button>;

  private buildID = 0;
  /**
   * Undefined while the building is not yet unlocked.
   */
  private building?: territorybuild;
  /**
   * Unset until the first draw, so the first look is always applied.
   */
  private look?: Look;

  override onLoad(): void {
    super.onLoad();
    this.btn_building.onClick(() => this.onTap());
    this.btn_speed.onClick(() => this.hurry());
    // Only the yield of an unlocked building swells under the finger; a locked one stays at its
    // size.
    this.btn_building.node.on('touchstart', () => this.node_yield.setScale(this.building ? PRESSED : 1));
    // A cancelled touch counts as an end too, or the yield would stay enlarged.
    for (const end of ['touchend', 'touchcancel'] as const) this.btn_building.node.on(end, () => this.node_yield.setScale(1));
    // The resting height is taken before the movement starts, so each two-second round ends where
    // it began.
    const { y } = this.img_hand.node;
    tween(this.img_hand.node)
      .to(1, { y: y - HAND_DIPS }, { easing: 'sineInOut' })
      .to(1, { y }, { easing: 'sineInOut' })
      .repeatForever()
      .start();
    this.node.opacity = 0;
    tween(this.node).to(0.2, { opacity: 255 }).start();
  }

  show(buildID: number): void {
    const homestead = territorymanager.instance;
    const [building, row] = [homestead.getBuilding(buildID), homestead.getRow(buildID)];
    this.buildID = buildID;
    this.node.active = true;
    this.img_building.path = buildingPicture(buildID);
    this.text_name.text = building ? text('buildingNameAndLevel', row.name, building.level) : row.name;
    this.text_amount.text = intOnTile(row.rewardNum);
    this.setIcon(uihelper.instance.getIconResByID(row.rewardItem));
    // Must come before setTime, which reads the building stored here and does nothing without one.
    this.setData(building);
    this.setTime(row.costTime);
    if (!building) this.setLock();
    else if (homestead.isReady(building)) this.setHarvest();
    else this.setSpeed();
  }

  setData(building?: territorybuild): void {
    this.building = building;
  }
  setIcon(path: string): void {
    this.img_icon.path = path;
  }
  setTime(cycle: number): void {
    if (!this.building) return;
    // Measured by the server's clock, so the device's own time has no effect on what is shown.
    const left = secondsToHarvest(this.building, cycle, server.getNowServerTime());
    this.text_time.text = formatclock(left, 3);
    // The bar fills as the wait shrinks: with a cycle of 3600 seconds and 900 left it stands at
    // 0.75.
    this.bar_time.progress = 1 - left / cycle;
  }

  setLock = (): void => this.setLook('locked');
  /**
   * While a free speed-up is left the button is offered at once; otherwise it stays hidden until
   * the player taps the building.
   */
  setSpeed = (): void => this.setLook(territorymanager.instance.getSpeedNum() > 0 ? 'hurriable' : 'producing');
  setHarvest = (): void => this.setLook('ready');

  /** Draws only when the look changes, so that a speed-up button that the player has opened stays. */
  private setLook(look: Look): void {
    if (look === this.look) return;
    this.look = look;
    const [isLocked, isReady] = [look === 'locked', look === 'ready'];
    for (const node of [this.img_building.node, this.node_yield]) setGray(node, isLocked);
    this.node_lock.active = isLocked;
    // The bar stays when the harvest is ready, behind the words that replace the time.
    this.bar_time.node.active = !isLocked;
    for (const { node } of [this.text_time, this.eft_producing]) node.active = !isLocked && !isReady;
    for (const { node } of [this.text_ready, this.eft_ready, this.img_hand]) node.active = isReady;
    // This sets only the starting state of the button, which a tap may switch afterwards.
    this.btn_speed.node.active = look === 'hurriable';
  }

  /**
   * On a building that is still producing, each tap shows or hides the speed-up button, and that
   * choice holds until the look changes.
   */
  private onTap(): void {
    // Time may have run out since the last draw, so the look is renewed before it decides what the
    // tap does.
    this.show(this.buildID);
    if (this.look === 'locked') tipsmanager.instance.showTerritoryProduceTip();
    else if (this.look === 'ready') {
      audiomanager.instance.playEffect(AudioConfig.UI_DIANJI_2);
      askForGoods(this, () => Server.Territory.harvest(this.buildID));
    } else this.btn_speed.node.active = !this.btn_speed.node.active;
  }

  /**
   * Uses a free speed-up if there is one, and otherwise offers a paid one. The number left is
   * asked at the press, because the button can also be opened in the producing look, when none is
   * free.
   */
  private hurry(): void {
    const homestead = territorymanager.instance;
    // one request at a time for all buildings: a second one after the last free speed-up would cost Ingots unasked
    const speed = () => askServer(homestead, () => Server.Territory.speed(this.buildID));
    if (homestead.getSpeedNum() > 0) speed();
    else {
      audiomanager.instance.playUIWarningEffect();
      // The same request is handed over as the purchase, and runs only if the player agrees to the
      // price and can pay it.
      tipsmanager.instance.showTerritorybuytip(homestead.getCost(), this.buildID, speed);
    }
  }
}
