import { instantiate, Label, Node, type Prefab, tween } from '../../../engine';
import { type spinebase, spinemanager } from '../../../foundation/spinemanager';
import { gathercache } from '../gathercache';
import { gathercomponent } from '../gathercomponent';
import { BULLET_WARN_TYPE, GATHER_LABEL_TYPE, gatherdefine } from '../gatherdefine';
import type { Point } from '../geometry';
import { deadeft } from './deadeft';

/** The short-lived signs of a fight: numbers, marks of the fallen, sparks of hits, and the shapes that warn of attacks. All go back to their pools. */
export class eftsystem extends gathercomponent {
  node_dead!: Node;
  node_label!: Node;
  node_hurt!: Node;
  label_hurt!: Node;
  label_cure!: Node;
  label_cirt!: Node;
  prefab_deadeft!: Prefab;
  prefab_warnbox!: Prefab;
  prefab_warncircle!: Prefab;
  prefab_warnsector!: Prefab;

  override onLoad(): void {
    super.onLoad();
    this.register('eftsystem', this);
  }

  /** A number that jumps up; a hit that missed shows none. */
  flyLabel(kind: number, words: string, { x, y }: Point, special?: number): void {
    if (special === gatherdefine.T_DODGE) return;
    const node = gathercache.instance.getRecoverLabel(kind) ?? this.createLabel(kind);
    node.get(Label)!.text = words;
    node.setPosition(x, y);
    tween(node).by(0.3, { y: 50 }, { easing: 'backOut' }).delay(0.2).call(putLabelAway).start();
  }

  private createLabel(kind: number): Node {
    const model = kind === GATHER_LABEL_TYPE.CIRT ? this.label_cirt : kind === GATHER_LABEL_TYPE.CURE ? this.label_cure : this.label_hurt;
    const node = this.node_label.addChild(model.clone());
    node.data.labelType = kind;
    node.active = true;
    return node;
  }

  createDeadEft({ x, y }: Point): void {
    const node = this.node_dead.addChild(gathercache.instance.getRecoverDeadEft() ?? instantiate(this.prefab_deadeft));
    node.setPosition(x, y);
    node.get(deadeft)!.show(() => gathercache.instance.recoverDeadEft(node));
  }

  /** Plays an effect once. Returns its node if that came from the pool, else undefined. */
  createHurtEft(name: string, { x, y }: Point): Node | undefined {
    const play = (effect: spinebase) => {
      effect.setPosition(x, y);
      effect.setAnimation(0, 'wait', false);
    };
    const used = gathercache.instance.getRecoverEft(name) as spinebase | undefined;
    if (used) {
      play(used);
      return used;
    }
    spinemanager.instance.createSpine(name, effect => {
      if (!effect) return;
      if (!this.isValid) return effect.destroy();
      const skeleton = effect.getSkeleton();
      skeleton.batched = true;
      skeleton.onComplete(() => gathercache.instance.recoverEft(name, effect));
      // effects of one name stand together, and so are drawn together
      (this.node_hurt.child(name) ?? this.node_hurt.addChild(new Node(name))).addChild(effect);
      play(effect);
    });
    return undefined;
  }

  /** A warning shape. The caller sets it up, and hands it back to the pool. */
  createBulletWarn(shape: number): Node {
    const prefab = shape === BULLET_WARN_TYPE.方形 ? this.prefab_warnbox : shape === BULLET_WARN_TYPE.圆形 ? this.prefab_warncircle : this.prefab_warnsector;
    const node = gathercache.instance.getRecoverBulletWarn(shape) ?? instantiate(prefab);
    node.data.warnType = shape;
    this.gathercontrol.addNodeToBtmEft(node);
    return node;
  }
}

/** Pools a number's label with its text: the next hit often deals the same, and then nothing is painted anew. */
function putLabelAway(node: Node): void {
  node.active = false;
  gathercache.instance.recoverlabel(node);
}
