import { basedata } from '../../foundation/basedata';
import { clientdb } from '../../foundation/clientdb';

/** Something out of the mine, for an icon to show. The player keeps no stock of these. */
export class miningitemdata extends basedata {
  constructor(private readonly id: number) {
    super();
  }

  getID = (): number => this.id;
  override getBase() {
    return clientdb.instance.getBaseVoById_not_Clone('shenbingminingitem', this.id);
  }
}
