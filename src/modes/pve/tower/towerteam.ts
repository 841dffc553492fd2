/*
 * Draws the team strip for one tower type and leads to the screens that change the team. The owner
 * calls show with the type; refresh then draws from towermanager, and the clicks look up the team
 * again. The type is the one thing kept here, so the strip holds no copy of the line-up that could
 * go stale.
 */
import type { Button, Label, Part } from '../../../engine';
import { intToString } from '../../../foundation/amounts';
import { basecomponent } from '../../../foundation/basecomponent';
import { text } from '../../../foundation/clientdb';
import { tipsmanager } from '../../../foundation/tipsmanager';
import { heroOf } from '../../../heroes/formationmanager';
import { SYS_VIEW_ENUM } from '../../../rules/systems';
import type { c_icon } from '../../../widgets/icons/c_icon';
import { lineUpFor } from './towerbattle';
import { towermanager } from './towermanager';

/** The foot of a camp's tower: the six who climb it. Before a floor of several teams, the first of the player's teams. */
export class towerteam extends basecomponent {
  text_power!: Part<Label>;
  text_fights!: Part<Label>;
  btn_info!: Part<Button>;
  btn_position!: Part<Button>;
  hero!: Part<c_icon[]>;

  private type = 0;

  override onLoad(): void {
    super.onLoad();
    this.btn_info.onClick(() => this.edit());
    // Type and line-up are read at the click, so the handler follows whatever type show set last.
    this.btn_position.onClick(() => tipsmanager.instance.showFormationTip({ campType: this.type, formationDB: this.lineup, sysID: SYS_VIEW_ENUM.TOWER }));
  }

  show(type: number): void {
    this.type = type;
    this.keepDrawn(this.refresh);
  }

  private get lineup() {
    return towermanager.instance.getClimbers(this.type);
  }

  private refresh(): void {
    const towers = towermanager.instance;
    const { lineup, type } = this;
    this.text_power.text = text('powerOf', intToString(towers.calculatePowerByFormation(type)));
    this.text_fights.text = text('towerFightsToday', towers.getFightsLeft(type), towers.getTypeRow(type).towerChallengeTimes);
    // While getTeamsFloor gives a row, both buttons are hidden, and the icons below remain the way
    // into edit.
    this.btn_info.node.active = this.btn_position.node.active = !towers.getTeamsFloor(type);
    this.hero.forEach((icon, i) => {
      // The line-up counts its places from 1 and the icons from 0: icon 0 shows lineup[1], icon 5
      // shows lineup[6]. An empty place is caught before heroOf is asked.
      const hero = lineup[i + 1] && heroOf(lineup[i + 1]);
      if (hero) icon.setItem(hero);
      else icon.showAdd();
      icon.enableIconClick(() => this.edit());
    });
  }

  private edit(): void {
    // A floor of several teams has its own line-up screen; otherwise the single team of this type
    // is edited.
    const row = towermanager.instance.getTeamsFloor(this.type);
    if (row) lineUpFor(row);
    else tipsmanager.instance.showSetTeamInfoTip(this.lineup, { campType: this.type }, SYS_VIEW_ENUM.TOWER);
  }
}
