/*
 * Choosing a hero without a stored preview asks the server what he would refund, and the answer is
 * kept by hero id for getRefund to read. Confirming sends the same call with the other mode
 * number. Both replies come in through onDone, which tells them apart by their type.
 */
import { setting, type TextName, text } from '../../../foundation/clientdb';
import { NET_EVT } from '../../../foundation/eventdef';
import { tipsmanager } from '../../../foundation/tipsmanager';
import { refundpage } from '../../../growth/pieces/refundpage';
import { Server } from '../../../net/csdefmanager';
import { constants } from '../../../rules/constants';
import type { ByType } from '../../../rules/effects';
import type { petdata } from '../../petdata';
import { hasKeepsake, petmanager } from '../../petmanager';
import { grandmeet, towers } from '../../ports';

const [PREVIEW, REBIRTH] = [0, 1];

/** The rebirth page: resets a hero and refunds what he cost. Only the server knows the refund, so it is asked, once for each hero. */
export class petrebirth extends refundpage<petdata> {
  protected readonly event = NET_EVT.PET_REBORN;
  protected override readonly marks = { hasLevel: true };

  private readonly previews = new Map<number, ByType>();

  protected getPrice = () => ({ itemId: constants.ITEM_DIAMOND, need: setting('reborn_pet_diamond_expend') });
  protected getThings = () => petmanager.instance.getRebornAvaliablePetList();
  /**
   * Gives an empty refund until the preview has arrived; onDone then redraws the page.
   */
  protected getRefund = (hero: petdata): ByType => this.previews.get(hero.getID()) ?? {};

  protected override onChosen(hero: petdata): void {
    if (!this.previews.has(hero.getID()) && this.mayStartOver(hero)) Server.Pet.reborn(PREVIEW, hero.getID());
  }
  protected request(id: number): void {
    // The stored refund belongs to the hero as he was before the rebirth, so it goes first and he
    // is asked about afresh when next chosen.
    this.previews.delete(id);
    Server.Pet.reborn(REBIRTH, id);
  }

  protected override onDone({ type, petID, itemArr = {} }: { type?: number; petID?: number; itemArr?: ByType }): void {
    if (type === PREVIEW) {
      // A reply without items is stored as an empty object, which still counts as a preview and is
      // not asked for again.
      this.previews.set(Number(petID), itemArr);
      this.redraw();
    } else {
      super.onDone({});
      this.choose();
    }
  }

  /**
   * More than a test: a refusal also flies the reason, and only the first obstacle found is named.
   */
  protected override mayStartOver(hero: petdata): boolean {
    const why = obstacleOf(hero);
    if (why) tipsmanager.instance.flyMsg(text(why));
    return !why;
  }
}

function obstacleOf(hero: petdata): TextName | undefined {
  if (Object.values(grandmeet.getLineup()).some(({ petID }) => petID === hero.getID())) return 'stillInGrandMeet';
  if (towers.getPlacedHeroes().includes(hero.getID())) return 'stillInLampTower';
  return hasKeepsake(hero) ? 'rebirthKeepsakeFirst' : undefined;
}
