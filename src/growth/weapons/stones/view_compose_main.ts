import { SYS_VIEW_ENUM as S } from '../../../rules/systems';
import { pagedview } from '../../pieces/pagedview';

/** The screen for merging. Its only page merges stones. */
export class view_compose_main extends pagedview {
  protected readonly system = S.COMPOSE_MAIN_VIEW;

  override receive({ pageIdx = 0 }: { pageIdx?: number } = {}): void {
    this.openPage(this.pageSys[pageIdx]);
  }
}
