// A figure that moves: joints, an ink piece below and a colour piece above, clips with named events. Time and events run without a screen, too.
import type { SkeletonData } from './assets';
import { loadShown } from './bundles';
import { clock } from './clock';
import { registerComponent } from './component';
import { drawn } from './drawn';
import type { Node } from './node';
import { Listeners, platform } from './platform';
import { BEAT, drawPose, drawSharedPose } from './poses';
import type { Quads } from './quads';
import { blend, type Clip, type Figure, type Matrix, type Pose, sample, solve } from './rig';
import { refreshSoon } from './upkeep';

const STANDING: Pose = { joints: {} };
const NO_EVENTS: NonNullable<Clip['events']> = [];

/** One play of a clip. */
export class TrackEntry {
  /** Seconds since the play began; goes on counting in a loop. */
  time = 0;
  /** How often the clip has run through. */
  rounds = 0;
  /** The pose that the clip blends in from, and over how many seconds. */
  from: { pose: Pose; seconds: number } | null = null;
  constructor(
    readonly name: string,
    readonly loop: boolean,
    readonly track: number,
    public clip: Clip | null,
  ) {}
  get seconds() {
    return (this.clip?.ms ?? 0) / 1000;
  }
  /** The beat (see poses.ts) that the play has reached in its clip. */
  get beat() {
    const ms = this.clip?.ms ?? 0;
    const at = this.time * 1000;
    return this.loop ? Math.floor((at % ms) / BEAT) : at < ms ? Math.floor(at / BEAT) : Math.ceil(ms / BEAT);
  }
  get pose(): Pose {
    if (!this.clip?.ms) return this.clip?.keys[0][1] ?? STANDING;
    const { ms } = this.clip;
    const at = this.time * 1000;
    const own = sample(this.clip, this.loop ? at % ms : Math.min(at, ms - 0.001));
    return this.from && this.time < this.from.seconds ? blend(this.from.pose, own, this.time / this.from.seconds) : own;
  }
}
type Listener = (name: string, entry: TrackEntry) => void;
const running = new Set<Skeleton>();

