import { basecomponent } from './basecomponent';

/** Base of the cells of a tablescrollview. */
export class renderbase extends basecomponent {
  updateData(_data?: unknown): void {}
  setselect(_isOn: boolean): void {}
}
