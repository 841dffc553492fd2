import { clientdb, type RowOf } from '../../../foundation/clientdb';

const stepRow = (id: number) => clientdb.instance.getBaseVoById_not_Clone('gatherfighttime', id);

/** The clock of one run, which is held while a boss is on the field. By it the monsters grow stronger. */
export class runclock {
  /** Seconds since the start. */
  now = 0;
  private step = 1;

  /** length: the map's time in seconds. */
  constructor(private readonly length = 0) {}

  /** How much of the map's time is over, 0 to 1. */
  get progress(): number {
    return this.now / this.length;
  }

  /** The row that says how much stronger monsters are by now. Each read advances it by one row at most. */
  get strength(): RowOf<'gatherfighttime'> {
    const next = stepRow(this.step + 1);
    if (next && Math.min(Math.floor(this.progress * 100), 100) >= next.time / 100) this.step++;
    return stepRow(this.step)!;
  }
}
