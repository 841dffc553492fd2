// The event bus, through which the parts of the client tell each other that something happened.
import type * as groups from './eventdef';

type ValuesOf<Group> = Group extends Readonly<Record<string, string>> ? Group[keyof Group] : never;
/** An event's name: one from a group of eventdef.ts, or one made by its keyed(). */
export type EventName = ValuesOf<(typeof groups)[keyof typeof groups]> | groups.Keyed;

type Callback = (...values: never[]) => void;
interface eventitem {
  id: number;
  callback: Callback | null | undefined;
  target: object | null | undefined;
}

/** Events by name (eventdef.ts). Components register through addEvt of basecomponent, which cleans up after them. */
export class eventmanager {
  private static _instance?: eventmanager;
  private _eventList = new Map<string, eventitem[]>();
  private _eventIndex = 0;

  static getInstance(): eventmanager {
    eventmanager._instance ??= new eventmanager();
    return eventmanager._instance;
  }

  /** Calls callback on target at every emit of name; the id that it returns is for off(). */
  on(name: EventName, callback: Callback | null | undefined, target: object | null | undefined): number {
    const list = this._eventList.get(name) ?? [];
    this._eventList.set(name, list);
    list.push({ id: this._eventIndex, callback, target });
    return this._eventIndex++;
  }

  off(id: number): void {
    for (const list of this._eventList.values()) {
      const at = list.findIndex(item => item.id === id);
      if (at >= 0) {
        list.splice(at, 1);
        return;
      }
    }
  }

  /** Removes all that listens on this target. */
  forget(target: object): void {
    for (const [name, list] of this._eventList)
      this._eventList.set(
        name,
        list.filter(item => item.target !== target),
      );
  }

  /** Calls the listeners at once, the newest first. Listeners added meanwhile wait for the next emit; removed ones are not called any more. */
  emit(name: EventName, ...values: unknown[]): void {
    const list = this._eventList.get(name);
    if (!list) return;
    for (const item of [...list].reverse()) {
      if (item.callback && item.target && list.includes(item)) (item.callback as (...values: unknown[]) => void).apply(item.target, values);
    }
  }

  isHeard = (name: EventName): boolean => !!this._eventList.get(name)?.length;
  /** The number of all listeners, for finding leaks. */
  get listenerCount(): number {
    return [...this._eventList.values()].reduce((count, list) => count + list.length, 0);
  }

  clearAll(): void {
    this._eventList.clear();
    this._eventIndex = 0;
  }
}

/** Tells everybody who listens to this name. */
export const emit = (name: EventName, ...values: unknown[]): void => eventmanager.getInstance().emit(name, ...values);
