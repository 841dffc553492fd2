// Treasures: their codes say what they show.
import treasure from '../../tables/treasure';
import { pictures } from '../family';
import { iconPath, named } from '../paths';

export default pictures({ paths: named(treasure, ['code'], iconPath) });
