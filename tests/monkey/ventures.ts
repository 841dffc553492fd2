// The monkey's eye for what the player is in the middle of: a fight, a run, an arrangement. None of them may end without a touch,
// and nothing foreign may open above them. Runs inside the client.
import { battlecontrol } from '../../src/battle/battlecontrol';
import { finger, type Node, platform, scene } from '../../src/engine';
import { gathercontrol } from '../../src/minigames/gather/gathercontrol';
import { gathermanager } from '../../src/minigames/gather/gathermanager';
import { patabattle } from '../../src/minigames/pata/patabattle';

const ARRANGEMENTS = /^(set)?(formation|teaminfo)tip$|^onlinebattleteamtip$/;
/** Layouts that may open by themselves even then: questions about the connection, and what belongs to a fight or a run. */
const BELONGS = /^prefab\/(tips\/(confirm|loading)tip|battle|gather|minigame)/;
/** Seconds after a touch in which what ends may still be its doing. */
const GRACE = 3;

interface Venture {
  name: string;
  /** What stands in the scene as long as it goes on. */
  part: { readonly isValid: boolean };
}

/** All that is under way and not decided yet. */
function underWay(): Venture[] {
  const { current } = scene;
  const [fight, run, board] = [current.getInChildren(battlecontrol), current.getInChildren(gathercontrol), current.getInChildren(patabattle)];
  const found: Venture[] = tips()
    .filter(({ name }) => ARRANGEMENTS.test(name))
    .map(part => ({ name: part.name, part }));
  if (fight && !Reflect.get(fight, 'isDecided')) found.push({ name: 'a fight', part: fight });
  if (run && !gathermanager.instance.isGameOver) found.push({ name: 'a Night Run', part: run });
  if (board && !Reflect.get(board, '_isFighting')) found.push({ name: 'a board of Storeys', part: board });
  return found;
}

let touchedAt = 0;
const { down } = finger;
finger.down = (x, y) => {
  touchedAt = platform.now();
  down.call(finger, x, y);
};
let last: Venture[] = [];
let covers = new Set<Node>();
const tips = (): readonly Node[] => scene.current.child('node_tip')?.children ?? [];

export const ventures = {
  isBusy: (): boolean => underWay().length > 0,
  /** What has ended, or has opened above it, since the last call, although nobody had touched the screen. */
  interruptions(): string[] {
    const gone = last.filter(({ part }) => !part.isValid).map(({ name }) => `${name} ended`);
    const come = last.length ? tips().filter(tip => tip.layout && !covers.has(tip) && !BELONGS.test(tip.layout)) : [];
    last = underWay();
    covers = new Set(tips());
    return platform.now() - touchedAt > 1000 * GRACE ? [...gone, ...come.map(({ name }) => `${name} opened during ${last[0]?.name}`)] : [];
  },
};
