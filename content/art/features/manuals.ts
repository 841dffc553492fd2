// Manuals of the martial arts.

import gongfa from '../../tables/gongfa';
import { pictures } from '../family';
import { iconPath, named, spinePath } from '../paths';

export default pictures({
  paths: [...named(gongfa, ['code', 'code1', 'icon'], iconPath), ...named(gongfa, ['spine'], spinePath)],
});
