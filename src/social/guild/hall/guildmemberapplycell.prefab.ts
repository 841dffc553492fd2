/*
 * Lays out one request to join: the line parts shared with other rows, then refuse and accept side
 * by side with a gap of 8.
 */
import { prefab } from '../../../engine/layout';
import { button } from '../../../widgets/kit';
import type { guildmemberapplycell } from './guildmemberapplycell';
import { LINE, lineParts } from './lineparts';

export default prefab<guildmemberapplycell>(
  'prefab/guild/guildmemberapplycell',
  {
    ...lineParts(224),
    btn_reject: button('secondary', { box: [380, 23, 114, 58], text: 'refuseRequest' }),
    btn_accept: button('primary', { box: [502, 23, 114, 58], text: 'acceptRequest' }),
  },
  { size: LINE },
);
