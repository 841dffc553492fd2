// The player's guild and his place in it.
import type { Guild, Membership } from '../../../content/protocol/Alliance';
import type { Handles, Reply } from '../../../content/schema';
import { basemanager, single } from '../../foundation/basemanager';
import { handler } from '../../net/csdefmanager';

export class guildmanager extends basemanager {
  static get instance(): guildmanager {
    return single(guildmanager);
  }

  private guild: Partial<Guild> = {};
  private membership: Partial<Membership> = {};

  /** Empty outside a guild. */
  getBaseInfo = (): Partial<Guild> => this.guild;
  setBaseInfo(guild: Partial<Guild>): void {
    this.guild = guild;
  }
  getSelfInfo = (): Partial<Membership> => this.membership;
  updateSelfInfo(changes: Partial<Membership>): void {
    this.membership = { ...this.membership, ...changes };
  }
}

export class Alliance extends handler implements Handles<'Alliance'> {
  onSetAllianceDB({ data }: Reply<'Alliance', 'onSetAllianceDB'>): void {
    guildmanager.instance.setBaseInfo(data);
  }
  onUpdateAllianceDB({ data }: Reply<'Alliance', 'onUpdateAllianceDB'>): void {
    guildmanager.instance.setBaseInfo(data);
  }
  onSetMemberDB({ data }: Reply<'Alliance', 'onSetMemberDB'>): void {
    guildmanager.instance.updateSelfInfo(data);
  }
  onUpdateMemberDB({ data }: Reply<'Alliance', 'onUpdateMemberDB'>): void {
    guildmanager.instance.updateSelfInfo(data);
  }
}
