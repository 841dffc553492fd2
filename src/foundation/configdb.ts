// The configuration tables and texts: how they are loaded, and how a row or a text is found.
import type { TextName } from '../../content/schema';
import type { Tunable } from '../../content/tables/control';
import type { Stored } from '../rules/buffs';
import { nthCost } from '../rules/shops';
import { type Buffs, CONFIG_TABLES, type RowOf, type SubRowOf, type TableName, type TableOf, type TableSource } from './configtables';
import { clone, format } from './formats';
import { POST } from './lookups';
import { AssetType, resmanager } from './resmanager';
import { type configtable, holdsNumber, type Key, type LaterTable, later, readSheet } from './sheet';

/** The name of a tunable; numbered ones may have any number, so that code can compose the name. */
export type TunableOrNumbered<N = Tunable> = N extends `${infer Before}1${infer After}` ? `${Before}${number}${After}` : N;

export type { RowOf, TableName, TableOf } from './configtables';

interface tableregistration extends TableSource {
  callFunc?: (table: LaterTable<Stored>, db: configdb) => void;
  ignoreIntToString?: boolean;
}

export class configdb {
  private _loadCacheList: tableregistration[] = [];
  private readonly _configDataList: Record<string, LaterTable | undefined> = {};
  /** Ids of interface texts by name. */
  private textIds = new Map<string | undefined, number>();
  makeBuffs: LaterTable<Buffs<'buff', 'effect'>> = () => ({});

  // ---- loading ----

  /** Takes the interface texts, which are loaded already, and notes which tables to load when the game is entered. */
  initConfigCache(): void {
    this._configDataList.textnode = this.tableLater('config/textnode', undefined, true);
    this.textIds = new Map(Object.entries(this.getData('textnode' as TableName) ?? {}).map(([id, row]) => [(row as { name?: string }).name, Number(id)]));
    resmanager.instance.removeResource(AssetType.JsonAsset, 'config/textnode');
    this._loadCacheList = [];
    for (const { name, path, key } of CONFIG_TABLES) this.addConfigCache(name, path, key, POST[name]);
  }

  addConfigCache(name: string, path: string, key?: string, callFunc?: tableregistration['callFunc'], ignoreIntToString = false): void {
    this._loadCacheList.push({ name, path: path.toLowerCase(), key, callFunc, ignoreIntToString });
  }

  /** Takes the texts that tables name by id; their asset must be loaded, and the tables must come after. */
  loadConfigTextNode(): void {
    this._configDataList.configtextnode = this.tableLater('config/configtextnode', undefined, true);
  }

  getLoadConfigCount(): number {
    return this._loadCacheList.length;
  }

  /** Loads all tables at once. each(position) follows every table, found or not; end() the last one. Both are called on the target. */
  loadConfig(target: object | null, each?: (position: number) => void, end?: () => void): void {
    const list = this._loadCacheList;
    let left = list.length;
    list.forEach(({ name, path, key, callFunc, ignoreIntToString }, position) => {
      resmanager.instance.loadResource(AssetType.JsonAsset, path, () => {
        const table = this.tableLater(path, key, ignoreIntToString);
        this._configDataList[name] = table;
        callFunc?.(() => (table() ?? {}) as Stored, this);
        each?.call(target, position);
        resmanager.instance.removeResource(AssetType.JsonAsset, path);
        if (--left === 0) end?.call(target);
      });
    });
  }

  /** Reads a table from its loaded asset. */
  loadJsonConfig(path: string, key?: string, ignoreIntToString = false): configtable | undefined {
    return this.tableLater(path, key, ignoreIntToString)();
  }

  /** The same for later: the asset may be released at once. */
  tableLater(path: string, key?: string, ignoreIntToString = false): LaterTable<configtable | undefined> {
    const asset = resmanager.instance.getResources(AssetType.JsonAsset, path.toLowerCase());
    return later(() => asset?.json && readSheet(asset.json, key, ignoreIntToString ? undefined : id => this.getConfigTextByID(id)));
  }

  // ---- rows ----

  /** Buffs of the turn-based battle by id, each with its levels and their effects. */
  get buff(): Buffs<'buff', 'effect'> {
    return this.makeBuffs();
  }

