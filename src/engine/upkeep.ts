// What has changed is brought up to date once, just before the frame is shown.
import { clock } from './clock';
import { guarded } from './platform';

interface Stale {
  refresh(): void;
}
const stale = new Set<Stale>();
export const refreshSoon = (what: Stale) => void stale.add(what);

clock.addSystem(95, () => {
  for (const what of stale) {
    stale.delete(what);
    guarded(() => what.refresh());
  }
});
