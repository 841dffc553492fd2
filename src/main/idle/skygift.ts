// A gift under a paper lantern that drifts across the sky, as long as there is one to be had for Patrons.
import { Button, type Node, tween } from '../../engine';
import { basecomponent } from '../../foundation/basecomponent';
import { tipsmanager } from '../../foundation/tipsmanager';
import { ADVERT } from '../../rules/adverts';
import { offerOf } from '../../widgets/advertbutton';
import { playerdata } from '../player/playerdata';

/** The places where the gift rests, and for how many seconds; it takes three seconds from one to the next. All are in the sky: further down are heroes and buttons. */
const TOUR = [
  { x: -90, y: 300, rest: 5 },
  { x: 70, y: 310, rest: 2 },
  { x: 210, y: 300, rest: 2 },
];
const FLIGHT = 3;

export class skygift extends basecomponent {
  private gift!: Node;

  override onLoad(): void {
    super.onLoad();
    this.gift = this.node.child('btn_ad')!;
    this.gift.get(Button)!.onClick(() => tipsmanager.instance.showAdrewardtip());
    const tour = tween(this.gift);
    for (const { x, y, rest } of TOUR) tour.to(FLIGHT, { x, y }, { easing: 'sineInOut' }).delay(rest);
    tour.repeatForever().start();
    this.keepDrawn(this.refresh);
    this.eachSecond(this.redraw); // the next gift comes with time
  }

  private refresh(): void {
    this.gift.active = isThere();
  }
}

function isThere(): boolean {
  const offer = offerOf(ADVERT.SKY_GIFT);
  if (!offer) return false;
  return playerdata.instance.getLevel() >= (offer.row.parm3[0] ?? 0) && offer.left > 0 && !offer.wait;
}
