// The treasure hunt: its maps and what the player holds.
import type { HuntMap, HuntRecord } from '../../../content/protocol/TreasureHunt';
import type { Handles, Reply } from '../../../content/schema';
import { basemanager, single } from '../../foundation/basemanager';
import { handler } from '../../net/csdefmanager';

export class tanbaomanager extends basemanager {
  static get instance(): tanbaomanager {
    return single(tanbaomanager);
  }

  huntDB: Partial<HuntRecord> = {};
  readonly maps = new Map<number, Partial<HuntMap>>();
}

export class TreasureHunt extends handler implements Handles<'TreasureHunt'> {
  onSetTreasureHuntDB({ data }: Reply<'TreasureHunt', 'onSetTreasureHuntDB'>): void {
    tanbaomanager.instance.huntDB = data;
  }
  onUpdateTreasureHuntDB({ data }: Reply<'TreasureHunt', 'onUpdateTreasureHuntDB'>): void {
    Object.assign(tanbaomanager.instance.huntDB, data);
  }
  onSetMapDataDB({ data }: Reply<'TreasureHunt', 'onSetMapDataDB'>): void {
    tanbaomanager.instance.maps.clear();
    this.onUpdateMapDataDB({ data });
  }
  onUpdateMapDataDB({ data }: Reply<'TreasureHunt', 'onUpdateMapDataDB'>): void {
    const { maps } = tanbaomanager.instance;
    for (const map of data) maps.set(map.mapId, { ...maps.get(map.mapId), ...map });
  }
}
