/*
 * Shows another player's name, guild, power and team, and offers to befriend or block him. The
 * record received is turned by shownHeroes into one sorted list, from which showTeam cuts the team
 * of the current page for the cells. Turning the page changes only teamIndex and redraws the
 * cells. Which buttons appear depends on the opener's flag, the source and whether he is already a
 * friend, and the panel is fitted to that.
 */
import type { RoleDetail } from '../../../content/protocol/Player';
import type { Button, Label, Node, Part, Sprite } from '../../engine';
import { intToString } from '../../foundation/amounts';
import { basetip } from '../../foundation/basetip';
import { type TextName, text } from '../../foundation/clientdb';
import { constants } from '../../rules/constants';
import { isRobot } from '../../rules/neighbours';
import type { c_faceicon } from '../../widgets/icons/c_faceicon';
import { askForFriend, block, tellAsked } from '../friends/approaches';
import { friendmanager } from '../friends/friendmanager';
import type { opponentherocell } from './opponentherocell';
import { type ShownHero, shownHeroes } from './shownheroes';

/**
 * The texts for the two refusals that askForFriend may have to explain.
 */
const REFUSALS: Record<'IS_FRIEND' | 'IS_BLOCKED', TextName> = { IS_FRIEND: 'opponentIsFriend', IS_BLOCKED: 'opponentIsBlacklisted' };
const TEAMS = 3;
/** How much shorter the panel is without the two buttons. */
const BUTTONS = 90;

export interface Profile extends RoleDetail {
  source?: unknown;
  /** Despite its name: true where the player may be asked for friendship. */
  isHideFriend?: boolean;
}

/** Another player's profile: who he is, and his team. Every face opens it. */
export class opponentinfo extends basetip {
  panel!: Part<Sprite>;
  btn_close!: Part<Button>;
  btn_add!: Part<Button>;
  btn_block!: Part<Button>;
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

  private heroes: ShownHero[] = [];
  /**
   * Counted from 0 and kept by turn between 0 and TEAMS - 1.
   */
  private teamIndex = 0;

  override onLoad(): void {
    super.onLoad();
    this.closeWith(this.btn_close);
    this.btn_left.onClick(() => this.turn(-1));
    this.btn_right.onClick(() => this.turn(1));
  }

  override receive(profile: Profile): void {
    // Has to come first: the page controls and showTeam both read this list.
    this.heroes = shownHeroes(profile);
    // Pages make sense only for a line-up of several teams; a record without one shows its heroes
    // on the first page, with no arrows to leave it.
    this.node_pages.active = !!profile.onlineBattleFormationDB && this.heroes.length > 0;
    this.showPerson(profile);
    this.showTeam();
    this.offerFriendship(profile);
  }

  private showPerson({ baseInfo, source }: Profile): void {
    const { roleID, name, face, frame, power, alliance_id = 0, alliance_name } = baseInfo;
    // A face that is missing, 0 or not a number becomes face 1.
    this.node_face.setData(Number(face) || 1, false, roleID, source, frame);
    // Tapping a face opens this very profile, so the one inside it must not react.
    this.node_face.setIconTouchEnabled(false);
    this.text_name.text = name;
    this.text_id.text = `ID: ${roleID}`;
    // A missing alliance_id counts as 0, and then the word for no guild stands in place of a name.
    this.text_guild.text = text('labelled', text('guild'), alliance_id > 0 ? alliance_name : text('none'));
    this.text_power.text = intToString(power);
  }

  private offerFriendship({ baseInfo: { roleID, name }, source, isHideFriend }: Profile): void {
    const who = { ID: roleID, name };
    const [add, ban] = [this.btn_add.node, this.btn_block.node];
    // Without the flag there is no button; showOpponentInfo sets it to true unless its caller says
    // otherwise. Profiles opened from 'chatcell2' never offer it.
    add.active = !!isHideFriend && source !== 'chatcell2';
    // Blocking is offered here only for somebody who is a friend.
    ban.active = friendmanager.instance.isFriend(roleID);
    this.btn_add.onClick(() => {
      // For a real player the button goes away only through the callback, not at the tap itself.
      if (!isRobot(roleID)) return askForFriend(this, who, () => (add.active = false), REFUSALS);
      // a robot is asked like anybody else, and never answers
      tellAsked(name, false);
      add.active = false;
    });
    this.btn_block.onClick(() => block(this, who, () => (ban.active = false)));
    // With exactly one button left, it moves to the middle.
    if (add.active !== ban.active) add.x = ban.x = 0;
    if (add.active || ban.active) return;
    // Reached only when both buttons are hidden from the start; hiding one later by a tap doesn't
    // resize the panel.
    this.panel.node.height -= BUTTONS;
    // A change of height is shared by both ends, so moving up by half of it, 45, keeps the upper
    // edge where it was and takes all 90 from the bottom.
    this.panel.node.y += BUTTONS / 2;
  }

  private turn(by: number): void {
    const next = this.teamIndex + by;
    if (next < 0 || next >= TEAMS) return;
    this.teamIndex = next;
    this.showTeam();
  }

  private showTeam(): void {
    // Shown counting from 1, so teamIndex 0 reads as page 1.
    this.text_page.text = text('opponentPage', this.teamIndex + 1);
    this.btn_left.interactable = this.teamIndex > 0;
    this.btn_right.interactable = this.teamIndex < TEAMS - 1;
    // Each page starts PET_ARRAY_NUM heroes after the one before. Past the end of the list the
    // cell gets undefined and clears itself, which also wipes the hero of the previous page.
    for (const [i, place] of this.place.entries()) place.setData(this.heroes[constants.PET_ARRAY_NUM * this.teamIndex + i]);
  }
}
