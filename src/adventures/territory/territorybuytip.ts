import type { Button, Label, Part, Sprite } from '../../engine';
import { intToString } from '../../foundation/amounts';
import { basetip } from '../../foundation/basetip';
import { constants } from '../../rules/constants';
import type { advertbutton } from '../../widgets/advertbutton';
import { checkPrice } from '../../widgets/obtain/paying';
import { buildingPicture } from './territoryitem';
import { territorymanager } from './territorymanager';

/** Hurries a building when the free speed-ups are gone: for Ingots, or as a Patron. */
export class territorybuytip extends basetip {
  btn_close!: Part<Button>;
  img_building!: Part<Sprite>;
  text_cost!: Part<Label>;
  btn_buy!: Part<Button>;
  ad!: Part<advertbutton>;

  override onLoad(): void {
    super.onLoad();
    this.closeWith(this.btn_close);
  }

  override receive({ price, buildID, buy }: { price: number; buildID: number; buy: () => void }): void {
    this.img_building.path = buildingPicture(buildID);
    this.text_cost.text = intToString(price);
    this.btn_buy.onClick(() => {
      if (!checkPrice([{ itemId: constants.ITEM_DIAMOND, need: price }])) return;
      buy();
      this.hide();
    });
    this.ad.onClaim(claim => {
      claim(buildID);
      this.hide();
    });
    // the offer ends when the building is ready by itself, or midnight brings a free speed-up
    this.schedule(() => {
      const homestead = territorymanager.instance;
      const building = homestead.getBuilding(buildID);
      if (!building || homestead.isReady(building) || homestead.getSpeedNum() > 0) this.hide();
    }, 1);
  }
}
