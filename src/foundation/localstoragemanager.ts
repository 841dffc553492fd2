import { platform } from '../engine';
import { player } from './ports';

/** Keeps texts on the device for each role: two roles on one device keep separate choices. */
export class localstoragemanager {
  static readonly instance = new localstoragemanager();

  setItem(key: string, text: string): void {
    platform.storage.set(this.keyOf(key), text);
  }

  getItem(key: string): string | null {
    return platform.storage.get(this.keyOf(key));
  }

  /** The number that is kept there; 0 when there is none. */
  getNumber = (key: string): number => Number(this.getItem(key)) || 0;

  removeItem(key: string): void {
    platform.storage.remove(this.keyOf(key));
  }

  private keyOf(key: string): string {
    return `${player.getRoleID()}_${key}`;
  }
}
