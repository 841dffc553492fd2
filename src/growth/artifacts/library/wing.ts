import type { ArtifactExplore } from '../../../../content/protocol/ArtifactCopy';
import { type RowOf, rowsOf, setting } from '../../../foundation/clientdb';
import { player, server } from '../../../foundation/ports';
import { cell } from '../../../rules/effects';
import { exploreLeft } from '../../../rules/library';
import { closesIn } from '../../../rules/time';

export type LibraryFloorRow = RowOf<'artifactmapdata'>;

export const floorsOf = (groupID: number): LibraryFloorRow[] => rowsOf('artifactmapdata').filter(({ groupId }) => groupId === groupID);

/** What an exploration of a floor may bring. */
export const findsOf = (floor: LibraryFloorRow): number[] => [1, 2, 3, 4].map(n => cell(floor, `rewardShow${n}`)).filter(Boolean);

/** One wing of the Lost Library, as screens want to read it. */
export class wing {
  /** The highest floor that is won. */
  readonly cleared?: LibraryFloorRow;
  /** The floor to fight for; none above the top. */
  readonly next?: LibraryFloorRow;
  /** The floor that is being explored. */
  readonly explored?: LibraryFloorRow;

  constructor(
    readonly row: RowOf<'artifactmap'>,
    private readonly entry: ArtifactExplore,
  ) {
    const floors = floorsOf(row.id);
    this.cleared = floors.find(({ id }) => id === entry.mapID);
    this.explored = floors.find(({ id }) => id === entry.guardID);
    this.next = floors.find(({ difficulty }) => difficulty === (this.cleared?.difficulty ?? 0) + 1);
  }

  /** The floor shown for the wing: the next one, or the top one when all are won. */
  get current(): LibraryFloorRow {
    return this.next ?? this.cleared!;
  }
  /** Seconds until the wing closes; 0: it is closed. */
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
