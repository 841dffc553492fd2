import type { Button, Label, Part } from '../../engine';
import { basetip } from '../../foundation/basetip';
import { countOf, setting, text } from '../../foundation/clientdb';
import { commontool } from '../../foundation/commontool';
import { NET_EVT } from '../../foundation/eventdef';
import { server } from '../../foundation/ports';
import { Server } from '../../net/csdefmanager';
import type { c_icon } from '../../widgets/icons/c_icon';
import { petboxmanager } from '../petboxmanager';

/** Things that shorten the advance of the Card Box: as many as are of use, unless the player takes fewer. */
export class recruitupgradespeedtip extends basetip {
  btn_close!: Part<Button>;
  icon!: Part<c_icon>;
  text_count!: Part<Label>;
  text_time!: Part<Label>;
  btn_minus!: Part<Button>;
  btn_plus!: Part<Button>;
  btn_max!: Part<Button>;
  btn_ok!: Part<Button>;

  private readonly item = setting('petbox_time_item');
  private readonly seconds = setting('petbox_time_down');
  private most = 0;
  private count = 1;

  override isHideOtherTip = false;

  override onLoad(): void {
    super.onLoad();
    this.closeWith(this.btn_close);
    this.addEvt(NET_EVT.PETBOX_ADVANCEEND, this.hide);
    const left = petboxmanager.instance.getUpgradeEndTime() - server.getNowServerTime();
    this.most = Math.max(0, Math.min(countOf(this.item), Math.ceil(left / this.seconds)));
    this.icon.setItemId(this.item);
    this.choose(this.most);
    const step = (button: Button, next: () => number) => button.onClick(() => this.choose(next()));
    step(this.btn_minus, () => this.count - 1);
    step(this.btn_plus, () => this.count + 1);
    step(this.btn_max, () => this.most);
    this.btn_ok.onClick(() => {
      if (this.count > 0) Server.PetBox.advanceSpeed(this.count);
      this.hide();
    });
  }

  private choose(count: number): void {
    this.count = Math.max(0, Math.min(this.most, count));
    this.text_count.text = `${this.count}/${this.most}`;
    this.text_time.text = `${text(402041)}  ${commontool.instance.formatclock(this.count * this.seconds)}`;
    this.icon.setCount(this.count);
  }
}
