// From a look to a figure that moves: its limbs become pictures on one texture, its moves plain numbers.
import type { Clip, Cutout, Figure, Piece } from '../../../src/engine/rig';
import { INK } from '../draw/inked';
import { at, bounds, group, path } from '../draw/shape';
import type { Skeleton } from '../types';
import { heightOf, limbs } from './hero';
import type { Look } from './look';
import { clip, MOVES, type Move } from './moves';
import type { Limb } from './puppet';

/** The wind strengths at which cloth is drawn: at rest, in a breeze and in the wind. */
const FLOW = [0.1, 0.5, 0.95];
const LINE = 5;
/** Room for the contour around each picture. */
const EDGE = LINE * 0.85 + 1;
/** Storeys strikes with `attack_sword`, unless its table names another clip. */
const ALSO = { attack_sword: 'atk' };

interface Placed extends Limb {
  readonly dx: number;
  readonly dy: number;
}
type Drawing = Cutout<string>;

/** Limbs of one joint as one picture. */
function picture(parts: readonly Placed[]): Drawing {
  const boxes = parts.map(p => {
    const [x, y, w, h] = bounds(p.area);
    return [x + p.dx, y + p.dy, x + w + p.dx, y + h + p.dy];
  });
  const x = Math.floor(Math.min(...boxes.map(b => b[0])) - EDGE);
  const y = Math.floor(Math.min(...boxes.map(b => b[1])) - EDGE);
  const w = Math.ceil(Math.max(...boxes.map(b => b[2])) + EDGE) - x;
  const h = Math.ceil(Math.max(...boxes.map(b => b[3])) + EDGE) - y;
  const moved = (art: string, p: Placed) => (p.dx || p.dy ? at(p.dx, p.dy, art) : art);
  const ink = parts.filter(p => p.ink).map(p => moved(path(p.ink, INK), p));
  return {
    x,
    y,
    w,
    h,
    ink: ink.length ? group(ink.join(''), { stroke: INK, 'stroke-width': LINE * 1.7, 'stroke-linejoin': 'round' }) : undefined,
    art: parts.map(p => moved(p.art, p)).join(''),
  };
}

/** The figure with its pictures still as SVG text. */
export function figure(L: Look): Figure<string> {
  const clips = Object.fromEntries(Object.keys(MOVES).map(move => [move, clip(move as Move, L)])) as Record<Move, Clip>;
  const poses = Object.values(clips).flatMap(c => c.keys.map(key => key[1]));
  const posed = new Set(poses.flatMap(pose => Object.keys(pose.joints)));
  const variants = (name: string) => new Set(poses.map(pose => pose.show?.[name]).filter(v => v && v !== 'own') as string[]);
  const states = FLOW.map(flow => limbs(L, flow));
  const all = states[1];
  const holders = new Set(all.map(p => p.in));
  /** A limb that never moves by itself belongs to its holder's joint. */
  const isFixed = (p: Limb) => p.in && !posed.has(p.name) && !holders.has(p.name) && !p.swing && p.hang === undefined && !p.hold && !p.r && (p.s ?? 1) === 1;
  const placed = (p: Limb): Placed => ({ ...p, dx: (p.ox ?? 0) + (isFixed(p) ? p.x : 0), dy: (p.oy ?? 0) + (isFixed(p) ? p.y : 0) });
  const shown = (name: string, variant: string) => placed(limbs(L, 0.5, { [name]: variant }).find(p => p.name === name) as Limb);

  const pieces: (Piece<string> & { z: number })[] = [];
  /** Neighbours on one joint that are gathered into one picture. */
  let open: { name: string; joint: string; parts: Placed[] } | undefined;
  const close = () => {
    if (open) pieces.push({ name: open.name, joint: open.joint, show: 'own', looks: { own: picture(open.parts) }, z: open.parts[0].z });
    open = undefined;
  };
  for (const p of all.filter(q => q.art).sort((a, b) => a.z - b.z)) {
    const joint = (isFixed(p) && p.in) || p.name;
    const others = p.name === 'face' || p.name === 'toolF' ? variants(p.name) : new Set<string>();
    const isAlone = p.name === 'tool' || p.name === 'lamp';
    if (open && open.joint === joint && !p.swing && !others.size && !isAlone) {
      open.parts.push(placed(p));
      continue;
    }
    close();
    if (p.swing) {
      const looks = Object.fromEntries(states.map((limbs, i) => [i, picture([placed(limbs.find(q => q.name === p.name) as Limb)])]));
      pieces.push({ name: p.name, joint, show: 'own', looks, cloth: { flow: FLOW, swing: p.swing, grow: p.grow ?? 0 }, z: p.z });
    } else if (others.size) {
      pieces.push({ name: p.name, joint, show: 'own', looks: Object.fromEntries(['own', ...others].map(v => [v, picture([shown(p.name, v)])])), z: p.z });
    } else open = { name: p.name, joint, parts: [placed(p)] };
  }
  close();
  // the weapon a second time, for the poses in which it is behind the body
  if (poses.some(pose => pose.show?.toolB)) {
    const behind = pieces.filter(p => p.name === 'tool' || p.name === 'lamp').map(p => ({ ...p, name: `${p.name}B`, show: '' }));
    const first = pieces.findIndex(p => p.z > 2);
    pieces.splice(Math.max(first, 0), 0, ...behind);
  }
  const joints = all
    .filter(p => !isFixed(p))
    .map(({ name, in: holder, x, y, r, s, hang, hold }) => ({ name, in: holder, x, y, r: r || undefined, s: s === 1 ? undefined : s, hang, hold }));
  const size = L.size ?? 1;
  return {
    size,
    top: heightOf(L),
    line: [-LINE * 0.4, LINE * 0.5],
    scale: 1,
    // the middle, for placing and for effects
    joints: [...joints, { name: 'center', x: 0, y: -heightOf(L) / size / 2 }],
    pieces: pieces.map(({ z: _, ...piece }) => piece),
    clips,
    also: ALSO,
  };
}

