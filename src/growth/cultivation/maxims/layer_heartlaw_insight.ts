/*
 * Raises the Points of a Maxim and shows what the next level costs and gives. updatePage takes the
 * Maxim, choose sets the Point and empties the chosen materials, and updateView redraws from these
 * three fields, ending with the price. The button checks the price and sends the Maxim, the Point
 * and the materials to the server; the event HEARTLAW_INSIGT only starts the celebration here and
 * does not redraw.
 */
import type { Button, Label, Node, Part, Sprite } from '../../../engine';
import { basepagecontent } from '../../../foundation/basepagecontent';
import { type costentry, type TextName, text } from '../../../foundation/clientdb';
import { NET_EVT } from '../../../foundation/eventdef';
import { qualityColour } from '../../../foundation/qualitycolour';
import { tipsmanager } from '../../../foundation/tipsmanager';
import { Server } from '../../../net/csdefmanager';
import { askForGoods } from '../../../net/reports';
import { POINTS } from '../../../rules/maxims';
import { celebrate } from '../../../widgets/celebrate';
import type { c_costitem } from '../../../widgets/icons/c_costitem';
import type { c_eftchangecell } from '../../../widgets/icons/c_eftchangecell';
import { checkPrice } from '../../../widgets/obtain/paying';
import type { cell_heartlaw_point } from './cell_heartlaw_point';
import type { heartlawdata } from './heartlawdata';
import { heartlawmanager } from './heartlawmanager';

/** "Blue Maxim" and so on, by quality. */
const MATERIALS: Readonly<Record<number, TextName>> = { 3: 'blueMaxim', 4: 'purpleMaxim', 5: 'orangeMaxim', 6: 'redMaxim', 7: 'goldMaxim' };

/**
 * The cost entry that is paid in free Maxims: as many as needed, of this quality. The price getter
 * tells it from an item by its quality key.
 */
type MaximCost = { quality: number; need: number };

/** The second page of a Maxim: one of its five Points is chosen, and raised by a level. */
export class layer_heartlaw_insight extends basepagecontent {
  img_scroll!: Part<Sprite>;
  text_name!: Part<Label>;
  node_point!: Part<cell_heartlaw_point[]>;
  text_level!: Part<Label>;
  text_next!: Part<Label>;
  change!: Part<c_eftchangecell>;
  node_cost!: Part<Node>;
  cost!: Part<c_costitem[]>;
  btn_insight!: Part<Button>;
  text_max!: Part<Label>;

  private maxim: heartlawdata | undefined;
  /**
   * Counts from 1, while node_point counts from 0; hence the point - 1 in the code below.
   */
  private point = 1;
  /** The free Maxims that the player gives for a breakthrough. */
  private materials: heartlawdata[] = [];

  override onLoad(): void {
    super.onLoad();
    for (const point of POINTS)
      this.node_point[point - 1].setPointIdx(point, () => {
        // This only changes the fields, so the redraw has to follow it.
        this.choose(point);
        this.updateView();
      });
    this.btn_insight.onClick(this.ponder, this);
    this.addEvt(NET_EVT.HEARTLAW_INSIGT, this.onRaised);
  }

  /** Called with another Maxim, it begins with the first Point that can be raised. */
  override updatePage(maxim: heartlawdata): void {
    // When the same Maxim comes again, the chosen Point and the materials stay. For another one
    // with all Points at their cap, Point 1 is chosen.
    const isOther = maxim !== this.maxim;
    this.maxim = maxim;
    if (isOther) this.choose(POINTS.find(point => !maxim.isAtCap(point)) ?? 1);
    this.img_scroll.path = `ui/xinfa/${maxim.base.icon}`;
    this.text_name.text = maxim.base.name;
    this.text_name.color = qualityColour(maxim.quality);
    this.updateView();
  }

  private choose(point: number): void {
    this.point = point;
    this.materials = [];
  }

