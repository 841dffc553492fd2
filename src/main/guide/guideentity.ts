import { basecomponent } from '../../foundation/basecomponent';
import type { RowOf } from '../../foundation/clientdb';

/** Base of the views of a tutorial step. It tells guidemanager when the player has done what the step asks for. */
export abstract class guideentity extends basecomponent {
  abstract setData(row: RowOf<'guide'>): void;
}
