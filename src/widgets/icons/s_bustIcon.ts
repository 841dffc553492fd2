/*
 * Fills one card from a record: setItem picks the pictures, texts and lights by kind, quality and
 * camp, then starsOf and showStars turn the same record into a row of stars. The record is kept,
 * and taps, showLevel and showLightEft read it later, so setItem or setItemId has to come first.
 * Level, lock and glow are not touched by setItem; on a card that is used again, the caller has to
 * set them anew.
 */
import type { Button, Label, Node, Part, Sprite } from '../../engine';
import { intOnTile } from '../../foundation/amounts';
import { basecomponent } from '../../foundation/basecomponent';
import type { iconrecord } from '../../foundation/basedata';
import { clientdb, text } from '../../foundation/clientdb';
import { commondefine as D } from '../../foundation/commondefine';
import { kindOf } from '../../foundation/objectrecords';
import type { dropentry } from '../../foundation/tipsmanager';
import { uihelper } from '../../foundation/uihelper';
import { QUALITIES } from '../../rules/colours';
import { SHINES_FROM, showLight } from './iconlights';
import { tellAbout } from './iconparts';

const MOON = 4;
const HOLY_STARS = 5;
/** The width of a star's picture. */
const STAR = 30;
const UPGRADE = D.PET_UP_QUALITY_AWAKE;

/** A tall card with a hero's bust, or a thing. Heroes whom the player doesn't have yet are gray and locked. */
export class s_bustIcon extends basecomponent {
  img_light!: Part<Sprite>;
  panel_touch!: Part<Button>;
  img_bg!: Part<Sprite>;
  img_icon!: Part<Sprite>;
  img_thing!: Part<Sprite>;
  img_camp!: Part<Sprite>;
  img_fragement!: Part<Sprite>;
  img_lock!: Part<Sprite>;
  text_name!: Part<Label>;
  text_num!: Part<Label>;
  text_level!: Part<Label>;
  /** Holds the light behind the camp's seal. */
  node_moon!: Part<Node>;
  img_starBg!: Part<Sprite>;
  img_stars!: Part<Sprite>;
  node_eft!: Part<Node>;

  /**
   * Null until the first setItem that gets a record; a tap callback can therefore receive null.
   */
  private record: iconrecord | null = null;
  private touched?: (record: iconrecord | null) => void;

  override onLoad(): void {
    super.onLoad();
    // Registered once; it reads the callback and the record at the moment of the tap, so later
    // changes to either need no new handler.
    this.panel_touch.onClick(() => {
      if (this.touched) this.touched(this.record);
      else if (this.record) tellAbout(this.record, this.node);
    });
  }

  setItemId(objectID: number): iconrecord | null {
    const record = clientdb.instance.getDataByID(objectID);
    this.setItem(record);
    return record;
  }

