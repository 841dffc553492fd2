import { basecomponent } from '../../foundation/basecomponent';
import type { RowOf } from '../../foundation/clientdb';

/** How a step of the tutorial looks. It tells guidemanager when the player has done what it asks for. */
export abstract class guideentity extends basecomponent {
  abstract setData(row: RowOf<'guide'>): void;
}
