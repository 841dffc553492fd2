// One buff on one fighter: its effects, its rounds, and what follows when it ends.
import { OPPORTUNITY } from '../../rules/battleeffects';
import type { basesoldier } from './basesoldier';
import { type EffectKind, effectentity } from './effectentity';
import { effectkinds } from './effects';
import { type BuffRow, buffRefs, type Effect, effectsOf } from './tables';

export class buffentity {
  private round: number;
  private effects: effectentity[] = [];
  /** The buff's owner is immune to it, so it has no effect. */
  isImmunity = false;

  constructor(
    private readonly row: BuffRow,
    readonly soldier: basesoldier,
    readonly atkSoldier: basesoldier,
    private readonly suit = 0,
    rows: readonly Effect[] = effectsOf(row),
  ) {
    this.round = row.round;
    for (const effect of rows) {
      const kind: EffectKind = effectkinds[effect.kind];
      const made = new effectentity(this, effect, kind);
      if (kind.isBarred?.(made) && !soldier.buff.checkIgnoreBuffByEffect(made, OPPORTUNITY.ignorebuff.IS_ACTED_UPON)) {
        this.isImmunity = true;
        this.effects = [];
        return;
      }
      this.effects.push(made);
    }
  }

  getBuffData(): BuffRow {
    return this.row;
  }
  getBuffID() {
    return this.row.buffID;
  }
  getBuffLevel() {
    return this.row.level;
  }
  getRound() {
    return this.round;
  }
  getEffectEntityList(): readonly effectentity[] {
    return this.effects;
  }

  active() {
    this.soldier.battle.moments?.push({ is: 'buff', soldier: this.soldier, buff: this, round: this.round });
    for (const effect of this.effects) if (!effect.isEnded) effect.active();
  }

  /** A round is over; answers the rounds left. */
  nextRound(): number {
    if (this.round > 0) for (const effect of this.effects) if (!effect.isEnded && !this.soldier.isDead) effect.kind.update?.(effect);
    this.round--;
    this.soldier.battle.moments?.push({ is: 'buffRound', soldier: this.soldier, buff: this, round: this.round });
    return this.round;
  }

  /** Ends the buff. silent, used when a fighter's buffs are cleared, triggers nothing further. */
  destroy(silent: boolean) {
    this.soldier.battle.moments?.push({ is: 'buffEnd', soldier: this.soldier, buff: this, silent });
    for (const effect of this.effects) effect.destroy();
    if (silent) return;
    this.effects = [];
    if (!this.row.endBuff?.length || !this.soldier.battle.dice.hits(this.row.endPct || 0)) return;
    for (const text of this.row.endBuff) for (const [id, level] of buffRefs(text)) this.soldier.buff.trigBuff(id, level, this.atkSoldier);
  }

  removeEffect(effect: effectentity) {
    this.effects = this.effects.filter(other => other !== effect);
    this.soldier.buff.forget(effect);
    effect.destroy();
  }
  removeSelf() {
    this.soldier.buff.end(this);
  }

  /** Plays a row of table battleres over the owner. */
  showEftRes(id: number) {
    if (id && !this.soldier.isDead) this.soldier.battle.moments?.push({ is: 'show', soldier: this.soldier, buff: this, id });
  }
  /** Ends what showEftRes left playing. */
  clearAnimEftList(id: number) {
    this.soldier.battle.moments?.push({ is: 'unshow', soldier: this.soldier, buff: this, id });
  }
  /** Shows the icon of the Secret Arts suit that the buff comes from. */
  chekShowArtifactSuitIcon() {
    if (this.suit) this.soldier.battle.moments?.push({ is: 'suit', soldier: this.soldier, suit: this.suit });
  }
}
