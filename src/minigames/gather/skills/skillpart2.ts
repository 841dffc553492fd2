import { basepart } from '../entities/basepart';

export class skillpart2 extends basepart {}
