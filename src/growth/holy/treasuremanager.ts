// The player's treasures, and the fragments of others.
import type { ById } from '../../../content/records';
import type { Handles, Reply } from '../../../content/schema';
import { basemanager, single } from '../../foundation/basemanager';
import { handler } from '../../net/csdefmanager';

export class treasuremanager extends basemanager {
  static get instance(): treasuremanager {
    return single(treasuremanager);
  }

  /**
   * Keyed by id, and empty at first, so a lookup before the server's first message finds nothing
   * instead of failing.
   */
  treasures: ById<{ id: number; star: number }> = {};
  fragments: ById<{ number: number }> = {};
}

export class Treasure extends handler implements Handles<'Treasure'> {
  onSetTreasureDB({ data }: Reply<'Treasure', 'onSetTreasureDB'>): void {
    // The message's object itself becomes the table, and later updates are merged into that same
    // object.
    treasuremanager.instance.treasures = data;
  }
  onUpdateTreasureDB({ data }: Reply<'Treasure', 'onUpdateTreasureDB'>): void {
    // Replaces whole records and removes none: with 1 and 2 stored, an update holding 2 and 3
    // keeps 1, replaces 2 and adds 3.
    Object.assign(treasuremanager.instance.treasures, data);
  }
  onSetFragmentDB({ data }: Reply<'Treasure', 'onSetFragmentDB'>): void {
    treasuremanager.instance.fragments = data;
  }
  onUpdateFragmentDB({ data }: Reply<'Treasure', 'onUpdateFragmentDB'>): void {
    // The number sent replaces the stored one and is not added to it: 5 followed by 3 leaves 3.
    Object.assign(treasuremanager.instance.fragments, data);
  }
}
