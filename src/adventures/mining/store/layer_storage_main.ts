import type { Button, Part } from '../../../engine';
import { basepagecontent } from '../../../foundation/basepagecontent';
import { basetip } from '../../../foundation/basetip';
import { scenemanager } from '../../../foundation/scenemanager';
import { tipsmanager } from '../../../foundation/tipsmanager';
import { SYS_VIEW_ENUM as S } from '../../../rules/systems';

/** tip: reopen the pop-up of the entry at `index`, from which the player had left. */
export interface StorageParams {
  tip?: boolean;
  index?: number;
}
/** What the store's buttons open: pop-ups by their layout, screens by their system. */
const ENTRIES = ['prefab/mining/tip_mining_itematlas', 'prefab/shenbing/tip_shenbing_infolist', S.COMPOSE_MAIN_VIEW];

/** The mine's store: the ways to finds, weapons and stones. */
export class layer_storage_main extends basepagecontent {
  btn!: Part<Button[]>;

  override onLoad(): void {
    super.onLoad();
    for (const [index, button] of this.btn.entries()) button.onClick(() => this.open(index));
  }

  override updatePage({ tip, index = 0 }: StorageParams = {}): void {
    if (tip) this.open(index);
  }

  private open(index: number): void {
    const entry = ENTRIES[index];
    const remember = (tip: boolean) => scenemanager.instance.setLeaveParam({ tip, index });
    remember(typeof entry === 'string');
    if (typeof entry === 'number') scenemanager.instance.changeViewBySysID(entry);
    else tipsmanager.instance.showTip(entry, undefined, node => node.get(basetip)!.setClickCloseCallFunc(() => remember(false)));
  }
}
