/*
 * Takes the server's answers about Maxims. Three of them bring the records in heartlawmanager up
 * to date; the other three report a finished action through tellGrowth and touch no record
 * themselves.
 */
import type { Handles, Reply } from '../../../../content/schema';
import { AudioConfig } from '../../../foundation/audioconfig';
import { NET_EVT } from '../../../foundation/eventdef';
import { tipsmanager } from '../../../foundation/tipsmanager';
import { handler } from '../../../net/csdefmanager';
import { tellGrowth } from '../../pieces/grown';
import { heartlawmanager } from './heartlawmanager';

/** Answers to the server module of the Maxims. */
export class HeartLaw extends handler implements Handles<'HeartLaw'> {
  /**
   * Stands for the whole collection: setData drops the records that are missing from it, while
   * onUpdateHeartLawDB leaves those alone.
   */
  onSetHeartLawDB({ data }: Reply<'HeartLaw', 'onSetHeartLawDB'>): void {
    heartlawmanager.instance.setData(data);
  }
  onUpdateHeartLawDB({ data }: Reply<'HeartLaw', 'onUpdateHeartLawDB'>): void {
    heartlawmanager.instance.updateData(data);
  }
  /**
   * Here data holds server ids rather than Maxims, as a list or as the values of an object.
   */
  onDeleteHeartLawDB({ data }: Reply<'HeartLaw', 'onDeleteHeartLawDB'>): void {
    heartlawmanager.instance.deleteData(data);
  }

  onInsight({ data }: Reply<'HeartLaw', 'onInsight'>): void {
    tipsmanager.instance.showGetRewardTip(data.dropData);
    tellGrowth(NET_EVT.HEARTLAW_INSIGT, data, 'audio/ui/maxim_ponder');
  }
  onUseHeart({ data }: Reply<'HeartLaw', 'onUseHeart'>): void {
    tellGrowth(NET_EVT.HEARTLAW_TAKE_ON, data, AudioConfig.DRESS_SOUND);
  }
  onTakeOff({ data }: Reply<'HeartLaw', 'onTakeOff'>): void {
    tellGrowth(NET_EVT.HEARTLAW_TAKE_OFF, data);
  }
}
