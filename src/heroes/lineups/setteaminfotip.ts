// One team of a line-up, place by place: who stands there, and whose gear, Chi and Core he uses. Changes the line-up that it is given.
import type { Button, Label, Part } from '../../engine';
import { intToString } from '../../foundation/amounts';
import { basetip } from '../../foundation/basetip';
import { text } from '../../foundation/clientdb';
import { NET_EVT, TEAM_MSG, UI_EVT } from '../../foundation/eventdef';
import { emit } from '../../foundation/eventmanager';
import { tipsmanager } from '../../foundation/tipsmanager';
import { Server } from '../../net/csdefmanager';
import { slotsOf, teamOf } from '../../rules/lineups';
import { SYS_VIEW_ENUM } from '../../rules/systems';
import type { c_icon } from '../../widgets/icons/c_icon';
import { type formationdb, type formationentry, formationmanager, heroOf, keepUp } from '../formationmanager';
import type { JoinEvent } from '../joining';
import { grandmeet, towers } from '../ports';
import { exchangeable } from './dragging';
import type { lentthings } from './lentthings';

export interface TeamInfo {
  /** The team; 1 unless said otherwise. */
  index?: number | null;
  /**
   * When set, save leaves the sending to another screen, even for a tower.
   */
  formationType?: number | null;
  /** Kind of the tower that the team is for. */
  campType?: number | null;
}

/** What a slot borrows, with the columns that show it. */
const LENT = ['equipSlot', 'holySlot', 'gangqiSlot'] as const;

/**
 * Opened with setData, which keeps a reference to the given line-up. Swaps of gear and newly
 * chosen heroes are written straight into it, so the screen that opened this tip sees them without
 * any hand-over.
 */
export class setteaminfotip extends basetip {
  text_team!: Part<Label>;
  label_power!: Part<Label>;
  btn_save!: Part<Button>;
  hero1!: Part<c_icon>;
  hero2!: Part<c_icon>;
  hero3!: Part<c_icon>;
  hero4!: Part<c_icon>;
  hero5!: Part<c_icon>;
  hero6!: Part<c_icon>;
  equip1!: Part<lentthings>;
  equip2!: Part<lentthings>;
  equip3!: Part<lentthings>;
  equip4!: Part<lentthings>;
  equip5!: Part<lentthings>;
  equip6!: Part<lentthings>;
  holy1!: Part<lentthings>;
  holy2!: Part<lentthings>;
  holy3!: Part<lentthings>;
  holy4!: Part<lentthings>;
  holy5!: Part<lentthings>;
  holy6!: Part<lentthings>;
  gangqi1!: Part<lentthings>;
  gangqi2!: Part<lentthings>;
  gangqi3!: Part<lentthings>;
  gangqi4!: Part<lentthings>;
  gangqi5!: Part<lentthings>;
  gangqi6!: Part<lentthings>;

  /**
   * Keyed by slot across all teams; this tip shows only the slots of `team`.
   */
  private lineup: formationdb = {};
  private team = 1;
  private info: TeamInfo = {};
  private sysID = 0;

  protected override _isCanTouchMask = false;

  override onLoad(): void {
    super.onLoad();
    this.addEvt(TEAM_MSG.PETADDTOTEAM, this.requestJoinFormation);
    this.addEvt(NET_EVT.TOWER_JUSTFORMATION, () => this.hide());
    this.btn_save.onClick(() => this.save());
    // Each kind gets its own drag group, so equipment can't be dropped on a place for Chi or Core.
    this.columns.forEach((column, i) => {
      exchangeable(
        column.map(({ node }) => node),
        {
          over: (from, target) => {
            // Marks two places during a drag, the one left and the one aimed at, and unmarks the
            // rest of the band.
            column.forEach((things, k) => {
              things.check(k === target || k === from);
            });
          },
          // `i` picks the field in LENT, so `columns` has to list its bands in the same order.
          drop: (from, target) => this.exchange(LENT[i]!, from, target),
        },
      );
    });
  }

  setData(lineup: formationdb | null, info: TeamInfo, sysID: number): void {
    // Without a line-up it works on the Grand Meet's own.
    this.lineup = lineup ?? grandmeet.getLineup();
    this.info = info;
    // `||` turns 0 as well as null into team 1, since teams count from 1.
    this.team = info.index || 1;
    this.sysID = sysID;
    // An entry with no `gangqiSlot` yet, or 0, gets its own slot, so that a swap has a number to
    // exchange. This runs over all teams, not just the one shown.
    for (const entry of Object.values(this.lineup)) if (entry) entry.gangqiSlot ||= entry.formationSlot;
    this.text_team.text = text('teamNumber', this.team);
    // For a camp tower there is no team number to show.
    this.text_team.node.active = !((info.campType ?? 0) > 0);
    // Comes last, because the drawing reads the line-up, team and system set above.
    this.keepDrawn(this.updateView);
  }

