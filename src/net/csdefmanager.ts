// The protocol registry: request functions by server module, and the handlers of the replies.
import type { Protocol, Requests } from '../../content/schema';
import { clearNote } from '../foundation/formats';
import { AssetType, resmanager } from '../foundation/resmanager';
import { reports } from './reports';
import { kSocketMsgTypeUser, socketmanager } from './socketmanager';
import { line } from './waiting';

/** Base of the classes that answer a server module. Named exactly as the module, methods named exactly as its replies; holds no state. */
export abstract class handler {}

export type HandlerClass = new () => handler;

/** Every server module that has a handler, with its requests: Server.Guide.save(3). Filled by loadData when the game is entered. */
export const Server = {} as { [M in keyof Protocol]: handler & Requests<M> };

const handlerClasses = new Map<string, HandlerClass>();

/** Called by the start for every exported handler class, under its written name. */
export function registerHandler(name: string, type: HandlerClass): void {
  handlerClasses.set(name, type);
}

/** A request or a reply as the definition texts give it: its name, then one [name, type, bits] a field. */
type Entry = [name: string, ...fields: [name: string, type: string, bits: number][]];
interface Definition {
  serverDef: Entry[];
  clientDef: Entry[];
}
/** Stands for the name of a reply that was dropped. */
const DROPPED = '?';
/** Modules whose messages change nothing on a screen that is drawn from the store: lines that pass, and a team's Night Run. */
const PASSING = ['Broadcast', 'SceneGather'];

type Methods = Record<string, ((...values: unknown[]) => void) | undefined>;

export class csdefmanager {
  private static _instance?: csdefmanager;
  static get instance(): csdefmanager {
    csdefmanager._instance ??= new csdefmanager();
    return csdefmanager._instance;
  }

  /**
   * Called with the name of each reply after it is handled, as Guide.onSetGuide; DROPPED for an unknown one, '' when the server only says that a request is
   * done.
   */
  onReply?: (name: string) => void;

  readonly Server = Server;
  defData: Record<string, number> = {};
  readonly serverDef: Record<number, Entry[]> = {};
  readonly clientDef: Record<number, Entry[]> = {};

  /** Builds the registry from the module map and the definition texts that the loading has fetched. */
  loadData(): void {
    socketmanager.instance.onUserData = list => this.parseResponse(list);
    this.defData = this.take<Record<string, number>>('protocol/csdef') ?? {};
    for (const [name, number] of Object.entries(this.defData)) {
      const type = handlerClasses.get(name);
      if (!type) continue;
      const entry = new type();
      (Server as Record<string, handler>)[name] = entry;
      const definition = this.take<Definition>(`protocol/${name}`);
      if (!definition) continue;
      this.clientDef[number] = definition.clientDef;
      this.serverDef[number] = definition.serverDef;
      definition.serverDef.forEach(([request], index) => {
        (entry as unknown as Methods)[request] = (...values) => {
          const message = [number, index, ...values];
          socketmanager.instance.send(kSocketMsgTypeUser, message, reports.instance.note(message));
        };
      });
    }
  }

  /** Hands a message [module number, reply index, ...values] to its handler. What the definitions don't hold, or an empty value, drops it whole. */
  parseResponse(list: readonly unknown[]): void {
    const reply = this.decode(list);
    try {
      const target = reply && (Server as Record<string, unknown>)[reply.module];
      if (reply) (target as Methods | undefined)?.[reply.method]?.(reply.values);
    } finally {
      if (reply && !PASSING.includes(reply.module)) line.onNews();
      this.onReply?.(reply ? `${reply.module}.${reply.method}` : list.length ? DROPPED : '');
    }
  }

  private decode([number, index, ...values]: readonly unknown[]): { module: string; method: string; values: object } | undefined {
    if (number == null || index == null) return undefined;
    const module = Object.keys(this.defData).findLast(key => String(this.defData[key]) === String(number));
    const entry = this.clientDef[Number(number)]?.[Number(index)];
    if (!module || !entry) return undefined;
    const [method, ...fields] = entry;
    if (values.length > fields.length || values.some(value => !value)) return undefined;
    return { module, method, values: Object.fromEntries(values.map((value, i) => [fields[i][0], value])) };
  }

  private take<T>(path: string): T | null {
    const asset = resmanager.instance.getResources(AssetType.TextAsset, path);
    if (!asset?.text) return null;
    const value = JSON.parse(clearNote(asset.text)) as T;
    resmanager.instance.removeResource(AssetType.TextAsset, path);
    return value;
  }
}
