// The saved line-up for battles of several teams: drag heroes from place to place, swap whole teams, look at the foes, save.
import type { Foe, FoeTeam } from '../../battle/fightlists';
import { type Button, instantiate, type Label, type Part, type Prefab, type ScrollView } from '../../engine';
import { basetip } from '../../foundation/basetip';
import { clientdb, text } from '../../foundation/clientdb';
import { NET_EVT, TEAM_MSG, UI_EVT } from '../../foundation/eventdef';
import { emit } from '../../foundation/eventmanager';
import { tipsmanager } from '../../foundation/tipsmanager';
import { Server } from '../../net/csdefmanager';
import { blankEntry, slotsOf, teamOf } from '../../rules/lineups';
import type { c_uitablist } from '../../widgets/lists/c_uitablist';
import { type formationdb, formationmanager, keepUp } from '../formationmanager';
import type { JoinEvent } from '../joining';
import type { petdata } from '../petdata';
import { petmanager } from '../petmanager';
import { exchangeable } from './dragging';
import { setformationcell, type TeamActions } from './pieces/setformationcell';

export interface LineUpParams {
  /** Kind of the line-up, FORMATION_TYP. */
  typ: number;
  /** The teams of foes, each by place from 1; the player sets up as many teams. */
  enemyList?: readonly FoeTeam[] | null;
  /**
   * Counts only when `enemyList` is missing or empty; otherwise the number of foes' teams decides.
   */
  teamNum?: number;
  campType?: number;
  /**
   * Handed on to the tips for gear and places, which this screen opens.
   */
  sysID: number;
}

/**
 * Height of a row, used to place the rows by hand; it has to agree with the height in TEAM_ROW.
 */
const ROW = 240;

/**
 * Everything works on the one `lineup` object, keyed by slot: drags, swaps and joins change it in
 * place, the rows are drawn from it, and the tips opened from here get the same object. It goes to
 * the server only with the save button.
 */
export class setformationtip extends basetip implements TeamActions {
  btn_close!: Part<Button>;
  btn_save!: Part<Button>;
  tabs!: Part<c_uitablist>;
  scroll!: Part<ScrollView>;
  text_hint!: Part<Label>;
  /** Layout of a team. */
  cell: Prefab | null = null;

  private params!: LineUpParams;
  private lineup: formationdb = {};
  private rows: setformationcell[] = [];
  /**
   * Follows the tab in updateView; while it is false, no drag can start.
   */
  private isOurs = true;
  /** The team that was tapped first for a swap; 0: none. */
  private chosen = 0;
  /**
   * Replaced in receive by what `exchangeable` returns; until then it answers false.
   */
  wasDrag = (): boolean => false;

  override onLoad(): void {
    super.onLoad();
    this.addEvt(NET_EVT.OB_JUST_FORMATION, () => this.hide());
    this.addEvt(TEAM_MSG.PETADDTOTEAM, this.onJoin);
    // The gear tip emits this when its save button is pressed, after it has changed the shared
    // line-up.
    this.addEvt(UI_EVT.OB_UPDATE_FORMATION, this.redraw);
    // Reads the fields at the moment of the click, so what is sent includes every change made up
    // to then.
    this.btn_save.onClick(() => Server.Formation.justFormation(this.params.typ, this.lineup));
    this.btn_close.onClick(() => {
      // Drops the line-up that editTeam put by, so that unsaved changes don't come back at the
      // next opening.
      formationmanager.instance.setLastFormation(null, null);
      this.close();
    });
  }