export class Skeleton extends drawn({
  data: null as SkeletonData | null,
  /** Loads the figure of that path. */
  path: '',
  skin: '',
  timeScale: 1,
  paused: false,
  /** Tint, #rrggbb. */
  color: '#ffffff',
  gray: false,
  /** All white, for a flash. */
  white: false,
  /** For crowds: the figure moves in thirtieths of a second, and all of its kind share those poses. */
  batched: false,
  /** The clip that plays at the start. */
  animation: '',
  /** Whether the clip that plays at the start loops. */
  loop: true,
}) {
  private readonly tracks = new Map<number, TrackEntry>();
  private readonly next = new Map<number, [name: string, loop: boolean][]>();
  private readonly mixes = new Map<string, number>();
  private readonly carried = new Map<Node, string>();
  private readonly events = new Listeners<Parameters<Listener>>();
  private readonly starts = new Listeners<Parameters<Listener>>();
  private readonly completes = new Listeners<Parameters<Listener>>();
  private readonly ends = new Listeners<Parameters<Listener>>();
  private held: SkeletonData | null = null;
  private isLoading = false;
  /** The current pose; worked out when it is first asked for. */
  private stand: { pose: Pose; joints: Record<string, Matrix> } | null = null;

  override changed(key: keyof Skeleton['settings']) {
    if (key === 'path') this.load();
    else if (key === 'data') {
      const old = this.held;
      this.held = this.data?.use() ?? null;
      old?.unuse();
      this.stand = null;
      for (const entry of this.tracks.values()) if (!entry.rounds || !entry.clip) entry.clip = this.find(entry.name); // the clip was asked for before the figure had loaded
    }
    if ((key === 'data' || key === 'animation') && this.data && this.animation && !this.tracks.size) this.play(this.animation, this.loop);
    super.changed(key);
  }
  private load() {
    this.isLoading = !!this.path;
    loadShown(this, 'SkeletonData', this.path, (error, data) => {
      if (error) platform.report(error);
      this.isLoading = !error && !data;
      this.data = data;
    });
  }
  override onEnable() {
    super.onEnable();
    running.add(this);
  }
  override onDisable() {
    super.onDisable();
    running.delete(this);
  }
  override detached() {
    super.detached();
    running.delete(this);
    this.held?.unuse();
    this.held = null;
  }

  // ---- playing ----

  has(clip: string) {
    return !!this.find(clip);
  }
  private find(name: string): Clip | null {
    const figure = this.data?.figure;
    return figure?.clips[name] ?? figure?.clips[figure.also?.[name] ?? ''] ?? null;
  }

  /** What plays on a track, or has played there last. */
  playing(track = 0): TrackEntry | null {
    return this.tracks.get(track) ?? null;
  }
  /** Plays a clip from its beginning, in place of what plays on that track. A clip that is missing completes at the next frame. */
  play(name: string, loop = false, track = 0): TrackEntry {
    this.next.delete(track);
    return this.begin(name, loop, track);
  }
  /** Plays a clip after the current one. */
  queue(name: string, loop = false, track = 0) {
    if (!this.tracks.has(track)) this.begin(name, loop, track);
    else this.next.set(track, [...(this.next.get(track) ?? []), [name, loop]]);
  }
  private begin(name: string, loop: boolean, track: number) {
    const old = this.tracks.get(track);
    const entry = new TrackEntry(name, loop, track, this.find(name));
    const seconds = old && this.mixes.get(`${old.name}>${name}`);
    if (seconds && old.clip) entry.from = { pose: old.pose, seconds };
    this.tracks.set(track, entry);
    if (old) this.ends.call(old.name, old);
    this.starts.call(name, entry);
    this.moved();
    return entry;
  }
  /** Stops one track or all; the figure stands still again. */
  clear(track?: number) {
    for (const entry of [...this.tracks.values()]) {
      if (track !== undefined && entry.track !== track) continue;
      this.tracks.delete(entry.track);
      this.next.delete(entry.track);
      this.ends.call(entry.name, entry);
    }
    this.moved();
  }
  /** Sets the seconds that the blend from one clip to another takes. */
  setMix(from: string, to: string, seconds: number) {
    this.mixes.set(`${from}>${to}`, seconds);
  }

  /** Listens for the named events within a clip. */
  onEvent(fn: (event: string, entry: TrackEntry) => void) {
    return this.events.add(fn);
  }
  onStart(fn: Listener) {
    return this.starts.add(fn);
  }
  /** Listens for a clip running through, also at each round of a loop. */
  onComplete(fn: Listener) {
    return this.completes.add(fn);
  }
  /** Listens for a clip being replaced by another. */
  onEnd(fn: Listener) {
    return this.ends.add(fn);
  }

  /** Advances the clips by dt seconds. */
  step(dt: number) {
    if (this.isLoading) return;
    const only = this.inCrowd();
    if (only) {
      this.advance(only, dt);
      this.stand = null;
      this.refresh();
      return;
    }
    for (const entry of [...this.tracks.values()]) this.advance(entry, dt);
    this.moved();
  }
  /** The one playing clip, if the figure can share its poses with others of its kind: no blend, nothing carried. */
  private inCrowd(): TrackEntry | null {
    const entry = this.settings.batched && this.tracks.size === 1 && !this.carried.size ? this.tracks.get(0) : null;
    return entry?.clip?.ms && !(entry.from && entry.time < entry.from.seconds) ? entry : null;
  }
  private advance(entry: TrackEntry, dt: number) {
    const { clip, loop, track } = entry;
    const isOver = entry.rounds > 0 && (!loop || !clip?.ms);
    if (isOver || dt <= 0) return;
    const before = entry.time * 1000;
    entry.time += dt;
    const now = entry.time * 1000;
    if (!clip?.ms) return this.complete(entry);
    for (let round = entry.rounds; round * clip.ms <= now; round++) {
      for (const [ms, name] of clip.events ?? NO_EVENTS) {
        const at = round * clip.ms + ms;
        if (at > now || at < before || (at === before && before > 0)) continue;
        this.events.call(name, entry);
        if (this.tracks.get(track) !== entry) return; // a listener plays something else
      }
      if ((round + 1) * clip.ms > now) break;
      this.complete(entry);
      if (!loop || this.tracks.get(track) !== entry) break;
    }
  }
  private complete(entry: TrackEntry) {
    entry.rounds++;
    this.completes.call(entry.name, entry);
    const [following, ...later] = this.next.get(entry.track) ?? [];
    if (!following || this.tracks.get(entry.track) !== entry) return;
    this.next.set(entry.track, later);
    this.begin(...following, entry.track);
  }

  // ---- where everything stands ----

  private moved() {
    this.stand = null;
    if (this.quads) refreshSoon(this);
    for (const [node, bone] of this.carried) {
      if (!node.isValid) this.carried.delete(node);
      else {
        const at = this.place(bone);
        if (at) node.setPosition(at.x, at.y);
      }
    }
  }
  private pose(): Pose {
    let pose = STANDING;
    for (const { clip, pose: own } of [...this.tracks.values()].sort((a, b) => a.track - b.track)) {
      if (!clip) continue;
      pose = pose === STANDING ? own : { ...pose, ...own, joints: { ...pose.joints, ...own.joints }, show: { ...pose.show, ...own.show } };
    }
    return pose;
  }
  private standing(figure: Figure) {
    if (this.stand) return this.stand;
    const pose = this.pose();
    return (this.stand = { pose, joints: solve(figure.joints, pose) });
  }
  /** Where a joint is, as the node sees it. */
  private place(bone: string) {
    const figure = this.data?.figure;
    if (!figure) return null;
    const m = this.standing(figure).joints[bone];
    return m ? { x: m[4] * figure.size, y: -m[5] * figure.size } : null;
  }
  /** Where a joint is in the world; null without that joint. */
  bone(name: string): { x: number; y: number } | null {
    const at = this.place(name);
    return at && this.node.toWorld(at.x, at.y);
  }
  /** Makes a node, a child of this one, follow a joint from now on. */
  carry(node: Node, bone: string) {
    this.carried.set(node, bone);
    this.moved();
  }

  protected redraw(quads: Quads) {
    const { data, color, white, gray, skin } = this.settings;
    quads.paint(color, white ? 'white' : gray ? 'gray' : 'normal');
    if (!data?.frame?.sheet.texture?.width) {
      quads.begin(quads.texture, 0);
      return quads.end();
    }
    const entry = this.inCrowd();
    if (entry) return drawSharedPose(quads, data, entry.clip!, entry.beat, skin);
    const { pose, joints } = this.standing(data.figure);
    drawPose(quads, data, pose, skin, joints);
  }
}

clock.addSystem(40, dt => {
  for (const figure of running) if (!figure.settings.paused) figure.step(dt * figure.settings.timeScale);
});

registerComponent('Skeleton', Skeleton);
