// Divine weapons: their rims, elements and grounds.

import shenbing from '../../tables/shenbing';
import shenbingtupu from '../../tables/shenbingtupu';
import shenbingzhushi from '../../tables/shenbingzhushi';
import { pictures } from '../family';
import { KIT } from '../interface/kit';
import { below, iconPath, named, numbered } from '../paths';
import { disc, element, rim } from '../things/emblems';

export default pictures({
  draws: [
    [/^ui\/shenbing\/shenbing_20(0[89]|1[0-3])$/, n => rim(Number(n) - 6)],
    [/^ui\/shenbing\/shenbing_100([5-8])$/, n => element(Number(n) - 5)],
    [/^ui\/shenbing\/shenbing_30(\d\d)$/, n => disc(Number(n))],
    [/^ui\/shenbing\/shenbing_20(?:19|20)$/, () => KIT.paper()],
  ],
  paths: [
    ...numbered('ui/shenbing/shenbing_', 2008, 2013),
    ...numbered('ui/shenbing/shenbing_', 1005, 1008),
    ...numbered('ui/shenbing/shenbing_', 3001, 3007),
    ...named(shenbing, ['code', 'code1', 'icon'], iconPath),
    ...named(shenbing, ['code2', 'drawCode'], below('icon/treasure')),
    ...named(shenbingtupu, ['code', 'icon'], iconPath),
    ...named(shenbingzhushi, ['code', 'icon'], iconPath),
  ],
});
