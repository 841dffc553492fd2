/*
 * Pauses the run while the player looks through his skills, and lets him go on, open the damage
 * statistics or give up. start sets the pause and fills the cards from the skill pool; hideOver
 * lifts the pause again.
 */
import type { Button, Part } from '../../../engine';
import { basetip } from '../../../foundation/basetip';
import { text } from '../../../foundation/clientdb';
import { tipsmanager } from '../../../foundation/tipsmanager';
import { gathermanager } from '../gathermanager';
import { SKILL_INFO, STATISTICS } from '../openers';
import type { OwnedSkill } from '../skills/gatherskillpool';
import type { gatherskillcard } from './gatherskillcard';
import type { skillinfotip } from './skillinfotip';

/** The skills that the hero has in this run. The run is paused meanwhile, and can be given up from here. */
export class myskill extends basetip {
  active!: Part<gatherskillcard[]>;
  passive!: Part<gatherskillcard[]>;
  btn_continue!: Part<Button>;
  btn_quit!: Part<Button>;
  btn_statistica!: Part<Button>;

  override onLoad(): void {
    super.onLoad();
    this.closeWith(this.btn_continue);
    this.btn_quit.onClick(() => this.askToQuit());
    this.btn_statistica.onClick(() => tipsmanager.instance.showTip(STATISTICS));
  }

  override start(): void {
    const run = gathermanager.instance;
    const [actives, passives] = run.skillPool.getMySkillList();
    run.pause = true;
    this.fill(this.active, actives);
    this.fill(this.passive, passives);
  }

  /**
   * The cards set the count: places beyond the last skill are drawn empty, and skills beyond the
   * last card aren't shown. Each handler keeps its own index, so a click opens the details of the
   * skill on that card.
   */
  private fill(cards: readonly gatherskillcard[], skills: readonly OwnedSkill[]): void {
    for (const [i, card] of cards.entries()) {
      card.show(skills[i]);
      card.btn_card.onClick(() => tipsmanager.instance.showTip<skillinfotip>(SKILL_INFO, skills[i]));
    }
  }

  private askToQuit(): void {
    const answered = (answer: number) => {
      // The answer follows the order of the buttons passed to showConfirm. Cancel is first here,
      // so 2 means ok; teammanager passes ok first and tests for 1.
      if (answer !== 2) return;
      this.setAnimEnabled(false);
      this.hide();
      gathermanager.instance.gameOver();
    };
    tipsmanager.instance.showConfirm(answered, text('leavingNotice'), text('askQuitNightRun'), text('cancel'), text('ok'));
  }

  /**
   * Nothing else in this class clears the pause set by start.
   */
  override hideOver(): void {
    gathermanager.instance.pause = false;
  }
}
