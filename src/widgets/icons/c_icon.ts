// Any object of the game on its tile: a hero, gear, an item, a fragment …
//   this.icon.setItemId(43001); this.icon.setCount(20);      by its id
//   this.icon.setItem(hero); this.icon.showPetBottom();       a record of the player's own
// Every new object hides what was switched on for the last one, so counts, names and marks are set after it.
import { Button, instantiate, type Node, type Part, type Prefab, type Sprite, tween } from '../../engine';
import { intOnTile } from '../../foundation/amounts';
import { basecomponent } from '../../foundation/basecomponent';
import type { iconrecord } from '../../foundation/basedata';
import { text } from '../../foundation/clientdb';
import { commondefine as D } from '../../foundation/commondefine';
import { replaceSpriteFrame } from '../../foundation/hvuitool';
import { kindOf } from '../../foundation/objectrecords';
import { heroes } from '../../foundation/ports';
import { tipsmanager } from '../../foundation/tipsmanager';
import { uihelper } from '../../foundation/uihelper';
import { C } from '../../rules/colours';
import { hideFrameLights, showFrameLights, showGearLight, showLight } from './iconlights';
import { labelOf, recordOf, showRow, tellAbout } from './iconparts';

/** Kinds of gear: they have a frame and a light of their own. */
const GEAR: readonly number[] = [D.T_EQUIP, D.T_ARTIFACT];
const WITH_STARS: readonly number[] = [D.T_EQUIP, D.T_HOLY, D.T_BATTLE_PET, D.T_SHENBING];
/** Marks of refined gear stand at the right edge, one below the other. */
const REFINED = { x: 47, y: 25, step: 22, most: 3 };
const STAR_STEP = 18;
/** What stands at the foot of a tile. The tick makes room for it, since it is what one chooses by. */
const AT_FOOT = ['node_count', 'node_preCount', 'node_star', 'node_heartlaw'];
const TICK = { x: 34, above: 40, below: -34 };
/** The least width of the plate below a name. */
const NAME_PLATE = 124;
/** The room of a name: one line on a plate, else two. */
const ON_PLATE = { width: 190, height: 30 };
const BARE = { width: 144, height: 52 };

export class c_icon extends basecomponent {
  img_bg!: Part<Sprite>;
  img_icon!: Part<Sprite>;
  /** Lights of the tile, and the moving frame of what is chosen. */
  node_eft!: Part<Node>;
  /** Holds the light effect of gear. */
  node_eft_2!: Part<Node>;
  /** The layout of the pieces that only some icons show. */
  pieces: Prefab | null = null;

  private record: iconrecord | null = null;
  // biome-ignore lint/suspicious/noExplicitAny: rows differ by the kind of object
  private row: any = null;
  private id = 0;
  private kind = 0;
  private quality = 1;
  /** The record has no table row, so nothing can be shown of it. */
  private isBroken = false;
  private callback: ((record: iconrecord | null) => void) | null = null;
  private readonly click = () => this.onClick();

  override onLoad(): void {
    super.onLoad();
    this.disabledTouch(false);
  }

  // ---- the object ----

  /** Shows an object by its id and returns its record: the player's own where there is one, else one that knows its row. */
  setItemId(objectID: number): iconrecord | null {
    const record = recordOf(objectID);
    this.setItem(record);
    return record;
  }

  setItem(record: iconrecord | null | undefined): void {
    this.record = record ?? null;
    this.isBroken = false;
    this.initHiddeNode();
    if (!record) return;
    this.row = record.getBase?.() ?? (record as { base?: unknown }).base;
    if (!this.row) {
      this.isBroken = true;
      return;
    }
    this.id = this.row.ID ?? this.row.id;
    this.kind = kindOf(this.id);
    this.quality = Math.max(1, this.row.quality ?? 1);
    this.drawTile();
    this.drawKind(record);
    if (WITH_STARS.includes(this.kind)) this.initStarUI();
  }

  getData(): iconrecord | null {
    return this.record;
  }

  private drawTile(): void {
    this.img_icon.node.active = true;
    this.show(this.img_bg.node, uihelper.instance.getIconBottomRes(Math.min(8, this.quality)));
    this.show(this.img_icon.node, uihelper.instance.getIconResByCode(this.row.code1 || this.row.code || this.row.icon || ''));
    if (this.record?._isFragment) this.show(this.piece('node_fragement'), `ui/common/common3_220${Math.min(8, this.quality)}`);
    this.node_eft_2.active = GEAR.includes(this.kind);
    this.initUI_eft();
  }

