// Maxims: their bars and elements.

import xinfaconfig from '../../tables/xinfaconfig';
import { pictures } from '../family';
import { KIT } from '../interface/kit';
import { below, iconPath, named, numbered } from '../paths';
import { element } from '../things/emblems';

export default pictures({
  draws: [
    [/^ui\/xinfa\/xinfa_00([1-5])$/, n => KIT[`bar_${['gold', 'hp', 'exp', 'foe', 'energy'][Number(n) - 1]}`]()],
    [/^ui\/xinfa\/xinfa_10([1-5])$/, n => element(Number(n) - 1)],
  ],
  paths: [...numbered('ui/xinfa/xinfa_00', 1, 5), ...numbered('ui/xinfa/xinfa_', 101, 105), ...named(xinfaconfig, ['icon'], iconPath, below('ui/xinfa'))],
});
