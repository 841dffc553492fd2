// The Portrait Hall: Pigment for the shards of a hero whom the player has met.
import { commondefine as D } from '../../../foundation/commondefine';
import { ofKind } from '../../../foundation/objectrecords';
import { petmanager } from '../../../heroes/petmanager';
import { registerSystem } from '../../../main/system/systemmanager';
import { SYS_VIEW_ENUM } from '../../../rules/systems';
import { godwillmanager } from './godwillmanager';

export function install(): void {
  registerSystem(SYS_VIEW_ENUM.GODWILL, {
    isRedPoint: () => godwillmanager.instance.isRedPoint(),
    brings: shard => petmanager.instance.getAlbumDB().includes(ofKind(shard, D.T_PET)),
  });
}
