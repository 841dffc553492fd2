// A gift under a paper lantern that drifts over the yard, as long as there is one to be had for watching.
import { Button, type Node, tween } from '../../engine';
import { basecomponent } from '../../foundation/basecomponent';
import { clientdb } from '../../foundation/clientdb';
import { adverts, server } from '../../foundation/ports';
import { tipsmanager } from '../../foundation/tipsmanager';
import { playerdata } from '../player/playerdata';

const ADVERT = 2;
/** Where it rests, and for how many seconds; it takes three from one place to the next. */
const TOUR = [
  { x: -300, y: 100, rest: 5 },
  { x: 0, y: 350, rest: 2 },
  { x: 300, y: 0, rest: 2 },
];
const FLIGHT = 3;

export class skygift extends basecomponent {
  private gift!: Node;

  override onLoad(): void {
    super.onLoad();
    this.gift = this.node.child('btn_ad')!;
    this.gift.get(Button)!.onClick(() => tipsmanager.instance.openByName('showAdrewardtip'));
    const tour = tween(this.gift);
    for (const { x, y, rest } of TOUR) tour.to(FLIGHT, { x, y }, { easing: 'sineInOut' }).delay(rest);
    tour.repeatForever().start();
    this.schedule(this.refresh, 1);
    this.refresh();
  }

  private readonly refresh = (): void => {
    this.gift.active = isThere();
  };
}

function isThere(): boolean {
  const watched = adverts.getAdRewardData(ADVERT);
  const row = clientdb.instance.getBaseVoById_not_Clone('adreward', ADVERT);
  if (!watched || !row || playerdata.instance.getLevel() < (row.parm3[0] ?? 0)) return false;
  return watched.times < row.rewardNum && server.getNowServerTime() - watched.cd > row.rewardInterval;
}
