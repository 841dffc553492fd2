// The developers' editor of test battles: twelve places, each with a hero and his attributes. The device remembers them, for all roles.
import { type Button, EditBox, type Label, Node, type Part, platform, Skeleton, type Sprite, tween } from '../engine';
import { basetip } from '../foundation/basetip';
import { clientdb, text } from '../foundation/clientdb';
import { attrdata } from '../rules/attributes';
import { G_BATTLE_TYPE_TAB, SOLDIER_SIDE } from '../rules/battle';
import { animationOf } from '../widgets/effects';
import { battlemanager } from './battlemanager';
import type { TestFighter } from './testbattle';
import { ENEMIES, OURS, SLOTS, type Slot, VALUES } from './testvalues';

const SMALL = 0.5;

/**
 * Built from the value's key, not from the name of its field: a changed key loses what devices
 * have stored.
 */
const keyOf = (name: string, slot: Slot) => `bt_${VALUES[name].key}_${slot}`;
const textOf = (name: string, slot: Slot) => platform.storage.get(keyOf(name, slot)) ?? '';
/**
 * Text that is no number counts as 0, and as 1 for the level: "abc" gives 0, a level of "0" gives
 * 1.
 */
const numberOf = (name: string, slot: Slot) => Number(textOf(name, slot)) || (name === 'edit_lv' ? 1 : 0);
/**
 * Finds no row where the place has no valid hero; drawing and starting both take such a place as
 * empty.
 */
const heroOf = (slot: Slot) => clientdb.instance.getBaseVoById_not_Clone('pet', numberOf('edit_id', slot));

/**
 * The stored texts are the only data: the fields show those of the chosen place, each finished
 * edit is written back at once, and the fight is put together from storage, not from the fields.
 * The one set of fields serves all twelve places.
 */
export class battletestcfgtip extends basetip {
  text_title!: Part<Label>;
  btn_close!: Part<Button>;
  btn_fight!: Part<Button>;
  img_sel!: Part<Sprite>;
  /**
   * The place that the fields belong to; null until start() chooses place 1.
   */
  private slot: Slot | null = null;

  protected override _isAnim = false;
  protected override _isCanTouchMask = false;

  override onLoad() {
    super.onLoad();
    this.btn_close.onClick(() => this.hide());
    this.btn_fight.onClick(() => this.onFight());
    for (const slot of SLOTS) this.slotNode(slot).on('click', () => this.updateEditUI(slot));
    // A field knows only its name. Which place an edit belongs to is read from slot when the edit
    // ends.
    for (const name in VALUES) this.box(name).onEnd(text => this.onEditEnd(name, text));
  }
  override start() {
    // Storage is filled before the first place is shown, or a new device would show empty values.
    this.initData();
    this.updateEditUI(1);
    tween(this.img_sel.node).to(0.8, { scale: 1.1 }).to(0.6, { scale: 1 }).repeatForever().start();
  }

  private slotNode(slot: Slot): Node {
    return this.node.child(`node_pet_${slot}`)!;
  }
  private box(name: string): EditBox {
    return this.node.child(name)!.get(EditBox)!;
  }

  private initData() {
    // The hero of place 1 stands for the whole set: if his id is empty, all twelve places get
    // their first values. Emptying that field therefore resets everything when the editor is next
    // opened.
    if (!textOf('edit_id', 1)) for (const slot of SLOTS) for (const name in VALUES) platform.storage.set(keyOf(name, slot), VALUES[name].first);
    for (const slot of SLOTS) this.updateNodePetUI(slot);
  }

  private updateEditUI(slot: Slot) {
    // Another tap on the chosen place changes nothing in the fields.
    if (slot === this.slot) return;
    this.slot = slot;
    const { x, y } = this.slotNode(slot);
    this.img_sel.node.setPosition(x, y);
    this.text_title.text = `${text('testPlace')}${slot}`;
    for (const name in VALUES) this.box(name).text = shown(name, slot);
  }

  private onEditEnd(name: string, text: string) {
    const { slot } = this;
    if (!slot) return;
    // The text is stored as typed, then the field shows what the battle makes of it: "abc" as a
    // level stays in storage, but the field says 1.
    platform.storage.set(keyOf(name, slot), text);
    this.box(name).text = shown(name, slot);
    if (name === 'edit_id') this.updateNodePetUI(slot);
  }

  private updateNodePetUI(slot: Slot) {
    const holder = this.slotNode(slot);
    // The old figure goes first, so that an id without a hero leaves the place empty.
    holder.child('hero')?.destroy();
    const row = heroOf(slot);
    if (!row) return;
    const hero = new Node('hero');
    hero.setPosition(0, -50);
    // The side is a factor of the horizontal scale: its sign decides which way the figure faces.
    // Places above 100 are the enemy's.
    hero.setScale(SMALL * (slot > 100 ? SOLDIER_SIDE.ENEMY : SOLDIER_SIDE.OUR), SMALL);
    const figure = hero.add(Skeleton);
    figure.path = animationOf(row.spineCode);
    figure.play('wait', true);
    holder.addChild(hero);
  }

  private onFight() {
    // Places without a hero are left out, so a team may be short or empty. The others keep their
    // positions, as each fighter carries his own.
    const team = (slots: readonly Slot[]) => slots.filter(heroOf).map(fighterAt);
    battlemanager.instance.battleStart(G_BATTLE_TYPE_TAB.BattleTest, { ourList: team(OURS), enemyList: team(ENEMIES) });
  }
}

/** The text of a place's field, with the value that the battle will use. */
const shown = (name: string, slot: Slot) => (name === 'edit_buff' ? textOf(name, slot) : String(numberOf(name, slot)));

function fighterAt(slot: Slot): TestFighter {
  const attr = new attrdata();
  // One value may set several attributes, or none: the id, for instance, goes into the record
  // below instead. Place 103 gives teamPos 3 and battlePos 103.
  for (const name in VALUES) for (const field of VALUES[name].sets ?? []) attr[field] = numberOf(name, slot);
  return {
    petID: numberOf('edit_id', slot),
    level: numberOf('edit_lv', slot),
    awake: numberOf('edit_awake', slot),
    teamPos: slot % 100,
    battlePos: slot,
    buff: textOf('edit_buff', slot),
    attr,
  };
}
