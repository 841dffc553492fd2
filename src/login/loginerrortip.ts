// The pop-up that says why the login server can't be reached or refuses, with one button.
import { type Button, type Part, platform, type RichText, type Sprite } from '../engine';
import { basetip } from '../foundation/basetip';
import { type TextName, text } from '../foundation/clientdb';
import { timestampToDate } from '../foundation/timewords';
import { errorcodedef } from '../net/errorcodedef';
import type { Reply } from '../net/httpproxy';
import { socketmanager } from '../net/socketmanager';

/** Seconds assumed when the server names no time: four hours until it opens, thirty hours since the test ended. */
const OPENS_IN = 14_400;
const ENDED_IN = 108_000;

export class loginerrortip extends basetip {
  ground!: Part<Sprite>;
  text_msg!: Part<RichText>;
  btn_ok!: Part<Button>;

  override onLoad(): void {
    super.onLoad();
    this.setCanTouchMask(false);
  }

  override receive({ resp, callFunc }: { resp: Reply | null; callFunc: () => void }): void {
    const [button, message] = this.words(resp);
    this.btn_ok.text = text(button);
    this.text_msg.text = message;
    this.text_msg.node.y = this.ground.node.y + this.text_msg.node.height / 2; // in the middle of the paper
    this.btn_ok.onClick(() => {
      callFunc();
      this.close();
    });
  }

  private words(resp: Reply | null): [button: TextName, message: string] {
    // the server's clock is unknown until its first answer
    const now = Math.max(socketmanager.instance.getNowServerTime(), Math.floor(platform.now() / 1000));
    const date = (ahead: number) => timestampToDate(resp?.time || now + ahead);
    switch (resp?.code) {
      case 'common_game_maintain':
        return ['quitLogin', text('downForMaintenance', date(OPENS_IN))];
      case 'common_game_starting':
        return ['quitLogin', text('serversOpenAt', date(OPENS_IN))];
      case 'common_game_stopped':
        return ['quitLogin', text('testEndedAt', date(ENDED_IN))];
      case 'common_game_update':
      case 'common_game_version':
        return ['quitLogin', text('newVersionReload')];
      default:
        return ['tryLoginAgain', resp?.message || errorcodedef.instance.getTextByErrorCode(resp?.code ?? '') || text('noConnection')];
    }
  }
}
