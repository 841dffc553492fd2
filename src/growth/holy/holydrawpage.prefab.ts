/*
 * Builds the Chi draw page from the shared layout, with its own advert.
 */
import { ADVERT } from '../../rules/adverts';
import { drawPage } from '../itemdraws/parts';

export default drawPage('prefab/holy/holydrawpage', ADVERT.CHI_DRAW);
