// What each kind of effect does. A new kind is a line in src/rules/battleeffects.ts, one record of hooks and one line here.
import type { EffectName } from '../../../rules/battleeffects';
import type { EffectKind } from '../effectentity';
import {
  effectentityattr,
  effectentityattrchange,
  effectentityattrshare,
  effectentityattrtransform,
  effectentitypersoncount,
  effectentitystealattr,
} from './attributes';
import { effectentitycontrol, effectentityignorebuff, effectentityimmunity, effectentitylockhp, effectentityshields } from './control';
import { effectentitychangepos, effectentitynextskill } from './course';
import {
  effectentityadded,
  effectentitybounce,
  effectentityhurtaddrelief,
  effectentityhurtchange,
  effectentityhurttransfer,
  effectentityneglectdef,
} from './damage';
import { effectentitycure, effectentitycureadd, effectentitycuretransform, effectentitygetblood } from './healing';
import { effectentitybyatkadd, effectentityhurtsource, effectentitypassive, effectentitystatus } from './triggers';

/**
 * The mapped type ties each key to a record for that same effect name, so a name without a line
 * here, or one paired with another effect's record, doesn't compile. The order of the lines
 * carries no meaning. A record fills in just the hooks its effect needs: cureadd has
 * getCureResultValue alone, while cure uses one function for both active and update. The records
 * of healing and triggers keep no state; their hooks get the running effect as first argument and
 * read its numbers from e.p, so one record serves many effects at once.
 */
export const effectkinds: { readonly [K in EffectName]: EffectKind<K> } = {
  attr: effectentityattr,
  control: effectentitycontrol,
  getblood: effectentitygetblood,
  bounce: effectentitybounce,
  cure: effectentitycure,
  added: effectentityadded,
  lockhp: effectentitylockhp,
  byatkadd: effectentitybyatkadd,
  shields: effectentityshields,
  attrchange: effectentityattrchange,
  nextskill: effectentitynextskill,
  neglectdef: effectentityneglectdef,
  cureadd: effectentitycureadd,
  changepos: effectentitychangepos,
  status: effectentitystatus,
  stealattr: effectentitystealattr,
  immunity: effectentityimmunity,
  passive: effectentitypassive,
  attrtransform: effectentityattrtransform,
  hurttransfer: effectentityhurttransfer,
  hurtchange: effectentityhurtchange,
  ignorebuff: effectentityignorebuff,
  attrshare: effectentityattrshare,
  hurtsource: effectentityhurtsource,
  curetransform: effectentitycuretransform,
  hurtaddrelief: effectentityhurtaddrelief,
  personcount: effectentitypersoncount,
};
