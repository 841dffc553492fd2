// Named openers of the pop-ups about heroes.
import { type Openers, openers, opens } from '../foundation/tipsmanager';
import type { formationdb } from './formationmanager';
import type { formationtip } from './lineups/formationtip';
import type { setformationtip } from './lineups/setformationtip';
import type { pethandbookinfotip } from './list/pethandbookinfotip';
import type { pethandbooktip } from './list/pethandbooktip';

const tips = openers({
  /** Places in battle, of the team or of one team of a line-up. */
  showFormationTip: opens<formationtip>('prefab/team/formationtip'),
  /** All teams of a saved line-up. */
  showSetFormationTip: opens<setformationtip>('prefab/tips/setformationtip'),
  /** One team of a line-up, place by place. */
  showSetTeamInfoTip(lineup: formationdb | null, data: object, sysID: number): void {
    this.showFilled('prefab/tips/setteaminfotip', [lineup, data, sysID]);
  },
  showGeniusHandbookTip: opens<pethandbooktip>('prefab/genius/pethandbooktip'),
  showGeniusHandbookInfoTip: opens<pethandbookinfotip>('prefab/genius/pethandbookinfotip'),
});
declare module '../foundation/tipsmanager' {
  interface tipsmanager extends Openers<typeof tips> {}
}
