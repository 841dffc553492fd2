// Components with settings that layouts and code write to, and that tell the component when they change.
import { Component } from './component';

/**
 * class Sprite extends withSettings({ path: '' }) has a property path; a new value calls changed('path').
 * What runs for each of a crowd in each frame reads settings.path instead: that takes a fraction of the time.
 */
export function withSettings<S extends object>(defaults: S) {
  class Settled extends Component {
    readonly settings: S = { ...defaults };
    /** Called when a setting has a new value. */
    changed(_key: keyof S) {}
  }
  for (const key of Object.keys(defaults) as (keyof S)[]) {
    Object.defineProperty(Settled.prototype, key, {
      get(this: Settled) {
        return this.settings[key];
      },
      set(this: Settled, value: S[typeof key]) {
        if (value === this.settings[key]) return;
        this.settings[key] = value;
        this.changed(key);
      },
    });
  }
  return Settled as new () => Settled & S;
}
