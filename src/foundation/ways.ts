// Where the rows of table obtainway lead, to an event, to one of the shops, or to a screen, and whether that is open.
import { SYS_VIEW_ENUM as S } from '../rules/systems';
import { clientdb, type RowOf } from './clientdb';
import { recordIn } from './formats';
import { activities, type OpenableActivity, player, shops, systems } from './ports';

interface WayParams {
  shopType?: number;
  activity?: number;
}

export class way {
  readonly params: Partial<WayParams>;

  constructor(readonly row: RowOf<'obtainway'>) {
    this.params = recordIn<WayParams>(row.jumpParam);
  }

  get isToEvent(): boolean {
    return this.row.jump === S.DAILY_ACTIVITY;
  }
  /** The event that it leads to, while that runs. */
  get event(): OpenableActivity | null {
    return this.isToEvent ? activities.getActivityConfigByID(this.params.activity ?? 0) : null;
  }

  /** Whether the shop or event is open to the player, and from which level on; null for other screens, of which the system table knows. */
  get opening(): { isOpen: boolean; openLv: number } | null {
    const { row, params, event } = this;
    if (params.shopType && (row.jump === S.SHOP || row.jump === S.SHOP2)) return shops.isShopOpen(params.shopType);
    return event && { isOpen: event.showLevel <= player.getLevel(), openLv: event.showLevel };
  }
  /** Whether it is among the open ways to a thing. */
  get isOpen(): boolean {
    const { row, event, opening } = this;
    if (this.isToEvent) return !!opening?.isOpen && player.getLevel() >= (event?.needLevel ?? 0);
    return opening?.isOpen ?? (systems.isOpenSys(row.jump) && player.getLevel() >= row.openLevel);
  }
  /** Whether a thing is to be had there now: a tower pays its milestones once, a shop sells some goods from a later level on. */
  brings = (objectID: number): boolean => systems.brings(this.row.jump, objectID, this.params);
}

export function wayOf(id: number): way | null {
  const row = clientdb.instance.getBaseVoById_not_Clone('obtainway', id);
  return row ? new way(row) : null;
}
