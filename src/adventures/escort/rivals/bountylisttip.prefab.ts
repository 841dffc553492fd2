/*
 * Builds the pop-up on the shared list layout. hasFoot makes the field 822 high instead of 916,
 * which leaves room for the refresh button.
 */
import { prefab } from '../../../engine/layout';
import { button } from '../../../widgets/kit';
import { listParts } from '../parts';
import type { bountylisttip } from './bountylisttip';

export default prefab<bountylisttip>('prefab/bounty/bountylisttip', {
  ...listParts({ title: 'otherAgencies', cell: 'prefab/bounty/bountylistcell', whenEmpty: 'noAgencyToRob', hasFoot: true }),
  btn_refresh: button('primary', { box: [220, 1044, 280, 80], text: 'refreshAgencies' }),
});
