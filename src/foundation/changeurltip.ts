import { Button, Label, type Node, type Part, platform, type ScrollView, Sprite } from '../engine';
import { basetip } from './basetip';
import { sdk } from './ports';
import { configEnum, type GameConfig } from './urlconfig';

/** Distance between two rows of the channel list. */
const PITCH = 94;

/** A developers' pop-up that switches the game to another channel. */
export class changeurltip extends basetip {
  btn_close!: Part<Button>;
  list!: Part<ScrollView>;
  /** Template of a channel: name, note and whether it is the one in force. */
  cell!: Part<Button>;

  override onLoad(): void {
    super.onLoad();
    this.btn_close.onClick(this.close, this);
    this.cell.node.active = false;
    const chosen = Number(platform.storage.get('qarn_channel')) || configEnum.getChannel();
    const listed = Object.entries(configEnum.getGameConfigList()).filter(([, config]) => config?.isAllowChange);
    listed.forEach(([id, config], i) => {
      const cell = this.makeCell(Number(id), config!, Number(id) === chosen);
      cell.y -= i * PITCH;
      this.list.content.addChild(cell);
    });
    this.list.content.height = listed.length * PITCH;
  }

  private makeCell(id: number, { name = '', msg = '' }: GameConfig, isChosen: boolean): Node {
    const cell = this.cell.node.clone();
    const label = (part: string) => cell.find(part)!.get(Label)!;
    label('text_name').text = name;
    label('text_msg').text = msg;
    cell.find('frame_msg')!.active = !!msg;
    cell.find('state')!.get(Sprite)!.color = isChosen ? '#6ba700' : '#686868';
    cell.find('mark')!.active = isChosen;
    cell.get(Button)!.onClick(() => {
      platform.storage.set('qarn_channel', String(id));
      sdk.resetGame();
    });
    cell.active = true;
    return cell;
  }
}