/** Rounds all numbers to two decimals, which is precise enough and makes the JSON a third as long. */
const rounded = <T>(value: T): T => JSON.parse(JSON.stringify(value, (_, v) => (typeof v === 'number' ? Math.round(v * 100) / 100 : v)));

/** Puts all pictures of a figure on one texture; equal ones once. */
export function sheet(fig: Figure<string>, scale = 1, width = 1024): Skeleton {
  interface Cell {
    x: number;
    y: number;
    w: number;
    h: number;
    svg: string;
    at: [number, number];
  }
  const cells = new Map<string, Cell>();
  const place = (q: Drawing, art: string) => {
    const key = [q.x, q.y, q.w, q.h, art].join();
    let cell = cells.get(key);
    if (!cell) {
      const box = `width="${q.w * scale}" height="${q.h * scale}" viewBox="${q.x} ${q.y} ${q.w} ${q.h}"`;
      cells.set(key, (cell = { x: 0, y: 0, w: Math.ceil(q.w * scale) + 2, h: Math.ceil(q.h * scale) + 2, svg: `${box}>${art}`, at: [0, 0] }));
    }
    return cell.at;
  };
  const pieces = fig.pieces.map(p => ({
    ...p,
    looks: Object.fromEntries(Object.entries(p.looks).map(([name, q]) => [name, { ...q, ink: q.ink ? place(q, q.ink) : undefined, art: place(q, q.art) }])),
  }));
  let [x, y, row, used, out] = [0, 0, 0, 0, ''];
  for (const cell of [...cells.values()].sort((a, b) => b.h - a.h)) {
    if (x + cell.w > width) [x, y, row] = [0, y + row, 0];
    cell.at[0] = x + 1;
    cell.at[1] = y + 1;
    out += `<svg x="${x + 1}" y="${y + 1}" ${cell.svg}</svg>`;
    x += cell.w;
    used = Math.max(used, x);
    row = Math.max(row, cell.h);
  }
  const height = y + row;
  return {
    svg: `<svg xmlns="http://www.w3.org/2000/svg" width="${used}" height="${height}" viewBox="0 0 ${used} ${height}">${out}</svg>`,
    size: [used, height],
    figure: rounded({ ...fig, scale, pieces }),
  };
}
