// What the steps of the asset build work with.
import type { Sources } from './assets';
import type { Cache } from './cache';
import type { Pool } from './pool';

export interface Workbench {
  sources: Sources;
  cache: Cache;
  pool: Pool;
  /** A key that changes with the installed packages. */
  packages: string;
  /** See Findings. */
  faults: string[];
  problems: string[];
}
