/*
 * Lets the player fill a party for one floor, checks it against the floor's conditions and asks
 * the server to send it. receive fixes the floor and its condition row; chosen holds the heroes by
 * slot and is changed by the slot chooser, the fill button and updateView. A redraw drops heroes
 * who are no longer free and works out luck, marks and glow afresh, and explore repeats the check
 * before sending.
 */
import type { Button, Label, Node, Part } from '../../../engine';
import { intToString } from '../../../foundation/amounts';
import { basetip } from '../../../foundation/basetip';
import { clientdb, type RowOf, text } from '../../../foundation/clientdb';
import { replaceSpriteFrame } from '../../../foundation/hvuitool';
import { tipsmanager } from '../../../foundation/tipsmanager';
import { uihelper } from '../../../foundation/uihelper';
import type { petdata } from '../../../heroes/petdata';
import { Server } from '../../../net/csdefmanager';
import { askServer } from '../../../net/waiting';
import { ANY_CAMP, campsAsked, checkParty, pickParty } from '../../../rules/library';
import type { c_icon } from '../../../widgets/icons/c_icon';
import { centreRow, labelOf } from '../../../widgets/icons/iconparts';
import { rewardcell } from '../../../widgets/icons/rewardcell';
import type { hvlistview } from '../../../widgets/lists/hvlistview';
import { exploreCountLine } from './artifactbattletip';
import { asExplorer, freeHeroes, luckOf } from './explorers';
import { bossOf, type floorbadge } from './floorbadge';
import { librarymanager } from './librarymanager';
import { findsOf, type LibraryFloorRow } from './wing';

/**
 * Distances between centres: slots are 112 wide, which leaves 28 between them; six marks span 5 x
 * 110 = 550.
 */
const PITCH = { slot: 140, mark: 110 };

/** Puts a party together and sends it to the highest floor that is won. */
export class artifactexploretip extends basetip {
  btn_close!: Part<Button>;
  badge!: Part<floorbadge>;
  text_boss!: Part<Label>;
  text_power!: Part<Label>;
  text_about!: Part<Label>;
  lv_finds!: Part<hvlistview>;
  text_luck!: Part<Label>;
  slot!: Part<c_icon[]>;
  text_condition!: Part<Label>;
  need!: Part<Node[]>;
  text_count!: Part<Label>;
  btn_onekey!: Part<Button>;
  node_glow!: Part<Node>;
  btn_explore!: Part<Button>;

  private floor!: LibraryFloorRow;
  private condition!: RowOf<'activetaskcondition'>;
  /** The party, by slot. */
  private chosen: (petdata | undefined)[] = [];

  override onLoad(): void {
    super.onLoad();
    this.closeWith(this.btn_close);
    for (const [i, icon] of this.slot.entries()) icon.enableIconClick(() => this.chooseFor(i));
    this.btn_onekey.onClick(() => {
      // Replaces the whole party, hand-picked heroes too. An empty result empties the slots and
      // shows the refusal.
      this.chosen = pickParty(this.condition, freeHeroes().map(asExplorer)).map(({ hero }) => hero);
      if (!this.chosen.length) tipsmanager.instance.refuse(text('nobodyFitsExploration'));
      this.redraw();
    });
    this.btn_explore.onClick(() => this.explore());
  }

  override receive(row: RowOf<'artifactmap'>): void {
    const wing = librarymanager.instance.getWing(row.id);
    // Falls back to the current floor where none is cleared. The choice holds until the next
    // receive, even if the wing changes meanwhile.
    this.floor = wing.cleared ?? wing.current;
    // The condition row must exist: the lines below and the party check use it without a test.
    this.condition = clientdb.instance.getBaseVoById_not_Clone('activetaskcondition', this.floor.conditionId)!;
    this.badge.show(this.floor);
    this.text_boss.text = bossOf(this.floor).name;
    this.text_power.text = text('powerOf', intToString(this.floor.power));
    this.text_about.text = this.floor.desc;
    this.lv_finds.show(findsOf(this.floor), rewardcell, (cell, id) => cell.setData(id));
    this.text_condition.text = this.condition.desc;
    // One slot for each camp asked, so a condition may ask for four at most.
    centreRow(
      this.slot.map(({ node }) => node),
      campsAsked(this.condition).length,
      PITCH.slot,
    );
    this.keepDrawn(this.updateView);
  }

