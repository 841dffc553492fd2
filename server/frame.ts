// The API for server modules: serverModule(), the Player that they serve, and refuse().
// core/game.ts runs the modules, core/store.ts saves what they change.
import type { ArenaInfo, RedPoints, RoleDetail } from '../content/protocol/Player';
import type { Hot, LineUp } from '../content/records';
import type { Message, Module, Protocol } from '../content/schema';
import type { ZhenFaBuff } from '../src/battle/core/battleconfig';
import type { attrdata } from '../src/rules/attributes';
import type { Lent } from '../src/rules/power';
import { Registry } from '../src/rules/registry';
import { type Fields, isObject } from './core/store';
import type { Unanswered } from './unanswered';

/** A player's save, one part a module: declare module '../frame' { interface Save { Guide: { id: number } } } */
// biome-ignore lint/suspicious/noEmptyInterface: filled by declaration merging
export interface Save {}

/** What all players share, one part a module: declare module '../frame' { interface World { Alliance: … } } */
// biome-ignore lint/suspicious/noEmptyInterface: filled by declaration merging
export interface World {}

type Values<M> = M extends Message ? { -readonly [K in keyof M]: M[K] extends { readonly value?: infer T } ? T : never } : never;
/** A request's values as a handler gets them: array and json values are `unknown` until shared/values.ts has read them. */
type Unread<M> = { -readonly [K in keyof M]: M[K] extends { type: 'array' | 'json' } ? unknown : M[K] extends { readonly value?: infer T } ? T : never };
type Asked<M extends keyof Protocol> = Protocol[M] extends Module<infer Q, Record<string, Message>> ? Q : never;
type Replies<M extends keyof Protocol> = Protocol[M] extends Module<Record<string, Message>, infer A> ? A : never;
/** Sends to the client: push.Guide.onSave({ id }). A value must not be null, 0, false or '': the client drops such a message; {} means "nothing". */
export type Push = {
  readonly [M in keyof Protocol]: {
    readonly [R in keyof Replies<M>]: (...values: Values<Replies<M>[R]> extends infer V extends unknown[] ? V : never) => void;
  };
};

/** What is not tied to one player: the clock, random numbers, the shared world and all players. */
export interface Realm {
  /** Server time in whole seconds. */
  readonly now: number;
  /** A random number from 0 up to, not including, 1. */
  random(): number;
  readonly world: Readonly<World>;
  /** The player of this id; refuses when there is none. */
  player(id: number): Player;
  /** All players who have chosen a name. */
  everyone(): Player[];
}

/** One player. Whatever is changed in `my` or `world` while a request runs is saved in one step, for all players together. */
export interface Player extends Realm {
  readonly id: number;
  readonly online: boolean;
  /** When he was last online, in server seconds and exact to the minute; `now` while he is online. */
  readonly seen: number;
  /** Whether this is one of the ready-made accounts, mid and full. */
  readonly isReadyMade: boolean;
  /** His language: 0 simplified Chinese, 1 English, 2 traditional Chinese. `wordedFor` gives a Text in it. */
  readonly language: 0 | 1 | 2;
  /** The publisher's channel that his account belongs to; none for an account of this server. */
  readonly channel?: Channel;
  readonly my: Readonly<Save>;
  /** The fight that he has begun and not reported. Only shared/fights.ts uses it. */
  readonly fight: { begun?: { type: number; at: number; memo?: unknown } };
  /** Sends replies to his client once the request has succeeded. Does nothing while he is offline. */
  readonly push: Push;
  /** Tells all modules of a deed that tasks may count; kinds are the mission condition kinds of src/rules/constants. `value` is its level, quality or id. */
  did(kind: number, count?: number, value?: number): void;
  /** A dry run that throws if `run` is refused. It then undoes all that the request has changed and pushed so far, so call it first. */
  rehearse(run: () => void): void;
  /** Caches a slow computation until a part of the save that it has read changes. `work` must use neither clock nor random numbers; don't change its result. */
  remembered<T>(name: string, work: () => T): T;
}

export interface Channel {
  readonly id: number;
  /** A signature that proves to the publisher that the order and its price, in fen, come from this server. */
  signOrder(orderID: string, fen: number): string;
}

/** What changed inside a value: null stands where something is gone. */
export type Patch<T> = T extends readonly unknown[] ? T : T extends object ? { [K in keyof T]?: Patch<T[K]> | null } : T;

