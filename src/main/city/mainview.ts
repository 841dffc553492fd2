// The player's own town. Its houses lead to the guild, the tower, the post and all that people do together.
import type { Part, ScrollView, Sprite } from '../../engine';
import { UI_EVT } from '../../foundation/eventdef';
import { guide, guild } from '../../foundation/ports';
import { preloadLater } from '../../foundation/preloadlater';
import { AssetType } from '../../foundation/resmanager';
import { scenemanager } from '../../foundation/scenemanager';
import { petmanager } from '../../heroes/petmanager';
import { towermanager } from '../../modes/pve/tower/towermanager';
import { SYS_VIEW_ENUM as S } from '../../rules/systems';
import { bounties } from '../ports';
import { showWaiting } from './hubhouse';
import { hubview } from './hubview';

/** Layouts to preload, since the player is likely to open them next. */
const NEXT = `guild/guildmainview tower/towermainview bounty/bountyview arena/arenamainview dailycopy/dailycopyview awardcenter/awardcentertip
  rank/poprankview shop/shopview altar/altarview activity/activitygrouptip sevenday/sevendayview recharge/rechargeview`
  .split(/\s+/)
  .map(name => `prefab/${name}`);
/** The scroll position that means the foot of the town; 0 can't, because it means that none is given. */
const FOOT = 2;
/** The scroll position with the first houses below the events' icons. Higher up is only scenery, for those who scroll there themselves. */
const FIRST_HOUSES = 0.61;
/** From here on up, the first houses are meant. */
const UPPER = 0.6;

export class mainview extends hubview {
  scrollView!: Part<ScrollView>;
  horizon!: Part<Sprite>;

  override onLoad(): void {
    super.onLoad();
    petmanager.instance.saveGuniusHeroListReprotData();
    this.addEvt(UI_EVT.MAINVIEW_SCROLL_ING, this.scrollTo);
  }
  override start(): void {
    super.start();
    preloadLater(AssetType.Prefab, NEXT);
  }
  /** While the tutorial runs, the player can't scroll the town. */
  override update(dt: number): void {
    super.update(dt);
    this.scrollView.vertical = guide.isFinished();
  }

  /** Scrolls the town, from 0 (its foot) to 1 (its first houses), so that the player comes back to the house that he left. */
  private scrollTo(height: number): void {
    this.scrollView.scrollTo(0, 1 - (height === FOOT ? 0 : height < UPPER ? height : FIRST_HOUSES));
    this.redraw();
  }

  override updateRedPoint(): void {
    const horizon = this.horizon.node.worldBox().y;
    showWaiting(this.houses, ({ node }) => {
      const { y, h } = node.worldBox();
      return y + h < horizon;
    });
  }

  protected override enter(system: number): void {
    const [to, params] = this.doorOf(system);
    scenemanager.instance.changeViewBySysID(to, params);
  }
  private doorOf(system: number): [system: number, params: object] {
    if (system === S.GUILD && !guild.isMember()) return [S.GUILD_APPLY, {}];
    if (system === S.TOWER_MAIN && !towermanager.instance.hasCampTowers()) return [S.TOWER, { type: 1 }];
    if (system === S.SHOP2) return [S.SHOP2, { shopFlag: 2 }];
    if (system === S.BOUNTY) bounties.setBountyBackView(S.MAIN);
    return [system, {}];
  }
}
