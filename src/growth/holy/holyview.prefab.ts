/*
 * Builds the Chi screen from the shared collection parts, with the merging page embedded and the
 * draw page given by its path.
 */
import { prefab } from '../../engine/layout';
import { use } from '../../engine/specs';
import { collectionParts, SEAM } from '../itemdraws/parts';
import type { holymergepage } from './holymergepage';
import type { holyview } from './holyview';

export default prefab<holyview>('prefab/holy/holyview', collectionParts('jade', use<holymergepage>('prefab/holy/holymergepage'), 'prefab/holy/holydrawpage'), {
  seam: SEAM,
});
