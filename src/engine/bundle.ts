// What a bundle is on disk: an index that is fetched first (NAME/index.json, below the bundles' folder),
// and the files that it names, which lie beside it and are fetched when they are asked for.
// A skeleton's texture is the frame of the skeleton's own path; a particle asset's, too.

/** A place on a sheet of pictures. Sizes are design pixels; the sheet may hold more pixels to the point. */
export interface FrameEntry {
  sheet: number;
  /** Left, top, width, height on the sheet, in its own pixels. */
  at: [x: number, y: number, w: number, h: number];
  /** Size as the screens see it, transparent edges included. */
  size: [w: number, h: number];
  /** Where the cut-out lies in that size, when transparent edges were cut away: left, top. */
  off?: [x: number, y: number];
  /** Left, top, right, bottom edges that a sliced sprite doesn't stretch. */
  border?: [l: number, t: number, r: number, b: number];
}

export interface BundleIndex {
  name: string;
  /** Sheets of pictures: file and pixels to the design pixel. */
  sheets: { file: string; scale: number }[];
  frames: Record<string, FrameEntry>;
  /** Atlases: path to the names of their frames; a frame's own path is atlas path/name. */
  atlases: Record<string, string[]>;
  /** Small JSON assets packed together: kind (Prefab, JsonAsset, TextAsset, SkeletonData, ParticleAsset) to path to [file number in packs, key in that file]. A JsonAsset stands there as a text. */
  packs: string[];
  json: Record<string, Record<string, [pack: number, key: string]>>;
  /** The sounds' files and lengths in seconds, so that timing is the same without a browser. */
  audio: Record<string, { file: string; seconds: number }>;
  fonts: Record<string, { file: string; family: string }>;
}

/** A layout as it lies in a bundle. Pictures and figures that it shows are fetched with it. */
export interface PrefabData {
  root: NodeData;
  pictures: string[];
  figures: string[];
  prefabs: string[];
}
/** On a tall screen a node rises by these shares of the room above and below the design; one that grows takes both. */
export interface HoldData {
  rise: [above: number, below: number];
  grows: boolean;
}
export interface NodeData {
  name: string;
  /** Component that a field of that name on the root's class receives; '' for the node itself; absent for decoration. */
  part?: string;
  /** For a numbered part: the field that holds it in a list instead, and where. */
  item?: [field: string, index: number];
  place: { x: number; y: number; w: number; h: number; ax?: number; ay?: number; sx?: number; sy?: number; angle?: number; opacity?: number; off?: true };
  hold?: HoldData;
  components?: [name: string, props: Record<string, unknown>][];
  prefab?: string;
  children?: NodeData[];
}
