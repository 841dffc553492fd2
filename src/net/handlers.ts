// Answers to the server modules that belong to no feature.
import type { Handles, Reply } from '../../content/schema';
import type { TextName } from '../foundation/clientdb';
import { NET_EVT } from '../foundation/eventdef';
import { emit } from '../foundation/eventmanager';
import { tipsmanager } from '../foundation/tipsmanager';
import { handler } from './csdefmanager';
import { errorcodedef } from './errorcodedef';
import { battle } from './ports';
import { socketmanager } from './socketmanager';
import { line } from './waiting';

/** Errors that end the session, each with the id of its text. Any other error is only shown. */
const FORCED: Readonly<Record<string, TextName>> = {
  common_account_not_action: 'accountSuspended',
  common_offline_outtime: 'awayLogInAgain',
  common_player_login_other_device: 'loggedInElsewhere',
};

/** Not a refusal: something went wrong on the server, which has undone the request. */
const FAULT = 'common_game_interval';

/** The server has refused a request. */
export class ErrorCode extends handler implements Handles<'ErrorCode'> {
  onErrorCode({ code, message }: Reply<'ErrorCode', 'onErrorCode'> & { message?: string }): void {
    line.onRefusal(code === FAULT);
    emit(NET_EVT.ERROR_CODE, code);
    if (Object.hasOwn(FORCED, code)) {
      if (code === 'common_player_login_other_device') battle.leave();
      socketmanager.instance.showBackLoginTip('leavingNotice', FORCED[code]);
      return;
    }
    const text = message || errorcodedef.instance.getTextByErrorCode(code);
    if (text) tipsmanager.instance.flyMsg(text);
    console.log(`ErrorCode:${code}`);
  }
}

// This handler and the next ones drop the pushes of their modules, which change nothing on the client.
export class Constellation extends handler {}
export class Energy extends handler {}
export class Mecha extends handler {}
export class Wonder extends handler {}
export class Pirate extends handler {}
export class Login extends handler {}
