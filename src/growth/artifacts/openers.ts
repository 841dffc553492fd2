// Named openers of the pop-ups about Secret Arts and the Lost Library.
import { type Openers, openers, opens } from '../../foundation/tipsmanager';
import type { artifactuplvtip } from './artifactuplvtip';
import type { artifactbattletip } from './library/artifactbattletip';
import type { artifactdispatchtip } from './library/artifactdispatchtip';
import type { artifactexploretip } from './library/artifactexploretip';
import type { artifactspeedtip } from './library/artifactspeedtip';

/**
 * The path must be the name under which the prefab is registered, and the type beside it must be
 * the class on that prefab. The classes are imported as types only, so listing them here loads
 * none of their code.
 */
const tips = openers({
  showArtifactUpLvTip: opens<artifactuplvtip>('prefab/tips/artifactuplvtip'),
  showArtifactBattleTip: opens<artifactbattletip>('prefab/artifact/artifactbattletip'),
  showArtifactExploreTip: opens<artifactexploretip>('prefab/artifact/artifactexploretip'),
  showArtifactDispatchTip: opens<artifactdispatchtip>('prefab/artifact/artifactdispatchtip'),
  showArtifactSpeedTip: opens<artifactspeedtip>('prefab/artifact/artifactspeedtip'),
});
/**
 * Adds the names to tipsmanager for the compiler alone. They are derived from tips, so a new entry
 * above needs no second declaration here.
 */
declare module '../../foundation/tipsmanager' {
  interface tipsmanager extends Openers<typeof tips> {}
}
