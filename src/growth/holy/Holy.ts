/*
 * Takes in the server's messages about Chi. Changes of records go to holymanager, while the
 * outcomes of merging, wearing and taking off are passed on as events for the open views.
 */
import type { Handles, Reply } from '../../../content/schema';
import { text } from '../../foundation/clientdb';
import { NET_EVT } from '../../foundation/eventdef';
import { tipsmanager } from '../../foundation/tipsmanager';
import { handOver } from '../../main/gains';
import { systemmanager } from '../../main/system/systemmanager';
import { handler } from '../../net/csdefmanager';
import { SYS_VIEW_ENUM } from '../../rules/systems';
import { tellGrowth } from '../pieces/grown';
import { holymanager } from './holymanager';

/** The server's answers about Chi. */
export class Holy extends handler implements Handles<'Holy'> {
  /**
   * Without data holymanager keeps what it has; otherwise both of its lists are emptied and filled
   * anew.
   */
  onSetHolyDB({ data }: Reply<'Holy', 'onSetHolyDB'>): void {
    holymanager.instance.setHolyDB(data);
  }
  /**
   * Object keys are strings but the manager's maps are keyed by number, hence Number(id). The red
   * point is told once, after the last record is in.
   */
  onUpdateHolyDB({ data }: Reply<'Holy', 'onUpdateHolyDB'>): void {
    for (const [id, record] of Object.entries(data)) holymanager.instance.updateHoly(Number(id), record);
    systemmanager.instance.dispathRedPoint(SYS_VIEW_ENUM.TEAM);
  }
  onDelHolyDB({ data }: Reply<'Holy', 'onDelHolyDB'>): void {
    for (const id of data) holymanager.instance.delHoly(id);
    systemmanager.instance.dispathRedPoint(SYS_VIEW_ENUM.TEAM);
  }
  onMerge({ data }: Reply<'Holy', 'onMerge'>): void {
    handOver(NET_EVT.HOLY_MERGE, data);
  }
  onOneMerge({ data }: Reply<'Holy', 'onOneMerge'>): void {
    handOver(NET_EVT.HOLY_ONE_MERGE, data);
  }
  onUseHoly({ data }: Reply<'Holy', 'onUseHoly'>): void {
    tipsmanager.instance.flyMsg(text('chiEquipped'));
    tellGrowth(NET_EVT.HOLY_USEHOLY, data, 'audio/ui/chi_wear');
  }
  /**
   * Shares its event with wearing, so one listener, like the one in holyinfotip, serves both. Only
   * wearing names a sound.
   */
  onTakeOff({ data }: Reply<'Holy', 'onTakeOff'>): void {
    tipsmanager.instance.flyMsg(text('removed'));
    tellGrowth(NET_EVT.HOLY_USEHOLY, data);
  }

  // nothing to store: Chi has no shards in the client
  onSetFragmentDB(): void {}
  onUpdateFragmentDB(): void {}
  onDelFragment(): void {}
}
