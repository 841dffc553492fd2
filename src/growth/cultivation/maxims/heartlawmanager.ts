// Maxims that heroes follow.
import type { Maxim } from '../../../../content/protocol/HeartLaw';
import type { Handles, Reply } from '../../../../content/schema';
import { basemanager, single } from '../../../foundation/basemanager';
import { handler } from '../../../net/csdefmanager';

export class heartlawmanager extends basemanager {
  static get instance(): heartlawmanager {
    return single(heartlawmanager);
  }

  /** By the server's id. */
  readonly maxims = new Map<number, Maxim>();
}

export class HeartLaw extends handler implements Handles<'HeartLaw'> {
  onSetHeartLawDB({ data }: Reply<'HeartLaw', 'onSetHeartLawDB'>): void {
    heartlawmanager.instance.maxims.clear();
    this.onUpdateHeartLawDB({ data });
  }
  onUpdateHeartLawDB({ data }: Reply<'HeartLaw', 'onUpdateHeartLawDB'>): void {
    for (const maxim of data) heartlawmanager.instance.maxims.set(maxim.heartID, maxim);
  }
  onDeleteHeartLawDB({ data }: Reply<'HeartLaw', 'onDeleteHeartLawDB'>): void {
    for (const id of data) heartlawmanager.instance.maxims.delete(id);
  }
}
