// Treasures: lists their pictures, which are drawn from the outline and material that their codes name.
import treasure from '../../tables/treasure';
import { pictures } from '../family';
import { iconPath, named } from '../paths';

export default pictures({ paths: named(treasure, ['code'], iconPath) });
