// One player's month: a first hour as a newcomer, then a visit every morning and evening. npm run month is its command.
import { teamPower } from '../../server/shared/heroes';
import { Newcomer } from '../newcomer';
import { Player } from '../player';
import { hearingErrors } from '../support/faults';
import { type Moment, World } from '../world';
import { AIMS, judgeEnd, judgeEvening, openLampTasks, openTasks, standingOf } from './demands';
import { Diary } from './diary';
import { LAST_LOOK, RECRUITING, ROUND, SHOPPING } from './habits';
import { pause } from './moves';
import { Regular } from './regular';
import { Witness } from './witness';

/** Seconds per frame. Nobody watches, so frames can be long. */
const FRAME = 0.25;
const [MORNING, EVENING] = [8, 20];
/** The minutes of his first hour that he plays as the Newcomer. */
const NEW_FOR = 45;

/** A snapshot from which a month can go on. */
export interface Evening {
  moment: Moment;
  diary: Diary;
}
export interface Wishes {
  seed?: number;
  from?: Evening;
  /** Hears of every touch. */
  trace?: (action: string) => void;
}

/** Plays the month day by day, and checks each evening. */
export class Month {
  private readonly regular: Regular;
  private minutes = 0;

  private constructor(
    private readonly world: World,
    private readonly me: Player,
    readonly diary: Diary,
    trace: Wishes['trace'],
  ) {
    this.regular = new Regular(me, world, new Witness(world.game, diary), diary, trace);
  }
  static async open({ seed, from, trace }: Wishes = {}): Promise<Month> {
    const world = await World.open({ seed, ...from?.moment });
    world.frame = FRAME;
    return new Month(world, await Player.arrive(world, 'en-US', 'regular'), from ? Diary.from(from.diary) : new Diary(), trace);
  }

  get evening(): Evening {
    return { moment: this.world.moment, diary: this.diary };
  }

  /** Plays one day, and returns a line on how it ended. */
  async playDay(): Promise<string> {
    const { diary, me, regular } = this;
    diary.day++;
    this.minutes = 0;
    await hearingErrors(
      error => this.world.faults.push(error),
      async () => {
        if (diary.day === 1) this.firstHour();
        else this.visit(MORNING);
        this.visit(EVENING);
        regular.stillLit.clear();
        // the answer to his last touch is still on its way
        regular.play([...LAST_LOOK, pause(2)]);
      },
    );
    diary.levels.push(standingOf(me.role).level);
    judgeEvening(diary, me.role, { power: me.client.innards.heldPower(), points: regular.stillLit });
    return this.summary();
  }
  finish(): void {
    judgeEnd(this.diary, this.me.role);
  }

  private firstHour(): void {
    this.me.enter();
    const newcomer = new Newcomer(this.me);
    newcomer.playFor(NEW_FOR);
    newcomer.goHome();
    this.diary.levels.push(newcomer.level);
    this.play();
  }
  private visit(hour: number): void {
    const { now } = this.world;
    const day = new Date(now).getDate() + (hour === MORNING ? 1 : 0);
    this.regular.comeBack((new Date(new Date(now).setDate(day)).setHours(hour, 0, 0, 0) - now) / 1000);
    this.regular.isEvening = hour === EVENING;
    this.play();
    this.regular.isEvening = false;
  }
  private play(): void {
    const begun = this.world.now;
    const isFirstEvening = this.diary.day === 1 && this.regular.isEvening;
    this.regular.play([...(isFirstEvening ? [...ROUND, ...RECRUITING] : []), ...ROUND, ...SHOPPING, ...LAST_LOOK]);
    this.minutes += (this.world.now - begun) / 60_000;
  }

  private summary(): string {
    const { role, client } = this.me;
    const { level, stage } = standingOf(role);
    const aim = AIMS[this.diary.day];
    return [
      `day ${this.diary.day}`,
      `level ${level}${aim ? ` (aim ${aim.level})` : ''}`,
      `stage ${stage}${aim ? ` (aim ${aim.stage})` : ''}`,
      `box ${role.my.PetBox.boxLevel}`,
      `coins ${role.my.Player.gold}`,
      `power ${client.innards.heldPower()} / ${teamPower(role)}`,
      `${Math.round(this.minutes)} minutes`,
      `undone: ${openTasks(role).join(', ') || 'nothing'}`,
      `lamp ${role.my.GodTask.godID}.${role.my.GodTask.godLv}: ${openLampTasks(role).join(', ')}`,
    ].join('  ');
  }
}
