// The handbook: every hero there is, by camp and quality, and who has come already.
import type { Tunable } from '../../../content/tables/control';
import { type Button, Label, type Part, type ProgressBar, type ScrollView } from '../../engine';
import { basetip } from '../../foundation/basetip';
import { clientdb, type RowOf, setting, type TextName, text } from '../../foundation/clientdb';
import { player } from '../../foundation/ports';
import { tipsmanager } from '../../foundation/tipsmanager';
import { uihelper } from '../../foundation/uihelper';
import { s_bustIcon } from '../../widgets/icons/s_bustIcon';
import type { c_uitablist } from '../../widgets/lists/c_uitablist';
import { petmanager } from '../petmanager';

/** Names of the camps, in the order of the tabs. */
const CAMPS: readonly (readonly [camp: number, name: TextName])[] = [
  [4, 'handbookMoon'],
  [1, 'handbookPine'],
  [2, 'handbookFlame'],
  [3, 'handbookTide'],
];

/** For the best qualities, the tunable with the level from which their heroes are listed. */
const LISTED_FROM: Readonly<Record<number, Tunable>> = { 6: 'pet_picture_open1', 7: 'pet_picture_open2' };
/**
 * Four cards of width 158 take 632, which fits the prefab's scroll box of 640.
 */
const ROW = 4;
const CARD = { width: 158, height: 226 };
const TITLE_HEIGHT = 52;

export class pethandbooktip extends basetip {
  btn_close!: Part<Button>;
  tabs!: Part<c_uitablist>;
  label_progress!: Part<Label>;
  bar!: Part<ProgressBar>;
  scroll!: Part<ScrollView>;
  /** The templates of sections and cards. */
  text_section!: Part<Label>;
  card!: Part<s_bustIcon>;

  protected override _isCanTouchMask = false;
  /** Who is listed and who has come, as the cards were last built. */
  private shown = '';

  override onLoad(): void {
    super.onLoad();
    this.closeWith(this.btn_close);
  }

  override start(): void {
    super.start();
    this.tabs.setTabTitleList(CAMPS.map(([, name]) => text(name)));
    this.tabs.setTabClickFunc(() => {
      // The string kept here does not name the camp, so two camps could give the same one.
      // Emptying it forces a rebuild and a scroll to the top.
      this.shown = '';
      this.keepDrawn(this.updateView);
    });
    // updateView is handed over only in the tab handler, so titles and handler must be set before
    // this first choice of a tab.
    this.tabs.gotoTab(0, true);
  }

  updateView(): void {
    const [camp, name] = CAMPS[this.tabs.getCurTabIdx()]!;
    const all = Object.values(clientdb.instance.getPet() ?? {}).filter(row => row.isInPetList && row.camp === camp);
    const album = petmanager.instance.getAlbumDB();
    const hasCome = (row: RowOf<'pet'>) => album.includes(row.ID);
    const listed = all.filter(isListed).sort((a, b) => a.ID - b.ID);
    const come = all.filter(hasCome).length;
    this.label_progress.text = text('noted', text('heroesOfCamp', text(name)), `${come}/${listed.length}`);
    // With nobody listed the division would give no usable number, so the bar gets 0.
    this.bar.progress = listed.length ? come / listed.length : 0;

    // Five listed heroes, with 3 and 9 in the album, give "5 3,9". The count in front keeps the
    // string from being empty, so an empty one can only mean that this tab has not been built yet.
    const shown = `${listed.length} ${all.filter(hasCome).map(row => row.ID)}`;
    if (shown === this.shown) return;
    const isNew = !this.shown;
    this.shown = shown;
    const { content } = this.scroll;
    content.destroyAllChildren();
    // Depth used so far, growing downwards; positions negate it and go half a height further to
    // reach the middle of a title or card.
    let y = 0;
    for (const quality of [...new Set(listed.map(row => row.quality))].sort((a, b) => b - a)) {
      const heroes = listed.filter(row => row.quality === quality);
      const section = content.addChild(this.text_section.node.clone());
      section.active = true;
      section.setPosition(content.width / 2, -y - TITLE_HEIGHT / 2);
      section.get(Label)!.text = text(
        'noted',
        uihelper.instance.getLevelWordByQuality(quality),
        `${all.filter(row => row.quality === quality && hasCome(row)).length}/${heroes.length}`,
      );
      y += TITLE_HEIGHT;
      heroes.forEach((row, i) => {
        const card = content.addChild(this.card.node.clone());
        card.active = true;
        // Column is the remainder of i by ROW, row the whole quotient; the last term of x centres
        // the four columns. With a content width of 640 the margin is 4, so i = 5 lands at x = 158
        // * 1.5 + 4 = 241, and 339 below y.
        card.setPosition(CARD.width * ((i % ROW) + 0.5) + (content.width - ROW * CARD.width) / 2, -y - CARD.height * (Math.floor(i / ROW) + 0.5));
        const icon = card.get(s_bustIcon)!;
        icon.setItemId(row.ID);
        icon.showLock(!hasCome(row));
        icon.enableIconClick(() => tipsmanager.instance.showGeniusHandbookInfoTip(row.ID));
      });
      // A started row counts in full: five heroes take two rows, 452.
      y += CARD.height * Math.ceil(heroes.length / ROW);
    }
    content.height = Math.max(y, this.scroll.node.height);
    // A rebuild within the same tab, as when a hero has joined the album, does not send the player
    // back to the top.
    if (isNew) this.scroll.scrollToTop();
  }
}

function isListed({ quality }: RowOf<'pet'>): boolean {
  // Qualities without an entry are listed at any level; 6 and 7 wait until the player's level
  // reaches their setting.
  const key = LISTED_FROM[quality];
  return !key || player.getLevel() >= setting(key);
}