  initUI_eft(): void {
    if (GEAR.includes(this.kind)) hideFrameLights(this.node_eft);
    else showFrameLights(this.node_eft, () => this.quality, this.row?.frameType > 0);
  }

  // ---- what belongs to its kind ----

  private drawKind(record: iconrecord): void {
    const ui = uihelper.instance;
    if (this.kind === D.T_PET || this.kind === D.T_SPIRITE) this.drawHero(record);
    else if (this.kind === D.T_EQUIP) {
      const gear = this.piece('node_equip');
      labelOf(gear, 'label_lv').text = record.getLevel ? `+${record.getLevel()}` : '';
      this.show(gear.child('img_fg')!, ui.getEquipIconFgRes(this.quality));
      showGearLight(this.node_eft_2, this.quality);
      this.setEquipUpQuality(record.getAdvance?.() ?? 0);
    } else if (this.kind === D.T_ARTIFACT) {
      const artifact = this.piece('node_artifact');
      labelOf(artifact, 'label_lv').text = record.getEnhance ? `+${record.getEnhance()}` : '';
      this.show(artifact.child('img_fg')!, ui.getEquipIconFgRes(this.quality));
      this.show(artifact.child('img_quality')!, ui.getPetIconAwakeRes(this.quality));
      showGearLight(this.node_eft_2, this.quality);
    } else if (this.kind === D.T_SHENBING) {
      this.drawOwner(Number(record.owner));
      const level = record.getLevel?.() ?? 0;
      if (level > 0) labelOf(this.piece('node_shenbing'), 'label_lv').text = String(level);
    } else if (this.kind === D.T_HEARTLAW) {
      this.drawOwner(Number(record.owner));
      const level = record.level ?? 0;
      if (level > 0) labelOf(this.piece('node_heartlaw'), 'text_lv').text = text('maximLevelOf', level);
    }
  }

  private drawHero(record: iconrecord): void {
    const ui = uihelper.instance;
    const hero = this.piece('node_pet');
    const quality = this.kind === D.T_PET && record.getQuality ? record.getQuality() : this.quality;
    const camp = hero.child('img_type')!;
    this.show(camp, ui.getCampIconFgRes(this.row.camp));
    for (const [name, path] of [
      ['img_quality', ui.getPetIconByQuality(quality)],
      ['img_fg', ui.getPetIconFgRes(quality)],
    ] as const) {
      const picture = hero.child(name)!;
      picture.active = quality > 0;
      if (quality > 0) this.show(picture, path);
    }
    // behind the seal, which must stay readable
    showLight(hero, 'godlight', 'ui_godlight', this.row.camp === 4, light => {
      light.setPosition(camp.x, camp.y);
      hero.addChild(light, 0);
    });
  }

  /** Shows the face of the hero who wears the object. */
  private drawOwner(heroID: number): void {
    if (!(heroID > 0)) return;
    const head = this.piece('node_head');
    const hero = heroes.getPetByID(heroID);
    if (!hero) return;
    const { bg, fg } = uihelper.instance.getCircularBgAndFrameByQuality(hero.getQuality?.() ?? 1);
    this.show(head.child('img_bg')!, bg);
    this.show(head.child('img_fg')!, fg);
    const row = hero.getBase();
    this.show(head.find('img_icon')!, uihelper.instance.getIconResByCode(row.code1 || row.code));
  }
  hideOwnerUI(): void {
    this.hidePiece('node_head');
  }

  /** Stars under the picture, as many as the record has; screens of treasures call it themselves. */
  initStarUI(): void {
    if (!this.record || this.kind === D.T_PET || this.kind === D.T_SPIRITE) return;
    const { count, tier } = this.stars(this.record);
    if (!count || count === D.PET_UP_QUALITY_AWAKE) {
      this.hideStarUI();
      return;
    }
    this.drawStars(count % D.PET_UP_QUALITY_AWAKE, tier);
  }
  private drawStars(shown: number, tier: number): void {
    showRow(this.piece('node_star'), 'img_star', shown, (star, i) => {
      star.setPosition(STAR_STEP * i - (STAR_STEP / 2) * (shown - 1), 0);
      this.show(star, uihelper.instance.getPetIconStarRes(tier));
    });
  }
  private stars(record: iconrecord): { count: number; tier: number } {
    const level = record.getStarLevel?.() ?? 0;
    if (this.kind === D.T_EQUIP) return { count: level > 0 ? ((level - 1) % 5) + 1 : 0, tier: 4 + Math.ceil(level / 5) };
    if (this.kind === D.T_HOLY) return { count: this.row.starNum ?? 0, tier: 5 };
    if (this.kind === D.T_SHENBING) return { count: level, tier: 5 };
    return { count: this.kind === D.T_TREASURE ? (record.getLevel?.() ?? 0) : 0, tier: 5 };
  }
  hideStarUI(): void {
    this.hidePiece('node_star');
  }

