// Opens every pop-up of the game, by the path of its layout. Features add named openers of their own: see openers().
import { type Button, instantiate, type Node, scene, taps, turns } from '../engine';
import { addMembers } from '../rules/registry';
import { AT_HAND } from './athand';
import { AudioConfig } from './audioconfig';
import { audiomanager } from './audiomanager';
import { holdAsset } from './basecomponent';
import type { iconrecord } from './basedata';
import type { basetip } from './basetip';
import { clientdb, type RowOf, text } from './clientdb';
import { commondefine as D } from './commondefine';
import { UI_EVT } from './eventdef';
import { emit } from './eventmanager';
import { takeOut } from './lists';
import { AssetType, resmanager } from './resmanager';
import type { sysdata } from './sysdata';

const FLY_TIP = 'prefab/common/flytip';
/** The answer of showConfirm's second button. */
export const YES = 2;
/** Modes of showConfirm: two buttons of which the second is golden, the second alone, or two of which the first is golden. Gold is what most players want. */
export const ASK = { SECOND_GOLDEN: 1, ONLY_SECOND: 2, FIRST_GOLDEN: 3 } as const;

/** What ADD_TIP hands to the scene that hosts pop-ups. */
export interface tipdata {
  params: unknown;
  rootNode: Node;
  rootPrefabPath: string;
  /** Place in the layer of pop-ups; on top without one. */
  siblingIndex?: number;
}
/** A reward as the server names it. */
export interface dropentry {
  objectID: number;
  objectCount: number;
}
/** A pop-up that gets its data through setData once it is open. */
interface Filled extends basetip {
  setData(...values: unknown[]): void;
  setShowMode?(mode: number): void;
}
/** Changed attributes, shown for a moment. */
export interface AttrChange {
  titleData: { oldValue: number; value: number; addValue: number };
  changeAttr: { title: string; value: number }[];
}

export class tipsmanager {
  static readonly instance = new tipsmanager();

  /** The pop-up of changed attributes, as long as one is open. */
  private _curAttrchangetip: basetip | null = null;
  /** The wait mask, shown while the server's answer is due. */
  private _loadingTips: basetip | null = null;
  /** Whether the wait mask is wanted, also while its layout still loads. */
  private wantsLoading = false;
  /** The pop-ups that have been asked for and aren't loaded yet, each with the button whose tap has asked. */
  private readonly opening: { path: string; button: Button | null }[] = [];

  get isOpening(): boolean {
    return this.opening.length > 0;
  }

  /** Opens a pop-up. params go to its receive() and are checked when its class T is given, then ready gets its node. */
  showTip<T extends basetip = basetip>(path: string, params?: Parameters<T['receive']>[0], ready?: ((node: Node) => void) | null, siblingIndex?: number): void {
    console.log(`打开新的界面 ： ${path}`);
    const { current } = scene;
    emit(UI_EVT.SHOW_TOPMASK, true);
    const asked = { path, button: taps.button };
    // on a slow line players tap again
    if (asked.button && this.opening.some(({ path, button }) => path === asked.path && button === asked.button)) return;
    this.opening.push(asked);
    // those at hand only pass over a screen, as the wait mask does
    if (!AT_HAND.Prefab.some(other => other === path)) turns.newScreen();
    resmanager.instance.loadResource(AssetType.Prefab, path, (_error, prefab) => {
      takeOut(this.opening, asked);
      // one that arrives after its scene is gone must not open over the login
      if (scene.current !== current) return;
      if (!prefab) {
        emit(UI_EVT.SHOW_TOPMASK, false);
        if (path !== FLY_TIP) this.flyMsg(text('didNotLoad'));
        return;
      }
      const rootNode = instantiate(prefab);
      holdAsset(rootNode, AssetType.Prefab, path);
      emit(UI_EVT.ADD_TIP, { params, rootNode, rootPrefabPath: path, siblingIndex } satisfies tipdata);
      ready?.(rootNode);
    });
  }

  /** Opens a pop-up and hands these values to its setData. */
  showFilled(path: string, values: readonly unknown[], ready?: (tip: basetip) => void): void {
    this.showTip(path, undefined, node => {
      const tip = componentOf(node) as Filled;
      tip.setData(...values);
      ready?.(tip);
    });
  }

  showTipBySysData(record: sysdata, params?: unknown, ready?: (node: Node) => void, siblingIndex?: number): void {
    if (record.rootPrefab) this.showTip(record.rootPrefab, params, ready, siblingIndex);
  }

  // ---- what the game says to the player ----

  /** A short line that passes below the title bar. */
  flyMsg(text: string): void {
    if (text) this.showTip(FLY_TIP, text, node => emit(UI_EVT.ADD_FLY_TIP_EVT, node));
  }

  /** Tells the player why something can't be done, with the warning sound. */
  refuse(why: string): void {
    audiomanager.instance.playUIWarningEffect();
    this.flyMsg(why);
  }

  /** Asks the player a question. The answer is 1 for the first button (no) and 2 for the second (yes), unless the mode says otherwise: one of ASK. */
  showConfirm(
    callback: ((answer: number) => void) | null,
    title?: string,
    body?: string,
    button1?: string,
    button2?: string,
    mode: number = ASK.SECOND_GOLDEN,
    isMaskClosing = true,
    ready?: (tip: basetip) => void,
  ): void {
    const db = clientdb.instance;
    if (D.IS_IOS_CHECK && body === text('askTopUpForIngots')) {
      this.flyMsg(text('notEnoughOf', db.getDataByID(D.ITEM_DIAMOND)?.getBase().name));
      return;
    }
    this.showFilled('prefab/tips/confirmtip', [callback, title, body, button1, button2], tip => {
      (tip as Filled).setShowMode?.(mode);
      tip.setCanTouchMask(isMaskClosing);
      ready?.(tip);
    });
  }

