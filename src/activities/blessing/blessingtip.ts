/*
 * Runs the tower's pop-up: it draws the floor named by the player's stored record and sends his
 * choices, turns and climbs to the server. Replies don't come back here directly: the Flop handler
 * first updates the record, then emits an event, so the listeners here already read the new state.
 * showGame() builds the tower once, slides it when the record's level has changed, and otherwise
 * lays out the current floor's cards. A request that goes unanswered leads to a redraw from the
 * record, which undoes anything shown in advance.
 */
import type { FloorRow } from '../../../content/events/blessing';
import { instantiate, type Label, type Node, type Part, type Prefab, type Sprite, stopTweens, tween } from '../../engine';
import { clientdb, countOf, text } from '../../foundation/clientdb';
import { NET_EVT } from '../../foundation/eventdef';
import { obtain } from '../../foundation/ports';
import { tipsmanager } from '../../foundation/tipsmanager';
import { Server } from '../../net/csdefmanager';
import { askForGoods } from '../../net/reports';
import { askServer } from '../../net/waiting';
import { C } from '../../rules/colours';
import { checkPrice } from '../../widgets/obtain/paying';
import { fairtip } from '../fair/fairtip';
import { onPurse, showPurse } from '../fair/purse';
import { blessingcell1 } from './blessingcell1';
import { type CardActions, TURN } from './blessingcell2';
import { type BlessingCard, cardsOn, choicesOn, flopRecord } from './floors';

const SECONDS_A_FLOOR = 0.5;

/** A tower of cards. On each floor a jackpot is chosen and shuffled in; whoever finds it may go up. */
export class blessingtip extends fairtip<object, object, FloorRow> implements CardActions {
  node_tower!: Part<Node>;
  img_roof!: Part<Sprite>;
  text_token!: Part<Label>;
  text_cost!: Part<Label>;
  floor: Prefab | null = null;

  /** The floors' cells, by step. */
  private readonly floors = new Map<number, blessingcell1>();
  /** The step of the floor that is shown or sliding in; 0 before the first. */
  private shown = 0;
  /**
   * True from the start of a slide until the tween's callback, including the first placing, which
   * takes no time.
   */
  private isMoving = false;
  /** A card is turning, and its reward is still to show. */
  private isTurning = false;

  override onLoad(): void {
    super.onLoad();
    onPurse(this.text_token, () => obtain.showObtainTip(this.token));
    // The choice is stored by now, so the cards turn face down and shuffle.
    this.addEvt(NET_EVT.ACTIVITY_BLESSING_OPTIONAL, () => this.floors.get(this.shown)?.refreshCell());
    this.addEvt(NET_EVT.ACTIVITY_BLESSING_FLOP, this.onFlop);
  }

  protected override rules(): string {
    return this.event.words('help_desc');
  }
  protected override query(): void {
    Server.Flop.query(this.event.id);
  }
  /**
   * Counts the pop-up as busy while a card turns, the tower slides or the shown floor shuffles,
   * since laying the cards out at once would cut those animations short.
   */
  override keepsStill(): boolean {
    return this.isTurning || this.isMoving || !!this.floors.get(this.shown)?.isShuffling || super.keepsStill();
  }

  private get token(): number {
    return this.event.setting('cost_item_id');
  }
  /**
   * Undefined until a record has arrived whose level matches the step of a floor.
   */
  private get row(): FloorRow | undefined {
    return this.event.extra.find(({ step }) => step === flopRecord(this.event.id)?.level);
  }
  /**
   * A row is found only through the record's level, so the record exists wherever there is a row.
   */
  private get cards(): BlessingCard[] {
    return this.row ? cardsOn(this.row, flopRecord(this.event.id)!) : [];
  }

  /**
   * The purse is filled even without a row; the tower has to wait for one.
   */
  protected showGame(): void {
    const { row } = this;
    this.updateItemNode();
    if (!row) return;
    if (!this.floors.size) this.buildTower();
    if (row.step !== this.shown) this.toTragetFloor(row.step);
    else this.floors.get(row.step)!.setData(this.cards);
  }

