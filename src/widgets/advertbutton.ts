import { Button, Label, setGray } from '../engine';
import { basecomponent } from '../foundation/basecomponent';
import { clientdb, text } from '../foundation/clientdb';
import { adverts, server } from '../foundation/ports';
import { formatclock } from '../foundation/timewords';
import { tipsmanager } from '../foundation/tipsmanager';
import { askForGoods } from '../net/reports';
import { advertState } from '../rules/adverts';

type Claim = (target?: number) => void;

/** An advert's row, its uses left today and the seconds until the next; null for an unknown advert. */
export function offerOf(id: number) {
  const row = clientdb.instance.getBaseVoById_not_Clone('adreward', id);
  return row ? { row, ...advertState(row, adverts.getAdRewardData(id), server.getNowServerTime()) } : undefined;
}

/** The button of an advert, wherever one is offered: its words, the uses left or the pause, and the claim. See advertButton in pieces.ts. */
export class advertbutton extends basecomponent {
  /** Set by the layout: one of ADVERT. */
  advert = 0;

  private ask = (claim: Claim): void => claim();
  private isGray = false;

  /** Lets the screen step in before the claim, to name its target, ask or refuse: this.ad.onClaim(claim => claim(this.mapID)); */
  onClaim(ask: (claim: Claim) => void): void {
    this.ask = ask;
  }

  override onLoad(): void {
    super.onLoad();
    const button = this.get(Button)!;
    button.grays = false;
    button.onClick(this.onTap, this);
  }
  override onEnable(): void {
    super.onEnable();
    this.refresh();
  }
  override update(dt: number): void {
    super.update(dt);
    this.refresh();
  }

  private onTap(): void {
    if (!offerOf(this.advert)?.left) {
      tipsmanager.instance.refuse(text('noneLeftToday'));
      return;
    }
    this.ask(target => askForGoods(this, () => adverts.queryAdreward(this.advert, target)));
  }

  private refresh(): void {
    const offer = offerOf(this.advert);
    if (!offer) return;
    const { row, left, wait } = offer;
    const isWaiting = left > 0 && wait > 0;
    this.label('Label').text = row.desc;
    this.label('text_left').text = isWaiting ? formatclock(wait - 1) : `${left}/${row.rewardNum}`;
    this.get(Button)!.interactable = !isWaiting;
    const isGray = isWaiting || !left;
    if (isGray !== this.isGray) setGray(this.node, isGray);
    this.isGray = isGray;
  }
  private label = (name: string): Label => this.node.child(name)!.get(Label)!;
}
