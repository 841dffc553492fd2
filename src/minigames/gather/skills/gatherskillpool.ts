import { gathercomponent } from '../gathercomponent';

export class gatherskillpool extends gathercomponent {}
