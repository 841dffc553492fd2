// All heroes, by number. To add one, write him into the file of his camp.
import { flame } from './flame';
import { moon } from './moon';
import { pine } from './pine';
import { tide } from './tide';

export const heroes = [...pine, ...flame, ...tide, ...moon].sort((a, b) => a.id - b.id);
