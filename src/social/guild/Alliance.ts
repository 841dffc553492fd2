/*
 * Takes the server's answers about guilds and passes them on to the rest of the game. Answers
 * about the player's own guild, membership and check-in are stored in guildmanager first and
 * announced after, so that a listener who reads the manager finds the new state. Lists, search
 * results and the like are not stored: they travel inside the event. Some answers also tell the
 * red points to look again.
 */
import type { Handles, Reply } from '../../../content/schema';
import { text } from '../../foundation/clientdb';
import { keyed, NET_EVT, UI_EVT } from '../../foundation/eventdef';
import { emit } from '../../foundation/eventmanager';
import { tipsmanager } from '../../foundation/tipsmanager';
import { handler } from '../../net/csdefmanager';
import { guildmanager } from './guildmanager';

/** Answers about guilds. Any change to the player's own guild, whoever made it, comes as its whole record, and the screens hear ALLIANCE_INFO. */
export class Alliance extends handler implements Handles<'Alliance'> {
  onSetAllianceDB({ data }: Reply<'Alliance', 'onSetAllianceDB'>): void {
    const guild = guildmanager.instance;
    // The name has to be read before setBaseInfo puts the new record in place, because the message
    // names the guild he was in. If he had no guild before, the name is empty and no message
    // appears.
    const { alliance_name } = guild.getBaseInfo();
    guild.setBaseInfo(data);
    // also when he has left by himself, or others have sent him away while he does something else
    if (alliance_name && !guild.isMember()) tipsmanager.instance.flyMsg(text('noLongerInGuild', alliance_name));
    emit(NET_EVT.ALLIANCE_INFO);
  }
  onUpdateAllianceDB(reply: Reply<'Alliance', 'onUpdateAllianceDB'>): void {
    // An update brings the whole record as well, so it takes the same path, including the message
    // on leaving.
    this.onSetAllianceDB(reply);
  }
  onSetMemberDB({ data }: Reply<'Alliance', 'onSetMemberDB'>): void {
    guildmanager.instance.setSelfInfo(data);
  }
  onUpdateMemberDB({ data }: Reply<'Alliance', 'onUpdateMemberDB'>): void {
    guildmanager.instance.updateSelfInfo(data);
    // Screens that show amounts are told here, as an update of the member's record can come while
    // they are open. onSetMemberDB sends no such event.
    emit(UI_EVT.ITEM_NUM_UPDATE);
  }
  onImpeachment(reply: Reply<'Alliance', 'onImpeachment'>): void {
    this.onUpdateMemberDB(reply);
  }
  onInfo({ data }: Reply<'Alliance', 'onInfo'>): void {
    guildmanager.instance.setAllianceDB(data);
    // The same event as for a changed record, so screens redraw in the same way, but without the
    // test for having left.
    emit(NET_EVT.ALLIANCE_INFO);
  }

  // ---- finding one ----

  onListing({ data }: Reply<'Alliance', 'onListing'>): void {
    // The list goes along with the event and is not kept, so a screen has to be listening when the
    // answer comes.
    emit(NET_EVT.ALLIANCE_LISTING, { data });
  }
  onSearch({ data }: Reply<'Alliance', 'onSearch'>): void {
    emit(NET_EVT.ALLIANCE_SEARCH, { data });
  }
  onApply({ data }: Reply<'Alliance', 'onApply'>): void {
    emit(NET_EVT.ALLIANCE_APPLY, { data });
    // Sent a second time under a key with the guild's ID, so that a listener can wait for the
    // answer about one guild and not hear those about others.
    emit(keyed(NET_EVT.ALLIANCE_APPLY, data.allianceID), { data });
  }
  onCancel({ data }: Reply<'Alliance', 'onCancel'>): void {
    emit(NET_EVT.ALLIANCE_CANCEL, { data });
  }
  onCreate(): void {
    emit(NET_EVT.ALLIANCE_CREATE);
  }
  onLeaderBoards({ data }: Reply<'Alliance', 'onLeaderBoards'>): void {
    emit(NET_EVT.ALLIANCE_RANK, { data });
  }

  // ---- the hall ----

  onMembers({ data }: Reply<'Alliance', 'onMembers'>): void {
    emit(NET_EVT.ALLIANCE_MEMBERS, { data });
  }
  onRecordEvent({ data }: Reply<'Alliance', 'onRecordEvent'>): void {
    emit(NET_EVT.ALLIANCE_RECORDEVENT, { data });
  }
  onApplyList({ data }: Reply<'Alliance', 'onApplyList'>): void {
    // The length of the list is the number of applications, and it is stored before the events so
    // that red points count with the new number.
    guildmanager.instance.setAllianceApplyNum(data.length);
    emit(NET_EVT.ALLIANCE_APPLYLIST, { data });
    tellRedPoint();
  }
  onJoin({ data }: Reply<'Alliance', 'onJoin'>): void {
    guildmanager.instance.setAllianceApplyNum(-1);
    emit(NET_EVT.ALLIANCE_JOIN, { data });
    tellRedPoint(data);
  }
  onReject({ data }: Reply<'Alliance', 'onReject'>): void {
    guildmanager.instance.setAllianceApplyNum(-1);
    tellRedPoint(data);
  }
  onNotice(): void {
    emit(NET_EVT.ALLIANCE_CONDITION);
  }
  onLeave(): void {
    emit(NET_EVT.ALLIANCE_LEAVE);
  }
  onDisband(): void {
    emit(NET_EVT.ALLIANCE_DISMISS);
  }

  // ---- the check-in ----

  onChargeInfo({ data }: Reply<'Alliance', 'onChargeInfo'>): void {
    guildmanager.instance.setChargeInfo(data);
    // An event of its own, not ALLIANCE_INFO: guilddonatetip answers ALLIANCE_INFO by asking for
    // this very information, so sending that one here would make it ask again without end.
    emit(NET_EVT.ALLIANCE_CHARGEINFO);
  }
  onCharge({ data }: Reply<'Alliance', 'onCharge'>): void {
    // Must come before the event: on ALLIANCE_CHARGE, guilddonatetip reads the level from the
    // manager to find the card to celebrate.
    guildmanager.instance.updateChargeInfo(data);
    emit(NET_EVT.ALLIANCE_CHARGE);
    tellRedPoint(data);
  }
  onChargeAward({ data }: Reply<'Alliance', 'onChargeAward'>): void {
    guildmanager.instance.updateChargeInfo(data);
    // The pop-up of rewards opens only if the answer brings some; the chest's new state is stored
    // and announced either way.
    if (data.dropData) tipsmanager.instance.showGetRewardTip(data.dropData);
    emit(NET_EVT.ALLIANCE_CHARGE_AWARD);
    tellRedPoint(data);
  }
}

/**
 * data falls back to an empty object for onApplyList, whose own data is a list, so listeners can
 * read fields from it without a test for undefined.
 */
function tellRedPoint(data = {}): void {
  emit(NET_EVT.ALLIANCE_REDPOINT, { data });
}
