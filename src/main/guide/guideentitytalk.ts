// A step in which somebody speaks, a page at a time.
import { Button, type Label, type Node, type Part, type RichText, type Skeleton, type Sprite, tween } from '../../engine';
import { audiomanager } from '../../foundation/audiomanager';
import { type RowOf, text } from '../../foundation/clientdb';
import { speak } from '../../widgets/speech';
import { guideentity } from './guideentity';
import { guidemanager } from './guidemanager';

/**
 * The mirror sign multiplies only the horizontal scale, so station 2 calls setScale(-0.8, 0.8) and
 * the figure is flipped without standing on its head.
 */
const SIZE = 0.8;
/** Where the speaker stands, by the row's column station: in the middle, left, or right and mirrored. */
const STATIONS: Readonly<Record<number, { x: number; name: number; mirror: 1 | -1 }>> = {
  0: { x: 0, name: -220, mirror: 1 },
  1: { x: -220, name: -240, mirror: 1 },
  2: { x: 220, name: 240, mirror: -1 },
};

export class guideentitytalk extends guideentity {
  node_pet!: Part<Node>;
  spine_role!: Part<Skeleton>;
  img_titleFrame!: Part<Sprite>;
  text_name!: Part<Label>;
  rich_content!: Part<RichText>;
  img_arror!: Part<Sprite>;

  private _idx = 0;
  /**
   * Pages, stations and voices are parallel lists read by the same page index. This one alone
   * decides how many pages there are.
   */
  private _contentList: string[] = [];
  private _stationList: readonly number[] = [];
  private _audioList: string[] = [];
  private isTyping = false;

  override onLoad(): void {
    super.onLoad();
    this.get(Button)!.onClick(() => this.go());
    // Both moves are relative, so the arrow is back at its starting height after every two seconds
    // and doesn't drift.
    tween(this.img_arror.node).by(1, { y: 5 }).by(1, { y: -5 }).repeatForever().start();
    this.img_arror.node.active = false;
  }

  /**
   * The text 'a;b' gives two pages. An empty text still gives one page, an empty one, because
   * split never returns an empty list here.
   */
  setData({ dialogContent, station, audio }: RowOf<'guide'>): void {
    this._contentList = dialogContent.split(';');
    this._stationList = station;
    this._audioList = audio.split(';');
    this.showPage(0);
  }

  private showPage(page: number): void {
    this._idx = page;
    this.text_name.text = text('guideName');
    // A page without a station looks up -1, which isn't in the table, so the speaker stays where
    // the page before left him.
    const place = STATIONS[this._stationList[page] ?? -1];
    if (place) {
      this.node_pet.x = place.x;
      this.node_pet.setScale(place.mirror * SIZE, SIZE);
      this.img_titleFrame.node.x = place.name;
    }
    this.spine_role.play('talk', true);
    this.img_arror.node.active = false;
    // Set before speak, whose callback clears it through pageDone.
    this.isTyping = true;
    this.rich_content.text = this._contentList[page] ?? '';
    speak(this.rich_content, () => this.pageDone());
    // Stops the last page's voice even when this page has none of its own.
    audiomanager.instance.stopPetSay();
    const voice = this._audioList[page];
    if (voice) audiomanager.instance.playPetSay(`audio/ui/${voice}`);
  }

  private pageDone(): void {
    this.isTyping = false;
    this.img_arror.node.active = true;
    this.spine_role.play('wait', true);
  }

  /** Shows the whole page, then the next one; after the last the step is done. */
  private go(): void {
    // With two pages, a tap on page 0 after typing finds 0 + 1 < 2 and shows page 1; there 1 + 1 <
    // 2 fails, and the tap ends the step.
    if (this.isTyping) this.rich_content.showAll();
    else if (this._idx + 1 < this._contentList.length) this.showPage(this._idx + 1);
    else guidemanager.instance.nextStep();
  }
}
