// Gear of one place of the team: one piece in the middle, its three companions below, and a page for each way in which it grows.
import { type Button, instantiate, type Label, type Node, type Part, type Sprite } from '../../engine';
import type { basetopview } from '../../foundation/basetopview';
import { baseview } from '../../foundation/baseview';
import { type TextName, text } from '../../foundation/clientdb';
import { NET_EVT } from '../../foundation/eventdef';
import { replaceSpriteFrame } from '../../foundation/hvuitool';
import { qualityColour } from '../../foundation/qualitycolour';
import { scenemanager } from '../../foundation/scenemanager';
import { uihelper } from '../../foundation/uihelper';
import type { petdata } from '../../heroes/petdata';
import { petmanager } from '../../heroes/petmanager';
import { systemmanager } from '../../main/system/systemmanager';
import { SYS_VIEW_ENUM as S } from '../../rules/systems';
import { celebrate } from '../../widgets/celebrate';
import type { c_icon } from '../../widgets/icons/c_icon';
import type { c_uitablistNew } from '../../widgets/lists/c_uitablistNew';
import type { equipdata } from './equipdata';
import { equipmanager } from './equipmanager';
import { equippage } from './equippage';
import { showStars } from './stars';

/**
 * Maps a tab's system id to the layout that showPage loads from prefab/equip. Every tab that can
 * be opened needs an entry, or the path would end in "undefined".
 */
const PAGES: Readonly<Record<number, string>> = {
  [S.EQUIP_INFO]: 'layer_equipinfo',
  [S.EQUIP_STRING]: 'layer_strong',
  [S.EQUIP_PURIFY]: 'layer_purify',
  [S.EQUIP_RISESTAR]: 'layer_risestar',
  [S.EQUIP_SOUL]: 'layer_soul',
};

/** The events of a piece's growth, each with the words that celebrate it. */
const GROWN = [
  [NET_EVT.EQUIP_ONEKEY_ENHANCE, 'enhanceSucceeded'],
  [NET_EVT.EQUIP_ADVANCE, 'gearRefined'],
  [NET_EVT.EQUIP_STAR, 'gearGainedStar'],
  [NET_EVT.EQUIP_SOULLEVELUP, 'gearSoulForged'],
] as const;

/**
 * Everything may be left out: receive then opens the first place, the first kind and the first
 * tab.
 */
export interface EquipParams {
  /** Place of the team. */
  pos?: number;
  /** Kind of gear, 1 to 4. */
  index?: number;
  /** Tab, from 1. */
  pageIdx?: number;
  /**
   * Shown as long as the manager finds no piece at the given place and kind.
   */
  equipData?: equipdata;
}

/**
 * Place and kind say what is looked at, and updateView derives piece and hero from them on each
 * draw. Tabs, arrows and icons merely change the selection and cause a redraw; the page inside
 * node_content then gets the piece through setData.
 */
export class equipview extends baseview {
  topview!: Part<basetopview>;
  btn_list!: Part<Button>;
  text_hero!: Part<Label>;
  img_thing!: Part<Sprite>;
  btn_left!: Part<Button>;
  btn_right!: Part<Button>;
  label_name!: Part<Label>;
  node_stars!: Part<Node>;
  label_level!: Part<Label>;
  icon1!: Part<c_icon>;
  icon2!: Part<c_icon>;
  icon3!: Part<c_icon>;
  icon4!: Part<c_icon>;
  tabs!: Part<c_uitablistNew>;
  node_content!: Part<Node>;

  /** The place of the team that is shown, from 0. */
  private place = 0;
  /**
   * Counts from 0 like place, whereas EquipParams and the manager's lookups count from 1; hence
   * the many + 1.
   */
  private kind = 0;
  /**
   * The piece last found, or the one passed to receive.
   */
  private piece?: equipdata;
  private hero?: petdata;
  /**
   * System ids in the order of the tabs; the red points go through the same list.
   */
  private tabIDs: number[] = [];
  /**
   * The page now in node_content; undefined while its layout is still loading.
   */
  private page?: equippage;

  override onLoad(): void {
    super.onLoad();
    this.topview.setHelpCfg(S.EQUIP_GENIUS);
    // The place is read when the button is pressed, so the team screen gets the one shown last.
    this.topview.setReturnClick(() => scenemanager.instance.changeViewBySysID(S.TEAM, { slotIdx: this.place + 1 }));
    for (const [event, words] of GROWN) this.addEvt(event, () => this.celebrate(words));
    this.btn_list.onClick(() => scenemanager.instance.changeViewBySysID(S.EQUIP_LIST));
    for (const [button, step] of [
      [this.btn_left, -1],
      [this.btn_right, 1],
    ] as const)
      button.onClick(() => {
        // Counted at each press, as the team may have changed since the screen was loaded.
        const count = petmanager.instance.getTeamPetList().length;
        // Adding count keeps the sum from going negative: from place 0 a step back in a team of 5
        // gives 4, where -1 % 5 would stay -1. This takes the places to run without gaps from 0 to
        // count - 1.
        this.turnTo((this.place + step + count) % count, this.kind);
      });
  }

  override receive({ pos = 1, index = 1, pageIdx = 1, equipData }: EquipParams = {}): void {
    this.place = pos - 1;
    this.kind = index - 1;
    this.piece = equipData;
    const titles = systemmanager.instance.getSystemFuncsNames(S.EQUIP_GENIUS, true) ?? {};
    // Integer-like keys are listed in ascending order, so the first id is the smallest one.
    this.tabIDs = Object.keys(titles).map(Number);
    this.tabs.setTabTitleList(titles);
    this.tabs.setTabClickFunc(() => this.keepDrawn(this.updateView));
    // These tabs are addressed by system id, not by position as in equipmastertip. pageIdx counts
    // from 1 and is turned into an id first; a page that doesn't exist falls back to the first
    // tab.
    this.tabs.gotoTab(this.tabIDs[pageIdx - 1] ?? this.tabIDs[0]!, true);
  }