  /** Marks of refined gear: three steps fill one tier, the next one begins a tier higher. */
  setEquipUpQuality(steps: number): void {
    const count = steps > 0 ? ((steps - 1) % REFINED.most) + 1 : 0;
    const tier = this.quality + Math.max(0, Math.ceil(steps / REFINED.most) - 1);
    for (const layer of [1, 2])
      showRow(this.piece('node_equip'), `img_refined${layer}`, count, (mark, i) => {
        mark.setPosition(REFINED.x, REFINED.y - REFINED.step * i);
        this.show(mark, uihelper.instance.getEquipUpQualityByQuality(tier, layer));
      });
  }
  /** Animates the newest refinement mark, as if stamped on. */
  showEquipUpQuality(steps: number): void {
    if (!(steps > 0)) return;
    const mark = this.piece('node_equip').child(`img_refined2_${((steps - 1) % REFINED.most) + 1}`);
    if (!mark) return;
    mark.setScale(2);
    tween(mark).to(0.3, { scale: 1 }).start();
  }

  // ---- what the screen adds ----

  /** Shows a count; below one it is hidden. */
  setCount(count?: number | string | null, fontSize?: number): void {
    const value = Number(count);
    if (!(value >= 1)) {
      this.hidePiece('node_count');
      return;
    }
    const label = labelOf(this.piece('node_count'));
    if (fontSize) label.size = fontSize;
    label.text = `x${intOnTile(value)}`;
    this.placeTick();
  }

  /** A hero's level where a count would stand, for grids whose room below the tile goes to the name. */
  showLevel(): void {
    labelOf(this.piece('node_count')).text = `${text('lv')}${this.record?.getLevel?.() ?? 0}`;
    this.placeTick();
  }

  /** Owned / needed: green when there is enough. */
  setPrecentCount(have?: number, need?: number): void {
    const pair = this.piece('node_preCount');
    this.placeTick();
    if (have === undefined || need === undefined) return;
    const [owned, wanted] = [labelOf(pair, 'label_cur'), labelOf(pair, 'label_max')];
    owned.text = intOnTile(have);
    owned.color = have >= need ? C.gain : C.short;
    wanted.text = `/${intOnTile(need)}`;
    owned.node.setPosition(wanted.node.x - wanted.node.width - 2, wanted.node.y);
  }

  /** The object's name below it. Style 1 on a plate, 2 without one, 3 on a plate as long as the name. */
  showNameBottom(style = 1, color?: string, outlineColor?: string, outlineWidth?: number, fontSize?: number, framePath?: string): void {
    if (!this.record || !this.row) return;
    const bottom = this.bottom('text_name');
    const name = labelOf(bottom, 'text_name');
    const isOnPlate = style !== 2;
    Object.assign(name.node, isOnPlate ? ON_PLATE : BARE);
    name.wrap = !isOnPlate;
    name.text = this.row.name ?? '';
    if (color) name.color = color;
    name.outline = outlineColor ? { color: outlineColor, width: outlineWidth || 1 } : undefined;
    name.size = fontSize || 20;
    if (!isOnPlate) return;
    const frame = bottom.child('img_frame')!;
    frame.active = true;
    if (framePath) this.show(frame, framePath);
    frame.width = style === 3 ? name.textWidth + 50 : Math.max(NAME_PLATE, name.textWidth + 28);
  }

  /** Shows a hero's level below the tile. Style 2 on dark grounds, 1 on paper. */
  showPetBottom(style = 1): void {
    if (!this.record) return;
    const bottom = this.bottom('text_lv');
    const level = labelOf(bottom, 'text_lv');
    level.text = `${text('lv')}${this.record.getLevel?.() ?? 0}`;
    level.color = style === 2 ? '#ffffff' : '#4c3a17';
    level.outline = style === 2 ? { color: C.line, width: 4 } : undefined;
    const grade = (this.record as { getBigGrade?(): number }).getBigGrade?.() ?? 0;
    for (const name of ['img_gradeFrame', 'text_grade']) bottom.child(name)!.active = grade > 0;
    labelOf(bottom, 'text_grade').text = String(grade);
    level.node.x = grade > 0 ? -16 : 0;
  }
  /** The piece below the tile, with only the child of this name shown. */
  private bottom(shown: string): Node {
    const bottom = this.piece('node_btm');
    for (const child of bottom.children) child.active = child.name === shown;
    return bottom;
  }

