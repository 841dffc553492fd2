// Named openers of the guild's pop-ups.
import { type Openers, openers, opens } from '../../foundation/tipsmanager';
import type { guildcopyranktip } from './raid/guildcopyranktip';

const tips = openers({
  /** When the pop-up has closed, `chosen` is called with the ticked row of guildjoinset. */
  showGuildJoinConditionTip(condition: number | undefined, chosen: (condition: number) => void): void {
    this.showFilled('prefab/guild/guildjoinconditiontip', [condition, chosen]);
  },
  showGuildCopyRank: opens<guildcopyranktip>('prefab/guild/guildcopyranktip'),
});
declare module '../../foundation/tipsmanager' {
  interface tipsmanager extends Openers<typeof tips> {}
}