  private turnTo(place: number, kind: number): void {
    this.place = place;
    this.kind = kind;
    // Stored in the form that receive takes, counting from 1: place 2 and kind 0 become pos 3 and
    // index 1.
    scenemanager.instance.setLeaveParam({ pos: place + 1, index: kind + 1 });
    this.redraw();
  }

  private celebrate(words: TextName): void {
    // The bare name calls the imported function, not this method, so this is no recursion. Without
    // a piece there is nothing to celebrate.
    if (this.piece) celebrate(this.img_thing.node, { quality: this.piece.getQuality(), words: text(words) });
  }

  // ---- what is shown ----

  private get icons(): c_icon[] {
    return [this.icon1, this.icon2, this.icon3, this.icon4];
  }

  /**
   * Piece and hero have to be settled first, because the name, the page and the red points below
   * all read them.
   */
  updateView(): void {
    const gear = equipmanager.instance;
    const team = petmanager.instance.getTeamPetList();
    // When nothing is found the former piece stays, which is also how equipData from receive
    // survives the first draw.
    this.piece = gear.getEquipByPosIndex(this.place + 1, this.kind + 1) ?? this.piece;
    this.hero = team.find(hero => hero.getTeamPos() === this.place + 1) ?? this.hero;
    // With a single hero there is nowhere to turn, and the wrap-around in onLoad never has to
    // divide by a count of 0.
    for (const arrow of [this.btn_left, this.btn_right]) arrow.node.active = team.length > 1;
    for (const [i, icon] of this.icons.entries()) this.showIcon(icon, i);
    this.text_hero.text = this.hero ? `${text('wornBy')} ${this.hero.getBase().name}` : '';
    if (this.piece) this.showPiece(this.piece);
    this.showPage(this.tabs.getCurTabIdx());
    this.showRedPoints();
  }

  /**
   * Each icon looks up its own piece, independent of the chosen one. An empty slot shows the add
   * sign but can be chosen as well; i counts from 0, the lookup from 1.
   */
  private showIcon(icon: c_icon, i: number): void {
    const piece = equipmanager.instance.getEquipByPosIndex(this.place + 1, i + 1);
    if (piece) {
      icon.setItem(piece);
      icon.showNameBottom(2, qualityColour(piece.getQuality()), '#0a151b', 4, 21);
    } else icon.showAdd();
    icon.setAniChecked(i === this.kind);
    icon.enableIconClick(() => {
      this.turnTo(this.place, i);
    });
  }

  private showPiece(piece: equipdata): void {
    const { name, code, quality } = piece.getBase();
    replaceSpriteFrame(this.img_thing.node, `ui/gear/${code}`);
    this.label_name.text = name;
    this.label_name.color = qualityColour(quality);
    this.label_level.text = `+${piece.getLevel()}`;
    showStars(this.node_stars, piece.getStarLevel());
  }

  private showRedPoints(): void {
    const { piece } = this;
    const gear = equipmanager.instance;
    // The test for enhancing ignores the piece and asks about the whole place. The other three are
    // handed over as bare functions and called without gear as their this, so they must not depend
    // on it.
    const tests: Readonly<Record<number, (piece: equipdata) => boolean>> = {
      [S.EQUIP_STRING]: () => gear.isEquipStrongByData(this.place + 1),
      [S.EQUIP_PURIFY]: gear.isEquipQualityByData,
      [S.EQUIP_RISESTAR]: gear.isEquipStarByData,
      [S.EQUIP_SOUL]: gear.isEquipSoulLevelUp,
    };
    // Tabs without a test, such as the info tab, are passed over. The others are told false as
    // well as true, so a point disappears once its reason is gone.
    for (const tab of this.tabIDs) if (tests[tab]) this.tabs.showRedPoint(tab, !!piece && tests[tab](piece));
    this.icons.forEach((icon, i) => {
      const own = gear.getEquipByPosIndex(this.place + 1, i + 1);
      uihelper.instance.addRedPoint(icon.node, { x: 48, y: 48 }, 1, point => {
        // Depends on the piece in this slot, not on the chosen one, so a companion can draw
        // attention too.
        point.active = !!own && gear.isRedPointByEquip(own);
      });
    });
  }

  // ---- the pages ----

  private showPage(tab: number): void {
    // On the same tab the page is kept and only gets the new data, so a redraw doesn't load the
    // layout again.
    if (this.page?.layerId === tab) {
      this.fillPage(this.page);
      return;
    }
    // Cleared before the children are destroyed: the layout arrives in a callback, and a redraw
    // before then must not fill a page whose node is gone.
    this.page = undefined;
    this.node_content.destroyAllChildren();
    this.loadLayout(this.node_content, `prefab/equip/${PAGES[tab]}`, prefab => {
      const node = this.node_content.addChild(instantiate(prefab));
      // The page is recognised by its base class, so each layout in PAGES needs a component that
      // extends equippage.
      this.page = node.components.find(component => component instanceof equippage) as equippage;
      // Without this id the next draw would not recognise the page and would load it anew.
      this.page.layerId = tab;
      this.fillPage(this.page);
    });
  }
  private fillPage(page: equippage): void {
    // Takes the piece as it is now, which after loading may differ from the one shown when the tab
    // was pressed. Without a piece the page stays unfilled.
    if (this.piece) page.setData(this.piece, this.place + 1);
  }
}
