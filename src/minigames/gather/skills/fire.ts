/*
 * Turns the number set as fireType into a launcher component on the same node, replacing the one
 * before it.
 */
import { Component } from '../../../engine';
import { fire_chongzhuang } from './fire_chongzhuang';
import { firebase } from './firebase';
import { FIRE_TYPE } from './fireprop';
import { fire_dingdian, fire_feixing, fire_weirao, fire_yuandi } from './volleys';

/** The root of a launcher's layout: its type decides which launcher the node has. */
export class fire extends Component {
  private _fireType: number = FIRE_TYPE.空;

  get fireType(): number {
    return this._fireType;
  }
  set fireType(type: number) {
    // Setting the same type again keeps the present launcher and its countdown.
    if (type === this._fireType) return;
    this._fireType = type;
    this.get(firebase)?.destroy();
    // The order must match FIRE_TYPE: 4 picks fire_dingdian, while 0 or a number above 5 adds no
    // launcher.
    const kind = [undefined, fire_yuandi, fire_feixing, fire_weirao, fire_dingdian, fire_chongzhuang][type];
    if (kind) this.node.add<Component>(kind);
  }
}
