import type { MallGoods } from '../../../content/protocol/Mall';
import type { PriceTier } from '../../rules/shops';

/** One of the mall's goods: its row, one of its price tiers, what it costs next and how often it was bought. */
export class shopitemdata {
  private priceData?: PriceTier;
  private price = 0;
  private times = 0;

  constructor(private jdData: MallGoods) {}

  getJDData = (): MallGoods => this.jdData;
  setJDData(row: MallGoods): void {
    this.jdData = row;
  }
  getPriceData = (): PriceTier | undefined => this.priceData;
  setPriceData(tier: PriceTier): void {
    this.priceData = tier;
  }
  getPriceValue = (): number => this.price;
  setPriceValue(price: number): void {
    this.price = price;
  }
  getTimesValue = (): number => this.times;
  setTimesValue(times: number): void {
    this.times = times;
  }
}
