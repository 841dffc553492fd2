import type { Label, Node, Part } from '../../../engine';
import { basepagecontent } from '../../../foundation/basepagecontent';
import type { EventName } from '../../../foundation/eventmanager';
import { tipsmanager } from '../../../foundation/tipsmanager';
import type { changerows } from '../../pieces/changerows';
import type { shenbingdata } from '../shenbingdata';
import type { weaponstand } from '../weaponstand';

/** A page on which a weapon takes its next step. */
export abstract class weaponpage extends basepagecontent {
  stand!: Part<weaponstand>;
  changes!: Part<changerows>;

  protected weapon!: shenbingdata;
  /** The weapon of the last request: before the answer comes, the player may have leafed on to another. */
  protected asked?: shenbingdata;

  abstract updateView(): void;

  /** Opens a pop-up about the weapon that has taken its step. */
  protected celebrateWith(layout: string, event: EventName): void {
    this.addEvt(event, () => this.asked && tipsmanager.instance.showTip(layout, this.asked));
  }

  override updatePage(weapon: shenbingdata): void {
    this.weapon = weapon;
    this.keepDrawn(this.updateView);
  }
}

interface Leveled {
  node_lv: Node;
  text_curlv: Label;
  text_nextlv: Label;
  text_maxlv: Label;
}
/** Fills a levelLine of parts.ts. */
export function showLevels(page: Leveled, now: string, next?: string): void {
  page.node_lv.active = next !== undefined;
  page.text_maxlv.node.active = next === undefined;
  page.text_curlv.text = page.text_maxlv.text = now;
  page.text_nextlv.text = next ?? '';
}

interface Comparing {
  stand: weaponstand;
  node_pair: Node;
  node_left: weaponstand;
  node_right: weaponstand;
}
/** Fills a comparison of parts.ts. */
export function compare(page: Comparing, weapon: shenbingdata, next?: { quench?: number; star?: number }): void {
  page.node_pair.active = !!next;
  page.stand.node.active = !next;
  (next ? page.node_left : page.stand).show(weapon);
  if (next) page.node_right.show(weapon, next);
}
