import type { Button, Label, Part } from '../../../engine';
import { basetip } from '../../../foundation/basetip';
import { countOf, setting, text } from '../../../foundation/clientdb';
import { commontool } from '../../../foundation/commontool';
import { obtain } from '../../../foundation/ports';
import { Server } from '../../../net/csdefmanager';
import { askServer } from '../../../net/waiting';
import { ADVERT } from '../../../rules/adverts';
import { type advertbutton, offerOf } from '../../../widgets/advertbutton';
import type { c_icon } from '../../../widgets/icons/c_icon';
import type { countpicker } from '../../../widgets/lists/countpicker';
import { artifactmanager } from '../artifactmanager';

const clock = (seconds: number) => commontool.instance.formatclock(seconds);

/** Brings an exploration back sooner, for Rush Slips or an advert. */
export class artifactspeedtip extends basetip {
  btn_close!: Part<Button>;
  icon!: Part<c_icon>;
  text_saved!: Part<Label>;
  count!: Part<countpicker>;
  text_advert!: Part<Label>;
  ad!: Part<advertbutton>;
  btn_speed!: Part<Button>;

  override isHideOtherTip = false;

  override receive({ groupID }: { groupID: number; leftTime: number }): void {
    const [item, seconds] = [setting('petbox_time_item'), setting('petbox_time_down')];
    const timeLeft = () => artifactmanager.instance.getWing(groupID).timeLeft;
    this.closeWith(this.btn_close);
    this.icon.setItemId(item);
    this.keepDrawn(() =>
      this.count.setLimit(Math.min(countOf(item), Math.ceil(timeLeft() / seconds)), count => {
        this.icon.setPrecentCount(countOf(item), count);
        this.text_saved.text = `${text('explorationTimeSaved')}  ${clock(count * seconds)}`;
      }),
    );
    this.count.toLimit();
    this.btn_speed.onClick(() => {
      // the exploration may have come back meanwhile
      if (!timeLeft()) return this.hide();
      if (!countOf(item)) return obtain.showObtainTip(item, true);
      askServer(
        this.btn_speed,
        () => Server.ArtifactCopy.speedUp(groupID, this.count.value),
        () => this.hide(),
      );
    });
    this.text_advert.text = text('savesTime', clock(offerOf(ADVERT.LIBRARY_RUSH)?.row.parm1[0] ?? 0));
    this.ad.onClaim(claim => {
      claim(groupID);
      this.hide();
    });
  }
}
