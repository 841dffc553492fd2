/*
 * Shows the Core of one hero of the team and lets the player switch between heroes. The place in
 * the team is the state on which everything depends: setData stores it, tells the listener and has
 * updateView draw the hero, the columns, the gauges and the attributes from dantianmanager. The
 * count of points and the clock are kept in update, apart from that drawing. Holding a gauge opens
 * an explanation whose lines are worked out for the same place at that moment.
 */
import { type Button, type Label, type Node, type Part, type RichText, stopTweens, tween } from '../../../engine';
import { intToString } from '../../../foundation/amounts';
import { basecomponent } from '../../../foundation/basecomponent';
import { rowsOf, type TextName, text } from '../../../foundation/clientdb';
import { qualityColour } from '../../../foundation/qualitycolour';
import { tipsmanager } from '../../../foundation/tipsmanager';
import { petmanager } from '../../../heroes/petmanager';
import { AttrIDEnum as A, attrField } from '../../../rules/attributes';
import { CELLS, CORE_TYPES } from '../../../rules/core';
import { sumBy } from '../../../rules/maths';
import type { hvlistview } from '../../../widgets/lists/hvlistview';
import { attrText } from '../../pieces/attrlines';
import { coreattr } from './coreattr';
import type { corecolumn } from './corecolumn';
import type { coregauge } from './coregauge';
import { corehero } from './corehero';
import { dantianmanager } from './dantianmanager';
import { nextPointText } from './nextpoint';

// biome-ignore format: two a row, as on the screen
const LISTED = [
  A.HP, A.HPPER, A.ATK, A.ATKPER, A.DEF1, A.DEF1PER, A.DEF2, A.DEF2PER, A.SPEED, A.SPEEDPER,
  A.ADDHURT, A.SUBHURT, A.EXACT, A.DODGE, A.CRIT, A.UNCRIT, A.CRITHURT, A.CRITHURTSUB,
];
/**
 * Wraps words in a colour tag, which is why the lines of the explanation go into a RichText and
 * not a Label.
 */
const lit = (words: string): string => `<color=#A6FF8A>${words}</color>`;

/** The page on which a Core is filled: the team, five columns of cells, and what they come to. */
export class layer_yungong extends basecomponent {
  heroes!: Part<hvlistview>;
  text_name!: Part<Label>;
  text_power!: Part<Label>;
  column!: Part<corecolumn[]>;
  orbit!: Part<coregauge>;
  unity!: Part<coregauge>;
  text_count!: Part<Label>;
  text_time!: Part<Label>;
  btn_speed!: Part<Button>;
  btn_attr!: Part<Button>;
  attrs!: Part<hvlistview>;
  text_none!: Part<Label>;
  /** Explains a gauge while it is held. */
  node_msgTip!: Part<Node>;
  text_head!: Part<Label>;
  text_lines!: Part<RichText>;

  /**
   * The hero's position in the team, as getTeamPos gives it.
   */
  private place = 1;
  /**
   * Does nothing until setSlotCallFunc replaces it, so setData can be called before anyone
   * listens.
   */
  private tellPlace = (_place: number): void => {};

  override onLoad(): void {
    super.onLoad();
    this.btn_speed.onClick(() => tipsmanager.instance.showTip('prefab/dantian/dantianspeedtip'));
    this.btn_attr.onClick(() => tipsmanager.instance.showAddAttrTip(dantianmanager.instance.getAttr(this.place)));
    // On release the text stays for half a second and then fades for another half.
    const fade = () => tween(this.node_msgTip).delay(0.5).to(0.5, { opacity: 0 }).start();
    this.orbit.onHold(() => this.explain('orbitBonus', this.orbitLines()), fade);
    this.unity.onHold(() => this.explain('unityBonus', this.unityLines()), fade);
  }

  /**
   * Sets only what changes with the points and the time. setData calls it directly too, so these
   * texts fit at once when the page is shown.
   */
  override update(): void {
    const { backpack, hasAllPoints } = dantianmanager.instance;
    this.text_count.text = `${text('corePoints')} ${backpack.remain}/${backpack.total}`;
    this.text_time.text = nextPointText();
    this.btn_speed.node.active = !hasAllPoints;
  }

  setSlotCallFunc(tell: (place: number) => void): void {
    this.tellPlace = tell;
  }

  /**
   * Serves both the opening of the page and a tap on a hero, which comes back here with that
   * hero's position. The place is stored first because the drawing and the gauges' explanations
   * read it.
   */
  setData({ slot }: { slot: number }): void {
    this.place = slot;
    this.tellPlace(slot);
    this.keepDrawn(this.updateView);
    this.update();
  }

  updateView(): void {
    const core = dantianmanager.instance;
    const { place } = this;
    this.heroes.show(petmanager.instance.getTeamPetList(), corehero, (cell, hero) =>
      cell.show(hero, hero.getTeamPos() === place, () => this.setData({ slot: hero.getTeamPos() })),
    );
    // A place may have no hero: then the name and power are blank and the colour is that of
    // quality 1.
    const hero = petmanager.instance.getTeamPetByPos(place);
    this.text_name.text = hero?.getBase().name ?? '';
    this.text_name.color = qualityColour(hero?.getQuality() ?? 1);
    this.text_power.text = hero ? text('labelled', text('power'), intToString(hero.getPower())) : '';

    for (const column of this.column) column.show(place);
    // The orbit counts the filled cells of all types together, so its full mark is CELLS times the
    // number of types; unity is a single level measured against CELLS.
    const filled = sumBy(CORE_TYPES, type => core.getEquipDanTianCount(place, type));
    this.orbit.show(text('coreOrbit'), filled, CELLS * CORE_TYPES.length);
    this.unity.show(text('coreUnity'), core.getYiQiLevel(place), CELLS);

    const attr = core.getAttr(place);
    // Attributes at zero are listed as long as at least one other has a value. Only when all are
    // zero or absent does the list give way to the line that says so.
    const effects = LISTED.map(type => ({ type, value: attr[attrField(type)!] }));
    const isEmpty = effects.every(({ value }) => !value);
    this.text_none.node.active = isEmpty;
    this.attrs.show(isEmpty ? [] : effects, coreattr, (cell, effect) => cell.show(effect));
  }

  // ---- what the gauges mean ----

  private explain(head: TextName, lines: readonly string[]): void {
    // A fade left over from an earlier hold would otherwise go on and hide the new text.
    stopTweens(this.node_msgTip);
    this.node_msgTip.opacity = 255;
    this.text_head.text = text(head);
    this.text_lines.text = lines.join('\n');
  }

  /**
   * The bonus in a row counts once per filled cell of its type: a value of 20 with 3 cells shows
   * 60. Without cells the description stands alone, unlit.
   */
  private orbitLines(): string[] {
    return rowsOf('dantianzhoutian').map(({ desc, dantianType, effectType1, effectValue1 }) => {
      const cells = dantianmanager.instance.getEquipDanTianCount(this.place, dantianType);
      return cells ? desc + lit(` ( ${attrText({ type: effectType1, value: effectValue1 * cells })} )`) : desc;
    });
  }

  /**
   * Lights only the row whose level equals the one reached, not those below it.
   */
  private unityLines(): string[] {
    const reached = dantianmanager.instance.getYiQiLevel(this.place);
    return rowsOf('dantianyiqi').map(({ level, desc }) => (level === reached ? lit(desc) : desc));
  }
}
