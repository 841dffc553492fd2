// Messages that run across the main scene: the operators' before the game's, the newest first.
import type { Broadcasted } from '../../content/protocol/Broadcast';
import type { Handles, Reply } from '../../content/schema';
import { type Mask, type Node, type Part, RichText, tween } from '../engine';
import { basecomponent } from '../foundation/basecomponent';
import { clientdb, text, textOf } from '../foundation/clientdb';
import { commondefine } from '../foundation/commondefine';
import { NET_EVT } from '../foundation/eventdef';
import { emit } from '../foundation/eventmanager';
import { format } from '../foundation/formats';
import { handler } from '../net/csdefmanager';
import { BroadcastMsgType } from '../rules/broadcasts';
import { activities } from './ports';

export const BroadcastType = { kBroadcastTypeGame: 0, kBroadcastTypeGM: 1 } as const;

const PIXELS_A_SECOND = 120;
/** A text whose right end has passed this mark, from the strip's left edge, lets the next one in. */
const NEXT_AT = 600;
/** When the right end of the last text has passed this mark, the strip is empty. */
const GONE_AT = -20;

/** Answers to the server module Broadcast. */
export class Broadcast extends handler implements Handles<'Broadcast'> {
  onGetMsg({ data }: Reply<'Broadcast', 'onGetMsg'>): void {
    emit(NET_EVT.BROADCAST_GET_MSG, data);
  }
}

/** The strip that queues the messages and runs them across the screen. */
export class broadcastmanager extends basecomponent {
  node_broadcast!: Part<Mask>;
  /** Template of a running text. */
  text_broadcast!: Part<RichText>;

  private readonly queues: [game: string[], operators: string[]] = [[], []];
  private last?: Node;

  override onLoad(): void {
    super.onLoad();
    this.addEvt(NET_EVT.BROADCAST_GET_MSG, (message: Broadcasted) => this.queues[message.typ - 1]?.push(broadcastText(message)));
    this.node_broadcast.node.active = this.text_broadcast.node.active = false;
  }

  override update(): void {
    if (this.rightEnd() < NEXT_AT) this.showNext();
    this.node_broadcast.node.active = this.rightEnd() >= GONE_AT;
  }

  private rightEnd(): number {
    const { width, anchorX } = this.node_broadcast.node;
    return this.last?.isValid ? width * anchorX + this.last.x + this.last.width : Number.NEGATIVE_INFINITY;
  }

  private showNext(): void {
    const [game, operators] = this.queues;
    const text = operators.pop() || game.pop();
    if (!text) return;
    const node = this.text_broadcast.node.clone();
    node.active = true;
    node.anchorX = 0;
    this.node_broadcast.node.addChild(node);
    node.get(RichText)!.text = text;
    this.last = node;
    const distance = node.width + commondefine.CONFIG_SCREEN_WIDTH + 100;
    tween(node)
      .by(distance / PIXELS_A_SECOND, { x: -distance })
      .call(() => node.destroy())
      .start();
  }
}

/** The text of a message; a game message fills its template with what its arguments stand for. */
function broadcastText(message: Broadcasted): string {
  if (message.typ !== 1) return message.msgData;
  const { id, msg } = message.msgData;
  return format(
    textOf(id),
    msg.map(([kind, value]) => argument(kind, value)),
  );
}

function argument(kind: number, value: string | number): string | number {
  const db = clientdb.instance;
  switch (kind) {
    case BroadcastMsgType.kSocketMsgMsgTypeTextID:
      return textOf(value);
    case BroadcastMsgType.kSocketMsgMsgTypePetName: {
      const name = db.getBaseDataByID(Number(value)).baseData?.name;
      return name ? `<color=#ffffff>${name}</color>` : value;
    }
    case BroadcastMsgType.kSocketMsgMsgTypeActivity:
      return activities.nameOf(Number(value)) + text('event');
    case BroadcastMsgType.kSocketMsgMsgTypeQuality: {
      const color = (commondefine.QUALITY_COLOR_2 as Readonly<Record<string, string>>)[`COLOR_${Number(value)}`];
      return color ? `<color=${color}>${text(`heroQuality${Number(value)}`)}</color>` : value;
    }
    default:
      return value;
  }
}
