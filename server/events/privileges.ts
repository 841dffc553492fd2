// The entry to the privilege packs. It is an event only to be listed among the others; modules/Privilege.ts sells the packs.
import { eventType } from '../shared/events';

eventType(1000, { rows: () => ({ cases: {} }), fresh: () => ({}) });
