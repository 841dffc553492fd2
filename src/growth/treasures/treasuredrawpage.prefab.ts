/*
 * Builds the treasure draw page from the shared drawPage layout and its advert.
 */
import { ADVERT } from '../../rules/adverts';
import { drawPage } from '../itemdraws/parts';

export default drawPage('prefab/treasure/treasuredrawpage', ADVERT.TREASURE_DRAW);