  override receive(params: LineUpParams): void {
    const { typ, enemyList, teamNum = 0 } = params;
    // `||` and not `??`, so that an empty list of foes, with length 0, also falls back to
    // `teamNum`.
    const count = enemyList?.length || teamNum;
    this.params = params;
    // A line-up put by from earlier editing goes before the one kept for this type; with neither,
    // the player starts from nothing.
    this.lineup = formationmanager.instance.getLastFormation(typ) ?? formationmanager.instance.getFormationByType(typ) ?? {};
    // Must come before the first drawing and any drag, so that each slot of the shown teams has an
    // entry.
    this.complete(count);
    this.rows = Array.from({ length: count }, (_, i) => {
      const node = this.scroll.content.addChild(instantiate(this.cell!));
      // The content runs downwards from y 0 and a row is placed by its middle: the first at -120,
      // the second at -360. Two rows thus need a content height of 480.
      node.setPosition(this.scroll.node.width / 2, -ROW * (i + 0.5));
      return node.get(setformationcell)!;
    });
    this.scroll.content.height = ROW * count;
    // One flat list across all teams, so that a hero can be dragged from one team to another.
    // Indexes count from 0 and slots from 1, hence the + 1 below: icon 7 is slot 8.
    const icons = this.rows.flatMap(row => row.icons);
    this.wasDrag = exchangeable(
      icons.map(({ node }) => node),
      {
        // Checks only the team that the hero leaves; dropOn checks the one where he lands.
        canDrag: i => this.isOurs && !this.rows[teamOf(i + 1) - 1]!.isFixed,
        over: from => this.lift(from),
        drop: (from, target) => this.dropOn(from + 1, target + 1),
      },
    );
    // Has to be settled before `fit`, which takes away the tabs' space when they are inactive.
    this.tabs.node.active = !!enemyList?.length;
    this.fit(ROW * count);
    this.tabs.setTabTitleList([text('foes'), text('myTeams')]);
    // Tab 1 is the second title, the player's own teams; updateView tests for the same index.
    this.tabs.setTabClickFunc(() => this.keepDrawn(this.updateView));
    this.tabs.gotoTab(1, true);
  }

  /** Leaves no gap where tabs or teams are missing. */
  private fit(length: number): void {
    const [panel, well] = [this.node.child('panel')!, this.node.child('well')!];
    const { tabs, scroll } = this;
    if (!tabs.node.active) this.stretch(-tabs.node.height, tabs.node, panel);
    // With the layout's list height of 794, three teams take 720 and leave 74 to cut away. Four
    // take 960, so the spare is negative, the size stays and the list scrolls.
    const spare = scroll.node.height - length;
    if (spare > 0) this.stretch(-spare, scroll.node, panel, well, scroll.node);
  }

  override hideOver(): void {
    emit(UI_EVT.OB_UPDATE_POWER);
  }

  /** Gives every slot of the first `count` teams an entry, and empties the teams beyond. */
  private complete(count: number): void {
    // A slot beyond is overwritten with a blank entry and not deleted, so its key stays in the
    // line-up that is saved.
    for (const slot of Object.keys(this.lineup).map(Number)) if (teamOf(slot) > count) this.lineup[slot] = blankEntry(slot);
    // `??=` leaves existing entries alone and fills only those that are missing or null.
    for (let team = 1; team <= count; team++) for (const slot of slotsOf(team)) this.lineup[slot] ??= blankEntry(slot);
  }

  // ---- what it shows ----

  updateView(): void {
    keepUp(this.lineup);
    this.isOurs = this.tabs.getCurTabIdx() === 1;
    this.btn_save.node.active = this.isOurs;
    this.text_hint.node.active = this.isOurs;
    const { typ, enemyList } = this.params;
    this.rows.forEach((row, i) => {
      // The same rows serve both tabs. Foes are read by place from 1, and a missing team or place
      // becomes null in foeOf, which stands for an empty place.
      if (this.isOurs) row.showTeam(this, i + 1, this.lineup, typ, this.chosen);
      else
        row.showFoes(
          i + 1,
          [1, 2, 3, 4, 5, 6].map(place => foeOf(enemyList?.[i]?.[place])),
        );
    });
  }

