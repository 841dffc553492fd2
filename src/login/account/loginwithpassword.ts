import { httpproxy } from '../../net/httpproxy';
import { agreement } from './agreement';
import { namepanel } from './namepanel';

const NOT_AGREED = 500007;

/** Logs in, or makes a new account, by name and password. */
export class loginwithpassword extends namepanel {
  protected getRefusal = (): number => (agreement.isMissing ? NOT_AGREED : 0);
  protected onNamed(): void {
    httpproxy.instance.loginLoginServer();
  }
}
