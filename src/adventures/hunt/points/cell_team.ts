import type { Button, Label, Node, Part, Sprite } from '../../../engine';
import { basecomponent } from '../../../foundation/basecomponent';
import { text } from '../../../foundation/clientdb';
import { tipsmanager } from '../../../foundation/tipsmanager';
import { showFigure } from '../../../heroes/figure';
import { powerLine } from '../../../widgets/ranks/rivalrow';
import { tanbaomanager, type tanbaoteaminfo } from '../tanbaomanager';
import { editTeams } from '../teams';

const TEXT = { OPENS_IN: 401512, BUSY: 401521, TEAM: 401522 };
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

  private tapped = (): void => {};

  override onLoad(): void {
    super.onLoad();
    this.btn_cell.onClick(() => this.tapped());
  }

  setData({ index, mapId, lockDay }: tanbaoteaminfo, isChosen: boolean, choose: (index: number) => void): void {
    const hunt = tanbaomanager.instance;
    const captain = lockDay ? undefined : hunt.getCaptain(index);
    this.node.name = `team_${index}`;
    showFigure(this.node_figure, captain, FIGURE_SCALE);
    this.node_lock.node.active = lockDay > 0;
    this.node_add.node.active = !lockDay && !captain;
    this.node_busy.node.active = !!captain && mapId > 0;
    this.img_sel.node.active = isChosen;
    this.text_name.text = captain?.getBase().name ?? (lockDay ? text(TEXT.OPENS_IN, lockDay) : text(TEXT.TEAM, index));
    this.text_power.text = captain ? powerLine(hunt.getTeamPowerByTeamIdx(index)) : '';
    this.tapped = () => {
      if (lockDay) tipsmanager.instance.refuse(text(TEXT.OPENS_IN, lockDay));
      else if (!captain) editTeams();
      else if (mapId) tipsmanager.instance.refuse(text(TEXT.BUSY));
      else choose(index);
    };
  }
}
