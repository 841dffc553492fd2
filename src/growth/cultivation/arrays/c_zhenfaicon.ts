/*
 * Draws a Formation from two sources: its table row gives picture and name, the server's state
 * gives level, stars and lock. setCfgData belongs before setSvrData, because it puts the level
 * back to 0. The state is also kept, and a touch hands it to the callback.
 */
import type { ArrayState } from '../../../../content/protocol/ZhenFa';
import { Button, type Label, type Node, type Part, type Sprite } from '../../../engine';
import { basecomponent } from '../../../foundation/basecomponent';
import { type RowOf, text } from '../../../foundation/clientdb';
import { showLight } from '../../../widgets/icons/iconlights';
import type { starrow } from '../../pieces/starrow';

/** A Formation with its name, level and stars; gray and locked until it is activated. */
export class c_zhenfaicon extends basecomponent {
  img_bg!: Part<Sprite>;
  img_namebg!: Part<Sprite>;
  img_lock!: Part<Sprite>;
  img_star!: Part<starrow>;
  text_lv!: Part<Label>;
  text_name!: Part<Label>;
  node_eft!: Part<Node>;
  point!: Part<Node>;

  private state: ArrayState | null = null;
  private callback?: (state: ArrayState | null) => void;

  override onLoad(): void {
    super.onLoad();
    // Reads callback and state at the moment of the touch, so both may be replaced later without a
    // new listener.
    this.get(Button)!.onClick(() => this.callback?.(this.state));
  }

  /**
   * Leaves lock, stars and the kept state as they were, so an icon reused for another Formation
   * needs setSvrData as well.
   */
  setCfgData({ code1, name }: RowOf<'zhenfa'>): void {
    this.img_bg.path = code1;
    this.text_name.text = name;
    this.showName(true);
    this.setLevel(0);
  }

  /**
   * null stands for a Formation that isn't activated: locked, gray, without stars or level.
   */
  setSvrData(state: ArrayState | null): void {
    this.state = state;
    this.setLock(!state);
    this.setLevel(state?.level ?? 0);
    this.setStar(state?.star ?? 0);
    // Has to come after setLevel, which switches the label on; otherwise a locked Formation would
    // show level 0.
    this.text_lv.node.active = !!state;
  }

  setLevel(level: number): void {
    this.text_lv.node.active = true;
    this.text_lv.text = text('formationLv') + level;
  }
  setStar(star: number): void {
    this.img_star.show(star);
  }
  setLock(isLocked: boolean): void {
    this.img_lock.node.active = isLocked;
    if (isLocked) this.gray();
    else this.ungray();
  }
  /**
   * Only the picture changes; stars and name keep their colours.
   */
  gray(): void {
    this.img_bg.gray = true;
  }
  ungray(): void {
    this.img_bg.gray = false;
  }
  setSelect(isChosen: boolean): void {
    showLight(this.node_eft, 'select', 'ui_select', isChosen);
  }
  showName(isShown: boolean): void {
    this.img_namebg.node.active = this.text_name.node.active = isShown;
  }

  /**
   * The prefab's button starts dead, so touches count only from here on. A second call replaces
   * the first callback.
   */
  enableIconClick(callback: (state: ArrayState | null) => void): void {
    this.callback = callback;
    this.get(Button)!.interactable = true;
  }
}
