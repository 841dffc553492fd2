/*
 * Shows the results of a draw of many as cards that pop up one by one. setData() fills and places
 * the hidden cards and starts the opening light; when that ends or is touched, present() starts a
 * chain in which each card calls for the next. After the last one, end() dims the common cards and
 * brings the buttons.
 */
import { type Label, type Node, type Part, tween } from '../../engine';
import { audiomanager } from '../../foundation/audiomanager';
import { text } from '../../foundation/clientdb';
import { tipsmanager } from '../../foundation/tipsmanager';
import { tellAbout } from '../../widgets/icons/iconparts';
import { s_bustIcon } from '../../widgets/icons/s_bustIcon';
import { type DrawEntry, drawresult, recordOfDraw } from './drawresult';
import { s_tenpetshow } from './s_tenpetshow';

/**
 * From this quality on, a hero is introduced, a card has the other sound, and its light may stay
 * on.
 */
const RARE = 5;
const INTRO = 1.5;

/** Up to twelve results, one card after the other; whoever is rare is introduced first. */
export class s_drawten extends drawresult {
  node_title!: Part<Node>;
  title!: Part<Label>;
  /** Holds icon_1 to icon_12. */
  panel_icon!: Part<Node>;

  protected readonly isTen = true;
  private results: readonly DrawEntry[] = [];
  /**
   * Index of the next result to show; the chain moves it on by one a step.
   */
  private next = 0;
  private isFinished = false;

  setData(results: readonly DrawEntry[], kind?: number, camp?: number, activity?: unknown): void {
    this.results = results;
    this.open(kind, camp, activity);
    // Needs results to be set, since cards() cuts the children to their number.
    this.arrange();
    this.title.text = text(results.some(({ petID }) => petID) ? 'welcome' : 'drawnThings');
    this.node_title.active = false;
    this.shine(INTRO);
  }

  private cards = (): Node[] => this.panel_icon.children.slice(0, this.results.length);

  /** Lays the cards out, four a row, with the last row centred. Their pictures load while the light gathers. */
  private arrange(): void {
    for (const card of this.panel_icon.children) card.active = false;
    for (const [i, card] of this.cards().entries()) {
      const row = Math.floor(i / 4);
      const inRow = Math.min(4, this.results.length - 4 * row);
      // Ten results make rows of 4, 4 and 2. A full row stands at x -258, -86, 86 and 258; the
      // tenth result has i % 4 = 1 and inRow = 2, so x is 86 and y is -504.
      card.setPosition(172 * ((i % 4) - (inRow - 1) / 2), -252 * row);
      card.get(s_bustIcon)!.setItem(recordOfDraw(this.results[i]!), this.results[i]);
    }
  }

  protected present(): void {
    this.node_eft.active = false;
    this.node_title.active = true;
    this.showNextPetIcon();
  }

  private showNextPetIcon(): void {
    // Must be read before the next line moves the index on, or card and entry would no longer
    // belong together.
    const card = this.cards()[this.next];
    const entry = this.results[this.next++];
    // Ends the chain when either results or cards run out.
    if (!card || !entry) {
      this.end();
      return;
    }
    const record = recordOfDraw(entry);
    const quality = record?.getBase().quality ?? 1;
    const icon = card.get(s_bustIcon)!;
    card.active = true;
    card.setScale(0);
    icon.showLightEft(true);
    icon.enableIconClick(() => this.tell(icon));
    // Pops the card up and goes on to the next after half a second: 0.3 to grow and 0.2 to wait.
    const appear = () => {
      audiomanager.instance.playEffect(`audio/ui/10lian${quality >= RARE ? 's' : 'r'}`);
      tween(card)
        .to(0.3, { scale: 1 }, { easing: 'backOut' })
        .delay(0.2)
        .call(() => this.showNextPetIcon())
        .start();
    };
    if (entry.petID && quality >= RARE)
      tipsmanager.instance.showTip('prefab/summon/s_tenpetshow', record, node => {
        const introduction = node.get(s_tenpetshow)!;
        // The card waits for the introduction: appear is what carries the chain on, so if this
        // callback didn't run, the buttons would never come.
        introduction.setHideCallFunc(appear);
        introduction.passBy();
      });
    else appear();
  }

  private end(): void {
    for (const card of this.cards()) {
      const icon = card.get(s_bustIcon)!;
      const record = icon.getData();
      // Each card was lit when it appeared. Now fragments, whatever their quality, and things
      // below RARE lose the light.
      if (record?._isFragment || (record?.getBase().quality ?? 0) < RARE) icon.showLightEft(false);
    }
    this.isFinished = true;
    this.finish();
  }

  /**
   * Taps do nothing until the last card is there, so that no details open over the running chain.
   */
  private tell(icon: s_bustIcon): void {
    const record = icon.getData();
    if (this.isFinished && record) tellAbout(record, icon.node);
  }
}