  /** An empty place that something can be put into. */
  showAdd(picturePath?: string): void {
    hideFrameLights(this.node_eft);
    this.node_eft_2.active = false;
    this.initHiddeNode();
    this.show(this.img_bg.node, uihelper.instance.getIconBottomRes(1));
    this.img_icon.node.active = false;
    const ground = this.piece('node_add').child('img_addbg')!;
    ground.active = !!picturePath;
    if (picturePath) this.show(ground, picturePath);
  }

  /** Shows the object behind the sign of an empty place: the player is still to choose one like it. */
  showWanted(): void {
    const cover = this.piece('node_add').child('img_addbg')!;
    cover.active = true;
    this.show(cover, 'ui/common/common_102');
  }

  showHolyBg(variant: number): void {
    if (variant === 1 || variant === 2) this.show(this.img_bg.node, `ui/common/common_101${5 + variant}`);
  }

  showLock(words?: string, isLocked = true): void {
    if (isLocked) this.gray();
    else this.ungray();
    if (isLocked) this.hidePiece('node_add');
    if (!isLocked) this.hidePiece('node_lock');
    else if (words !== undefined) labelOf(this.piece('node_lock'), 'text_lock').text = words;
    else this.piece('node_lock');
  }

  setChecked(isChosen: boolean): void {
    if (isChosen) this.piece('node_sel');
    else this.hidePiece('node_sel');
    this.placeTick();
  }
  private placeTick(): void {
    const isFull = AT_FOOT.some(name => this.node.child(name)?.active);
    this.node
      .child('node_sel')
      ?.child('tick')
      ?.setPosition(TICK.x, isFull ? TICK.above : TICK.below);
  }
  /** Marks the icon as chosen, with an animated frame. */
  setAniChecked(isChosen: boolean): void {
    showLight(this.node_eft, 'select', 'ui_select', isChosen);
  }

  setBountyStar(count: number): void {
    labelOf(this.piece('node_bounty'), 'text_bounty_star').text = `x${count}`;
  }
  /** Tints the picture, #rrggbb. */
  setIconColor(color: string): void {
    this.img_icon.color = color;
  }
  /** Shows a seal over the icon: received, sold out. */
  showGot(isGot: boolean, words = ''): void {
    if (isGot) labelOf(this.piece('node_got'), 'label_got').text = words;
    else this.hidePiece('node_got');
  }
  gray(): void {
    this.img_bg.gray = this.img_icon.gray = true;
  }
  ungray(): void {
    this.img_bg.gray = this.img_icon.gray = false;
  }

  // ---- touches ----

  /** Sets what a tap does instead of opening the object's details. */
  enableIconClick(callback?: ((record: iconrecord | null) => void) | null): void {
    this.callback = callback ?? null;
    this.button.interactable = true;
  }
  setNoClicking(): void {
    this.button.interactable = false;
  }
  disabledTouch(isOff: boolean): void {
    this.button.offClick(this.click);
    if (!isOff) this.button.onClick(this.click);
  }
  private get button(): Button {
    return this.node.get(Button)!;
  }

  private onClick(): void {
    if (this.isBroken) tipsmanager.instance.flyMsg(text('nothingWrittenYet'));
    else if (this.callback) this.callback(this.record);
    else if (this.record) tellAbout(this.record, this.node);
  }

  // ---- pieces ----

  /** A piece, switched on; built when this icon needs it for the first time. */
  private piece(name: string): Node {
    const known = this.node.child(name);
    if (known) {
      known.active = true;
      return known;
    }
    const made = instantiate(this.pieces!, name);
    const order = this.pieceNames;
    const below = this.node.children.filter(child => order.indexOf(child.name) < order.indexOf(name));
    this.node.addChild(made, below.length);
    made.active = true;
    return made;
  }
  private hidePiece(name: string): void {
    const known = this.node.child(name);
    if (known) known.active = false;
  }
  private get pieceNames(): readonly string[] {
    return this.pieces!.data.root.children!.map(child => child.name);
  }
  /** Hides all optional pieces. */
  initHiddeNode(): void {
    for (const name of this.pieceNames) this.hidePiece(name);
  }

  private show(node: Node, path: string): void {
    replaceSpriteFrame(node, path);
  }
}
