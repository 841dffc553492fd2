import { audiomanager } from '../../../foundation/audiomanager';
import type { RowOf } from '../../../foundation/clientdb';

/** One level of a skill. It travels from the skill part through launchers and bullets into the damage. */
export type GatherSkillRow = RowOf<'gatherskill'>;

/** One of a row's four sounds, if it has that one. */
export function playSkillSound(name: string): void {
  if (name) audiomanager.instance.playGatherEffect(`audio/skill/${name}`);
}
