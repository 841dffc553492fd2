/*
 * Trades a fixed price for a fixed number of items, both from the first petchallenge row for the
 * hero. Level, offer and album are checked before anything is taken, so these refusals cost
 * nothing.
 */
import petchallenge from '../../content/tables/petchallenge';
import { constants } from '../../src/rules/constants';
import { refuse, serverModule } from '../frame';
import { needLevel } from '../shared/allowances';
import { give, take } from '../shared/holdings';
import { rowsOf } from '../shared/tables';

/** The Portrait Hall: sells, for Pigment, the shards of a hero whom the player has owned. */
serverModule('GodWill', {
  requests: {
    challenge(p, heroID) {
      needLevel(p, 'open_lv_godwill');
      const offer = rowsOf(petchallenge).find(({ lockPetID }) => lockPetID === heroID) ?? refuse('common_game_praram');
      // An offer alone isn't enough: the hero must be in the player's album.
      if (!p.my.Pet.album.includes(heroID)) refuse('hero_not_met');
      take(p, { [offer.needItem]: offer.itemNum });
      p.did(constants.T_GODWILL_CHALLENGE);
      p.push.GodWill.onChallenge({ dropData: give(p, { [offer.rewardId]: offer.rewardNum }) });
    },
  },
});
