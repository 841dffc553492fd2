// Answers to the server module Guide: how far the player is in the tutorial.
import type { Handles, Reply } from '../../../content/schema';
import { NET_EVT, UI_EVT } from '../../foundation/eventdef';
import { emit } from '../../foundation/eventmanager';
import { handler } from '../../net/csdefmanager';
import { guidemanager } from './guidemanager';

export class Guide extends handler implements Handles<'Guide'> {
  onSetGuide({ data }: Reply<'Guide', 'onSetGuide'>): void {
    guidemanager.instance.setGuideDB(data);
    emit(UI_EVT.LOADING_PROGRESS_UPDATE, 1);
  }
  onSave({ data }: Reply<'Guide', 'onSave'>): void {
    emit(NET_EVT.GUIDE_SAVE, { data });
  }
}
