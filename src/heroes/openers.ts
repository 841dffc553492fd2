// Named openers of the pop-ups about heroes.
import { type Openers, openers } from '../foundation/tipsmanager';
import type { formationdb } from './formationmanager';

const tips = openers({
  /** Places in battle, of the team or of one team of a line-up. */
  showFormationTip: 'prefab/team/formationtip',
  /** All teams of a saved line-up. */
  showSetFormationTip: 'prefab/tips/setformationtip',
  /** One team of a line-up, place by place. */
  showSetTeamInfoTip(lineup: formationdb | null, data: object, sysID: number): void {
    this.showFilled('prefab/tips/setteaminfotip', [lineup, data, sysID]);
  },
  showGeniusHandbookTip: 'prefab/genius/pethandbooktip',
  showGeniusHandbookInfoTip: 'prefab/genius/pethandbookinfotip',
});
declare module '../foundation/tipsmanager' {
  interface tipsmanager extends Openers<typeof tips> {}
}
