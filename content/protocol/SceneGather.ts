import { data, json, module } from '../schema';

/** What the players of a team tell each other during a run, by type. */
export interface SyncFields {
  roleInfo: { curHp: number; posX: number; posY: number; angle: number };
  roleDead: { curHp: number };
  roleRevive: object;
  skillUp: { id: number; level: number };
  /** skillID is the key of a row of gatherskill. */
  useSkill: { skillID: number };
  battleTime: { time: number };
  /** The sender is ready for the bosses of a wave. */
  boss_create: object;
  boss_hp: { flagID: number; curHp: number };
}
export type SyncType = keyof SyncFields;
/** roleID is the sender; the server vouches for that. */
export type SyncRecord<T extends SyncType = SyncType> = { [K in T]: { type: K; roleID: number } & SyncFields[K] }[T];

const SceneGather = module(
  65,
  {
    callPlayerSync: [json<SyncRecord>('record')],
    callRandSkill: [],
    callRevive: [],
  },
  {
    onPlayerSync: data<SyncRecord>(),
    onRandSkill: data<{ isSuccess: 0 | 1 }>(),
    /** Also answers callRevive of WorldBoss and Cruise. */
    onRevive: data<object>(),
  },
);
export default SceneGather;
declare module '../schema' {
  interface Protocol {
    SceneGather: typeof SceneGather;
  }
}
