/*
 * Takes in the server's messages about Formations. The four database messages go to zhenfamanager,
 * which keeps the records; the two that set a record also announce it as initial player data. The
 * other five don't call the manager themselves: they pass their data on as an event, together with
 * a sound.
 */
import type { Handles, Reply } from '../../../../content/schema';
import { AudioConfig } from '../../../foundation/audioconfig';
import { audiomanager } from '../../../foundation/audiomanager';
import { NET_EVT } from '../../../foundation/eventdef';
import { emit } from '../../../foundation/eventmanager';
import { handler } from '../../../net/csdefmanager';
import { tellGrowth } from '../../pieces/grown';
import { zhenfamanager } from './zhenfamanager';

/** Answers to the server module of the Formations. */
export class ZhenFa extends handler implements Handles<'ZhenFa'> {
  /**
   * Stores before it emits, so listeners that ask the manager already find the new record.
   */
  onSetZhenFaDB({ data }: Reply<'ZhenFa', 'onSetZhenFaDB'>): void {
    zhenfamanager.instance.setZhenFaDB(data);
    emit(NET_EVT.PLAYER_GET_INIT_DATA, data);
  }
  /**
   * Unlike the first delivery, an update emits nothing here.
   */
  onUpdateZhenFaDB({ data }: Reply<'ZhenFa', 'onUpdateZhenFaDB'>): void {
    zhenfamanager.instance.updateZhenFaDB(data);
  }
  /**
   * The line-ups, that is which slot carries which Formation, come as a record of their own, apart
   * from the Formations' levels and stars.
   */
  onSetZhenFaFormationDB({ data }: Reply<'ZhenFa', 'onSetZhenFaFormationDB'>): void {
    zhenfamanager.instance.setFormationDB(data);
    emit(NET_EVT.PLAYER_GET_INIT_DATA, data);
  }
  onUpdateZhenFaFormationDB({ data }: Reply<'ZhenFa', 'onUpdateZhenFaFormationDB'>): void {
    zhenfamanager.instance.updateFormationDB(data);
  }

  onActive({ data }: Reply<'ZhenFa', 'onActive'>): void {
    tellGrowth(NET_EVT.ZHENFA_ACTIVE, data, 'audio/ui/formation_set');
  }
  onUpgrade({ data }: Reply<'ZhenFa', 'onUpgrade'>): void {
    tellGrowth(NET_EVT.ZHENFA_UPGRADE, data, AudioConfig.TRAIN_SOUND);
  }
  /**
   * Has its own event, so listeners can tell it from a single upgrade, though both share one
   * sound.
   */
  onOnekeyUpgrade({ data }: Reply<'ZhenFa', 'onOnekeyUpgrade'>): void {
    tellGrowth(NET_EVT.ZHENFA_ONEKEY_UPGRADE, data, AudioConfig.TRAIN_SOUND);
  }
  onStar({ data }: Reply<'ZhenFa', 'onStar'>): void {
    tellGrowth(NET_EVT.ZHENFA_STAR, data, AudioConfig.GRADE_SOUND);
  }
  /**
   * Plays its sound and emits directly, without tellGrowth, unlike the four handlers above.
   */
  onFormation({ data }: Reply<'ZhenFa', 'onFormation'>): void {
    audiomanager.instance.playEffect('audio/ui/formation_set');
    emit(NET_EVT.ZHENFA_FORMATION, data);
  }
}
