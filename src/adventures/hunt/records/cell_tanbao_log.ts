import type { HuntLog } from '../../../../content/protocol/TreasureHunt';
import type { Label, Part, Sprite } from '../../../engine';
import { intToString } from '../../../foundation/amounts';
import { basecomponent } from '../../../foundation/basecomponent';
import { type TextName, text } from '../../../foundation/clientdb';
import { twoDigits } from '../../../foundation/formats';
import { player } from '../../../foundation/ports';
import { logindata } from '../../../net/logindata';
import { constants } from '../../../rules/constants';
import { HUNT_END } from '../../../rules/hunt';
import { guildmanager } from '../../../social/guild/guildmanager';
import type { c_faceicon } from '../../../widgets/icons/c_faceicon';
import { showIcon } from '../../../widgets/showicon';

/**
 * Keyed by the record's type. A new kind of ending needs an entry here, because setData reads both
 * fields without a fallback.
 */
const ENDS: Readonly<Record<number, { words: TextName; flag: string }>> = {
  [HUNT_END.COMPLETE]: { words: 'huntComplete', flag: 'ui/escortagency/escortagency_005' },
  [HUNT_END.WITHDREW]: { words: 'huntWithdrew', flag: 'ui/escortagency/escortagency_006' },
  [HUNT_END.DRIVEN_OFF]: { words: 'huntDrivenOff', flag: 'ui/escortagency/escortagency_004' },
};

/** The player himself, as the server would show him. */
function own(): Required<HuntLog>['tmpRoleInfo'] {
  // A player without guild data gets symbol 0 and an empty guild name, so the row still has every
  // field.
  const { symbol = 0, alliance_name = '' } = guildmanager.instance.getBaseInfo();
  const [roleID, face, frame] = [player.getRoleID(), player.getFaceID(), player.getFaceFrameID()];
  return { roleID, face, frame, name: player.getRoleName(), serverId: logindata.instance.getGameServerID(), symbol, allianceName: alliance_name };
}

/** A time as "09/05 07:03", by the device's clock. */
function dateOf(seconds: number): string {
  // Date takes milliseconds, hence the factor 1000. Months count from 0: September is 8, so 1 is
  // added to show 09.
  const t = new Date(seconds * 1000);
  return `${twoDigits(t.getMonth() + 1)}/${twoDigits(t.getDate())} ${twoDigits(t.getHours())}:${twoDigits(t.getMinutes())}`;
}

/** One stay on a point in the log: how it ended, what it brought, and who ended it. */
export class cell_tanbao_log extends basecomponent {
  img_state!: Part<Sprite>;
  text_state!: Part<Label>;
  text_time!: Part<Label>;
  head!: Part<c_faceicon>;
  text_name!: Part<Label>;
  text_guild!: Part<Label>;
  text_gain!: Part<Label>;

  setData({ type, startTime, endTime, dropData, tmpRoleInfo }: HuntLog): void {
    // A missing role or a roleID of 0 means that no other player is named in the record.
    const who = tmpRoleInfo?.roleID ? tmpRoleInfo : own();
    // Only the last drop is shown. An empty list falls back to ITEM_CRUISESCORE with a count of 0,
    // which reads x0.
    const { objectID = constants.ITEM_CRUISESCORE, objectCount = 0 } = dropData.at(-1) ?? {};
    this.img_state.path = ENDS[type].flag;
    this.text_state.text = text(ENDS[type].words);
    this.text_time.text = `${dateOf(startTime)} - ${dateOf(endTime)}`;
    this.head.setData(who.face, who.roleID === player.getRoleID(), who.roleID, undefined, who.frame);
    this.text_name.text = text('nameOnServer', who.serverId, who.name);
    this.text_guild.text = who.allianceName;
    showIcon(this.text_gain, objectID);
    this.text_gain.text = `x${intToString(objectCount)}`;
  }
}
