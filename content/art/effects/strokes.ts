// Battle effects: brush strokes and ink, with one warm core. Each takes a moment t from 0 to 1.
import { C } from '../../../src/rules/colours';
import { at, circle, glow, group, mix, n1, oval, path, radial, rng, stroke } from '../draw/shape';

/** Splash of ink drops around a point. */
export function splash(x: number, y: number, r: number, colour: string, seed = 1, n = 16) {
  const q = rng(seed);
  let o = '';
  for (let i = 0; i < n; i++) {
    const a = q() * 6.283,
      d = r * (0.35 + q() * 0.8),
      s = r * (0.03 + q() * 0.09),
      ex = x + Math.cos(a) * d,
      ey = y + Math.sin(a) * d;
    o +=
      q() < 0.55
        ? stroke(
            [
              [x + Math.cos(a) * d * 0.4, y + Math.sin(a) * d * 0.4],
              [x + Math.cos(a) * d * 0.7, y + Math.sin(a) * d * 0.7],
              [ex, ey],
            ],
            s * 1.6,
            0,
            0.5,
            0.9,
          )
        : circle(ex, ey, s * 0.8);
  }
  return path(o, colour);
}
/** Crescent slash: ink outside, colour, white core; dry ends. a: turn in degrees. */
export function slash(x: number, y: number, r: number, a = 0, colour = '#ffb04a', t = 0.6) {
  const arc = (r0: number, w: number, s: number, e: number, dy = 0) => {
    const p = [];
    for (let i = 0; i <= 8; i++) {
      const q = (s + ((e - s) * i) / 8) / 57.3;
      p.push([Math.cos(q) * r0, Math.sin(q) * r0 * 0.62 + dy]);
    }
    return stroke(p, w, 0, 0, 0.62);
  };
  const e = -150 + 250 * Math.min(1, 0.35 + t);
  return group(
    path(arc(r * 1.0, r * 0.46, -150, e), C.night, { opacity: 0.85 }) +
      path(arc(r * 1.01, r * 0.34, -144, e - 3), colour) +
      path(arc(r * 1.05, r * 0.17, -132, e - 8), '#fff6d8') +
      path(arc(r * 0.74, r * 0.05, -120, e - 22) + arc(r * 0.66, r * 0.03, -90, e - 34) + arc(r * 1.26, r * 0.035, -110, e - 14), colour),
    { transform: `translate(${n1(x)} ${n1(y)}) rotate(${a})` },
  );
}
/** A thrust or an arrow: one straight stroke from (x, y) to (u, v), dry at its end. */
export function pierce(x: number, y: number, u: number, v: number, w: number, colour = '#ffb04a') {
  const P = (t: number, d = 0) => {
      const m = Math.hypot(u - x, v - y);
      return [x + (u - x) * t - ((v - y) / m) * d, y + (v - y) * t + ((u - x) / m) * d];
    },
    line = (a: number, b: number, k: number, d = 0) => stroke([P(a, d), P((a + b) / 2, d * 0.8), P(b, d * 0.4)], w * k, 0, 0.1, 0.72);
  return (
    path(line(-0.1, 1.08, 1), C.night, { opacity: 0.85 }) +
    path(line(-0.04, 1.03, 0.7) + line(0.1, 0.8, 0.09, w * 0.62) + line(0.2, 0.94, 0.07, -w * 0.6), colour) +
    path(line(0.06, 0.98, 0.3), '#fff6d8')
  );
}
/** Hit: short star of brush strokes with a white middle. */
export function hit(x: number, y: number, r: number, colour = '#ff9a4a', seed = 2) {
  const q = rng(seed);
  let ink = '',
    col = '',
    core = '';
  for (let i = 0; i < 9; i++) {
    const a = (i / 9) * 6.283 + q() * 0.4,
      l = r * (0.6 + q() * 0.5),
      P = (k: number) => [x + Math.cos(a) * l * k, y + Math.sin(a) * l * k];
    ink += stroke([P(0.05), P(0.5), P(1.12)], r * 0.34, 1, 0, 0.05);
    col += stroke([P(0), P(0.5), P(1)], r * 0.24, 1, 0, 0.05);
    core += stroke([P(0), P(0.3), P(0.62)], r * 0.16, 1, 0, 0.05);
  }
  return path(ink, C.night, { opacity: 0.9 }) + path(col, colour) + path(core, '#fff8e0') + splash(x, y, r * 1.25, colour, seed, 10);
}
/** Healing: rising leaves and two turning strokes. */
export function heal(x: number, y: number, r: number, t = 0.5) {
  const q = rng(4),
    c = '#a8eea0';
  let o = glow(x, y + r * 0.1, r * 1.1, r * 0.8, '#8fe39a', 0.4);
  o += path(
    stroke(
      [
        [x - r * 0.8, y + r * 0.2],
        [x, y + r * 0.42],
        [x + r * 0.8, y + r * 0.1],
        [x + r * 0.5, y - r * 0.1],
      ],
      r * 0.13,
      0,
      0,
    ) +
      stroke(
        [
          [x + r * 0.6, y - r * 0.3],
          [x, y - r * 0.12],
          [x - r * 0.62, y - r * 0.42],
          [x - r * 0.3, y - r * 0.6],
        ],
        r * 0.1,
        0,
        0,
      ),
    c,
  );
  for (let i = 0; i < 8; i++) {
    const lx = x + (i % 2 ? 1 : -1) * r * (0.55 + q() * 0.45),
      ly = y + r * 0.3 - ((q() + t) % 1) * r * 1.7,
      s = r * 0.11;
    o += at(
      lx,
      ly,
      path(`M0 ${-s * 1.5}C${s} ${-s * 0.4} ${s} ${s * 0.5} 0 ${s * 1.3}C${-s} ${s * 0.5} ${-s} ${-s * 0.4} 0 ${-s * 1.5}Z`, i % 2 ? '#e8ffd0' : c),
      1,
      q() * 90 - 45,
    );
  }
  return o;
}
/** Shield: a ring of brush with a soft body, open at one place. */
export function shield(x: number, y: number, r: number, colour = '#8fd8ea') {
  const p = Array.from({ length: 13 }, (_, i) => {
    const a = (-70 + i * 27) / 57.3;
    return [x + Math.cos(a) * r * 0.86, y + Math.sin(a) * r];
  });
  return (
    path(oval(x, y, r * 0.84, r * 0.98), colour, { opacity: 0.13 }) +
    path(stroke(p, r * 0.13, 0.1, 0, 0.5), colour, { opacity: 0.95 }) +
    path(
      stroke(
        p.slice(7, 11).map(([a, b]) => [x + (a - x) * 0.86, y + (b - y) * 0.86]),
        r * 0.08,
        0,
        0,
      ),
      '#f2ffff',
    )
  );
}
/** Ring of energy under a figure that is about to use its skill. */
export const aura = (x: number, y: number, r: number, c: string) =>
  glow(x, y, r * 1.3, r * 0.5, c, 0.8) +
  path(
    stroke(
      Array.from({ length: 11 }, (_, i) => [x + Math.cos(i * 0.56) * r, y + Math.sin(i * 0.56) * r * 0.3]),
      r * 0.08,
      0.1,
      0,
      0.5,
    ),
    mix(c, '#ffffff', 0.4),
  );
