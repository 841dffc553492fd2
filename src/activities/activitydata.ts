import type { ActivityControl } from '../../content/protocol/ActivityConfig';
import type { ById } from '../../content/records';
import { clientdb } from '../foundation/clientdb';
import { activitymamanager } from './activitymamanager';

/** One event as screens and red points read it: always what the store has now, and empty where it has nothing. P is its progress, R a row, X an extra row. */
export class activitydata<P = object, R = object, X = object> {
  constructor(readonly id: number) {}

  /** The event's control record; undefined once the event has ended. */
  get control(): ActivityControl | undefined {
    return activitymamanager.instance.getActivityConfigByID(this.id);
  }

  get casesByKey(): ById<R> {
    return (activitymamanager.instance.getActivityCaseConfig(this.id) ?? {}) as ById<R>;
  }
  get cases(): R[] {
    return Object.values(this.casesByKey);
  }
  get extraByKey(): ById<X> {
    return (activitymamanager.instance.getActivityExtraConfig(this.control?.extra ?? '') ?? {}) as ById<X>;
  }
  get extra(): X[] {
    return Object.values(this.extraByKey);
  }

  /** A named setting of the event as a number: this reads the cases, extraSetting the extras. */
  setting(name: string, otherwise = 0): number {
    return numberOf(this.casesByKey[name], otherwise);
  }
  extraSetting(name: string, otherwise = 0): number {
    return numberOf(this.extraByKey[name], otherwise);
  }

  /** A named setting of the cases as a string: a text, a path or a list. */
  words(name: string, field: 'value' | 'desc' = 'value'): string {
    return wordsOf(this.casesByKey[name], field);
  }
  /** A named text of the extras, where texts are still ids and must be looked up. */
  extraWords(name: string, field: 'value' | 'desc' = 'value'): string {
    return clientdb.instance.getConfigTextByID(wordsOf(this.extraByKey[name], field));
  }

  get name(): string {
    return clientdb.instance.getConfigTextByID(this.control?.activity_name ?? '');
  }

  get hasProgress(): boolean {
    return !!activitymamanager.instance.getActivityDB()[this.id];
  }
  get progress(): Partial<P> {
    return activitymamanager.instance.getActivityDB()[this.id] ?? {};
  }
  /** How often each pack was bought, by its row. */
  get bought(): ById<number> {
    return activitymamanager.instance.getTopupDB()[this.id]?.package ?? {};
  }
}

const numberOf = (setting: unknown, otherwise: number): number => Number((setting as { value?: unknown } | undefined)?.value ?? otherwise);
const wordsOf = (setting: unknown, field: string): string => String((setting as Record<string, unknown> | undefined)?.[field] ?? '');
