/*
 * Lists the heroes that may be dismissed, lets the player pick them singly or by quality, and
 * sends their ids to the server. Both ways of picking end in choose, which changes the set of
 * chosen heroes and redraws; updateView then fetches the list again and works out the gift from
 * that set. Once the request has gone through askForGoods, startOver empties the choice and the
 * ticks.
 */
import type { Button, Label, Node, Part } from '../../../engine';
import { intToString } from '../../../foundation/amounts';
import { audiomanager } from '../../../foundation/audiomanager';
import { baseview } from '../../../foundation/baseview';
import { countOf, text } from '../../../foundation/clientdb';
import { NET_EVT } from '../../../foundation/eventdef';
import { scenemanager } from '../../../foundation/scenemanager';
import { tipsmanager, YES } from '../../../foundation/tipsmanager';
import { thingcell } from '../../../growth/pieces/thingcell';
import { Server } from '../../../net/csdefmanager';
import { askForGoods } from '../../../net/reports';
import { constants } from '../../../rules/constants';
import { sumBy } from '../../../rules/maths';
import { SHOP } from '../../../rules/shops';
import { SYS_VIEW_ENUM } from '../../../rules/systems';
import { partingGift } from '../../../rules/training';
import type { c_icon } from '../../../widgets/icons/c_icon';
import type { hvlistview } from '../../../widgets/lists/hvlistview';
import type { petdata } from '../../petdata';
import { petmanager } from '../../petmanager';

const FAVOURS = constants.ITEM_SPIRIT;
/** The qualities that have a tick of their own, with their names. */
const TICKS = [
  { quality: 3, name: 'qualityGroup3' },
  { quality: 4, name: 'qualityGroup4' },
  { quality: 5, name: 'qualityGroup5' },
] as const;
/**
 * Dismissing asks for confirmation as soon as one chosen hero has this quality or more: qualities
 * 3 and 4 go straight through, 3 and 5 bring the question.
 */
const ASKS_FROM = 5;

const DISMISS = 1;

/** Sends heroes away for Favours. */
export class petremove extends baseview {
  lv_item!: Part<hvlistview>;
  node_nobody!: Part<Node>;
  btn_gou!: Part<Button[]>;
  ts_icon!: Part<c_icon>;
  text_getNum!: Part<Label>;
  costItem!: Part<Label>;
  btn_shop!: Part<Button>;
  btn_comp!: Part<Button>;

  private heroes: petdata[] = [];
  /**
   * Holds the hero objects themselves, so membership goes by identity and not by id.
   */
  private readonly chosen = new Set<petdata>();
  private readonly ticked = new Set<number>();

  override onLoad(): void {
    super.onLoad();
    // The buttons are matched to TICKS by position, here and in updateView, so the layout needs
    // one button for each entry.
    for (const [i, { quality }] of TICKS.entries()) this.btn_gou[i].onClick(() => this.tick(quality));
    this.btn_shop.onClick(() => scenemanager.instance.changeViewBySysID(SYS_VIEW_ENUM.SHOP2, { shopType: SHOP.FAVOURS }));
    this.btn_comp.onClick(() => this.dismiss());
    this.addEvt(NET_EVT.PET_DECOMPOSE, () => tipsmanager.instance.flyMsg(text('farewellsSaid')));
  }
  override start(): void {
    super.start();
    this.keepDrawn(this.updateView);
  }

  private startOver(): void {
    this.chosen.clear();
    this.ticked.clear();
    this.redraw();
  }
  private ofQuality = (quality: number): petdata[] => this.heroes.filter(hero => hero.getQuality() === quality);

  /**
   * The order matters: the list is renewed first, then the choice is cut down to it, and only then
   * is the gift summed, so that heroes who have gone add nothing.
   */
  updateView(): void {
    const { chosen } = this;
    this.heroes = petmanager.instance.getDecomposeAvaliablePetList();
    // A Set may lose its current member while it is being looped over, so no copy is needed.
    for (const hero of chosen) if (!this.heroes.includes(hero)) chosen.delete(hero);
    const gift = sumBy([...chosen], hero => partingGift(hero.getBase().starSpirit, hero.getQuality()));
    this.text_getNum.text = text('labelled', this.ts_icon.setItemId(FAVOURS)?.getBase().name, gift);
    this.costItem.text = intToString(countOf(FAVOURS));
    TICKS.forEach(({ quality, name }, i) => {
      this.btn_gou[i].text = `${text(name)} x${this.ofQuality(quality).length}`;
      this.btn_gou[i].node.child('mark')!.active = this.ticked.has(quality);
    });
    this.node_nobody.active = !this.heroes.length;
    // A touch on a cell turns that one hero's choice round, judged by the set as it is at the
    // touch.
    this.lv_item.show(this.heroes, thingcell, (cell, hero) =>
      cell.show(hero, { hasLevel: true, isChosen: chosen.has(hero) }, () => this.choose([hero], !chosen.has(hero))),
    );
  }

  private tick(quality: number): void {
    // Set.delete answers whether the quality was ticked, so this one line unticks it or else ticks
    // it.
    if (!this.ticked.delete(quality)) this.ticked.add(quality);
    this.choose(this.ofQuality(quality), this.ticked.has(quality));
  }
  private choose(heroes: readonly petdata[], isChosen: boolean): void {
    for (const hero of heroes) {
      if (isChosen) this.chosen.add(hero);
      else this.chosen.delete(hero);
    }
    this.redraw();
  }

  private dismiss(): void {
    // The ids are fixed here, before any question is shown, so a redraw while the question is open
    // does not change what is sent.
    const chosen = [...this.chosen];
    // Without the comparison function the numbers would be sorted as text, with 10 before 9.
    const ids = chosen.map(hero => hero.getID()).sort((a, b) => a - b);
    const send = () =>
      askForGoods(
        this.btn_comp,
        () => Server.Pet.decompose(DISMISS, ids.map(String)),
        () => this.startOver(),
      );
    if (!chosen.length) tipsmanager.instance.refuse(text('chooseWhomToDismiss'));
    else if (chosen.every(hero => hero.getQuality() < ASKS_FROM)) send();
    else {
      audiomanager.instance.playUIWarningEffect();
      // Only YES sends; with another answer the choice stays as it was.
      tipsmanager.instance.showConfirm(
        answer => answer === YES && send(),
        text('reminder'),
        text('askDismissRareHeroes'),
        text('reminderCancel'),
        text('goAhead'),
      );
    }
  }
}
