/*
 * Shows the one result of a draw, either a hero or a card. setData() looks up the record and
 * starts the opening light, and present() follows after it or at a touch. A hero gets his entrance
 * first and end() a second later; a thing goes to end() at once. There the message or the card
 * appears, and finish() brings the buttons.
 */
import { type Button, type Node, type Part, tween } from '../../engine';
import { audiomanager } from '../../foundation/audiomanager';
import type { iconrecord } from '../../foundation/basedata';
import { uihelper } from '../../foundation/uihelper';
import { petdata } from '../../heroes/petdata';
import type { s_bustIcon } from '../../widgets/icons/s_bustIcon';
import { type DrawEntry, drawresult, recordOfDraw } from './drawresult';
import type { heroentrance } from './heroentrance';
import type { heromessage } from './heromessage';

/** Seconds of the three phases: the first light, the light of the hero's quality alone, and the time to look at him. */
const INTRO = 2;
/**
 * The hero grows for 0.3 seconds after this, so he stands at 0.55, well before ENTRANCE is over.
 */
const LIGHT = 0.25;
const ENTRANCE = 1;

/** The one result of a draw: a hero steps into the light, a thing lies on its card. */
export class s_petshow extends drawresult {
  ts_framgment!: Part<s_bustIcon>;
  entrance!: Part<heroentrance>;
  node_msg!: Part<heromessage>;
  btn_say!: Part<Button>;

  protected readonly isTen = false;
  private record: iconrecord | null = null;
  private isHero = false;

  override onLoad(): void {
    super.onLoad();
    // Hidden here, so that nothing of the result is seen while the opening light plays.
    for (const part of [this.ts_framgment, this.entrance, this.node_msg, this.btn_say]) part.node.active = false;
    this.btn_say.onClick(() => this.say());
  }
  override onDestroy(): void {
    // Stops a voice that say() may have started on this node, before the screen goes.
    uihelper.instance.stopPetSay(this.node);
    super.onDestroy();
  }

  setData(entry: DrawEntry, kind?: number, camp?: number, activity?: unknown): void {
    this.record = recordOfDraw(entry);
    this.isHero = !!entry.petID;
    this.ts_framgment.setItem(this.record, entry);
    this.ts_framgment.showLightEft(true);
    this.open(kind, camp, activity);
    this.shine(INTRO);
  }

  protected present(): void {
    tween(this.node_eft).to(0.3, { opacity: 0 }).start();
    // A petID alone isn't enough: recordOfDraw() falls back to the object when the hero isn't
    // found. The instanceof check also gives enter() the type it needs.
    if (this.isHero && this.record instanceof petdata) {
      this.entrance.enter(this.record, LIGHT);
      this.scheduleOnce(() => this.end(), ENTRANCE);
    } else this.end();
  }

  private end(): void {
    audiomanager.instance.playEffect('audio/ui/zhaomuchonggongyinxiao');
    if (this.isHero && this.record instanceof petdata) {
      this.node_msg.show(this.record);
      this.say();
    } else this.lay(this.ts_framgment.node);
    // Depends on the voice alone, not on isHero, so a thing whose record has one gets the button
    // too, though it doesn't speak by itself.
    this.btn_say.node.active = this.hasVoice();
    this.finish();
  }

  /**
   * The layout's scale is read before it is changed, as it is the target: 1.5 starts at 0.45 and
   * grows back to 1.5.
   */
  private lay(card: Node): void {
    card.active = true;
    const { scale } = card;
    card.setScale(0.3 * scale);
    tween(card).to(0.3, { scale }, { easing: 'backOut' }).start();
  }

  /**
   * False without a record, as well as for a missing or empty dubbing.
   */
  private hasVoice = (): boolean => !!this.record?.getBase().dubbing?.length;
  private say(): void {
    if (this.record && this.hasVoice()) uihelper.instance.playPetSay(this.node, this.record);
  }
}
