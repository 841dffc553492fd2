// Vantor's apps.
import { callApp } from '../../../foundation/nativeapp';
import { SDK_ENUM } from '../../../foundation/urlconfig';
import { serveChannels } from '../adapters';
import type { Remote } from '../basesdk';
import { EVENT_ROLE } from '../role';
import { inReleaseFolder, type SwitchFile } from '../switchfile';
import { androidRemote, appsdk } from './appsdk';
import { earlyappsdk } from './earlyappsdk';

/** The adapter of Vantor's Android app with the current bridge. */
export class vantorAndroidDC extends appsdk {
  protected override readonly globalName = 'vantorAndroid_DC';
  protected override readonly remote = androidRemote('/vantor_dc');

  override init(): void {
    super.init();
    callApp('SDK_getChannel');
    this.requestPermissions();
  }
}
serveChannels(vantorAndroidDC, SDK_ENUM.Vantor_Android_DC);

/** The adapter of Vantor's Android app with the older bridge. No channel uses it, but vantorIOS extends it. */
export class vantorAndroid extends earlyappsdk {
  protected override readonly globalName: string = 'vantorAndroidsdk';
  protected override readonly remote = androidRemote('/vantor');

  protected override reportEnd(): object {
    return { power: 0 };
  }
}

/** The adapter of Vantor's iOS app. */
export class vantorIOS extends vantorAndroid {
  protected override readonly globalName = 'IOSSDK';
  protected override readonly remote: Remote = { file: inReleaseFolder, takes: ['isOpenAD'], takesIfGiven: ['isAudit'], closesLog: true, asksWorld: true };
  protected override readonly tags = {
    [EVENT_ROLE.CREATE]: 0,
    [EVENT_ROLE.LOGIN]: 1,
    [EVENT_ROLE.LEVELUP]: 2,
    [EVENT_ROLE.EXIT]: 3,
    [EVENT_ROLE.VIPLEVELUP]: 4,
  };

  /** An app that is under store review says so itself, whatever the switch file says. */
  protected override takeSwitches(file: SwitchFile): void {
    super.takeSwitches(file);
    if (String(callApp('SDK_GETIOSCHECK', '')) !== 'true') return;
    this.isIosCheck = this.isMiniGameIosCheck = true;
    if (file.isAudit !== undefined) this.isAudit = true;
  }

  override initSDK(): void {
    callApp('SDK_init');
  }

  override login(): void {
    callApp('SDK_login', '');
  }

  override logout(): void {
    callApp('SDK_logout', '');
  }

  override sdkLoginBack(answer: string): void {
    const { memberId, token, loginTime, UUID } = JSON.parse(answer);
    this._timestamp = loginTime;
    this.admit(memberId, token, UUID);
  }

  override watchAD(id: number, params?: unknown): void {
    if (this.isOpenAD) super.watchAD(id, params);
  }

  openPrivacyPolicy(): void {
    callApp('SDK_openPrivacyPolicy', '');
  }

  openUserAgreement(): void {
    callApp('SDK_openUserAgreement', '');
  }
}
serveChannels(vantorIOS, SDK_ENUM.Vantor_IOS);
