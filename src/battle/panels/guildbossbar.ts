// The guild's great foe: the damage done so far, and the chest that it earns. Chests fall on the field as they are earned.
import { type Label, Node, type Part, type ProgressBar, Sprite, tween } from '../../engine';
import { basecomponent } from '../../foundation/basecomponent';
import { clientdb } from '../../foundation/clientdb';
import { commontool } from '../../foundation/commontool';
import { BATTLE_MSG, keyed } from '../../foundation/eventdef';
import { battlemanager } from '../battlemanager';
import type { HpMoment } from '../core/moments';
import { guildboss } from '../ports';

/** Chests of a foe: rows of guildfight from 100 times his number on. */
const CHESTS = 20;
/** Up and down, with ever smaller leaps. */
const FALL = [
  [0.5, -200, 'sineIn'],
  [0.3, 60, 'sineOut'],
  [0.35, -60, 'sineIn'],
  [0.2, 20, 'sineOut'],
  [0.3, -20, 'sineIn'],
  [0.1, 5, 'sineOut'],
  [0.1, -5, 'sineIn'],
] as const;
/**
 * Level 101 gives common_018 and level 107 gives common_024, which higher levels keep.
 */
const pictureOf = (level: number) => `ui/common/common_0${level < 108 ? level - 83 : 24}`;
const random = (from: number, to: number) => commontool.instance.getRandomNum(from, to);

/**
 * Keeps no totals of its own: damage and the chest level reached live in the guildboss port, and
 * each redraw reads them from there.
 */
export class guildbossbar extends basecomponent {
  bar_hp!: Part<ProgressBar>;
  text_hp!: Part<Label>;
  img_guildBox!: Part<Sprite>;

  override onLoad() {
    super.onLoad();
    const { battleType } = battlemanager.instance.getBattleConfig();
    this.addEvt(keyed(BATTLE_MSG.CHANGE_ENEMYHP_EVT, battleType), ({ soldier, dg }: HpMoment) => {
      if (!soldier.soldierCfg.isBoss) return;
      // Only whole points count: a hit of 12.9 adds 12. The total must grow before the redraw,
      // which reads it back.
      guildboss.updateBossHurt(Math.floor(dg));
      this.updateGuildFightHurt();
    });
    this.updateGuildFightHurt();
  }

  /**
   * Finds the next threshold, drops the chests not yet shown, then sets the numbers and the bar.
   */
  private updateGuildFightHurt() {
    const rows = clientdb.instance.getData('guildfight') ?? {};
    const first = 100 * guildboss.getGuildBoss();
    const damage = guildboss.getBossHurt();
    // The first level whose dmgMin is above the damage. With 100, 300 and 600 on three rows,
    // damage of 350 picks the third. A missing row counts as 0, so it is never picked.
    const next = damage > 0 ? Array.from({ length: CHESTS + 1 }, (_, i) => first + i).find(level => (rows[level]?.dmgMin ?? 0) > damage) : undefined;
    // Before the first damage the goal is that of the foe's first chest row.
    const goal = rows[next ?? first + 1]?.dmgMin ?? 0;
    // Starts after the level already recorded and goes up to and including the next one: from 101
    // with next 103, chests 102 and 103 fall. Recording each level keeps a later hit from dropping
    // the same chest again.
    for (let level = Math.max(first, guildboss.getBossHurtLevel()) + 1; next && level <= next; level++) {
      this.img_guildBox.path = pictureOf(level);
      this.createGuildBox(pictureOf(level));
      guildboss.setBossHurtLevel(level);
    }
    this.text_hp.text = `${commontool.instance.intInFull(damage)}/${commontool.instance.intInFull(goal)}`;
    // Damage may pass the goal once no higher threshold is left, so the bar stops at full.
    this.bar_hp.progress = goal ? Math.min(1, damage / goal) : 0;
  }

  private createGuildBox(picture: string) {
    const chest = new Node('chest');
    chest.add(Sprite).path = picture;
    chest.setScale(0.36);
    // The chest is a child of this panel, so the panel's own y is taken off: measured from the
    // panel's parent, it starts between -220 and -150.
    chest.setPosition(1.5 + random(-100, 50), -200 - this.node.y + random(-20, 50));
    this.node.addChild(chest);
    const fall = tween(chest);
    // Each step is relative to the one before. They add up to -200, so the chest comes to rest 200
    // below its start.
    for (const [seconds, y, easing] of FALL) fall.by(seconds, { y }, { easing });
    fall.start();
  }
}
