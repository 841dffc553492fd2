// The team: six heroes, one of them large, with all that he has and what he can be given.
import { countCamps } from '../../battle/halo';
import { type Button, type Label, type Node, type Part, type Sprite, stopTweens, tween } from '../../engine';
import { intInFull, intToString } from '../../foundation/amounts';
import { baseview } from '../../foundation/baseview';
import { text } from '../../foundation/clientdb';
import { NET_EVT } from '../../foundation/eventdef';
import { replaceSpriteFrame } from '../../foundation/hvuitool';
import { scenemanager } from '../../foundation/scenemanager';
import { tipsmanager } from '../../foundation/tipsmanager';
import { uihelper } from '../../foundation/uihelper';
import type { c_specialequipicon2 } from '../../growth/keepsakes/pieces/c_specialequipicon2';
import { systemmanager } from '../../main/system/systemmanager';
import { CAMP_NAMES } from '../../rules/colours';
import { SYS_VIEW_ENUM } from '../../rules/systems';
import { adorn, entries, isEntryOpen, isEntrySplendid, isEntryWaiting } from '../entries';
import { showFigure } from '../figure';
import type { halostrip } from '../halostrip';
import type { heroentry } from '../heroentry';
import { showName } from '../names';
import { petcalculatemanager } from '../petcalculatemanager';
import type { petdata } from '../petdata';
import { petmanager } from '../petmanager';
import type { teamslots } from './teamslots';

const FIGURE_SCALE = 1.32;

export interface TeamParams {
  /** Place to open on. */
  slotIdx?: number;
  /** Opens the Formations at once. */
  isZhenfa?: boolean;
}

/**
 * Everything on the screen follows from slotIdx. changePet sets it, records the choice and has
 * updateView drawn, which looks up the hero and passes him to the figure, the entries, the
 * keepsake and the values. start picks the first place, a tap on a slot picks another, and the
 * answer to a join draws the same place afresh. The buttons act on the hero whom updateView
 * stored.
 */
export class teamview extends baseview {
  slots!: Part<teamslots>;
  halo!: Part<halostrip>;
  img_ring!: Part<Sprite>;
  node_spine!: Part<Node>;
  pet_holy_eft_node!: Part<Node>;
  btn_pet!: Part<Button>;
  btn_say!: Part<Button>;

  img_camp!: Part<Sprite>;
  img_quality!: Part<Sprite>;
  label_name!: Part<Label>;
  label_stage!: Part<Label>;
  label_job!: Part<Label>;
  label_power!: Part<Label>;
  label_hp!: Part<Label>;
  label_atk!: Part<Label>;
  label_def1!: Part<Label>;
  label_def2!: Part<Label>;
  img_grade!: Part<Node>;

  equip1!: Part<heroentry>;
  equip2!: Part<heroentry>;
  equip3!: Part<heroentry>;
  equip4!: Part<heroentry>;
  node_gangqi!: Part<heroentry>;
  node_holy!: Part<heroentry>;
  btn_artifact!: Part<heroentry>;
  btn_shenbing!: Part<heroentry>;
  btn_heartlaw!: Part<heroentry>;
  eft_special!: Part<Sprite>;
  specialequip_icon!: Part<c_specialequipicon2>;

  btn_handbook!: Part<Button>;
  point_list!: Part<Node>;
  btn_formation!: Part<Button>;
  btn_change!: Part<Button>;
  btn_recomand!: Part<Button>;

  /** The place of the hero who is shown large. */
  private slotIdx = 0;
  /**
   * The place asked for in receive, kept until start uses it; 0 means that none was asked for.
   */
  private openOn = 0;
  private hero?: petdata;

