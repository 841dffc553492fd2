import type { Button, Label, Part } from '../../../engine';
import { basetip } from '../../../foundation/basetip';
import { countOf, setting, text } from '../../../foundation/clientdb';
import { commontool } from '../../../foundation/commontool';
import { NET_EVT } from '../../../foundation/eventdef';
import { Server } from '../../../net/csdefmanager';
import { askServer } from '../../../net/waiting';
import type { c_icon } from '../../../widgets/icons/c_icon';
import { dantianmanager } from './dantianmanager';

const SAVED = 402041;

/** How many items go into the wait for the next point: at most as many as it takes. */
export class dantianspeeditemtip extends basetip {
  btn_close!: Part<Button>;
  icon!: Part<c_icon>;
  text_count!: Part<Label>;
  text_time!: Part<Label>;
  btn_less!: Part<Button>;
  btn_more!: Part<Button>;
  btn_max!: Part<Button>;
  btn_use!: Part<Button>;

  override isHideOtherTip = false;
  private count = 0;
  private most = 0;

  override onLoad(): void {
    super.onLoad();
    this.closeWith(this.btn_close);
    this.btn_less.onClick(() => this.setCount(this.count - 1));
    this.btn_more.onClick(() => this.setCount(this.count + 1));
    this.btn_max.onClick(() => this.setCount(this.most));
    this.btn_use.onClick(() => {
      if (this.count) askServer(dantianmanager.instance, () => Server.DanTian.callSpeed(this.count));
      this.close();
    });
    this.icon.setItemId(setting('dantian_acc_item'));
    this.addEvt(NET_EVT.DANTIAN_SYNC, this.reckon);
    this.reckon();
  }

  private reckon(): void {
    const needed = Math.ceil(dantianmanager.instance.backpack.overTime / setting('dantian_acc_time'));
    this.most = Math.min(needed, countOf(setting('dantian_acc_item')));
    this.setCount(this.most);
  }

  private setCount(wanted: number): void {
    this.count = Math.max(0, Math.min(wanted, this.most));
    this.icon.setCount(this.count);
    this.text_count.text = `${this.count}/${this.most}`;
    this.text_time.text = `${text(SAVED)}  ${commontool.instance.formatclock(this.count * setting('dantian_acc_time'), 3)}`;
  }
}
