// The houses at the foot of the idle screen: each leads to a feature, and says what goes on there.
import type { TextName } from '../../foundation/clientdb';
import { scenemanager, type ViewParams } from '../../foundation/scenemanager';
import { Registry } from '../../rules/registry';
import type { House } from '../../widgets/kit';
import { systemmanager } from '../system/systemmanager';

export interface IdleEntry {
  /** A house, or any picture by its path, such as ui/… for a chest. */
  house: House | `${string}/${string}`;
  /** The house's name. */
  text: TextName;
  /** Where the house stands, from 0 at the left. Houses that aren't open leave their place free. */
  place: number | (() => number);
  /** The house's screen. Unless the entry says otherwise, it decides when the house opens and has a red point, and a tap opens it. */
  system: number;
  isOpen?(): boolean;
  open?(): void;
  /** What the screen is opened with. */
  params?: ViewParams;
  isRedPoint?(): boolean;
  /** The feature's state in a word, shown on the house. */
  state?(): string;
  /** The feature's state as a small picture, by its path. */
  badge?(): string | undefined;
  /** Whether a reward waits: a chest then shines before the house. */
  hasGift?(): boolean;
}
const entries = new Registry<string, IdleEntry>(); // lasts: features register here

/** In a feature's install(): registerIdleEntry('btn_mining', { house: 'cave', text: 'mine', place: 2, system: S.MINING_MAIN_VIEW }). The name is its node's. */
export const registerIdleEntry = (name: string, entry: IdleEntry): void => void entries.set(name, entry);
export const idleEntries = (): [name: string, entry: IdleEntry][] => [...entries];

export const isOpen = (entry: IdleEntry): boolean => entry.isOpen?.() ?? systemmanager.instance.isOpenSys(entry.system);
export const isWaiting = (entry: IdleEntry): boolean => entry.isRedPoint?.() ?? systemmanager.instance.isRedPoint(entry.system);
export const placeOf = ({ place }: IdleEntry): number => (typeof place === 'number' ? place : place());
export const open = (entry: IdleEntry): void => (entry.open ? entry.open() : scenemanager.instance.changeViewBySysID(entry.system, { ...entry.params }));

/** Layouts that features hang into the idle screen, as large as the screen. gate: in the round gate, behind the team; front: above the team. */
const parts = { gate: [] as string[], front: [] as string[] }; // lasts: features register here
export const registerIdlePart = (layer: keyof typeof parts, layout: string): void => void parts[layer].push(layout);
export const idleParts = (layer: keyof typeof parts): readonly string[] => parts[layer];
