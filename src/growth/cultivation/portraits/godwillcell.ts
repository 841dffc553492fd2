/*
 * Fills a portrait from an offer and from the player's heroes.
 */
import type { Node, Part } from '../../../engine';
import { basecomponent } from '../../../foundation/basecomponent';
import { type RowOf, text } from '../../../foundation/clientdb';
import { tipsmanager } from '../../../foundation/tipsmanager';
import { petmanager } from '../../../heroes/petmanager';
import type { s_bustIcon } from '../../../widgets/icons/s_bustIcon';

/** The portrait of a hero. One who isn't in the player's album can't be chosen. */
export class godwillcell extends basecomponent {
  card!: Part<s_bustIcon>;
  node_team!: Part<Node>;
  node_lock!: Part<Node>;

  show(offer: RowOf<'petchallenge'>): void {
    const heroes = petmanager.instance;
    // Worked out at each show and held by the tap handler set below, so after the album grows a
    // portrait stays locked until it is shown again.
    const isLocked = !heroes.getAlbumDB().includes(offer.lockPetID);
    this.card.setItemId(offer.lockPetID);
    this.card.showLock(isLocked);
    this.card.enableIconClick(() => (isLocked ? tipsmanager.instance.refuse(text('portraitNotMetYet')) : tipsmanager.instance.showGodWillTips(offer)));
    this.node_lock.active = isLocked;
    // Compares base ids, so any hero in the team with that base id counts.
    this.node_team.active = heroes.getTeamPetList().some(hero => hero.getBaseID() === offer.lockPetID);
  }
}
