// The pop-up of a defeat: a word of comfort, and the screens where the heroes can grow.
import { type Button, type Label, type Part, Sprite, setGray } from '../../engine';
import { AudioConfig } from '../../foundation/audioconfig';
import { clientdb, type RowOf, text } from '../../foundation/clientdb';
import { guide, player } from '../../foundation/ports';
import { scenemanager } from '../../foundation/scenemanager';
import { tipsmanager } from '../../foundation/tipsmanager';
import { battlemanager } from '../battlemanager';
import { battleTypeOf } from '../battletypes';
import { type battleresultdata, outcometip } from './outcometip';

/**
 * Loading sets up what is the same for each defeat; receive() then fills in the ways for the
 * battle that was lost.
 */
export class failtip extends outcometip {
  text_1!: Part<Label>;
  text_2!: Part<Label>;
  btn_obtainWay_1!: Part<Button>;
  btn_obtainWay_2!: Part<Button>;
  btn_obtainWay_3!: Part<Button>;
  btn_strong!: Part<Button>;

  override onLoad() {
    super.onLoad();
    this.enter(AudioConfig.UI_ZhanDouShiBai, 'die');
    this.btn_strong.onClick(() => tipsmanager.instance.showTip('prefab/onhook/strongtip'));
  }

  override receive(data: battleresultdata) {
    this.data = data;
    this.text_1.text = text('defeatComfort');
    this.text_2.text = text('defeatAdvice');
    // The setting is a list of row ids parted by semicolons.
    const ids = String(clientdb.instance.getCtrlCfgBtName('battle_fail_jump_id')?.value ?? '').split(';');
    const lost = this.battle && battleTypeOf(data.battleType).screen;
    // An id without a row becomes an empty list, which flatMap drops. A way that leads to the lost
    // mode's own screen is left out too.
    const ways = ids.flatMap(id => clientdb.instance.getBaseVoById('obtainway', Number(id) || 0) ?? []).filter(({ jump }) => jump !== lost);
    [this.btn_obtainWay_1, this.btn_obtainWay_2, this.btn_obtainWay_3].forEach((button, i) => {
      // Buttons without a way are hidden; with more than three ways, only the first three are
      // shown.
      button.node.active = i < ways.length;
      if (ways[i]) this.showWay(button, ways[i]);
    });
    this.offerNext(false);
  }

  /**
   * A way above the player's level stays in view, grayed and with a hint for its name. It can
   * still be clicked, and go() then tells at which level it opens.
   */
  private showWay(button: Button, way: RowOf<'obtainway'>) {
    const isOpen = way.openLevel <= player.getLevel();
    button.node.child('icon')!.get(Sprite)!.path = `icon/${way.folder}/${way.code}`;
    button.text = isOpen ? way.name : text('defeatAdviceLocked');
    setGray(button.node, !isOpen);
    button.onClick(() => this.go(way, isOpen));
  }
  private go({ openLevel, jump, jumpParam }: RowOf<'obtainway'>, isOpen: boolean) {
    // The unfinished tutorial is checked first for the message, so a player whom both conditions
    // stop is told of the tutorial and not of the level.
    if (!guide.isFinished() || !isOpen) {
      tipsmanager.instance.refuse(guide.isFinished() ? text('opensAt', clientdb.instance.playerLvToLvStr(openLevel)) : text('finishTutorialFirst'));
      return;
    }
    // opening a view closes this pop-up; behind another pop-up it waits, and is still the way out of the battle
    this.stopCountDown();
    // Null stands for no battle; battle.leave in index.ts makes the same call. It comes before the
    // change of view, so the new view opens with the battle already left.
    battlemanager.instance.setBattleType(null);
    // The target view gets an empty object when the row has no parameters.
    scenemanager.instance.changeViewBySysID(jump, { obwJumpParam: jumpParam || {} });
  }
}
