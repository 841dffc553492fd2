import { offerNews } from '../../activities/offers/announce';
import { type Button, type Node, type Part, tween } from '../../engine';
import { audiomanager } from '../../foundation/audiomanager';
import type { iconrecord } from '../../foundation/basedata';
import { basetip } from '../../foundation/basetip';
import { clientdb, text } from '../../foundation/clientdb';
import { guide } from '../../foundation/ports';
import { type spinebase, spinemanager } from '../../foundation/spinemanager';
import { petmanager } from '../../heroes/petmanager';
import { askForGoods } from '../../net/reports';
import type { drawbutton } from './drawbutton';
import { DRAW, type DrawContext, drawKind } from './drawkinds';

/** Seconds that the next results may take to replace these, once the server has answered. */
const HANDOVER = 2;

/** One result of a draw; petID is set when it is a whole hero. */
export interface DrawEntry {
  objectID: number;
  objectCount: number;
  petID?: number;
}

/** The record that a result shows: the hero who was won, or else the object. */
export const recordOfDraw = ({ objectID, petID }: DrawEntry): iconrecord | null =>
  (petID && petmanager.instance.getPetByID(petID)) || clientdb.instance.getDataByID(objectID);

/** Base of the draws' result screens: the back button, and the button that draws again with its price. */
export abstract class drawresult extends basetip {
  btn_close!: Part<Button>;
  btn_again!: Part<drawbutton>;
  panel_click!: Part<Button>;
  node_eft!: Part<Node>;

  protected kind: number = DRAW.JUNIOR;
  private of: DrawContext = { camp: 1, activity: {} };
  private delegate: object | null = null;
  private isBegun = false;
  protected abstract readonly isTen: boolean;

  protected override _isAnim = false;
  protected override _isCanTouchMask = false;

  override onLoad(): void {
    super.onLoad();
    guide.pause(this.node);
    this.btn_close.node.active = this.btn_again.node.active = false;
    this.btn_close.onClick(() => {
      this.close();
      offerNews.openTimed();
    });
    this.panel_click.onClick(() => this.begin());
  }

  /** Sets the screen that draws again. */
  setDelegate(opener: object): void {
    this.delegate = opener;
  }

  protected open(kind: number = DRAW.JUNIOR, camp = 1, activity: unknown = {}): void {
    this.kind = kind;
    this.of = { camp, activity };
    audiomanager.instance.playEffect('audio/ui/lunpanchoujiang');
  }

  /** Plays the opening light; the results follow after this many seconds, or at the first touch. */
  protected shine(seconds: number): void {
    this.light('ui_summon', light => {
      light.setScale(0);
      tween(light as Node)
        .to(0.4, { scale: 1.6 }, { easing: 'sineOut' })
        .start();
      this.scheduleOnce(() => this.begin(), seconds);
    });
  }
  protected light(code: string, ready: (light: spinebase) => void): void {
    spinemanager.instance.createSpine(code, light => {
      if (!light) return;
      if (!this.isValid) {
        light.destroy();
        return;
      }
      this.node_eft.destroyAllChildren();
      this.node_eft.addChild(light);
      light.setAnimation(0, 'wait', true);
      ready(light);
    });
  }

  private begin(): void {
    if (this.isBegun) return;
    this.isBegun = true;
    this.panel_click.node.active = false;
    this.present();
  }
  protected abstract present(): void;

  /** Shows the buttons once all results are there: the player may go, or draw again. */
  protected finish(): void {
    this.btn_close.node.active = this.btn_again.node.active = true;
    this.btn_again.setDraw(text('recruitAgain', this.isTen ? 10 : 1), () => this.drawAgain());
    this.keepDrawn(this.showCost);
    guide.resume(this.node);
  }
  private showCost(): void {
    const draw = drawKind(this.kind);
    if (draw) this.btn_again.showPrice(draw.price(this.isTen, this.of));
  }

  private drawAgain(): void {
    const { again, args } = drawKind(this.kind)!;
    this.setReady(false);
    const opener = this.delegate as Record<string, ((...values: unknown[]) => void) | undefined> | null;
    askForGoods(
      this,
      () => opener?.[again]?.(...(args?.(this.isTen, this.of) ?? [Number(this.isTen)])),
      isAnswered => this.scheduleOnce(() => this.setReady(true), isAnswered ? HANDOVER : 0),
    );
  }
  private setReady(isReady: boolean): void {
    this.btn_close.interactable = isReady;
    this.btn_again.setReady(isReady);
  }
}
