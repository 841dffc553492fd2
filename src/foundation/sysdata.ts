import type { AssetType } from './resmanager';

/** Kinds of assets, each with the paths wanted. */
export type ResList = { readonly [K in AssetType]?: readonly string[] };

/** A screen, as the table of screens describes it. */
export interface sysdata {
  sysID: number;
  name: string;
  /** The role's level at which it opens. */
  level: number;
  /** SYS_VIEW_TYPE: a full-screen view or a pop-up. */
  viewType: number;
  rootPrefab: string;
  /** Loaded with the view and held by it. */
  loadRes?: ResList;
  /** Fetched ahead for the screens that are likely to follow. */
  preloadRes?: ResList;
  bgMusic: string | null;
  /** Where the main city scrolls to when it follows this screen: 1 top, 2 bottom. */
  scroll_y: number;
  /** Asking for the screen again builds it anew. */
  isCanSameChangeView: boolean;
}
