// The pages of the gear screen. On most of them the chosen piece grows: they show what the next step costs and ask the server for it.
import type { Button, Label, Node, Part } from '../../engine';
import { basecomponent } from '../../foundation/basecomponent';
import type { costentry } from '../../foundation/clientdb';
import { askServer } from '../../net/waiting';
import type { c_costitem } from '../../widgets/icons/c_costitem';
import { isCovered } from '../../widgets/obtain/paying';
import type { equipdata } from './equipdata';

/** Left edge and width of the room that the costs share, left of the button. */
const [COSTS_LEFT, COSTS_WIDTH] = [-336, 352];

/** Base of the pages of the gear screen. */
export abstract class equippage extends basecomponent {
  /** The tab that the page belongs to. */
  layerId = 0;
  protected piece!: equipdata;
  protected place = 1;

  setData(piece: equipdata, place: number): void {
    this.piece = piece;
    this.place = place;
    this.refresh();
  }
  protected abstract refresh(): void;
}

/** Base of the pages on which the piece grows: shows the next step's price and the button that pays it. */
export abstract class growthpage extends equippage {
  cost1!: Part<c_costitem>;
  cost2!: Part<c_costitem>;
  cost3!: Part<c_costitem>;
  cost4!: Part<c_costitem>;
  btn_grow!: Part<Button>;
  node_glow!: Part<Node>;
  node_cost!: Part<Node>;
  text_max!: Part<Label>;

  protected price: readonly costentry[] = [];

  override onLoad(): void {
    super.onLoad();
    this.btn_grow.onClick(() => this.grow());
  }

  /** Called when the button is pressed. */
  protected abstract grow(): void;

  /** Shows the next step's price; null: there is no next step. isReady: nothing but the price could be in the way. */
  protected showPrice(price: readonly costentry[] | null, isReady = true): void {
    this.price = price ?? [];
    this.node_cost.active = !!price;
    this.text_max.node.active = !price;
    const step = COSTS_WIDTH / Math.max(2, this.price.length);
    [this.cost1, this.cost2, this.cost3, this.cost4].forEach((cell, i) => {
      cell.node.x = COSTS_LEFT + step * (i + 0.5);
      cell.node.setScale(Math.min(1, step / cell.node.width));
      const cost = this.price[i];
      cell.node.active = !!cost;
      if (cost) cell.setData(cost);
    });
    this.node_glow.active = isReady && !this.missing;
  }
  /** The first cost that the player can't pay. */
  protected get missing(): costentry | undefined {
    return this.price.find(cost => !isCovered(cost));
  }

  /** Sends a request; the button is disabled until the server has answered. */
  protected ask(request: () => void): void {
    askServer(this.btn_grow, request);
  }
}
