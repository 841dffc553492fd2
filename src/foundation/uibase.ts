import { basecomponent } from './basecomponent';

/** Base of the account panels of the login view. */
export class uibase extends basecomponent {
  receiveMessage(_message: unknown): void {}
}
