import { basecomponent } from './basecomponent';

/** Base of the full-screen views. */
export class baseview extends basecomponent {
  /** Takes what the view was opened with. */
  // biome-ignore lint/suspicious/noExplicitAny: each view says what it takes
  receive(_params: any): void {}

  /** Red points may have changed: those of one screen, or all when there is no id. */
  updateRedPoint(_sysID?: number): void {}
}
