/*
 * Shows the current map and lets the player enter its current scene. Progress comes from
 * minigamemanager, the level from player and the conditions from the table row of each scene.
 * Drawing decides what a button looks like, and a click checks level and progress again before the
 * battle opens.
 */
import { type Button, Label, type Node, type Part, type Sprite } from '../../engine';
import type { basetopview } from '../../foundation/basetopview';
import { baseview } from '../../foundation/baseview';
import { clientdb, text } from '../../foundation/clientdb';
import { player } from '../../foundation/ports';
import { scenemanager } from '../../foundation/scenemanager';
import { tipsmanager } from '../../foundation/tipsmanager';
import { SYS_VIEW_ENUM as S } from '../../rules/systems';
import { minigamemanager } from './minigamemanager';

/**
 * Undefined if the table has no such scene on the current map.
 */
const rowOf = (scene: number) => clientdb.instance.getMiniGamePataData(minigamemanager.instance.getPataCurMap(), scene);

/** The scenes of the current map of Storeys, a tower for each. */
export class patamain extends baseview {
  img_bg!: Part<Sprite>;
  node_top!: Part<basetopview>;
  /** Marks the current scene. */
  node_eft!: Part<Node>;
  btn!: Part<Button[]>;

  override onLoad(): void {
    super.onLoad();
    this.node_top.setHelpCfg(S.MINIGAME_PATA_MAIN);
    this.node_top.setReturnClick(() => scenemanager.instance.changeViewBySysID(S.MAIN));
    // Buttons count from 0, scenes from 1.
    for (const [i, button] of this.btn.entries()) button.onClick(() => this.enter(i + 1));
  }

  override start(): void {
    super.start();
    minigamemanager.instance.setIsInPata(true);
    this.keepDrawn(this.updateView);
  }

  private updateView(): void {
    this.img_bg.path = `ui/minigame_pata/map_${minigamemanager.instance.getPataCurMap()}`;
    for (const [i, button] of this.btn.entries()) this.showScene(button, i + 1);
  }

  private showScene(button: Button, scene: number): void {
    const { node } = button;
    const row = rowOf(scene);
    // A scene without a row has no tower, so enter can rely on its row.
    node.active = !!row;
    if (!row) return;
    const current = minigamemanager.instance.getPataCurScene();
    const isLocked = player.getLevel() < row.needLevel;
    // The level lock goes before the cleared mark: a scene already passed still shows the padlock
    // if the level is too low.
    const isCleared = !isLocked && scene < current;
    const [name, lock] = [node.child('node_name')!, node.child('node_lock')!];
    name.y = isLocked ? -10 : 23;
    name.getInChildren(Label)!.text = `${row.mapNumber}-${row.sceneNumber}`;
    lock.active = isLocked;
    lock.getInChildren(Label)!.text = text('storeysOpenAtLevel', row.needLevel);
    node.child('img_pass')!.active = isCleared;
    // Cleared scenes can't be played again; locked and later ones stay clickable, so that enter
    // can say why it refuses.
    button.interactable = !isCleared;
    if (scene === current) this.node_eft.setPosition(node.x, node.y);
  }

  /**
   * The battle reads map and scene from minigamemanager, so no scene is handed over. That is right
   * only for the current one: with scene 2 current, 3 is refused and 1 can't be clicked.
   */
  private enter(scene: number): void {
    const { needLevel } = rowOf(scene)!;
    if (player.getLevel() < needLevel) tipsmanager.instance.refuse(text('storeysOpenAtLevel', needLevel));
    else if (scene > minigamemanager.instance.getPataCurScene()) tipsmanager.instance.refuse(text('clearCurrentStoreyFirst'));
    else scenemanager.instance.changeViewBySysID(S.MINIGAME_PATA_BATTLE);
  }
}
