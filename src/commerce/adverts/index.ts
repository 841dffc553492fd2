// Adverts: small extras for Patrons. A screen offers one with advertButton() of src/widgets/pieces.ts; src/rules/adverts.ts names them.
import { adverts } from '../../foundation/ports';
import { registerSystem } from '../../main/system/systemmanager';
import { SYS_VIEW_ENUM } from '../../rules/systems';
import { privilegemanager } from '../privileges/privilegemanager';
import { adrewardmanager } from './adrewardmanager';

export function install(): void {
  adverts.fill({
    getAdRewardData: id => adrewardmanager.instance.getAdRewardData(id) ?? { times: 0, cd: 0 },
    queryAdreward: (id, target) => adrewardmanager.instance.queryAdreward(id, target),
    isOpen: () => privilegemanager.instance.isOpen(),
  });
  registerSystem(SYS_VIEW_ENUM.AD_VIEW_TIP, { isRedPoint: () => adrewardmanager.instance.isRedPoint() });
}