  private updateView(): void {
    const { maxim, point: chosen } = this;
    if (!maxim) return;
    for (const point of POINTS) {
      const cell = this.node_point[point - 1];
      cell.setData({ cur: maxim.getPointLevel(point), max: maxim.getMaxLvByPointIdx(point), startLv: maxim.getStartLvByPointIdx(point) });
      cell.setSelect(chosen);
      cell.point.active = maxim.getPointIsRed(point);
    }

    const level = maxim.getPointLevel(chosen);
    const isAtCap = maxim.isAtCap(chosen);
    // Compares the bonus at the present level with that one level higher; only the first entry is
    // shown.
    const [change] = this.getAttrList(maxim.getInsightAttrByPointIdx(chosen), maxim.getInsightAttrByPointIdx(chosen, level + 1));
    this.text_level.text = text('maximLevelOf', level);
    this.text_next.text = String(level + 1);
    this.text_next.node.active = !isAtCap;
    this.change.setData(change);
    this.change.setMax(isAtCap);
    this.node_cost.active = !isAtCap;
    this.text_max.node.active = isAtCap;
    // A cap can lie below the highest level: at level 10 of 20, say, the text asks for the other
    // Points to be raised, and at 20 it says that the end is reached.
    this.text_max.text = text(level < maxim.base.maxLv ? 'raiseOtherMaximPoints' : 'maximPointAtHighestLevel');
    this.showCosts();
  }

  private onRaised(): void {
    if (!this.maxim || !this.node.active) return;
    const words = text('maximLevelOf', this.maxim.getPointLevel(this.point));
    celebrate(this.node_point[this.point - 1].img_point.node, { quality: this.maxim.quality, words });
  }

  // ---- the price ----

  private get price(): { items: costentry[]; maxims: MaximCost | undefined } {
    // Splits the cost by key: entries with itemId are items, and the first with quality is the one
    // paid in Maxims. Without a Maxim there are neither.
    const costs = this.maxim?.getCost(this.point) ?? [];
    return { items: costs.filter(cost => 'itemId' in cost), maxims: costs.find(cost => 'quality' in cost) as MaximCost | undefined };
  }

  private showCosts(): void {
    const { items, maxims } = this.price;
    // A step without a breakthrough must send no materials, so earlier choices are dropped.
    if (!maxims) this.materials = [];
    this.btn_insight.text = text(maxims ? 'maximBreakthrough' : 'ponderMaxims');
    this.cost.forEach((cell, i) => {
      // Items take the first cells and the Maxims the next one: with two items and Maxims, cells 0
      // and 1 show items and cell 2 the Maxims.
      cell.node.active = i < items.length + Number(!!maxims);
      if (items[i]) {
        cell.setData(items[i]);
        // The cell may have shown the Maxims before; its old callback would still open their
        // choice.
        cell.setCallBack(null);
      } else if (maxims && cell.node.active) this.showMaterials(cell, maxims);
    });
  }

  /** What was chosen stays so, as far as it is still free. */
  private showMaterials(cell: c_costitem, { quality, need }: MaximCost): void {
    const canSelList = heartlawmanager.instance.getQualityMaterialList(quality, this.maxim!.svrID);
    // Filtering comes before cutting, so that a Maxim no longer free takes no place: of A, B and C
    // with B gone and a need of 2, A and C stay.
    this.materials = this.materials.filter(maxim => canSelList.includes(maxim)).slice(0, need);
    const [first] = this.materials;
    if (first) cell.setData({ itemId: first.baseID, have: this.materials.length, need });
    else cell.showAdd({ itemId: 0, showName: MATERIALS[quality] ? text(MATERIALS[quality]) : '', need });
    const callFunc = (chosen: heartlawdata[]) => {
      this.materials = chosen;
      this.showCosts();
    };
    cell.setCallBack(() => tipsmanager.instance.showHeartLawPreviewTip({ canSelList, need, selList: this.materials, callFunc }));
  }

  private ponder(): void {
    const { maxim, point, materials } = this;
    const { items, maxims } = this.price;
    if (!maxim || !checkPrice(items)) return;
    // Without a breakthrough the need is 0 and an empty list passes; with a need of 2, one chosen
    // Maxim is refused.
    if (materials.length < (maxims?.need ?? 0)) tipsmanager.instance.refuse(text('chooseMoreMaxims'));
    else
      askForGoods(this.btn_insight, () =>
        Server.HeartLaw.insight(
          maxim.svrID,
          point,
          materials.map(({ svrID }) => String(svrID)),
        ),
      );
  }
}
