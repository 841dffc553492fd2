// How the layouts of launchers are written: a volley is a kind of launcher, its bullet and its property group; a second stage is another volley within it.
import type { Collider } from '../../../engine';
import { type AnySpec, type Prefab, prefab } from '../../../engine/layout';
import { comp, node, spine, sprite } from '../../../engine/specs';
import type { baseprop, chongzhuangprop, dingdianprop, feixingprop, Written, weiruprop, yuandiprop } from './fireprop';
import { FIRE_TYPE, firePath, SECTION_FIRE_OPPO } from './fireprop';

/** The template of a bullet. It points to the right. */
interface Missile {
  name: string;
  spec: AnySpec;
}
/** The circle that hits: its radius, and how far ahead of the node it lies. */
const hitting = (radius: number, offsetX: number, look: AnySpec) => comp<Collider>('Collider', { radius, offsetX }, look);
const figureOf = (name: string, loop: boolean) => spine(`spine/eft_arms_${name}/eft_arms_${name}`, { animation: 'wait', loop, batched: true });

/** A bullet that is a picture. */
export const pictured = (name: string, radius: number, ahead = 0): Missile => ({ name, spec: hitting(radius, ahead, sprite(`ui/gather/arms/${name}`)) });
/** A bullet that is a figure, which plays once or loops. */
export const animated = (name: string, radius: number, { loop = false } = {}): Missile => ({ name, spec: hitting(radius, 0, figureOf(name, loop)) });
/** An animated bullet for a launcher in place. Such a bullet's own figure is switched off, so a child shows it. */
export const flashing = (name: string, radius: number, { loop = false, ahead = 0 } = {}): Missile => ({
  name,
  spec: hitting(radius, ahead, comp('Skeleton', {}, node({ inner: { look: figureOf(name, loop) } }))),
});

const KINDS = {
  yuandi: FIRE_TYPE.原地类触发器,
  feixing: FIRE_TYPE.飞行类触发器,
  weirao: FIRE_TYPE.围绕类触发器,
  dingdian: FIRE_TYPE.定点类触发器,
  chongzhuang: FIRE_TYPE.冲撞类触发器,
};

export interface Volley {
  kind: keyof typeof KINDS;
  missile?: Missile;
  group: Written<baseprop>;
  /** The volley's second stage, which fires once unless it says otherwise. */
  next?: { moment: number; volley: Volley };
}
const volleyOf =
  <P extends baseprop>(kind: Volley['kind']) =>
  (missile: Missile, group: Written<P>): Volley => ({ kind, missile, group: group as Written<baseprop> });

export const inPlace = volleyOf<yuandiprop>('yuandi');
export const flying = volleyOf<feixingprop>('feixing');
export const orbiting = volleyOf<weiruprop>('weirao');
export const striking = volleyOf<dingdianprop>('dingdian');
export const charging = (group: Written<chongzhuangprop>): Volley => ({ kind: 'chongzhuang', group });

/** The volley with a second stage at a moment of SECTION_FIRE_OPPO. */
export const followed = (volley: Volley, moment: number, by: Volley): Volley => ({ ...volley, next: { moment, volley: by } });
/** Volleys in the rhythm of the first: each one's firing brings the next. Only the last may fire more than once for it. */
export const together = (first: Volley, ...others: Volley[]): Volley =>
  others.length ? followed(first, SECTION_FIRE_OPPO.发射器触发时触发, together(...(others as [Volley]))) : first;

/** Settings of a group that waits for an opponent within this distance. */
export const within = (triggerDis: number) => ({ isCheckTriggerDis: true, triggerDis });
/** Settings of a group whose bullets are evenly spread around. */
export const allRound = (count: number) => ({ count, angles: Array.from({ length: count }, (_, i) => (i * 360) / count) });

/**
 * The layout of that name with these volleys, all of one kind, by the number that skills know them by;
 * and for their second stages one more layout for each kind, NAME_KIND.
 */
export function launchers(name: string, volleys: Readonly<Record<number, Volley>>): Prefab[] {
  const layouts = new Map<string, { kind: Volley['kind']; propList: object[]; templates: Record<string, AnySpec> }>();

  /** Adds a volley to the layout `into`, and returns the number of its group. */
  function file(into: string, { kind, missile, group, next }: Volley, given?: number): number {
    const layout = layouts.get(into) ?? { kind, propList: [], templates: {} };
    layouts.set(into, layout);
    if (layout.kind !== kind) throw new Error(`${into} is of the kind ${layout.kind}, not ${kind}`);
    const id = given ?? layout.propList.length + 1;
    const entry = { ...group, id, node_bullet: missile?.name };
    layout.propList.push(entry);
    if (missile) layout.templates[missile.name] = { ...missile.spec, place: { ...missile.spec.place, active: false } };
    if (next) {
      const prefab_fire = `${name}_${next.volley.kind}`;
      const sectionFireID = file(prefab_fire, { ...next.volley, group: { fireCount: 1, ...next.volley.group } });
      Object.assign(entry, { isSectionEft: true, sectionFire: { prefab_fire, sectionFireID, sectionFireOppo: next.moment } });
    }
    return id;
  }

  for (const [id, volley] of Object.entries(volleys)) file(name, volley, Number(id));
  return [...layouts].map(([layout, { kind, propList, templates }]) =>
    prefab<object>(firePath(layout), templates, {
      name: 'fire',
      size: [0, 0],
      components: { fire: { fireType: KINDS[kind] }, [`fire_${kind}`]: { propList } },
    }),
  );
}
