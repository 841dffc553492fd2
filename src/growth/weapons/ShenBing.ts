/*
 * Takes the server's answers about weapons and stones and passes them on. Answers that carry
 * stored data go to shenbingmanager or stonemanager, and those that confirm an action become
 * events, some with a sound. The confirmations do not touch the managers, so the data itself has
 * to come through the set, update and delete answers.
 */
import type { Handles, Reply } from '../../../content/schema';
import { AudioConfig } from '../../foundation/audioconfig';
import { NET_EVT } from '../../foundation/eventdef';
import { emit } from '../../foundation/eventmanager';
import { tipsmanager } from '../../foundation/tipsmanager';
import { handOver } from '../../main/gains';
import { handler } from '../../net/csdefmanager';
import { tellGrowth } from '../pieces/grown';
import { shenbingmanager } from './shenbingmanager';
import { stonemanager } from './stonemanager';

/** The server's answers about weapons and stones. */
export class ShenBing extends handler implements Handles<'ShenBing'> {
  /**
   * Method names must match the server's answers, as Handles<'ShenBing'> requires.
   */
  onSetShenBingDB({ data }: Reply<'ShenBing', 'onSetShenBingDB'>): void {
    shenbingmanager.instance.setData(data);
  }
  onUpdateShenBingDB({ data }: Reply<'ShenBing', 'onUpdateShenBingDB'>): void {
    shenbingmanager.instance.updateData(data);
  }
  onDelShenBingDB({ data }: Reply<'ShenBing', 'onDelShenBingDB'>): void {
    shenbingmanager.instance.deleteData(data);
  }
  onSetCastStoneDB({ data }: Reply<'ShenBing', 'onSetCastStoneDB'>): void {
    stonemanager.instance.setData(data);
  }
  onUpdateCastStoneDB({ data }: Reply<'ShenBing', 'onUpdateCastStoneDB'>): void {
    stonemanager.instance.updateData(data);
  }

  onMount(): void {
    tellGrowth(NET_EVT.SHENBING_MOUNT);
  }
  onUnMount(): void {
    tellGrowth(NET_EVT.SHENBING_UNMOUNT);
  }
  onUpgrade(): void {
    // The undefined skips the second argument to reach the sound, which is the third.
    tellGrowth(NET_EVT.SHENBING_UPGRADE, undefined, 'audio/ui/anvil');
  }
  onBreak(): void {
    tellGrowth(NET_EVT.SHENBING_BREAK, undefined, AudioConfig.UI_PetPeiYang2);
  }
  onQuench(): void {
    tellGrowth(NET_EVT.SHENBING_QUENCH, undefined, 'audio/ui/quench');
  }
  onStar(): void {
    tellGrowth(NET_EVT.SHENBING_STAR, undefined, AudioConfig.UI_PetPeiYang2);
  }
  onMosaic(): void {
    tellGrowth(NET_EVT.SHENBING_STONE_USE, undefined, AudioConfig.UI_PetPeiYang1);
  }
  onUnMosaic(): void {
    tellGrowth(NET_EVT.SHENBING_STONE_OFF);
  }
  onReset({ data }: Reply<'ShenBing', 'onReset'>): void {
    // Opens the reward tip only if something came back; a missing or empty dropData is passed
    // over, while the event goes out in either case.
    if (data.dropData?.length) tipsmanager.instance.showGetRewardTip(data.dropData);
    tellGrowth(NET_EVT.SHENBING_RESET);
  }
  onLock({ data }: Reply<'ShenBing', 'onLock'>): void {
    // Sent as a plain event with its data, not through tellGrowth like the raising of a weapon.
    emit(NET_EVT.SHENBING_LOCK, data);
  }
  onCompose({ data }: Reply<'ShenBing', 'onCompose'>): void {
    handOver(NET_EVT.STONE_COMPOSE, data);
  }
  onOneKeyCompose({ data }: Reply<'ShenBing', 'onOneKeyCompose'>): void {
    if (data.dropData?.length) tipsmanager.instance.showGetRewardTip(data.dropData);
    // Listeners must cope with a missing dropData, since the event is sent even when there was no
    // reward to show.
    emit(NET_EVT.STONE_COMPOSE_ONEKEY, data.dropData);
  }
}
