// An adapter for trying the game in an Android app against the channel's own login server, without a remote file. No channel uses it.
import type { Remote } from '../basesdk';
import { earlyappsdk } from './earlyappsdk';

export class jianrongtestsdk extends earlyappsdk {
  protected override readonly globalName = 'jianrongtestsdk';
  protected override readonly remote: Remote = { asksWorld: true };
}
