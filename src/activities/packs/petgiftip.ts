/*
 * Shows one hero pack and starts its purchase. The base class settles the event and draws the
 * banner, then calls showBody, which picks the row by the player's first camp, draws the hero and
 * hands the goods, price and state to the sheet. The sheet's button sets a flag in local storage
 * before it asks for the order, and closing the pop-up clears it.
 */
import type { HeroPackRow } from '../../../content/events/packs';
import type { Label, Node, Part, Sprite } from '../../engine';
import { intToString } from '../../foundation/amounts';
import { clientdb, text } from '../../foundation/clientdb';
import { localstoragemanager } from '../../foundation/localstoragemanager';
import { player } from '../../foundation/ports';
import { qualityColour } from '../../foundation/qualitycolour';
import { createDrawPet } from '../../foundation/spinemanager';
import { uihelper } from '../../foundation/uihelper';
import { playerdata } from '../../main/player/playerdata';
import { CAMP_NAMES } from '../../rules/colours';
import { EVENT } from '../../rules/events';
import { activitymamanager } from '../activitymamanager';
import { bannertip } from '../pieces/bannertip';
import { claimState } from '../pieces/claimrow';
import type { giftsheet } from '../pieces/giftsheet';
import { packOf, priceWords } from '../pieces/rows';

/** Tells the Card Box that the next purchase may bring a visitor. */
const setBuying = (isBuying: boolean) => localstoragemanager.instance.setItem('isClickBuyGift', isBuying ? '1' : '0');

/** A pack with a hero in it, sold once. Which one depends on the camp in which the player began. */
export class petgiftip extends bannertip<object, HeroPackRow> {
  img_ring!: Part<Sprite>;
  node_draw!: Part<Node>;
  img_camp!: Part<Sprite>;
  img_deviation!: Part<Sprite>;
  img_quality!: Part<Sprite>;
  text_name!: Part<Label>;
  text_job!: Part<Label>;
  text_stage!: Part<Label>;
  text_power!: Part<Label>;
  sheet!: Part<giftsheet>;

  /**
   * Used by onLoad only when the pop-up was opened without a record that names an activity.
   */
  protected readonly tp = EVENT.A_REGULAR;
  protected readonly about = 'regularWouldLikeToStay';

  /**
   * Clears the flag on closing, whether or not an order was placed, so that it doesn't outlast the
   * pop-up.
   */
  override onDestroy(): void {
    super.onDestroy();
    setBuying(false);
  }

  /**
   * Runs at each redraw while the event runs. Without a row for the camp, or a pack for the row,
   * it returns early and leaves hero and sheet as they were. The presence of the event's key in
   * the top-up store means bought, even if the record is empty. As isReached is false, the state
   * is either open or taken, so the sheet gets a way to buy but no claim.
   */
  protected showBody(): void {
    const { id: actID, casesByKey } = this.event;
    const camp = playerdata.instance.getRoleVo().newbieCamp ?? 0;
    const row = casesByKey[camp];
    const pack = row && packOf(row.giftId);
    if (!pack) return;
    this.showHero(row);
    this.sheet.show({
      words: text('heroPack'),
      goods: pack.goods,
      state: claimState(actID in activitymamanager.instance.getTopupDB(), false),
      takenWords: text('heroPackBought'),
      wayWords: priceWords(pack.price),
      // The flag is set before the order goes out, so it already stands when the purchase is
      // answered. The camp serves as packageID because it is the key of the row.
      way() {
        setBuying(true);
        playerdata.instance.queryOrderID({ topupID: pack.topupID, actID, packageID: camp });
      },
    });
  }

  /**
   * Both lookups must succeed: showPetID needs a row in petnewid, and its petBaseId one in pet, or
   * reading the fields throws. A level of 0 falls back to the player's own level. Camps count from
   * 1, so camp 1 takes CAMP_NAMES[0].
   */
  private showHero({ showPetID, power }: HeroPackRow): void {
    const [db, ui] = [clientdb.instance, uihelper.instance];
    const { petBaseId, newQuality, lv } = db.getBaseVoById_not_Clone('petnewid', showPetID)!;
    const hero = db.getBaseVoById_not_Clone('pet', petBaseId)!;
    this.text_name.text = hero.name;
    this.text_name.color = qualityColour(newQuality);
    this.text_job.text = text('heroRole') + hero.petJob;
    this.text_stage.text = db.playerLvToLvStr(lv || player.getLevel());
    this.text_power.text = text('powerAtLeast', intToString(power));
    this.img_ring.path = `ui/kit/ring_${CAMP_NAMES[hero.camp - 1]}`;
    this.img_camp.path = ui.getCampIconFgRes(hero.camp);
    this.img_deviation.path = ui.getPetDeviationRes(hero.deviation);
    this.img_quality.path = ui.getPetIconByQuality(newQuality);
    // Redraws come through here again; without this check each would add another figure on top of
    // the first.
    if (!this.node_draw.children.length) this.node_draw.addChild(createDrawPet(hero.drawCode, 0.75));
  }
}
