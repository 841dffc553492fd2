// The pictures of skills, and of the pickups that a pool may offer among them.
import { clientdb } from '../../../foundation/clientdb';
import { ITEM_ATLAS } from '../field/itemsystem';
import { SKILL_TYPE } from '../gatherdefine';
import type { SkillOffer } from '../skills/gatherskillpool';
import type { GatherSkillRow } from '../skills/skillrow';

export const rowIcon = (row?: GatherSkillRow | null): string => (row ? `icon/${row.folder}/${row.icon}` : '');

export const skillIcon = (id: number): string => rowIcon(clientdb.instance.getSkillCfg(id, 1));

export const offerIcon = ({ id, type }: SkillOffer): string =>
  type === SKILL_TYPE.NONE ? `${ITEM_ATLAS}/${clientdb.instance.getBaseVoById('gatherfightitem', id)?.code1}` : skillIcon(id);