  override onLoad(): void {
    super.onLoad();
    this.addEvt(NET_EVT.PET_JOIN_FORMATION, this.onJoinFormationResponse);
    // Only taps on heroes are handled here; for an empty place teamslots opens the chooser.
    this.slots.setCallbacks(place => this.changePet(place));
    const buttons: [Button, () => void][] = [
      [this.btn_pet, this.openGrowth],
      [this.btn_say, this.say],
      [this.btn_handbook, this.openList],
      [this.btn_formation, () => this.openPositions()],
      [this.btn_change, this.replace],
      [this.btn_recomand, () => tipsmanager.instance.showTip('prefab/onhook/strongtip')],
    ];
    // The table holds methods without their object, so call gives them this. They get no arguments
    // either, which is why the button opens the positions without isZhenfa.
    for (const [button, act] of buttons) button.onClick(() => act.call(this));
    // Runs without end, also while img_grade is hidden, until onDestroy stops it.
    tween(this.img_grade).to(1, { scale: 1.2 }).to(1, { scale: 1 }).repeatForever().start();
  }

  override receive({ slotIdx, isZhenfa }: TeamParams): void {
    this.openOn = slotIdx ?? 0;
    if (isZhenfa) this.openPositions(true);
    scenemanager.instance.setLeaveParam({ isZhenfa: false });
  }

  override start(): void {
    super.start();
    // A 0 in openOn falls through to the place recorded by the last changePet.
    const wanted = this.openOn || petmanager.instance.getPetChooseRecord();
    const isTaken = !!petmanager.instance.getPetBySlotID(wanted);
    // If nobody stands at the wanted place, the first hero of the team is taken: wanted 4, place 4
    // empty and the first hero at 2 opens on 2. With no heroes at all, the wanted place stays.
    this.changePet(isTaken ? wanted : (petmanager.instance.getTeamPetList()[0]?.getTeamPos() ?? wanted));
  }

  override onDisable(): void {
    super.onDisable();
    uihelper.instance.stopPetSay(this.btn_say.node);
  }

  override onDestroy(): void {
    // The tween repeats forever, so it has to be stopped by hand before the view goes.
    stopTweens(this.img_grade);
    super.onDestroy();
  }

  // ---- the selected hero ----

  changePet(place: number): void {
    // Makes a tap on the chosen hero do nothing. Whoever wants the same place drawn again must
    // reset slotIdx first, as onJoinFormationResponse does.
    if (place === this.slotIdx) return;
    this.slotIdx = place;
    petmanager.instance.setPetChooseRecord(place);
    scenemanager.instance.setLeaveParam({ slotIdx: place });
    // Comes before say and replace, since both read this.hero, which updateView sets from the new
    // slotIdx.
    this.keepDrawn(this.updateView);
    this.say();
    // The record is set when the player went from the chooser to the growth screen for a closer
    // look; the chooser then opens again on his return. Joining and the return button clear it, so
    // that it stays shut after those.
    if (petmanager.instance.getPetSelRecord()) this.replace();
  }

  updateView(): void {
    const hero = petmanager.instance.getPetBySlotID(this.slotIdx);
    this.hero = hero;
    showFigure(this.node_spine, hero, FIGURE_SCALE);
    adorn(this.pet_holy_eft_node, hero);
    this.slots.show(this.slotIdx, one => petmanager.instance.isRedPointByPet(one));
    this.point_list.active = systemmanager.instance.isRedPoint(SYS_VIEW_ENUM.PET_LIST);
    // The halo depends on the camps of the whole team, not on the chosen hero, so it is counted
    // from all their base ids.
    this.halo.show(countCamps(petmanager.instance.getTeamPetList().map(one => one.getBaseID())));
    // Runs without a hero, too, so that the tiles do not keep what belonged to the one shown
    // before.
    for (const entry of this.entries) entry.show(hero, this.slotIdx);
    this.showKeepsake(hero);
    this.img_grade.active = !!hero && petmanager.instance.isRedPointByPet(hero);
    if (hero) this.showValues(hero);
  }

