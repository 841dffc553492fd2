/*
 * Passes the server's treasure messages on to treasuremanager. The set replies hand over their
 * data whole, while the update replies go in entry by entry. The replies to activating and
 * upgrading store nothing here: they go through tellGrowth, which reckons strength anew before it
 * emits the event.
 */
import type { Handles, Reply } from '../../../content/schema';
import { NET_EVT } from '../../foundation/eventdef';
import { tipsmanager } from '../../foundation/tipsmanager';
import { handler } from '../../net/csdefmanager';
import { tellGrowth } from '../pieces/grown';
import { treasuremanager } from './treasuremanager';

/** The server's answers about treasures and their shards. */
export class Treasure extends handler implements Handles<'Treasure'> {
  onSetTreasureDB({ data }: Reply<'Treasure', 'onSetTreasureDB'>): void {
    treasuremanager.instance.setTreasureDB(data);
  }
  onUpdateTreasureDB({ data }: Reply<'Treasure', 'onUpdateTreasureDB'>): void {
    // Object keys are strings, so each id is turned back into a number for the manager.
    for (const [id, record] of Object.entries(data)) treasuremanager.instance.updateTreasure(Number(id), record);
  }
  onSetFragmentDB({ data }: Reply<'Treasure', 'onSetFragmentDB'>): void {
    treasuremanager.instance.setFragmentDB(data);
  }
  onUpdateFragmentDB({ data }: Reply<'Treasure', 'onUpdateFragmentDB'>): void {
    for (const [id, { number }] of Object.entries(data)) treasuremanager.instance.updateFragment(Number(id), number);
  }
  onDelFragment({ id }: Reply<'Treasure', 'onDelFragment'>): void {
    treasuremanager.instance.delFragment(id);
  }
  onActive({ data }: Reply<'Treasure', 'onActive'>): void {
    // The data goes only to the event's listeners; the new record itself has to come through the
    // set or update replies.
    tellGrowth(NET_EVT.TREASURE_ACTIVE, data, 'audio/ui/treasure_wake');
  }
  onUpgrade({ data }: Reply<'Treasure', 'onUpgrade'>): void {
    tipsmanager.instance.showGetRewardTip(data.dropData);
    tellGrowth(NET_EVT.TREASURE_UPGRADE, data, 'audio/ui/treasure_star');
  }
}