  /** Draws a lifted hero above all teams, and stops the list from scrolling meanwhile. */
  private lift(from: number): void {
    // A negative index means that nothing is lifted any more, and scrolling is allowed again.
    this.scroll.vertical = from < 0;
    const lifted = this.rows[teamOf(from + 1) - 1];
    // Adding a row again makes it the last child, which is drawn on top. At the end of a drag no
    // row is found for the negative index, so all are added again in turn, which restores their
    // order.
    for (const row of lifted ? [lifted] : this.rows) this.scroll.content.addChild(row.node);
  }

  // ---- changes ----

  private onJoin({ petData, slotIdx, isMain }: JoinEvent): void {
    if (isMain) return;
    // Only the hero changes; gear, Chi and Core that the slot borrows stay as they were.
    (this.lineup[slotIdx] ??= blankEntry(slotIdx)).petID = petData.getID();
    this.redraw();
  }

  /**
   * Slots count from 1 here. The hero's own team needs no test, since canDrag has already refused
   * fixed ones.
   */
  private dropOn(from: number, target: number): void {
    if (this.rows[teamOf(target) - 1]!.isFixed) {
      tipsmanager.instance.flyMsg(text('cannotSwapWithFixedPlace'));
      return;
    }
    this.changePet(from, target);
    this.redraw();
  }

  /** Swaps the heroes of two slots; the things that a slot borrows stay with it. */
  changePet(a: number, b: number): void {
    // Missing entries are written back into the line-up, so that the swap below changes stored
    // objects and not loose ones.
    const [one, other] = [a, b].map(slot => (this.lineup[slot] ??= blankEntry(slot))) as [formationdb[string], formationdb[string]];
    [one.petID, other.petID] = [other.petID, one.petID];
  }
  /**
   * Swaps place by place, first with first and so on. As it goes through changePet, each team's
   * borrowed things stay with its slots.
   */
  changeTeam(a: number, b: number): void {
    const to = slotsOf(b);
    slotsOf(a).forEach((slot, i) => {
      this.changePet(slot, to[i]!);
    });
  }

  /** Marks a team for a swap, or swaps it with the marked one. */
  swapTeam(team: number): void {
    // Tapping team 2 marks it; tapping team 3 then swaps the two and clears the mark. Tapping team
    // 2 twice swaps each slot with itself, which changes nothing, and so just takes the mark away.
    if (this.chosen) this.changeTeam(this.chosen, team);
    this.chosen = this.chosen ? 0 : team;
    this.redraw();
  }

  editTeam(team: number): void {
    const { typ, campType, sysID } = this.params;
    if (this.rows[team - 1]!.isFixed) {
      tipsmanager.instance.flyMsg(text('teamCannotBeChanged'));
      return;
    }
    // Puts the unsaved line-up by before the other tip opens, so that receive finds it if this
    // screen is opened anew.
    formationmanager.instance.setLastFormation(typ, this.lineup);
    // The tip changes this very object, so its swaps of gear need no copying back.
    tipsmanager.instance.showSetTeamInfoTip(this.lineup, { index: team, formationType: typ, campType }, sysID);
  }
  editPlaces(team: number): void {
    const { typ, sysID } = this.params;
    if (this.rows[team - 1]!.isFixed) tipsmanager.instance.flyMsg(text('teamCannotBeChanged'));
    else tipsmanager.instance.showFormationTip({ index: team, campType: null, formationDB: this.lineup, formationType: typ, sysID });
  }
}

/**
 * Turns a foe's entry into a hero that a row can draw; a missing entry, a bare number or a
 * `baseID` of 0 or less gives an empty place.
 */
function foeOf(foe: Foe): petdata | null {
  if (!foe || typeof foe === 'number' || foe.baseID <= 0) return null;
  // The table's own row, not a copy: read it, but don't write to it.
  const row = clientdb.instance.getBaseVoById_not_Clone('multipleteamattribute', foe.attrID);
  const hero = petmanager.instance.createPetByTypeID(foe.baseID);
  if (row?.awakelv) hero.setAwake(row.awakelv);
  // `||` gives level 1 both when the row is missing and when its level is 0.
  hero.setLevel(row?.level || 1);
  return hero;
}
