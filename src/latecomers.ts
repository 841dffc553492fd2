// Fetches the features behind the login when they are first asked for.
import { isWriting, platform } from './engine';
import { LOGIN_MSG } from './foundation/eventdef';
import { emit } from './foundation/eventmanager';
import { lanmanager } from './foundation/lanmanager';
import { features } from './foundation/ports';

/** Milliseconds until a server that doesn't answer is asked again. */
const RETRY_MS = 3000;

/** Starts the page anew as soon as the server answers: most browsers never ask again for a script that has failed once. */
function startAnew(why: unknown): Promise<never> {
  platform.report(why);
  const look = () => platform.http.get(platform.address, status => (status === 200 && !isWriting() ? platform.restart() : again()));
  const again = () => {
    emit(LOGIN_MSG.SET_LOAD_TIP, lanmanager.instance.curLanCfg?.lostText); // for whoever waits at the loading bar
    platform.setTimeout(look, RETRY_MS);
  };
  again();
  return new Promise(() => {});
}

/** For a page whose first script is the login's alone. */
export function awaitFeatures(): void {
  let coming: Promise<void> | undefined;
  features.fill({
    bring: done => {
      coming ??= import('./features').then(({ installFeatures }) => installFeatures(), startAnew);
      void coming.then(done);
    },
  });
}
