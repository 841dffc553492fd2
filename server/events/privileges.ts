// The door to the privilege packs. It is an event only to have its place among the others; modules/Privilege.ts sells the packs.
import { eventType } from '../shared/events';

eventType(1000, { rows: () => ({ cases: {} }), fresh: () => ({}) });
