// Another player's profile: who he is, and his team. Every face opens it.
import type { RoleDetail } from '../../../content/protocol/Player';
import type { Button, Label, Node, Part } from '../../engine';
import { basetip } from '../../foundation/basetip';
import { text } from '../../foundation/clientdb';
import { commontool } from '../../foundation/commontool';
import { constants } from '../../rules/constants';
import type { c_faceicon } from '../../widgets/icons/c_faceicon';
import type { opponentherocell } from './opponentherocell';
import { shownHeroes, type shownhero } from './shownheroes';

const TEXT = { GUILD: 116001, NONE: 101226, TEAM: 500203 };
const TEAMS = 3;

export interface profile extends RoleDetail {
  source?: unknown;
  /** Against its name: true where he may be asked for friendship. */
  isHideFriend?: boolean;
}

export class opponentinfo extends basetip {
  btn_close!: Part<Button>;
  node_face!: Part<c_faceicon>;
  text_name!: Part<Label>;
  text_id!: Part<Label>;
  text_guild!: Part<Label>;
  text_power!: Part<Label>;
  node_pages!: Part<Node>;
  btn_left!: Part<Button>;
  btn_right!: Part<Button>;
  text_page!: Part<Label>;
  place!: Part<opponentherocell[]>;

  private heroes: shownhero[] = [];
  private teamIndex = 0;

  override onLoad(): void {
    super.onLoad();
    this.closeWith(this.btn_close);
    this.btn_left.onClick(() => this.turn(-1));
    this.btn_right.onClick(() => this.turn(1));
  }

  override receive(profile: profile): void {
    this.heroes = shownHeroes(profile);
    this.node_pages.active = !!profile.onlineBattleFormationDB && this.heroes.length > 0;
    this.showPerson(profile);
    this.showTeam();
  }

  private showPerson({ baseInfo, source }: profile): void {
    const { roleID, name, face, frame, power, alliance_id = 0, alliance_name } = baseInfo;
    this.node_face.setData(Number(face) || 1, false, roleID, source, frame);
    this.node_face.setIconTouchEnabled(false);
    this.text_name.text = name;
    this.text_id.text = `ID: ${roleID}`;
    this.text_guild.text = `${text(TEXT.GUILD)}: ${alliance_id > 0 ? alliance_name : text(TEXT.NONE)}`;
    this.text_power.text = commontool.instance.intToString(power);
  }

  private turn(by: number): void {
    const next = this.teamIndex + by;
    if (next < 0 || next >= TEAMS) return;
    this.teamIndex = next;
    this.showTeam();
  }

  private showTeam(): void {
    this.text_page.text = text(TEXT.TEAM, this.teamIndex + 1);
    this.btn_left.interactable = this.teamIndex > 0;
    this.btn_right.interactable = this.teamIndex < TEAMS - 1;
    for (const [i, place] of this.place.entries()) place.setData(this.heroes[constants.PET_ARRAY_NUM * this.teamIndex + i]);
  }
}
