// The lamp beside a server's name: down, quiet, busy, full.
import { type gameserverdata, KServerActive, KServerState } from '../../net/logindata';

const LAMPS = ['ui/login/state_down', 'ui/login/state_normal', 'ui/login/state_hot', 'ui/login/state_full'];

export function serverState({ state, activeState }: gameserverdata): string {
  if (state === KServerState.Maintain) return LAMPS[0];
  return LAMPS[activeState === KServerActive.Hot ? 2 : activeState === KServerActive.Full ? 3 : 1];
}
