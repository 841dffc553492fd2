// Changes an invitation: free for an empty seat and a few times a week, else the player is asked whether he wants to pay.
import { audiomanager } from '../../foundation/audiomanager';
import { clientdb, text } from '../../foundation/clientdb';
import { tipsmanager, YES } from '../../foundation/tipsmanager';
import { Server } from '../../net/csdefmanager';
import { askServer } from '../../net/waiting';
import type { InvitationSeat } from '../cardbox';
import { petboxmanager } from '../petboxmanager';

/** Invites a kind of hero to a seat; kind 0 frees the seat. */
export function changeUpPet(seat: InvitationSeat, kind: number): void {
  const { itemId, itemNum } = petboxmanager.instance.getUpExchangeCost();
  const isFree = !seat.petId || petboxmanager.instance.getUpOperateRemainingTimes() > 0 || !itemId || !itemNum;
  const change = () => askServer(changeUpPet, () => Server.PetBox.changeUpPets(seat.ID, kind));
  if (isFree) {
    change();
    return;
  }
  audiomanager.instance.playUIWarningEffect();
  const answer = (button: number) => {
    if (button === YES) change();
  };
  const price = text('askPayForInviteChange', itemNum, clientdb.instance.getDataByID(itemId)?.getBase().name);
  tipsmanager.instance.showConfirm(answer, text('reminder'), price, text('questionCancel'), text('questionOk'));
}
