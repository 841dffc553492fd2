// Aliases for two of the event groups of eventdef.ts.
import { MODIFY_MSG, TEAM_MSG } from './eventdef';

export class msgdefine {
  static readonly MODIFY_MSG = MODIFY_MSG;
  static readonly TEAM_MSG = TEAM_MSG;
}
