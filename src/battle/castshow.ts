// Shows one cast: the banner of a big skill, the walk to the target, the blow, its effect, the hits, the walk back.
// The core has decided it all; each moment is shown at its time and in its order, even when a picture is missing.
import { clock } from '../engine';
import { audiomanager } from '../foundation/audiomanager';
import { clientdb, type RowOf } from '../foundation/clientdb';
import { BATTLE_MSG } from '../foundation/eventdef';
import { emit } from '../foundation/eventmanager';
import type { battlecontrol } from './battlecontrol';
import type { battlesoldier } from './battlesoldier';
import type { CastMoment, Moment } from './core/moments';
import { showSkill } from './skillshows';

/** Seconds of pause after a skill's effect is gone. */
const REST = 0.8;

/** The moments of a cast, sorted by when they are shown. */
interface Parts {
  cast: CastMoment;
  /** Moments shown when the blow begins. */
  begin: Moment[];
  /** Moments shown with each hit. */
  hits: Moment[][];
  /** Moments shown when the blow is over. */
  end: Moment[];
}

function partsOf(moments: readonly Moment[], cast: CastMoment): Parts {
  const parts: Parts = { cast, begin: [], hits: [], end: [] };
  let now = parts.begin;
  for (const moment of moments) {
    if (moment.is === 'land') parts.hits.push((now = []));
    else if (moment.is === 'landed') now = parts.end;
    else if (moment !== cast) now.push(moment);
  }
  return parts;
}

export class castshow {
  private readonly parts: Parts;
  private readonly attacker: battlesoldier;
  private readonly row: RowOf<'skillnew'> | undefined;
  private told = 0;
  private flying = 0;
  private hasStruck = false;
  private isBack = false;
  private isOver = false;

  constructor(
    private readonly control: battlecontrol,
    moments: readonly Moment[],
    cast: CastMoment,
    private readonly done: () => void,
  ) {
    this.parts = partsOf(moments, cast);
    this.attacker = control.fighterOf(cast.soldier);
    this.row = clientdb.instance.getBaseVoById_not_Clone('skillnew', cast.skill.getId());
  }

  start() {
    const { cast } = this.parts;
    this.attacker.stepForward();
    if (cast.way === 'big' && this.row?.skillNamePic) this.control.showBigSkillAnim(this.attacker, this.row.name, () => this.begin());
    else this.begin();
  }

  /** Ends the cast at once, and shows all its remaining moments. */
  finish() {
    if (this.isOver) return;
    this.isOver = true;
    this.tell(this.parts.begin);
    this.land(this.parts.hits.length - 1);
    this.tell(this.parts.end);
    this.attacker.stepBack();
    this.done();
  }

  private tell(moments: Moment[]) {
    for (const moment of moments.splice(0)) this.control.tell(moment);
  }

  private begin() {
    if (this.isOver) return;
    this.tell(this.parts.begin);
    const { main, skill } = this.parts.cast;
    if (!main) return this.finish();
    const pet = clientdb.instance.getBaseVoById_not_Clone('pet', this.attacker.soldier.soldierCfg.petID);
    const isNormal = skill.getAtkType() === 1;
    const strike = () => {
      if (!this.isOver)
        this.attacker.strike(
          pet?.actName || 'atk',
          () => this.execute(),
          () => this.goBack(),
        );
    };
    if (isNormal ? pet?.closeNormal : pet?.closeSkill) this.attacker.approach(this.control.fighterOf(main), strike);
    else strike();
  }

  /** The blow lands. */
  private execute() {
    if (this.hasStruck || this.isOver) return;
    this.hasStruck = true;
    const { row, attacker, control } = this;
    if (!row) return this.land(this.parts.hits.length - 1);
    if (row.startMusic) audiomanager.instance.playSkillStartSound(`audio/skill/${row.startMusic}`);
    showSkill({
      look: row,
      attacker,
      targets: this.parts.cast.targets.map(target => control.fighterOf(target)),
      field: control.node_eft,
      speed: control.getFightSpeed(),
      battleType: control.battleType,
      land: index => this.land(index),
      inFlight: change => this.fly(change),
    });
  }

  private land(index: number) {
    if (this.told === 0 && !this.flying && !this.isOver) this.attacker.hold(); // his own weapon strikes
    while (this.told <= index) {
      if (this.told === 0 && this.row?.shakeScene && !this.isOver) emit(BATTLE_MSG.SHAKESCENE, { count: 1 });
      this.tell(this.parts.hits[this.told++]);
    }
    this.check();
  }

  private fly(change: number) {
    if (change > 0) this.flying++;
    else clock.schedule(() => this.rest(), REST / this.control.getFightSpeed(), this, 0);
  }
  private rest() {
    this.flying--;
    this.check();
  }

  private goBack() {
    this.execute();
    if (!this.isOver)
      this.attacker.retreat(() => {
        this.isBack = true;
        this.check();
      });
  }

  private check() {
    if (this.isBack && !this.flying && this.told >= this.parts.hits.length) this.finish();
  }
}
