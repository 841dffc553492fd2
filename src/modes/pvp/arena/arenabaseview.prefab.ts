/*
 * Lays out the Arena's main screen; the ladder and the player's own row, which arenabaseview
 * fills, come from the shared parts spread in first.
 */
import { prefab } from '../../../engine/layout';
import { titleBar } from '../../../widgets/pieces';
import { challengeButton, contestGround, footDisc, standingsParts } from '../parts';
import type { arenabaseview } from './arenabaseview';

export default prefab<arenabaseview>('prefab/arena/arenabaseview', {
  ...contestGround('dusk'),
  ...standingsParts(184),
  btn_reward: footDisc(0, 'present', 'rewards'),
  btn_shop: footDisc(1, 'shop', 'contestShop'),
  btn_challenge: challengeButton(),
  node_top: titleBar(),
});