/** Records that many modules fill together, see Definition.shares. */
export interface Shared {
  /** The summary that the red points are computed from; the client asks for it every 20 seconds. */
  redPoint: RedPoints;
  /** What others see of a player's growth and need to fight him. shared/people.ts adds who he is and his heroes. */
  detail: Omit<RoleDetail, 'baseInfo' | 'pet'>;
  arena: ArenaInfo;
}

/** Object ids and how many of each: { 43001: 500 }, or pairs where the order on the screen matters. */
export type Goods = Readonly<Record<number, number>> | readonly (readonly [id: number, count: number])[];

/** A purchase of a row of the table topup; 0 where no event or pack is named. */
export interface Order {
  topupID: number;
  actID: number;
  packageID: number;
}

/** A claimed advert. Its limits have been checked; whether its feature is open to the player has not. */
export interface Advert {
  /** The id of what it is used on, such as a map or a building; 0 for nothing. */
  target: number;
  /** From its row of table adreward: the seconds or tries that it gives, or the goods. */
  amount: number;
  goods: Goods;
}

/** How a module stores one kind of object (floor(id / 10000)), or one single object. See holdings.ts. */
export interface Keeper {
  count(p: Player, id: number): number;
  /** May return extra fields for the object's entry in the reward list, such as { petID }. */
  give(p: Player, id: number, count: number): object | undefined;
  /** Called only when the player has enough. */
  take(p: Player, id: number, count: number): void;
  /** For a kind with a bag of its own: refuses when `count` more don't fit. */
  checkRoom?(p: Player, count: number): void;
}

/** What a hero brings into battle besides attributes: buffs, as "12+1;13+2", and skills in place of his own. */
export interface Arms {
  buffs?: string;
  skills?: readonly [normal: number, big: number];
}

/** A module's hooks and request handlers. Modules list them in this order. */
export interface Definition<M extends keyof Protocol> {
  /** Modules run in rising order, 0 unless said otherwise. */
  order?: number;
  /** Migrates what an earlier version has saved; runs at every start for each player. Fields that `fresh` or `world` has gained are added without it. */
  renew?(p: Player): void;
  /** All initial pushes of the module, each once. */
  login?(p: Player): void;
  /**
   * Tells the client what changed in the player's part: `fields` are the changed ones, whole; `patch` is exactly what changed. Sent before the replies; only
   * push here.
   */
  changed?(p: Player, fields: Partial<Part<M, Save>>, patch: Patch<Part<M, Save>>): void;
  /** Before each midnight, and when the clock has been put back: nothing may have begun or last been done in the future. See `notAfter` in spans.ts. */
  clockSet?(p: Player): void;
  /** Once a day for each player, before his first request of the day. `nights` have passed since the last time: more than one when he was away. */
  midnight?(p: Player, nights: number): void;
  /**
   * At the world's midnight for each player, also when he is away: pays what every night brings, by the place that he held in it. There are several `nights`
   * when the server was off. None is paid twice.
   */
  payNights?(p: Player, nights: number): void;
  /** Once a day for the shared world, also when no one is online. */
  worldMidnight?(realm: Realm): void;
  /** Every few seconds while the player is online: for what falls due by the clock. */
  pulse?(p: Player): void;
  /** Hears of every player's deeds, see Player.did. */
  deed?(p: Player, kind: number, count: number, value: number): void;
  /** The attributes that this module adds to a hero (by server id), by the same formula as the client's registerPower. */
  power?(p: Player, heroID: number, lent: Lent): Readonly<attrdata> | undefined;
  /** What this module's things do for a hero in battle besides attributes, by the same rows as the client's registerGear. */
  arms?(p: Player, heroID: number, lent: Lent): Arms | undefined;
  /** The buffs that a team has in battle, by its slot of src/rules/arrays.ts. */
  teamBuffs?(p: Player, slot: number): ZhenFaBuff[] | undefined;
  /** Moves all that the module keeps for hero `from` to hero `to`, who replaces him (server ids). `to` is 0 when he just leaves. See heroes.ts. */
  handOver?(p: Player, from: number, to: number): void;
  /** The line-ups that the module keeps. A hero in one of them can't be dismissed. */
  lineUps?(p: Player): LineUp[];
  /**
   * By battle type: called before a fight begins. It refuses when the place is closed to the player, and may return what its report will need. `place` is what
   * the client says of it, such as the tower; an older client says nothing. See shared/fights.ts.
   */
  fights?: Readonly<Record<number, (p: Player, place: Readonly<Record<string, unknown>>) => unknown>>;
  /** Adds to the attributes of a hero of the team what the module gives him in one type of battle only. It counts for no power. */
  inBattle?(p: Player, battleType: number, kind: number, attr: attrdata): void;
  /** The kinds of objects that the module keeps, or single ones of a kind that is kept elsewhere. */
  keeps?: Readonly<Record<number, Keeper>>;
  /** The module's fields of records that many modules fill together. */
  shares?: { [R in keyof Shared]?: (p: Player) => Patch<Shared[R]> };
  /** The fields that this module adds to the short record of a player or neighbour, such as his guild or title. */
  card?(asker: Player, id: number): Partial<Hot> | undefined;
  /** Marks an order's pack or privilege as bought and returns its goods; undefined when the order is for another module. */
  sells?(p: Player, order: Order): Goods | undefined;
  /** The effects of the module's adverts, by ADVERT id. Returned goods are given and shown. A refusal doesn't use the advert up. */
  adverts?: Readonly<Record<number, (p: Player, advert: Advert) => Goods | undefined>>;
  /** Called when a privilege pack begins or ends, so that the module sends again what depends on it. */
  privilegesChanged?(p: Player): void;
  /** Fills the ready-made accounts: mid is on his eighth day, full has everything open. */
  ready?: { mid?(p: Player): void; full?(p: Player): void };
}
/**
 * A handler for each request of the module but those in unanswered.ts. Values arrive checked against the protocol: an int is whole and not negative, what was
 * left out is 0, '', false, [] or {}.
 */
