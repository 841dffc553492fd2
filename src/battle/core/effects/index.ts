// The kinds of effects by the number that table effect gives them (groupID). A new kind is one record of hooks and one line here.
import type { effectkind } from '../effectentity';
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

export const effectkinds: Readonly<Record<number, effectkind>> = {
  1: effectentityattr,
  2: effectentitycontrol,
  3: effectentitygetblood,
  4: effectentitybounce,
  5: effectentitycure,
  6: effectentityadded,
  7: effectentitylockhp,
  8: effectentitybyatkadd,
  9: effectentityshields,
  10: effectentityattrchange,
  11: effectentitynextskill,
  12: effectentityneglectdef,
  13: effectentitycureadd,
  14: effectentitychangepos,
  15: effectentitystatus,
  16: effectentitystealattr,
  17: effectentityimmunity,
  18: effectentitypassive,
  19: effectentityattrtransform,
  20: effectentityhurttransfer,
  21: effectentityhurtchange,
  22: effectentityignorebuff,
  23: effectentityattrshare,
  24: effectentityhurtsource,
  25: effectentitycuretransform,
  26: effectentityhurtaddrelief,
  27: effectentitypersoncount,
};
