// The peaks where arrays are won.
import type { PeakState } from '../../../../content/protocol/ZhenFaCopy';
import type { ById } from '../../../../content/records';
import type { Handles, Reply } from '../../../../content/schema';
import { basemanager, single } from '../../../foundation/basemanager';
import { handler } from '../../../net/csdefmanager';

/**
 * Keeps the state of the peaks as the server last sent it. The handler below is its writer: one
 * message replaces the whole record, the other merges into it.
 */
export class zhenfacopymanager extends basemanager {
  static get instance(): zhenfacopymanager {
    return single(zhenfacopymanager);
  }

  peaks: ById<PeakState> = {};
}

export class ZhenFaCopy extends handler implements Handles<'ZhenFaCopy'> {
  onSetCopyDB({ data }: Reply<'ZhenFaCopy', 'onSetCopyDB'>): void {
    zhenfacopymanager.instance.peaks = data;
  }
  /**
   * Object.assign is shallow: a peak in the message replaces its old entry whole, and one that is
   * absent keeps its state.
   */
  onUpdateCopyDB({ data }: Reply<'ZhenFaCopy', 'onUpdateCopyDB'>): void {
    Object.assign(zhenfacopymanager.instance.peaks, data);
  }
}
