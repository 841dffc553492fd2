/*
 * Shows one team as a row of six icons, either the player's own with buttons or a team of foes to
 * look at only. The row changes no line-up itself: its buttons and icons pass the team's number to
 * the TeamActions given to showTeam. One row can be filled again and again, as both ways of
 * showing set the head, the buttons and the icons anew.
 */
import type { Button, Label, Node, Part } from '../../../engine';
import { intToString } from '../../../foundation/amounts';
import { basecomponent } from '../../../foundation/basecomponent';
import { text } from '../../../foundation/clientdb';
import { tipsmanager } from '../../../foundation/tipsmanager';
import { FORMATION_TYP } from '../../../rules/battle';
import { slotsOf } from '../../../rules/lineups';
import type { c_icon } from '../../../widgets/icons/c_icon';
import { type formationdb, formationmanager, heroOf } from '../../formationmanager';
import type { petdata } from '../../petdata';
import { hunts } from '../../ports';

/** What the row can ask of its pop-up. */
export interface TeamActions {
  editTeam(team: number): void;
  editPlaces(team: number): void;
  swapTeam(team: number): void;
  /** Whether the last touch dropped a hero on another place. */
  wasDrag(): boolean;
}

/** One team of a line-up, or one team of foes. */
export class setformationcell extends basecomponent {
  text_team!: Part<Label>;
  label_power!: Part<Label>;
  icon1!: Part<c_icon>;
  icon2!: Part<c_icon>;
  icon3!: Part<c_icon>;
  icon4!: Part<c_icon>;
  icon5!: Part<c_icon>;
  icon6!: Part<c_icon>;
  btn_info!: Part<Button>;
  btn_pos!: Part<Button>;
  btn_slot!: Part<Button>;
  node_away!: Part<Node>;
  text_away!: Part<Label>;

  /** The team can't be changed now. */
  isFixed = true;
  /**
   * Counted from 1, whereas hunts.getTeam counts from 0; hence the team - 1 in the calls.
   */
  private team = 1;
  private owner?: TeamActions;

  /**
   * The handlers are bound once and read team and owner at the time of the click, so they follow
   * the row when it is given another team. Until showTeam has run there is no owner and the three
   * buttons do nothing.
   */
  override onLoad(): void {
    super.onLoad();
    this.btn_info.onClick(() => this.owner?.editTeam(this.team));
    this.btn_pos.onClick(() => this.owner?.editPlaces(this.team));
    this.btn_slot.onClick(() => this.owner?.swapTeam(this.team));
    this.node_away.on('click', () => tipsmanager.instance.flyMsg(text(hunts.getTeam(this.team - 1)?.lockDay ? 'teamNotOpenYet' : 'teamOutHunting')));
  }

  get icons(): c_icon[] {
    return [this.icon1, this.icon2, this.icon3, this.icon4, this.icon5, this.icon6];
  }

  /** chosen: the team that waits to be swapped; 0: none. */
  showTeam(owner: TeamActions, team: number, lineup: formationdb, formationType: number, chosen: number): void {
    this.owner = owner;
    this.team = team;
    // Keeps one entry per slot, empty ones included, so that the index matches the icon's.
    const heroes = slotsOf(team).map(slot => lineup[slot] && heroOf(lineup[slot]));
    const hunt = formationType === FORMATION_TYP.BATTLETANBAO ? hunts.getTeam(team - 1) : null;
    // Only a hunting line-up can be fixed: while the team is still locked for some days, or while
    // it is on a map.
    this.isFixed = !!hunt && (hunt.lockDay > 0 || hunt.mapId > 0);
    this.showHead(text('teamNumber', team), true);
    this.label_power.text = text('powerOf', intToString(formationmanager.instance.calculatePowerByFormation(lineup, team)));
    // With chosen = 2, row 2 hides its button and the others offer 'change'; with 0, each row
    // offers 'swapTeam'. Hunting teams have no such button.
    this.btn_slot.node.active = formationType !== FORMATION_TYP.BATTLETANBAO && team !== chosen;
    this.btn_slot.text = text(chosen ? 'change' : 'swapTeam');
    this.node_away.active = this.isFixed;
    if (hunt) {
      // The first hero found gives the team its name. This has to follow showHead, which would
      // overwrite it with the number.
      const captain = heroes.find(hero => hero);
      if (captain) this.text_team.text = captain.getBase().name + text('teamOfPlayer');
      this.text_away.text = hunt.lockDay > 0 ? hunt.lockDay + text('teamDaysToGo') : text('teamIsHunting');
    }
    this.icons.forEach((icon, i) => {
      if (heroes[i]) icon.setItem(heroes[i]);
      else icon.showAdd();
      // Foes' rows hide empty icons, so a row used for them before needs this.
      icon.node.active = true;
      icon.enableIconClick(() => {
        // A drag ends on an icon too; without this test, dropping a hero would also open the
        // editor.
        if (!owner.wasDrag()) owner.editTeam(team);
      });
    });
  }

  /**
   * Takes foes by position; a null hides its icon, where a team of the player's would show an add
   * sign.
   */
  showFoes(team: number, foes: readonly (petdata | null)[]): void {
    this.isFixed = true;
    this.showHead(text('teamNumber', team), false);
    this.btn_slot.node.active = false;
    this.node_away.active = false;
    this.icons.forEach((icon, i) => {
      icon.node.active = !!foes[i];
      icon.setItem(foes[i]);
      icon.setNoClicking();
    });
  }

  private showHead(name: string, isOurs: boolean): void {
    this.text_team.text = name;
    for (const { node } of [this.label_power, this.btn_info, this.btn_pos]) node.active = isOurs;
  }
}