  /** Shows the rewards that the player has received. */
  showGetRewardTip(
    drops: readonly dropentry[] | null | undefined,
    closed?: () => void,
    taskName?: string,
    merged?: { successNum: number; failNum: number } | null,
    isDailySign?: boolean,
  ): void {
    if (!drops) return;
    emit(UI_EVT.UPDATE_RED_POINT);
    audiomanager.instance.playEffect(AudioConfig.UI_HuoDeWuPin2);
    this.showFilled('prefab/common/getrewardtip', [drops, closed, taskName, merged, isDailySign]);
  }

  /** Shows the wait mask while the server's answer is due. */
  showLoadingTip(): void {
    // a wait mask that a change of view has destroyed is shown again
    if (this.wantsLoading && this._loadingTips?.isValid !== false) return;
    this.wantsLoading = true;
    this.showTip('prefab/tips/loadingtip', undefined, node => {
      this._loadingTips = componentOf(node);
      if (!this.wantsLoading) this.closeLoading();
    });
  }

  /** Hides the wait mask; one that is still loading closes when it arrives. */
  hideLoadingTip(): void {
    this.wantsLoading = false;
    this.closeLoading();
  }

  private closeLoading(): void {
    if (this._loadingTips?.isValid) this._loadingTips.hide();
    this._loadingTips = null;
  }

  /** Shows changed power and attributes; if that pop-up is still open, it takes the new values. */
  showAttrChangeTip(titleData: AttrChange['titleData'], changeAttr: AttrChange['changeAttr']): void {
    const change: AttrChange = { titleData, changeAttr };
    if (this._curAttrchangetip?.isValid) this._curAttrchangetip.receive(change);
    else this.showTip('prefab/tips/attrchangetip', change, node => (this._curAttrchangetip = componentOf(node)));
  }

  hideAttrChangeTip(): void {
    this._curAttrchangetip = null;
  }

  /** Calls an opener by its name. False: there is no such opener. */
  openByName(opener: string, ...values: unknown[]): boolean {
    const open = (this as unknown as Record<string, Opener | undefined>)[opener];
    open?.apply(this, values as never[]);
    return !!open;
  }

  // ---- shared pop-ups ----

  /** An object's information. */
  showIconInfoTip(data: iconrecord, useEnable?: boolean, getWayEnable?: boolean, ready?: (node: Node) => void): void {
    this.showTip('prefab/tips/iconinfotip', { data, useEnable, getWayEnable }, ready);
  }

  /** A choice of things. */
  showChooseTip(data: unknown, func: unknown): void {
    this.showTip('prefab/tips/choosetip', { data, func });
  }

  showOneKeyTip(showType: unknown, showdata: unknown, func: unknown, maxCnt?: number): void {
    this.showTip('prefab/tips/onekeytip', { showType, showdata, func, maxCnt });
  }

  /** Help for a screen, by its id or with a row at hand. */
  showHelpTip(helpID: number | null, row?: RowOf<'help'>): void {
    this.showFilled('prefab/tips/helptip', [helpID, row]);
  }

  /** Confirms a purchase. */
  showBuyTip(text1: string, text2: string, buy: () => void, count?: number, ready?: (tip: basetip) => void): void {
    this.showFilled('prefab/tips/buytip', [text1, text2, buy, count], ready);
  }

  showRewardPreviewTip(text: string, rewards: readonly { id: number; count: number }[]): void {
    this.showFilled('prefab/tips/rewardpreviewtip', [text, rewards]);
  }

  showObtainwaytip(params: unknown, ready?: () => void): void {
    this.showTip('prefab/obtain/obtainwaytip', params, () => ready?.());
  }
}

/** A pop-up's basetip component, recognised by its method setRootPrefabPath. */
const componentOf = (node: Node): basetip => node.components.find(c => 'setRootPrefabPath' in c) as basetip;

type Opener = (this: tipsmanager, ...values: never[]) => void;
/** What openers() adds to the tipsmanager. */
export type Openers<T> = { [K in keyof T]: T[K] };
/** What a pop-up's receive() takes; nothing when it has none of its own. */
type Received<T extends basetip> = 0 extends 1 & Parameters<T['receive']>[0] ? [] : Parameters<T['receive']>;

/** The opener of the pop-up T, whose layout has this path. It takes what T's receive() takes. */
export const opens =
  <T extends basetip = never>(path: string) =>
  (...[params]: Received<T>): void =>
    tipsmanager.instance.showTip(path, params);

/**
 * A feature's named openers, beside its pop-ups.
 *
 *     const tips = openers({
 *       showRename: opens<rename>('prefab/playerinfo/rename'),
 *       showTreasureTip(treasure: treasuredata, isShowUp?: boolean): void {
 *         this.showTip<treasuretip>('prefab/treasure/treasuretip', { treasure, isShowUp });
 *       },
 *     });
 *     declare module '../foundation/tipsmanager' {
 *       interface tipsmanager extends Openers<typeof tips> {}
 *     }
 */
export function openers<T extends Record<string, Opener>>(list: T & ThisType<tipsmanager>): Openers<T> {
  return addMembers(tipsmanager.prototype, list);
}
