import { basepart } from '../entities/basepart';

export class buffpart extends basepart {}
