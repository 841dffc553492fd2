import type { basepagecontent } from '../../foundation/basepagecontent';
import { scenemanager } from '../../foundation/scenemanager';
import { pagedview } from '../../growth/pieces/pagedview';
import { SYS_VIEW_ENUM as S } from '../../rules/systems';
import type { StorageParams } from './store/layer_storage_main';

/** The mine's frame: digging on one tab, the store on the other. */
export class view_mining_main extends pagedview {
  protected readonly system = S.MINING_MAIN_VIEW;
  /** The parameters for the first page that is shown. */
  private jumpData: StorageParams = {};

  override receive(params: StorageParams & { sysId?: number } = {}): void {
    this.jumpData = params;
    this.openPage(params.sysId);
  }

  protected override drawPage(page: basepagecontent, sysId: number): void {
    scenemanager.instance.setLeaveParam({ sysId });
    page.updatePage(this.jumpData);
    this.jumpData = {};
  }
}
