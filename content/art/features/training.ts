// Lists the computed paths of the heroes' closed pages. effects/ and land/ draw them.
import { pictures } from '../family';
import { numbered, spinePath } from '../paths';

export default pictures({ paths: [...['ui_button_4', 'ui_unlock', 'ui_fate'].map(spinePath), ...numbered('ui/petpanorama/petpanorama_1000', 2, 5)] });
