import type { TextName } from '../../foundation/clientdb';
import { httpproxy } from '../../net/httpproxy';
import { agreement } from './agreement';
import { namepanel } from './namepanel';

/** Logs in, or makes a new account, by name and password. */
export class loginwithpassword extends namepanel {
  protected getRefusal = (): TextName | undefined => (agreement.isMissing ? 'acceptAgreementFirst' : undefined);
  protected onNamed(): void {
    httpproxy.instance.loginLoginServer();
  }
}
