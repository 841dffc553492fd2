// The Farewell Pavilion.
import { pictures } from '../family';
import { farewell } from '../land/farewell';
import { painting } from '../land/scenery';

/**
 * The group captures the whole path because painting takes it as an argument.
 */
export default pictures({ draws: [[/^(ui\/altar\/river)$/, path => painting(path, farewell())]] });
