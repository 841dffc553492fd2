/*
 * Publishes the rows built in the battlerows module as the battleres table. Content is changed
 * there, while a new column has to be declared here too. The declaration at the end adds the
 * table's type to the shared Tables interface.
 */
import { table } from '../schema';
import { battleresRows } from '../world/battlerows';

const battleres = table(
  'battleres',
  {
    id: 'int',
    topEftBeginRes: 'string',
    topEftBeginxy: 'numberarray',
    topEftBeginKey: 'string',
    topEftRes: 'string',
    topEftxy: 'numberarray',
    topEftKey: 'string',
    btmEftBeginRes: 'string',
    btmEftBeginxy: 'numberarray',
    btmEftBeginKey: 'string',
    btmEftRes: 'string',
    btmEftxy: 'numberarray',
    btmEftKey: 'string',
    imgRes: 'string',
    upDownflag: 'int',
  },
  battleresRows,
);
export default battleres;
declare module '../schema' {
  interface Tables {
    battleres: typeof battleres;
  }
}
