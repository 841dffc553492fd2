// A particle emitter: many small pictures that fly.
import type { ParticleAsset, ParticleSettings } from './assets';
import { loadShown } from './bundles';
import { registerComponent } from './component';
import { drawn } from './drawn';
import { platform } from './platform';
import type { Quads } from './quads';
import { refreshSoon } from './upkeep';

/**
 * Positions are relative to the emitter with y upwards, speeds are per second and angles in
 * degrees. from and to are the scales at birth and at the end of life.
 */
interface Particle {
  x: number;
  y: number;
  vx: number;
  vy: number;
  angle: number;
  spin: number;
  age: number;
  life: number;
  from: number;
  to: number;
}
const RAD = Math.PI / 180;

export class Particles extends drawn({
  data: null as ParticleAsset | null,
  /** Loads the particles of that path. */
  path: '',
  playOnLoad: true,
}) {
  private flying: Particle[] = [];
  /** Seconds that new particles are still emitted for. */
  private left = 0;
  /** The fraction of a particle that is due, carried over to the next frame. */
  private due = 0;
  /**
   * The asset that use() was called for. When changed() runs, data is already the new one, so the
   * old one must be remembered here.
   */
  private held: ParticleAsset | null = null;

  override changed(key: keyof Particles['settings']) {
    if (key === 'path') {
      loadShown(this, 'ParticleAsset', this.path, (error, data) => {
        if (error) platform.report(error);
        this.data = data;
      });
    }
    if (key === 'data') {
      const old = this.held;
      // Taken before the old one is given back, so that setting the same asset again never leaves
      // it without this user in between.
      this.held = this.data?.use() ?? null;
      old?.unuse();
      if (this.playOnLoad) this.play();
    }
    super.changed(key);
  }
  override detached() {
    super.detached();
    this.held?.unuse();
    this.held = null;
  }

  play() {
    // A duration of 0, or none, emits without end. Particles already flying stay.
    this.left = this.data?.settings.duration || Number.POSITIVE_INFINITY;
  }
  get isPlaying() {
    return this.left > 0 || this.flying.length > 0;
  }

  override update(dt: number) {
    if (!this.data || !this.isPlaying) return;
    const s = this.data.settings;
    const [gx, gy] = s.gravity ?? [0, 0];
    for (const p of this.flying) {
      p.age += dt;
      p.vx += gx * dt;
      p.vy += gy * dt;
      p.x += p.vx * dt;
      p.y += p.vy * dt;
      p.angle += p.spin * dt;
    }
    // Runs before new particles are born, so these are first drawn at age 0, where they started.
    this.flying = this.flying.filter(p => p.age < p.life);
    if (this.left > 0) {
      this.left -= dt;
      // At rate 20 and 0.02 seconds a frame, due grows by 0.4: the third frame reaches 1.2, emits
      // one and keeps 0.2. Particles beyond max are dropped, not saved up for later.
      for (this.due += dt * s.rate; this.due >= 1; this.due--) if (this.flying.length < s.max) this.flying.push(born(s));
    }
    // Also reached in the frame that removes the last particle, so that it vanishes from the
    // screen; the next update returns early.
    if (this.quads) refreshSoon(this);
  }

  protected redraw(quads: Quads) {
    const { frame, settings } = this.data ?? {};
    const texture = frame?.sheet.texture;
    if (!settings || !texture?.width) return;
    const { at, size } = frame!.entry;
    const [begin, end] = settings.opacity ?? [1, 0];
    quads.tint = settings.color ?? '#ffffff';
    // Room for max rather than for those flying now, so the arrays are not allocated anew as the
    // number changes. true gives each quad its own opacity.
    quads.begin(texture, settings.max, true);
    const [u0, v0, u1, v1] = [at[0] / texture.width, at[1] / texture.height, (at[0] + at[2]) / texture.width, (at[1] + at[3]) / texture.height];
    for (const p of this.flying) {
      const t = p.age / p.life;
      const scale = p.from + (p.to - p.from) * t;
      // Quads have y running downwards, so the angle and p.y change sign.
      const c = Math.cos(-p.angle * RAD) * scale;
      const s = Math.sin(-p.angle * RAD) * scale;
      const shown = begin + (end - begin) * t;
      // A negative opacity marks the quad as additive.
      quads.addMoved([c, s, -s, c, p.x, -p.y], -size[0] / 2, -size[1] / 2, size[0], size[1], u0, v0, u1, v1, settings.light ? -shown : shown);
    }
    quads.end();
  }
}

function born(s: ParticleSettings): Particle {
  // A number stands for itself, a pair for a random value between its ends: [2, 4] with 0.25 gives
  // 2.5. A missing range gives 0.
  const pick = (range: ParticleSettings['life'] = 0) => (typeof range === 'number' ? range : range[0] + (range[1] - range[0]) * platform.random());
  const [w, h] = s.area ?? [0, 0];
  const direction = pick(s.angle ?? [0, 360]) * RAD;
  const speed = pick(s.speed);
  const [from, to] = s.scale ?? [1, 1];
  return {
    x: (platform.random() - 0.5) * w,
    y: (platform.random() - 0.5) * h,
    vx: Math.cos(direction) * speed,
    vy: Math.sin(direction) * speed,
    angle: 0,
    spin: pick(s.spin),
    age: 0,
    life: pick(s.life),
    from: pick(from),
    to: pick(to),
  };
}

registerComponent('Particles', Particles);
