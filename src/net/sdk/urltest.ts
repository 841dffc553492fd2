// An adapter for trying out login servers: requests the server list from one of them, and logs nobody in. No channel uses it.
import { getRandomNum } from '../../foundation/dice';
import { httpproxy } from '../httpproxy';
import type { LoginRecord, Remote } from './basesdk';
import { publishersdk } from './publishersdk';
import { inVersionFolder, type SwitchFile } from './switchfile';

export class urltest extends publishersdk {
  protected override readonly globalName = 'urltest';
  protected readonly needs = [];
  protected override readonly remote: Remote = { file: inVersionFolder, takes: ['isOpenAD'] };

  protected override takeSwitches(file: SwitchFile): void {
    const servers: unknown[] = Array.isArray(file.svrUrl) ? file.svrUrl : [];
    super.takeSwitches({ ...file, svrUrl: servers[getRandomNum(0, servers.length - 1)] });
  }

  protected identity(): LoginRecord {
    return { session: '', channelId: '' };
  }

  override login(): void {
    httpproxy.instance.loginEnterFunc();
  }
}
