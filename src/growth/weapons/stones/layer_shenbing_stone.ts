/*
 * Shows a weapon on its stand with one row for each slot that getShownSlots gives. updatePage
 * passes the weapon on and keeps no copy, so the rows' taps work on the slot objects handed to
 * them. The button leaves for the merging screen.
 */
import type { Button, Part } from '../../../engine';
import { basepagecontent } from '../../../foundation/basepagecontent';
import { scenemanager } from '../../../foundation/scenemanager';
import { SYS_VIEW_ENUM as S } from '../../../rules/systems';
import type { hvlistview } from '../../../widgets/lists/hvlistview';
import type { shenbingdata } from '../shenbingdata';
import type { weaponstand } from '../weaponstand';
import { cell_stoneinfo } from './cell_stoneinfo';

/** A weapon's places for stones. */
export class layer_shenbing_stone extends basepagecontent {
  stand!: Part<weaponstand>;
  slots!: Part<hvlistview>;
  btn_compose!: Part<Button>;

  override onLoad(): void {
    super.onLoad();
    this.btn_compose.onClick(() => scenemanager.instance.changeViewBySysID(S.COMPOSE_MAIN_VIEW));
  }

  override updatePage(weapon: shenbingdata): void {
    this.stand.show(weapon);
    this.slots.show(weapon.getShownSlots(), cell_stoneinfo, (cell, slot) => cell.setData(slot));
  }
}
