import { Button } from '../engine';
import { basecomponent } from './basecomponent';
import { scenemanager } from './scenemanager';

/** For debugging, in no layout: its child btn_replacescene goes straight to the main scene and forgets none of the views. */
export class replacescene extends basecomponent {
  override start(): void {
    super.start();
    this.node
      .child('btn_replacescene')
      ?.get(Button)
      ?.onClick(() => scenemanager.instance.loadScene('mainscene'));
  }
}
