// The entry to the privilege packs. It is an event only to be listed among the others; modules/Privilege.ts sells the packs.
import { EVENT } from '../../src/rules/events';
import { eventType } from '../shared/events';

eventType(EVENT.PRIVILEGES, { rows: () => ({ cases: {} }), fresh: () => ({}) });