  private get heroes(): c_icon[] {
    return [this.hero1, this.hero2, this.hero3, this.hero4, this.hero5, this.hero6];
  }
  /**
   * Outer order as in LENT, inner order by place; both are used as indexes when drawing and when
   * swapping.
   */
  private get columns(): lentthings[][] {
    return [
      [this.equip1, this.equip2, this.equip3, this.equip4, this.equip5, this.equip6],
      [this.holy1, this.holy2, this.holy3, this.holy4, this.holy5, this.holy6],
      [this.gangqi1, this.gangqi2, this.gangqi3, this.gangqi4, this.gangqi5, this.gangqi6],
    ];
  }
  /**
   * Translates a column, from 0, into a slot of the whole line-up: column 0 of team 2 is the first
   * slot of that team. Undefined when the slot has no entry.
   */
  private entryAt = (column: number): formationentry | undefined => this.lineup[slotsOf(this.team)[column]!];

  updateView(): void {
    keepUp(this.lineup);
    this.heroes.forEach((icon, i) => {
      const entry = this.entryAt(i);
      const hero = entry && heroOf(entry);
      const points = this.pointsFor(i);
      // A hero is drawn even on a place that is still closed; the lock appears only where nobody
      // stands.
      if (hero) icon.setItem(hero);
      else icon.showAdd();
      // whoever stands there since a better week goes on fighting
      if (points && !hero) icon.showLock(String(points));
      // Tests the points alone, so a hero on a closed place can't be exchanged either: the tap
      // just tells how many points are needed.
      icon.enableIconClick(() => (points ? tipsmanager.instance.flyMsg(text('opensAtPoints', text('grandMeetPoints'), points)) : this.showSelectPetView(i)));
      // A slot without an entry shows 0 in each band.
      this.columns.forEach((column, kind) => {
        column[i]!.show(entry?.[LENT[kind]!] ?? 0);
      });
    });
    // Reckoned anew at each drawing, so it follows changes of heroes as well as swaps of gear.
    const power = formationmanager.instance.calculatePowerByFormation(this.lineup, this.team);
    this.label_power.text = text('powerOf', intToString(power));
  }

  /** Points that still have to be won for a place of the Grand Meet's line-up; 0: it is open. */
  private pointsFor(column: number): number {
    // Places are locked in the Grand Meet alone; for other systems the answer is 0, which counts
    // as open.
    return this.sysID === SYS_VIEW_ENUM.ARENA_ONLINE ? grandmeet.getLockScore(slotsOf(this.team)[column]!) : 0;
  }

  // ---- changes ----

  showSelectPetView(column: number): void {
    const { campType } = this.info;
    // A `campType` of 0 or none passes null in place of a list of camps.
    const list = formationmanager.instance.getFormationPetList(this.lineup, campType ? towers.getCamps(campType) : null);
    const entry = this.entryAt(column);
    // With nobody to choose from, the picker stays shut. Otherwise it gets the slot of the whole
    // line-up, not the column, and the hero who stands there now, if any.
    if (!list.length) tipsmanager.instance.flyMsg(text('noHeroToSpare'));
    else tipsmanager.instance.showTip('prefab/team/selectpettip', { idx: slotsOf(this.team)[column], list, oldpet: entry && heroOf(entry) });
  }

  requestJoinFormation({ petData, slotIdx, isMain }: JoinEvent): void {
    const entry = this.lineup[slotIdx];
    // Other teams' slots and main picks are ignored. The screen for several teams hears the same
    // message and writes the same ID, so it doesn't matter which of them runs first.
    if (isMain || !entry || teamOf(slotIdx) !== this.team) return;
    entry.petID = petData.getID();
    this.redraw();
  }

  /**
   * Swaps the numbers of the slots borrowed from, while the heroes stay put. If place 1 borrows
   * from slot 1 and place 3 from slot 3, they borrow from 3 and 1 afterwards. Without an entry on
   * both sides nothing is swapped, but the redraw still runs.
   */
  private exchange(field: (typeof LENT)[number], from: number, target: number): void {
    const [a, b] = [this.entryAt(from), this.entryAt(target)];
    if (a && b) [a[field], b[field]] = [b[field], a[field]];
    this.redraw();
  }

  /** Saves a camp tower's team at once; every other line-up is saved by the screen that it belongs to. */
  private save(): void {
    const { campType, formationType } = this.info;
    // Sent before anything closes, so that the screen for several teams redraws with the changed
    // gear.
    emit(UI_EVT.OB_UPDATE_FORMATION, { index: this.team });
    // When sent to the server, the tip stays open until TOWER_JUSTFORMATION hides it. A `campType`
    // of 1 or a given `formationType` just hides it; a missing `campType` goes out as 0.
    if (this.sysID === SYS_VIEW_ENUM.TOWER && campType !== 1 && !formationType) Server.Tower.justFormation(campType ?? 0, this.lineup);
    else this.hide();
  }
}
