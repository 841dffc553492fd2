import type { Broadcasted } from '../../content/protocol/Broadcast';
import { type Realm, serverModule } from '../frame';

/** The running line at the top of the main screen. */
serverModule('Broadcast', {});

export function broadcast(realm: Realm, message: Broadcasted): void {
  for (const p of realm.everyone()) p.push.Broadcast.onGetMsg(message);
}
