// Sylvek's apps, one for each store.
import { callApp } from '../../../foundation/nativeapp';
import { SDK_ENUM } from '../../../foundation/urlconfig';
import { serveChannels } from '../adapters';
import { roleNow } from '../role';
import { androidRemote, appsdk } from './appsdk';

/** The adapter of Sylvek's plain Android app. */
export class sylvekAndroid extends appsdk {
  protected override readonly globalName = 'sylveksdk';
  protected override readonly remote = androidRemote('/sylvek');

  override init(): void {
    super.init();
    this.requestPermissions();
  }
}
serveChannels(sylvekAndroid, SDK_ENUM.Sylvek_tap_android);

/** The adapter of a Sylvek app that asks for permissions only after the agreement. */
export class sylvekAndroid_ml extends appsdk {
  protected override readonly globalName = 'sylveksdk';
  protected override readonly remote = androidRemote('/sylvek_ml');

  override initSDK(): void {
    this.requestPermissions();
  }
}
serveChannels(sylvekAndroid_ml, SDK_ENUM.Sylvek_tap_android_ml);

/** The adapter of a Sylvek app that differs from sylvekAndroid_ml only in the host of its switch file. */
export class sylvekAndroid_yh extends sylvekAndroid_ml {
  protected override readonly remote = androidRemote('/sylvek_yh');

  protected override report(event: number): Record<string, unknown> {
    return { ...super.report(event), roleName: roleNow().name || '1' };
  }

  override openURL(url: string): void {
    callApp('SDK_OpenUrl', url);
  }
}
serveChannels(sylvekAndroid_yh, SDK_ENUM.Sylvek_tap_android_yh);