  private updateItemNode(): void {
    const cost = this.row?.costNum ?? 0;
    showPurse(this.text_token, this.token);
    this.text_token.color = countOf(this.token) < cost ? C.short : C.light;
    this.text_cost.text = cost ? text('pricePerCard', cost) : '';
  }

  /**
   * The order by step decides both the height of a floor and which one is final. The roof is moved
   * on with each floor and so ends on the last: with three floors of 440, at 880 + 220 = 1100.
   */
  private buildTower(): void {
    const rows = this.event.extra.sort((a, b) => a.step - b.step);
    rows.forEach(({ step, name }, i) => {
      const node = Object.assign(this.node_tower.addChild(instantiate(this.floor!)), { name: `floor_${step}` });
      const cell = node.get(blessingcell1)!;
      node.y = i * node.height;
      cell.setDelegate(this, clientdb.instance.getConfigTextByID(name), i === rows.length - 1);
      this.floors.set(step, cell);
      Object.assign(this.img_roof.node, { active: true, y: node.y + node.height / 2 });
    });
  }

  /** The first floor that is shown is there at once; later the tower slides, up or down. */
  private toTragetFloor(step: number): void {
    // From step 1 to step 3 this gives 0.5 * 2 = 1 second.
    const seconds = this.shown ? SECONDS_A_FLOOR * Math.abs(step - this.shown) : 0;
    const y = -this.floors.get(step)!.node.y;
    // Must come before `shown` changes, or the doors of the new floor would shut instead of the
    // old one's.
    this.floors.get(this.shown)?.closeDoorAni();
    this.shown = step;
    this.isMoving = true;
    stopTweens(this.node_tower);
    if (!seconds) this.node_tower.y = y;
    // Runs even with 0 seconds, because its callback makes the redraw that fills the new floor and
    // opens its doors.
    tween(this.node_tower)
      .to(seconds, { y }, { easing: 'sineInOut' })
      .call(() => {
        // Cleared before the redraw, so that keepsStill() no longer counts the slide.
        this.isMoving = false;
        this.redraw();
      })
      .start();
  }

  // ---- what the cards ask for ----

  chooseItem(): void {
    if (!this.row) return;
    tipsmanager.instance.flyMsg(text('pickTopPrizeFirst'));
    tipsmanager.instance.showOptionalItemsTip({ canChoiceList: choicesOn(this.row) }, prize => {
      // The choice may come after the pop-up has gone, or when no floor matches the record any
      // more.
      if (!this.isValid || !this.row) return;
      // Shows the chosen prize at once in place of the first card, which is the choosing place
      // while no jackpot is set. Without isChoice, tapping it doesn't ask for the next floor.
      this.floors.get(this.shown)!.setData([{ prize }, ...this.cards.slice(1)]);
      this.ask(() => Server.Flop.choose(this.event.id, prize.objectID, prize.objectNum));
    });
  }

  /**
   * Positions count from 1. A tap during a turn is ignored, and nothing is sent unless
   * checkPrice() accepts the cost.
   */
  flop(position: number): void {
    if (!this.row || this.isTurning) return;
    if (checkPrice([{ itemId: this.token, need: this.row.costNum }])) askForGoods(this, () => Server.Flop.flop(this.event.id, position), this.answered);
  }

  nextFloor(): void {
    if (!this.isTurning) this.ask(() => Server.Flop.next(this.event.id));
  }

  private ask(request: () => void): void {
    askServer(this, request, this.answered);
  }
  /**
   * Only a missing answer needs a redraw; after an answer, the events update the floor.
   */
  private readonly answered = (isAnswered: boolean): void => void (isAnswered || this.redraw());

  /**
   * The handler has already stored the prize under this position, so `cards` holds the face to
   * turn up. The flag lasts TURN seconds, as long as the handler waits before showing the reward.
   */
  private onFlop({ index }: { index: number }): void {
    this.isTurning = true;
    this.scheduleOnce(() => (this.isTurning = false), TURN);
    this.floors.get(this.shown)?.turn(index, this.cards[index - 1]);
    this.updateItemNode();
  }
}
