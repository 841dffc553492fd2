// Records that travel with the messages of several server modules.

/** A map whose keys are ids as text. */
export type ById<T> = Record<string, T>;

/** One thing that the player received; petID when it came as a hero. */
export interface Drop {
  objectID: number;
  objectCount: number;
  petID?: number;
}
/** A reply that may bring rewards. */
export interface Dropped {
  dropData?: Drop[];
}
/** A reply whose value nobody reads. Send {}: the client drops a reply without a value. */
export type Done = object;
export interface BattleReply extends Dropped {
  battleResult: 0 | 1;
}

/** Attributes of a fighter by the server's names, shares in 1/10000. Absent ones are 0. */
export type Attributes = Partial<
  Record<
    | 'atkValue'
    | 'hpValue'
    | 'phyDefValue'
    | 'speDefValue'
    | 'defValue'
    | 'speedValue'
    | 'energyValue'
    | 'angAddValue'
    | 'atkProb'
    | 'hpProb'
    | 'phyDefProb'
    | 'speDefProb'
    | 'defProb'
    | 'speedProb'
    | 'hitProb'
    | 'dodgeProb'
    | 'critProb'
    | 'antiCritProb'
    | 'damageDelProb'
    | 'damageAddProb'
    | 'damageAddFinalProb'
    | 'damageDelFinalProb'
    | 'critHurt'
    | 'critHurtSub'
    | 'pvpDamageAddProb'
    | 'pvpDamageDelProb'
    | 'atkFinalProb'
    | 'hpFinalProb'
    | 'defFinalProb',
    number
  >
>;
/** What each fighter did in a battle, by battle position: seven numbers. */
export type CheckList = ById<unknown>;
/** Attributes of the team before the battle, by team position. */
export type TeamAttributes = ById<unknown>;

/** A player as lists and ranks show him. */
export interface Hot {
  name: string;
  face: number;
  frame?: number;
  lvl?: number;
  level?: number;
  power?: number;
  heartbeat?: number;
  serverID?: number;
  svrID?: number;
  alliance_id?: number;
  alliance_name?: string;
  title?: number;
  vip?: number;
  praise?: number;
  corps?: number;
  ytdRank?: number;
  score?: number;
  floor?: number;
}
/** An opponent with his place. */
export interface Ranked extends Hot {
  roleID: number;
  rank?: number;
}

/** One place of a saved team: the hero, and the places whose gear he wears. */
export interface FormationEntry {
  petID: number;
  equipSlot?: number;
  holySlot?: number;
  gangqiSlot?: number;
  artifactSlot?: number;
  formationSlot?: number;
}
/** A saved team by slot number. */
export type LineUp = ById<FormationEntry>;
