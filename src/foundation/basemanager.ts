import { clock } from '../engine';
import { eventmanager } from './eventmanager';

/** Base of the managers that keep a feature's working copy of the server's data. The fields of the server's records become the manager's own. */
export class basemanager {
  /** Takes over every field that the record has; the others stay. */
  setData(record: object | null | undefined): void {
    Object.assign(this, record);
  }

  /** Takes a later, partial record; the same as setData unless a manager overrides it. */
  updateData(record: object | null | undefined): void {
    Object.assign(this, record);
  }

  getData(): this {
    return this;
  }

  getValue<T = unknown>(name: string): T | undefined {
    return (this as Record<string, unknown>)[name] as T | undefined;
  }

  setValue(name: string, value: unknown): void {
    (this as Record<string, unknown>)[name] = value;
  }
}

const managers = new Map<new () => basemanager, basemanager>();
let owner = '';

/** The one manager of its class, made on first use: static get instance(): petmanager { return single(petmanager); } Don't keep it in a field: see startRole. */
export function single<T extends basemanager>(type: new () => T): T {
  let found = managers.get(type) as T | undefined;
  if (!found) managers.set(type, (found = new type()));
  return found;
}

/** Called when a role enters the game. For another role than before, all managers are dropped with their listeners and timers, so that it never sees the other's data. */
export function startRole(role: string): void {
  if (role === owner) return;
  owner = role;
  for (const manager of managers.values()) {
    eventmanager.getInstance().forget(manager);
    clock.unscheduleAll(manager);
  }
  managers.clear();
}
