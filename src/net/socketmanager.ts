// The client's one connection to the game server.

export const kSocketMsgTypeHeart = 1;
export const kSocketMsgTypeSys = 2;
export const kSocketMsgTypeUser = 3;

export class socketmanager {
  private static _instance?: socketmanager;
  static get instance(): socketmanager {
    socketmanager._instance ??= new socketmanager();
    return socketmanager._instance;
  }

  /** Where the data of user frames goes; the protocol registry sets it. */
  onUserData: (list: readonly unknown[]) => void = () => {};

  send(_type: number, _data: readonly unknown[]): void {}

  /** The server's time in whole seconds. */
  getNowServerTime(): number {
    return 0;
  }
}
