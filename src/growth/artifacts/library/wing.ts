import type { ArtifactExplore } from '../../../../content/protocol/ArtifactCopy';
import { clientdb, type RowOf, setting } from '../../../foundation/clientdb';
import { player, server } from '../../../foundation/ports';
import { cell } from '../../../rules/effects';
import { closesIn, exploreLeft } from '../../../rules/library';

export type floorrow = RowOf<'artifactmapdata'>;
const floorOf = (id = 0): floorrow | undefined => clientdb.instance.getBaseVoById_not_Clone('artifactmapdata', id);

/** What an exploration of a floor may bring. */
export const findsOf = (floor: floorrow): number[] => [1, 2, 3, 4].map(n => cell(floor, `rewardShow${n}`)).filter(Boolean);

/** One wing of the Lost Library, as screens want to read it. */
export class wing {
  /** The highest floor that is won. */
  readonly cleared?: floorrow;
  /** The floor to fight for; none above the top. */
  readonly next?: floorrow;
  /** The floor on which an exploration is. */
  readonly explored?: floorrow;

  constructor(
    readonly row: RowOf<'artifactmap'>,
    private readonly entry: ArtifactExplore,
  ) {
    this.cleared = floorOf(entry.mapID);
    this.explored = floorOf(entry.guardID);
    const above = this.cleared
      ? floorOf(this.cleared.id + 1)
      : Object.values(clientdb.instance.getData('artifactmapdata')).find(({ groupId }) => groupId === row.id);
    this.next = above?.groupId === row.id ? above : undefined;
  }

  /** The floor that stands for the wing. */
  get current(): floorrow {
    return this.next ?? this.cleared!;
  }
  /** Seconds; 0: it is closed. */
  get closesIn(): number {
    return closesIn(this.row.weekday, server.getNowServerTime());
  }
  get canFight(): boolean {
    return !!this.next && this.closesIn > 0 && player.getLevel() >= this.next.needLevel;
  }

  /** Seconds until the exploration is back. */
  get timeLeft(): number {
    return exploreLeft(this.entry, setting('artifactMap_time'), server.getNowServerTime());
  }
  get isBack(): boolean {
    return !!this.explored && !this.timeLeft;
  }
  /** Explorations left today, and of how many. */
  getExploreCount(): { count: number; maxCount: number } {
    const maxCount = setting('artifactMap_explore_times');
    return { count: maxCount - (this.entry.guardNum ?? 0), maxCount };
  }

  isWaiting = (): boolean => this.canFight || this.isBack;
}
