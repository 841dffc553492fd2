// Battle arrays: medals and elements.

import zhenfa from '../../tables/zhenfa';
import { pictures } from '../family';
import { KIT } from '../interface/kit';
import { named, spinePath } from '../paths';
import { element } from '../things/emblems';

export default pictures({
  draws: [
    [/^ui\/fazhen\/fazhen00([4-6])$/, n => KIT[`medal_${7 - Number(n)}`]()],
    [/^ui\/fazhen\/\w*?(\d+)$/, n => element(Number(n))],
  ],
  paths: [...named(zhenfa, ['code3'], spinePath)],
});
