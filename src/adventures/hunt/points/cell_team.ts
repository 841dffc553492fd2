/*
 * Shows one of the player's hunt teams and passes its number on when it is free to go. setData
 * keeps the team, and a tap reads lock, captain and errand again from it. The owner of the list
 * supplies the callback and marks the chosen cell through setSelect; the cell does not select
 * itself.
 */
import type { Button, Label, Node, Part, Sprite } from '../../../engine';
import { basecomponent } from '../../../foundation/basecomponent';
import { text } from '../../../foundation/clientdb';
import { tipsmanager } from '../../../foundation/tipsmanager';
import { showFigure } from '../../../heroes/figure';
import { powerLine } from '../../../widgets/ranks/rivalrow';
import { tanbaomanager, type tanbaoteaminfo } from '../tanbaomanager';
import { editTeams } from '../teams';

const FIGURE_SCALE = 0.47;

/** One of the hunt's teams, to be chosen for a point. */
export class cell_team extends basecomponent {
  btn_cell!: Part<Button>;
  node_figure!: Part<Node>;
  node_lock!: Part<Sprite>;
  node_add!: Part<Sprite>;
  node_busy!: Part<Sprite>;
  text_name!: Part<Label>;
  text_power!: Part<Label>;
  img_sel!: Part<Sprite>;

  private team!: tanbaoteaminfo;
  private choose?: (index: number) => void;

  override onLoad(): void {
    super.onLoad();
    this.btn_cell.onClick(() => this.onTap());
  }

  getData = (): tanbaoteaminfo => this.team;
  setData(team: tanbaoteaminfo): void {
    const { index, mapId, lockDay } = team;
    this.team = team;
    const hunt = tanbaomanager.instance;
    // A locked team counts as having no captain, which clears its figure, power and busy plate in
    // one go.
    const captain = lockDay ? undefined : hunt.getCaptain(index);
    this.node.name = `team_${index}`;
    showFigure(this.node_figure, captain, FIGURE_SCALE);
    this.node_lock.node.active = lockDay > 0;
    this.node_add.node.active = !lockDay && !captain;
    this.node_busy.node.active = !!captain && mapId > 0;
    // The captain's name comes first, then the days until the team opens, then its plain number.
    this.text_name.text = captain?.getBase().name ?? (lockDay ? text('huntOpensInDays', lockDay) : text('huntTeam', index));
    this.text_power.text = captain ? powerLine(hunt.getTeamPowerByTeamIdx(index)) : '';
  }
  /** Called with the number of a team that may go. */
  setCallBack(choose: (index: number) => void): void {
    this.choose = choose;
  }
  setSelect(isChosen: boolean): void {
    this.img_sel.node.active = isChosen;
  }

  /**
   * Each test relies on the one before: a locked team can't be edited, one without a captain leads
   * to the team editor, and a mapId other than 0 means it is already out.
   */
  private onTap(): void {
    const { index, mapId, lockDay } = this.team;
    if (lockDay) tipsmanager.instance.refuse(text('huntOpensInDays', lockDay));
    else if (!tanbaomanager.instance.getCaptain(index)) editTeams();
    else if (mapId) tipsmanager.instance.refuse(text('thisTeamIsBusy'));
    else this.choose?.(index);
  }
}
