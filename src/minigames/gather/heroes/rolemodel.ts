import type { Node } from '../../../engine';
import { basecomponent } from '../../../foundation/basecomponent';
import { type SpineListenerData, type spinebase, spinemanager } from '../../../foundation/spinemanager';
import { ROLE_ANIM_DEF } from '../gatherdefine';

const BODY = 'role_001';
const LEVEL_UP = 'eft_life_303';

/** A hero's look. What it is told before its body has loaded is applied after the load. */
export class rolemodel extends basecomponent {
  /** A child that lies below the body. */
  img_di?: Node;
  /** The body is there, or can't be loaded. */
  isReady = false;
  private node_body?: spinebase;
  private _animName: string = ROLE_ANIM_DEF.WAIT;
  private _animLoop = true;
  private _animEvt?: (event: SpineListenerData) => void;

  /** Loads the body. So far it is the same for everybody, whatever his level, sex, weapon and clothes. */
  setData(_level: number, _sex?: number, _weaponType?: number, _fashion?: unknown[]): void {
    this.clearModel();
    spinemanager.instance.createSpine(BODY, body => {
      this.isReady = true;
      if (!body) return;
      if (!this.isValid) return body.destroy();
      this.clearModel();
      this.node_body = body;
      body.getSkeleton().batched = true;
      this.node.addChild(body, 1);
      spinemanager.instance.registerSpineEventHandler(body.getSkeleton(), event => this._animEvt?.(event));
      this.setAnimation(0, this._animName, this._animLoop);
    });
  }

  clearModel(): void {
    this.node_body?.destroy();
    this.node_body = undefined;
  }

  get animation(): string {
    return this._animName;
  }

  setAnimation(track: number, name: string, loop: boolean): void {
    this._animName = name;
    this._animLoop = loop;
    if (this.node_body?.getSkeleton().has(name)) this.node_body.setAnimation(track, name, loop);
  }

  setAnimEvt(handler: (event: SpineListenerData) => void): void {
    this._animEvt = handler;
  }

  /** The flash of a hit. */
  set isWhite(on: boolean) {
    if (this.node_body) this.node_body.getSkeleton().white = on;
  }

  showLevelUpEft(): void {
    const show = (effect: spinebase | null) => {
      if (!effect) return;
      if (!this.isValid) return effect.destroy();
      this.node.addChild(effect);
      effect.setAnimation(0, 'wait', false);
    };
    spinemanager.instance.createSpine(LEVEL_UP, show, true);
  }
}
