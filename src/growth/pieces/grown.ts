import { audiomanager } from '../../foundation/audiomanager';
import { type EventName, emit } from '../../foundation/eventmanager';
import { petcalculatemanager } from '../../heroes/petcalculatemanager';
import { petmanager } from '../../heroes/petmanager';

/** For a handler whose reply has changed the heroes' strength: reckons it anew, shows the change, and tells the screens. */
export function tellGrowth(event: EventName, data?: unknown, sound?: string): void {
  petmanager.instance.updateFriendData();
  petmanager.instance.updatePetAttInfo();
  petcalculatemanager.instance.checkAttrTip();
  emit(event, data);
  if (sound) audiomanager.instance.playEffect(sound);
}