  private showKeepsake(hero?: petdata): void {
    const icon = this.specialequip_icon;
    icon.node.active = !!hero && isEntryOpen('special', hero);
    // The keepsake is active only if there is a hero, so the right side, with its hero!, is not
    // reached without one.
    this.eft_special.node.active = icon.node.active && isEntrySplendid('special', hero!);
    if (!hero || !icon.node.active) return;
    icon.setData(hero);
    // The handler is bound to this hero and set anew at each drawing; slotIdx is read at the tap.
    icon.enableIconClick(() => entries.get('special')?.touch(hero, this.slotIdx));
    uihelper.instance.addRedPoint(icon.node, { x: 36, y: 36 }, 0.77, point => (point.active = isEntryWaiting('special', hero)));
  }

  private showValues(hero: petdata): void {
    const ui = uihelper.instance;
    const row = hero.getBase();
    const attr = hero.getSumAttr();
    // Camps count from 1 and CAMP_NAMES from 0: camp 1 takes the ring named by entry 0.
    replaceSpriteFrame(this.img_ring.node, `ui/kit/ring_${CAMP_NAMES[row.camp - 1]}`);
    replaceSpriteFrame(this.img_camp.node, ui.getCampIconFgRes(row.camp));
    replaceSpriteFrame(this.img_quality.node, ui.getPetIconByQuality(hero.getQuality()));
    showName(this.label_name, hero);
    this.label_stage.text = ui.getPetStageName(hero.getGrade(), hero.getFloor());
    this.label_job.text = text('heroRole') + row.petJob;
    this.label_power.text = intToString(hero.getPower());
    this.label_hp.text = intInFull(attr._hp);
    this.label_atk.text = intInFull(attr._atk);
    this.label_def1.text = intInFull(attr._def1);
    this.label_def2.text = intInFull(attr._def2);
  }

  /**
   * The tiles that all draw themselves through heroentry.show. The keepsake is missing here
   * because it has a widget of its own, which showKeepsake fills. A new tile needs a field, a key
   * in the layout and a place in this list.
   */
  private get entries(): heroentry[] {
    const { equip1, equip2, equip3, equip4, node_gangqi, node_holy, btn_artifact, btn_shenbing, btn_heartlaw } = this;
    return [equip1, equip2, equip3, equip4, node_gangqi, node_holy, btn_artifact, btn_shenbing, btn_heartlaw];
  }

  private say(): void {
    if (this.hero) uihelper.instance.playPetSay(this.btn_say.node, this.hero);
  }

  // ---- buttons ----

  private openGrowth(): void {
    // idex counts from 0, so place 3 is sent as 2. Unlike lookCloser, this sends no petList along.
    if (this.hero) scenemanager.instance.changeViewBySysID(SYS_VIEW_ENUM.PET_GENIUS, { idex: this.slotIdx - 1, params: SYS_VIEW_ENUM.TEAM });
  }
  private openList(): void {
    petmanager.instance.setPetChooseHandBookRecord(0);
    scenemanager.instance.changeViewBySysID(SYS_VIEW_ENUM.PET_LIST);
  }
  /**
   * receive passes true when the screen was opened for the Formations; the button leaves it
   * undefined.
   */
  private openPositions(isZhenfa?: boolean): void {
    tipsmanager.instance.showFormationTip({ sysID: SYS_VIEW_ENUM.TEAM, isZhenfa });
  }

  /** Opens the chooser of another hero for this place. */
  private replace(): void {
    // The present hero goes along here and as oldpet, so the test for an empty list asks
    // petmanager the same question as the chooser, which with isMain fetches its candidates
    // afresh.
    const list = petmanager.instance.getUnTeamPetList(this.hero);
    if (!list.length) tipsmanager.instance.flyMsg(text('noHeroToSpare'));
    else tipsmanager.instance.showTip('prefab/team/selectpettip', { idx: this.slotIdx, oldpet: this.hero, list, isMain: true });
  }
  private onJoinFormationResponse(): void {
    const place = this.slotIdx;
    // 0 is no place, so changePet does not take the call for a repeated choice: it looks up who
    // stands there now, draws him and lets him speak.
    this.slotIdx = 0;
    this.changePet(place);
    petcalculatemanager.instance.checkAttrTip();
  }
}