  /** A whole table by its exact name; not a copy. */
  getData<N extends TableName>(name: N): TableOf<N> {
    return this._configDataList[name]?.() as TableOf<N>;
  }

  setLookup<N extends TableName>(name: N, make: () => TableOf<N>): void {
    this._configDataList[name] = later(make);
  }

  dropTable(name: string): void {
    delete this._configDataList[name];
  }

  /** A copy of a row, or of an entry within it. */
  getBaseVoById<N extends TableName>(name: N, key: Key): RowOf<N> | undefined;
  getBaseVoById<N extends TableName>(name: N, key: Key, subKey: Key): SubRowOf<N> | undefined;
  getBaseVoById(name: TableName, key: Key, subKey?: Key): unknown {
    return clone(this.entry(name, key, subKey));
  }

  /** A row without copying it: a change to it is seen everywhere. */
  getBaseVoById_not_Clone<N extends TableName>(name: N, key: Key): RowOf<N> | undefined;
  getBaseVoById_not_Clone<N extends TableName>(name: N, key: Key, subKey: Key): SubRowOf<N> | undefined;
  getBaseVoById_not_Clone(name: TableName, key: Key, subKey?: Key): unknown {
    return this.entry(name, key, subKey);
  }

  private entry(name: string, key: Key, subKey?: Key | null): unknown {
    const row = (this._configDataList[name.toLowerCase()]?.() as configtable | undefined)?.[key];
    return subKey === undefined || subKey === null ? row : row?.[subKey];
  }

  /** Tables that the server sends take the place of those of the same name. */
  setServerCfg(tables: Record<string, unknown>): void {
    for (const [name, table] of Object.entries(tables)) this._configDataList[name] = () => table;
  }

  // ---- texts ----

  /** An interface text by its name, with its placeholders filled. */
  getText(name: TextName, ...values: unknown[]): string {
    return this.getTextByID(this.textIds.get(name) ?? name, ...values);
  }

  /** The same by its id, as data and the server name it. An unknown id, or a value that is no id, is returned as a string. */
  getTextByID(id: number | string, ...values: unknown[]): string {
    const row = this.getData('textnode' as TableName)?.[Number(id)] as { value: unknown } | undefined;
    return Number(id) && row ? format(lines(row.value), values) : String(id);
  }

  /** A text that tables name by id. */
  getConfigTextByID(id: number | string, values?: readonly unknown[]): string {
    const row = this.getData('configtextnode' as TableName)?.[Number(id)] as { value: unknown } | undefined;
    if (!row) return String(id);
    return values?.length ? format(lines(row.value), values) : lines(row.value);
  }

  /** The texts of the ids that a text joins with +; a text without ids comes back as it is. */
  splitConfigText(text: string): string {
    const ids = text.split('+').filter(holdsNumber);
    return ids.length ? ids.map(id => this.getConfigTextByID(Number(id))).join('') : text;
  }

  /** Applies splitConfigText to every string within a value, in place. */
  checkTabToTextConfig<T>(value: T): T {
    if (typeof value === 'string') return this.splitConfigText(value) as T;
    if (value && typeof value === 'object') this.ChangeTextID(value);
    return value;
  }

  ChangeTextID(container: object): void {
    const fields = container as Record<string, unknown>;
    for (const name of Object.keys(fields)) fields[name] = this.checkTabToTextConfig(fields[name]);
  }

  // ---- tunables and prices ----

  /** The row of table control with this name; its value is a string. */
  getCtrlCfgBtName(key: TunableOrNumbered): RowOf<'control'> | undefined {
    return Object.values(this.getControlConfig() ?? {}).find(row => row.name === key);
  }

  getControlConfig(): TableOf<'control'> {
    return this.getData('control');
  }

  /** What the next purchase costs: count is the number already made plus one. */
  getCostCountByTypeAndTime(costType: number, count: number): number {
    return nthCost(this.getData('costcounttypetonum')?.[costType] ?? [], count);
  }
}

/** Turns each backslash and n of a table's text into a line break. */
const lines = (text: unknown): string => String(text).replaceAll('\\n', '\n');
