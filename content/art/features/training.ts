// The lights and grounds of the heroes' closed pages, whose paths code puts together. They are drawn with the effects and the land.
import { pictures } from '../family';
import { numbered, spinePath } from '../paths';

export default pictures({ paths: [...['ui_button_4', 'ui_unlock', 'ui_fate'].map(spinePath), ...numbered('ui/petpanorama/petpanorama_1000', 2, 5)] });