  /**
   * Closes the gaps: slots with A, nobody and B give a party of two, while chosen keeps B at index
   * 2.
   */
  private get party(): petdata[] {
    return this.chosen.filter(hero => !!hero);
  }
  private get isUnderWay(): boolean {
    return !!librarymanager.instance.getWing(this.floor.groupId).explored;
  }
  private get check() {
    return checkParty(this.condition, this.party.map(asExplorer));
  }

  private chooseFor(index: number): void {
    const callback = (hero?: petdata) => this.setChoosePet(hero, index);
    // Hands over a copy, so later changes to chosen do not reach the open chooser.
    tipsmanager.instance.showArtifactDispatchTip({ condition: this.condition, index, choose: [...this.chosen], callback });
  }
  private setChoosePet(hero: petdata | undefined, index: number): void {
    // Slots may be filled in any order: choosing for index 2 first makes an array of length 3 with
    // two holes, which party skips.
    this.chosen[index] = hero;
    this.redraw();
  }

  /** Whoever was chosen stays so, unless he has gone elsewhere meanwhile. */
  updateView(): void {
    const free = freeHeroes();
    // Compares by identity and leaves a gap for a lost hero, so the others keep their slots.
    this.chosen = this.chosen.map(hero => hero && free.find(one => one === hero));
    this.text_count.text = exploreCountLine(librarymanager.instance.getWing(this.floor.groupId));
    this.slot.forEach((icon, i) => {
      if (this.chosen[i]) icon.setItem(this.chosen[i]);
      else icon.showAdd();
    });
    this.text_luck.text = text('labelled', text('explorationLuck'), luckOf(this.party));

    const { qualities, camps, isMet } = this.check;
    const ui = uihelper.instance;
    // Quality marks come first and show placed over count, such as 1/2, with a tick once the two
    // are equal; camp marks have a tick but no words. Together they must not exceed the six mark
    // nodes.
    const needs = [
      ...qualities.map(({ quality, placed, count }) => ({ sign: ui.getPetIconByQuality(quality), words: `${placed}/${count}`, isMet: placed === count })),
      ...camps.map(({ camp, isMet }) => ({ sign: camp === ANY_CAMP ? 'ui/common4/common4_1600' : ui.getCampIconFgRes(camp), words: '', isMet })),
    ];
    centreRow(this.need, needs.length, PITCH.mark);
    for (const [i, need] of needs.entries()) {
      const node = this.need[i];
      replaceSpriteFrame(node.child('sign'), need.sign);
      labelOf(node, 'count').text = need.words;
      node.child('tick')!.active = need.isMet;
    }
    // The glow is a hint: the button is not disabled for an unfit party, and explore says what is
    // lacking.
    this.node_glow.active = isMet;
  }

  private explore(): void {
    // Conditions come before the remaining count, so an unfit party is named as the reason even
    // when no explorations are left.
    if (!this.check.isMet) {
      tipsmanager.instance.refuse(text('explorationConditionsNotMet'));
      return;
    }
    if (librarymanager.instance.getExploreCount(this.floor.groupId).count <= 0) {
      tipsmanager.instance.refuse(text('noExplorationsLeft'));
      return;
    }
    // Sends the ids without the gaps, so the server is not told which slot stayed empty.
    const request = () =>
      Server.ArtifactCopy.guard(
        this.floor.groupId,
        this.floor.id,
        this.party.map(hero => hero.getID()),
      );
    // after a refusal the party stays; after a lost answer it may be on its way
    askServer(this.btn_explore, request, () => this.isUnderWay && this.hide());
  }
}
