// Who holds a point, as its cell and its pop-up read and show it.
import type { Label, Node, Sprite } from '../../../engine';
import { clientdb, text } from '../../../foundation/clientdb';
import { player } from '../../../foundation/ports';
import { showFigure } from '../../../heroes/figure';
import { logindata } from '../../../net/logindata';
import { guildmanager } from '../../../social/guild/guildmanager';
import { tanbaomanager, type tanbaopointdata } from '../tanbaomanager';

const FIGURE_SCALE = 0.48;

/**
 * A point may carry role info without a roleId; that counts as vacant too.
 */
export const isHeld = ({ tmpRoleInfo }: tanbaopointdata): boolean => !!tmpRoleInfo?.roleId;
export const isOwn = ({ tmpRoleInfo }: tanbaopointdata): boolean => tmpRoleInfo?.roleId === player.getRoleID();
/**
 * Membership is asked first, so a player without a guild never matches a holder here. The player's
 * own point can pass as well, which is why callers test isOwn before this.
 */
export const isOfOwnGuild = ({ tmpRoleInfo }: tanbaopointdata): boolean =>
  guildmanager.instance.isMember() && tmpRoleInfo?.allianceId === guildmanager.instance.getBaseInfo().alliance_id;

/** The parts of a layout that show a point's holder. */
export interface SpotView {
  img_spot: Sprite;
  node_figure: Node;
  node_special: Node;
  text_name: Label;
  text_guild: Label;
  text_server: Label;
}

/**
 * Writes every part on each call, with empty texts for a vacant point, so a reused cell keeps
 * nothing of its former holder.
 */
export function showSpot(view: SpotView, point: tanbaopointdata): void {
  const holder = isHeld(point) ? point.tmpRoleInfo : undefined;
  const { special } = tanbaomanager.instance.getPointCfgBySlotId(point.slotId);
  view.img_spot.path = `ui/tanbao/spot_${special ? 'prime' : 'plain'}`;
  view.node_special.active = !!special;
  view.text_name.text = holder?.name ?? text('spotVacant');
  view.text_guild.text = holder?.allianceName ?? '';
  view.text_server.text = holder ? logindata.instance.getGameServerName(holder.serverId) : '';
  // A vacant point, or a pet without data, passes no spine code on to showFigure.
  showFigure(view.node_figure, holder && clientdb.instance.getBaseVoById_not_Clone('pet', holder.petId)?.spineCode, FIGURE_SCALE);
}
