import { type Label, type Node, type Part, tween } from '../../engine';
import { basetip } from '../../foundation/basetip';
import { commontool } from '../../foundation/commontool';
import { type attrchange, tipsmanager } from '../../foundation/tipsmanager';
import { uihelper } from '../../foundation/uihelper';
import { C } from '../../rules/colours';
import { labelOf } from '../icons/iconparts';

const SECONDS = 2;
const ROW = 36;
const signed = (value: number) => (value < 0 ? '' : '+') + commontool.instance.intInFull(value);

/** Floats over the screen when the team has grown stronger or weaker. News that comes meanwhile keeps it open. */
export class attrchangetip extends basetip {
  node_power!: Part<Node>;
  lablePower!: Part<Label>;
  lableAdd!: Part<Label>;
  panel_attr!: Part<Node>;
  node_attr!: Part<Node>;

  private change: attrchange | null = null;
  private isStarted = false;

  override isHideOtherTip = false;
  protected override _isCanTouchMask = false;

  override onLoad(): void {
    super.onLoad();
    this.hideTouchNode();
  }

  override start(): void {
    super.start();
    this.isStarted = true;
    this.node_power.setScale(0);
    tween(this.node_power).to(0.3, { scale: 1 }, { easing: 'backOut' }).start();
    this.showChange();
  }

  override receive(change: attrchange): void {
    this.change = change;
    if (this.isStarted) this.showChange();
  }

  private showChange(): void {
    if (!this.change) return;
    const { titleData, changeAttr } = this.change;
    const { oldValue, value, addValue } = titleData;
    this.lableAdd.text = addValue ? signed(addValue) : '';
    this.lableAdd.color = addValue < 0 ? C.short : C.gain;
    uihelper.instance.createLabelChangeAct(this.lablePower, oldValue, value, 0.5, '%s');
    this.showRows(changeAttr);
    this.unscheduleAll();
    this.scheduleOnce(() => this.hide(), SECONDS);
  }

  private showRows(rows: attrchange['changeAttr']): void {
    this.panel_attr.destroyAllChildren();
    rows.forEach(({ title, value }, i) => {
      const row = this.node_attr.clone();
      row.active = true;
      row.setPosition(0, -ROW * i);
      labelOf(row, 'text_title').text = title;
      labelOf(row, 'text_value').text = signed(value);
      labelOf(row, 'text_value').color = value < 0 ? C.short : C.gain;
      this.panel_attr.addChild(row);
      row.opacity = 0;
      row.setScale(1, 0);
      tween(row).to(0.1, { opacity: 255 }).start();
      tween(row).to(0.5, { scaleY: 1 }, { easing: 'backOut' }).start();
    });
  }

  override onDestroy(): void {
    super.onDestroy();
    tipsmanager.instance.hideAttrChangeTip();
  }
}