export type Handlers<M extends keyof Protocol> = {
  [K in Exclude<keyof Asked<M>, Unanswered<M>>]: (p: Player, ...values: Unread<Asked<M>[K]> extends infer V extends unknown[] ? V : never) => void;
};
type Answers<M extends keyof Protocol> = [keyof Handlers<M>] extends [never] ? { requests?: undefined } : { requests: Handlers<M> };
type Part<M, S> = M extends keyof S ? S[M] : object;
type Fresh<M, S> = M extends keyof S ? (p: Player) => S[M] : undefined;
type Starts<M> = (M extends keyof Save ? { fresh: Fresh<M, Save> } : { fresh?: undefined }) &
  (M extends keyof World ? { world: () => World[M] } : { world?: undefined });

/** A module as game.ts runs it. */
// biome-ignore lint/suspicious/noExplicitAny: each module has its own types
export type ServerModule = Definition<any> & {
  name: string;
  fresh?: (p: Player) => object;
  world?: () => object;
  requests?: Record<string, (p: Player, ...values: unknown[]) => void>;
};

export const modules = new Registry<string, ServerModule>();

/** Declares a server module: what it saves, sends at login and answers. Files in server/modules are found by themselves. */
export function serverModule<M extends keyof Protocol>(name: M, definition: Definition<M> & Starts<M> & Answers<M>): void {
  modules.set(name, { name, ...definition } as unknown as ServerModule);
}

/**
 * Adds the fields of `fresh` that a saved record lacks, also inside its numbered records. A number that is missing stays away: what it named may have been used
 * up. Lists stay as they are.
 */
export function addMissing(saved: object, fresh: object): void {
  const own = saved as Fields;
  for (const [field, value] of Object.entries(fresh)) {
    if (/^\d/.test(field) && !(field in own)) continue;
    own[field] ??= value;
    if (isObject(own[field]) && isObject(value)) addMissing(own[field], value);
  }
}

/** For a map of records: returns those that a patch touches, whole, and the keys of those that it removes. */
export function touched<T>(records: Readonly<Record<string, T>>, patch: object | null = {}): { changed: Record<string, T>; gone: string[] } {
  const keys = Object.keys(patch ?? {});
  return { changed: Object.fromEntries(keys.filter(key => key in records).map(key => [key, records[key]])), gone: keys.filter(key => !(key in records)) };
}

/** Merges the modules' `shares` into one record. Several modules may fill the same field. */
export function gather<R extends keyof Shared>(p: Player, record: R): Shared[R] {
  const whole: Record<string, unknown> = {};
  for (const module of modules.values()) {
    for (const [field, value] of Object.entries(module.shares?.[record]?.(p) ?? {})) {
      const isShared = typeof value === 'object' && !Array.isArray(value);
      whole[field] = isShared ? { ...(whole[field] as object), ...value } : value;
    }
  }
  return whole as unknown as Shared[R];
}

/** Thrown by refuse(): the request is undone and answered with an error code. */
export class Refusal extends Error {}

/** Ends the request: refuse('friend_ask_already'). The names and their texts are those of the client's error table. */
export function refuse(code: string): never {
  throw new Refusal(code);
}
