import { basemanager, single } from '../../foundation/basemanager';
import type { RowOf } from '../../foundation/clientdb';
import { playerdata } from '../../main/player/playerdata';

type Row = RowOf<'vip'>;
type Count = { [K in keyof Row]-?: Row[K] extends number ? K : never }[keyof Row];

/** What the player's prestige allows him, by the columns of table vip. */
export class vipmanager extends basemanager {
  static get instance(): vipmanager {
    return single(vipmanager);
  }

  getCountByType = (column: Count): number => row()?.[column] || 0;
  getMoneyTreeBuyTimes = (): number => this.getCountByType('moneyTreeBuyTimes');
  getBiographyCount = (): number => this.getCountByType('biographyMapFreeCount');

  /** How often the player's prestige lets him buy a thing. Table vip lists the thing as 10 × its id. */
  getJdBuyCountById(code: number): number {
    const { jdIndex = [], jdBuyCount = [] } = row() ?? {};
    return jdBuyCount[jdIndex.indexOf(10 * code)] ?? 0;
  }
}

const row = (): Row | undefined => playerdata.instance.getVipDB().getBase();
