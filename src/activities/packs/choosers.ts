// The pop-ups in which the player chooses what lies in a pack.

import type { LotsRow } from '../../../content/events/packs';
import type { ActivityControl } from '../../../content/protocol/ActivityConfig';
import type { Button, Part } from '../../engine';
import { basetip } from '../../foundation/basetip';
import { clientdb, text } from '../../foundation/clientdb';
import { tipsmanager } from '../../foundation/tipsmanager';
import { Server } from '../../net/csdefmanager';
import type { goods } from '../../widgets/icons/goods';
import type { hvlistview } from '../../widgets/lists/hvlistview';
import { activitydata } from '../activitydata';
import { gifttile } from '../pieces/gifttile';

/** Base of the pop-ups with tiles to choose from. Nothing is sent before OK. */
abstract class chooser extends basetip {
  lv_item!: Part<hvlistview>;
  btn_ok!: Part<Button>;
  btn_close!: Part<Button>;

  override onLoad(): void {
    super.onLoad();
    this.closeWith(this.btn_close);
    this.btn_ok.onClick(() => this.confirm());
  }

  protected showTiles(goods: goods, isChosen: (index: number) => boolean, toggle: (index: number) => void): void {
    this.lv_item.show(goods, gifttile, (cell, good, index) =>
      cell.show({
        words: clientdb.instance.getDataByID(good[0])?.getBase().name ?? '',
        good,
        isChosen: isChosen(index),
        tap: () => {
          toggle(index);
          this.showTiles(goods, isChosen, toggle);
        },
      }),
    );
  }

  protected abstract confirm(): void;
}

/** Chooses the hero whose shards the sale brings. */
export class supersalechoosetip extends chooser {
  private chosen = 0;
  private callBack?: (hero: number) => void;

  override receive({ heroList, chooseId, callBack }: { heroList: readonly number[]; chooseId: number; callBack(hero: number): void }): void {
    this.chosen = chooseId;
    this.callBack = callBack;
    const isChosen = (index: number) => heroList[index] === this.chosen;
    this.showTiles(
      heroList.map(id => [id, 0]),
      isChosen,
      index => (this.chosen = isChosen(index) ? 0 : heroList[index]),
    );
  }

  protected confirm(): void {
    if (this.chosen) this.callBack?.(this.chosen);
    this.close();
  }
}

export const lotsOf = ({ choice_item, buy_number }: LotsRow): goods => choice_item.map((id, i) => [id, buy_number[i] ?? 0]);

/** Chooses four lots for today's pack. Each slot holds a lot's position, from 1; 0 is an empty slot. */
export class activitychoosetip37 extends chooser {
  btn_cancel!: Part<Button>;

  protected override _isCanTouchMask = false;

  private id = 0;
  private picks: number[] = [];

  override receive({ viewInfo, selectList }: { viewInfo: Pick<ActivityControl, 'activity'>; selectList: readonly number[] }): void {
    const row = new activitydata<object, LotsRow>(viewInfo.activity).casesByKey[1];
    this.id = viewInfo.activity;
    this.picks = [...selectList];
    this.closeWith(this.btn_cancel);
    this.showTiles(
      row ? lotsOf(row) : [],
      index => this.picks.includes(index + 1),
      index => this.toggle(index + 1),
    );
  }

  private toggle(pick: number): void {
    const { picks } = this;
    if (picks.includes(pick)) picks[picks.indexOf(pick)] = 0;
    else if (picks.includes(0)) picks[picks.indexOf(0)] = pick;
    else tipsmanager.instance.refuse(text('pickedFourAlready'));
  }

  protected confirm(): void {
    if (this.picks.includes(0)) {
      tipsmanager.instance.refuse(text('pickFourItems'));
      return;
    }
    Server.ActivityDaily.dailyOptionalChooseItem(this.id, this.picks);
    this.close();
  }
}