/** Rays of light behind a gain: straight wedges that fade out. */
export function rays(x: number, y: number, r: number, colour = '#ffd88c', n = 14, a = 0.5) {
  const g = radial([
    [0, colour, a],
    [0.5, colour, a * 0.4],
    [1, colour, 0],
  ]);
  let d = `M${x - r} ${y}h0M${x + r} ${y}h0M${x} ${y - r}h0M${x} ${y + r}h0`;
  for (let i = 0; i < n; i++) {
    const q = (i / n) * 6.283 + 0.12,
      w = i % 2 ? 0.1 : 0.17,
      P = (t: number) => `${n1(x + Math.cos(t) * r)} ${n1(y + Math.sin(t) * r)}`;
    d += `M${x} ${y}L${P(q - w / 2)}L${P(q + w / 2)}Z`;
  }
  return g.def + path(d, g.url);
}
/** A grounded shadow: a wet ink blot, not a grey ellipse. */
export const shadow = (x: number, y: number, w: number) =>
  path(
    stroke(
      [
        [x - w, y + 2],
        [x - w * 0.3, y - 1],
        [x + w * 0.4, y + 2],
        [x + w * 1.05, y - 2],
      ],
      w * 0.34,
      0.2,
      0,
      0.45,
    ),
    '#0c2029',
    { opacity: 0.5 },
  );
