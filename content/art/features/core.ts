// The inner core: its five elements.

import dantiangangqi from '../../tables/dantiangangqi';
import { pictures } from '../family';
import { iconPath, named, numbered } from '../paths';
import { element } from '../things/emblems';

export default pictures({
  draws: [[/^ui\/dantian\/dantian_[23]0([1-5])$/, n => element(Number(n) - 1)]],
  paths: [...numbered('ui/dantian/dantian_', 201, 205), ...numbered('ui/dantian/dantian_', 301, 305), ...named(dantiangangqi, ['code', 'icon'], iconPath)],
});
