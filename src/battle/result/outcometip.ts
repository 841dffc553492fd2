// Base of the result pop-ups: victory or defeat, the team that fought, buttons back and on to the next fight. When it closes, the battle is left.
import { type Button, type Node, type Part, Skeleton } from '../../engine';
import { audiomanager } from '../../foundation/audiomanager';
import { basetip } from '../../foundation/basetip';
import { clientdb, setting, text } from '../../foundation/clientdb';
import { guide, player } from '../../foundation/ports';
import { animationOf } from '../../widgets/effects';
import type { c_clickcontinue } from '../../widgets/icons/c_clickcontinue';
import { battlemanager } from '../battlemanager';
import { battleTypeOf } from '../battletypes';

/** The server's reply to the report; the battle adds how it ended. */
export interface battleresultdata {
  battleType: number;
  battleResult?: number;
  dropData?: { objectID: number; objectCount: number }[];
}

const SECONDS = 5;

export class outcometip extends basetip {
  node_skel!: Part<Skeleton>;
  node_team!: Part<Node>;
  node_continue!: Part<Node>;
  btn_back!: Part<Button>;
  btn_continue!: Part<Button>;
  c_clickcontinue!: Part<c_clickcontinue>;

  protected data!: battleresultdata;
  /** The battle whose result this is; kept, since a pop-up above may start another. */
  protected readonly battle = battlemanager.instance.getBattleStart();
  private goesOn = false;
  private restTime = SECONDS;

  /** Plays the result's sound, and this clip on the fighters; heroes replaces those of the last battle. */
  protected enter(sound: string, clip: string, heroes?: readonly { petID: number }[]) {
    audiomanager.instance.playEffect(sound);
    guide.hideGuideNode();
    this.node_continue.active = false;
    this.btn_back.text = text('back');
    this.btn_back.onClick(() => {
      this.goesOn = false;
      this.hide();
    });
    this.btn_continue.text = text('next') + text('challenge');
    this.btn_continue.onClick(() => this.hide());
    this.node_skel.play('wait');
    this.node_skel.queue('wait_01', true);
    const { ourFightList } = battlemanager.instance.getBattleConfig();
    const team = heroes ?? (ourFightList.find(fighters => fighters?.length) ?? []).filter(Boolean);
    // the front places are filled first
    [...this.node_team.children].reverse().forEach((place, i) => {
      const row = team[i] && clientdb.instance.getBaseVoById_not_Clone('pet', team[i].petID);
      place.active = !!row;
      const figure = place.getInChildren(Skeleton);
      if (!row || !figure) return;
      figure.path = animationOf(row.spineCode);
      figure.play(clip, clip === 'win');
    });
    // few heroes stand in the middle, too
    const stands = this.node_team.children.filter(({ active }) => active).map(({ x }) => x);
    if (stands.length) this.node_team.x = -(Math.min(...stands) + Math.max(...stands)) / 2;
  }

  /** Offers the next fight, which may start automatically for players who have unlocked that. */
  protected offerNext(won: boolean) {
    const next = this.battle ? battleTypeOf(this.data.battleType).hasNext?.(won, this.battle) : undefined;
    const isUnlocked = player.getLevel() >= setting('open_lv_auto_pata') || player.getMyVipLevel() >= setting('open_vip_auto_pata');
    const isOffered = next !== undefined && isUnlocked;
    this.node_continue.active = isOffered;
    this.c_clickcontinue.node.active = !isOffered;
    this.setCanTouchMask(!isOffered);
    if (!isOffered) return;
    this.goesOn = next && guide.isFinished();
    if (!this.goesOn) this.btn_continue.text = text('done');
    else {
      this.btn_continue.text = text('nextInSeconds', this.restTime); // other words in a second would swallow a tap
      this.schedule(this.countDown, 1);
    }
  }
  /** Stops the countdown when the player turns to something else: the next fight then waits for his tap. */
  protected stopCountDown() {
    this.unschedule(this.countDown);
    if (this.goesOn) this.btn_continue.text = text('next') + text('challenge');
  }
  private countDown() {
    this.btn_continue.text = text('nextInSeconds', --this.restTime);
    if (this.restTime > 0) return;
    this.unschedule(this.countDown);
    this.hide();
  }

  override onDestroy() {
    super.onDestroy();
    if (this.battle === battlemanager.instance.getBattleStart()) battlemanager.instance.exitBattleScene(this.data.battleType, { continue: this.goesOn });
  }
}