  /**
   * A null record changes nothing: the card keeps showing, and getData keeps returning, the one
   * before.
   */
  setItem(record: iconrecord | null, entry?: dropentry): void {
    if (!record) return;
    this.record = record;
    const row = record.getBase();
    const isHero = kindOf(row.ID ?? row.id) === D.T_PET;
    // Falls through on 0 and empty strings too, not only on missing codes.
    const code = row.code1 || row.code || row.icon;
    const quality = record.getQuality?.() || row.quality;
    // Quality 0 takes the background of quality 1, common5_1701; quality 4 takes common5_1704.
    this.img_bg.path = `ui/common5/common5_170${Math.max(1, quality)}`;
    // Both pictures are switched every time, so a card that changes from hero to thing doesn't
    // keep the old one.
    this.img_icon.node.active = isHero;
    this.img_thing.node.active = !isHero;
    if (isHero) this.img_icon.path = `icon/banshenxiang/${code}_bs`;
    else this.img_thing.path = uihelper.instance.getIconResByCode(code);
    this.img_camp.node.active = isHero;
    this.img_camp.path = uihelper.instance.getCampIconFgRes(row.camp);
    this.img_fragement.node.active = !!record._isFragment;
    this.img_fragement.path = uihelper.instance.getBigFragmentResByQuality(quality);
    this.text_name.text = row.name;
    // A count of 1, or no entry, clears the text, which also removes the number of an earlier
    // item.
    this.text_num.text = entry && entry.objectCount > 1 ? `x${intOnTile(entry.objectCount)}` : '';
    // At exactly SHINES_FROM the frame has the skin leve1 and no motes; above it, leve2 with
    // motes.
    showLight(this.node_eft, 'frame', 'ui_frame3', quality >= SHINES_FROM, light => light.setSkin(quality > SHINES_FROM ? 'leve2' : 'leve1'));
    showLight(this.node_eft, 'motes', 'ui_motes', quality > SHINES_FROM);
    showLight(this.node_moon, 'godlight', 'ui_godlight', isHero && row.camp === MOON);
    // where motes drift over the whole card, nobody sees those around the seal
    showLight(this.node_moon, 'motes', 'ui_motes', isHero && row.camp === MOON && quality <= SHINES_FROM, motes => motes.setScale(0.5));
    this.showStars();
  }

  /**
   * Full multiples of UPGRADE are dropped, and with nothing left over both the stars and their
   * plate are hidden.
   */
  private showStars(): void {
    const { count, tier } = starsOf(this.record!);
    const shown = count % UPGRADE;
    this.img_starBg.node.active = shown > 0;
    this.img_stars.node.active = shown > 0;
    // The tiled picture repeats once per 30 units: 3 stars make a width of 90, which the prefab's
    // scale of 2/3 shows as 60.
    this.img_stars.node.width = STAR * shown;
    this.img_stars.path = uihelper.instance.getPetIconStarRes(tier);
  }

  /** Shows or hides the light behind the card, in the colour of its quality. */
  showLightEft(isOn: boolean): void {
    // Without a record this is undefined, and the colour falls back to that of quality 1.
    const quality = this.record?.getQuality?.() || this.record?.getBase().quality;
    this.img_light.node.active = isOn;
    this.img_light.color = (QUALITIES[quality] ?? QUALITIES[1]!).hi;
  }
  getData = (): iconrecord | null => this.record;
  /**
   * Only the hero's bust turns gray; the picture of a thing keeps its colours.
   */
  showLock(isLocked: boolean): void {
    this.img_lock.node.active = isLocked;
    this.img_icon.gray = isLocked;
  }
  /** Shows the level of a hero whom the player owns. */
  showLevel(): void {
    const level = this.record?.getLevel?.();
    this.text_level.text = level ? `${text('lv')}${level}` : '';
  }

  /** Makes the card tappable; without a callback a tap opens the object's details. */
  enableIconClick(callback?: (record: iconrecord | null) => void): void {
    this.panel_touch.interactable = true;
    // Calling again without a callback removes the earlier one, and taps open the details again.
    this.touched = callback;
  }
}

/** Stars of a record, and the quality whose colour they have. */
function starsOf(record: iconrecord): { count: number; tier: number } {
  const row = record.getBase();
  const kind = kindOf(row.ID ?? row.id);
  if (kind === D.T_EQUIP) {
    const level = record.getStarLevel?.() ?? 0;
    // Each five levels fill a row and raise the tier: level 5 gives 5 stars of tier 5, level 6
    // gives 1 star of tier 6. Level 0 stays at 0 stars, which is why the 5 depends on level.
    return { count: level % 5 || (level && 5), tier: 4 + Math.ceil(level / 5) };
  }
  if (kind === D.T_HOLY) return { count: row.starNum, tier: HOLY_STARS };
  // Fragments and all other kinds count as 0 and show no stars.
  const awake = kind === D.T_PET && !record._isFragment ? ((record as { getAwake?(): number }).getAwake?.() ?? 0) : 0;
  return { count: awake, tier: row.quality };
}
