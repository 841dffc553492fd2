// Fills the foundation's ports for the game server and the channel, and those within this folder.
import { sdk, server } from '../foundation/ports';
import { gameline, login } from './ports';
import { sdkmanager } from './sdkmanager';
import { socketmanager } from './socketmanager';
import { isAnswering, isArriving } from './waiting';

export function install(): void {
  server.fill({
    getNowServerTime: () => socketmanager.instance.getNowServerTime(),
    isAnswering,
    // Wrapped in a function so that each call reads the value of that moment; passed as a value it
    // would stay as it was at install.
    isAway: () => socketmanager.instance.isAway,
    isAsking: () => socketmanager.instance.isAsking,
    isArriving,
  });
  gameline.fill({
    connectAnew: () => {
      // Set before connect, which therefore already finds the id at 0.
      socketmanager.instance.setClientID(0);
      socketmanager.instance.connect();
    },
    close: () => socketmanager.instance.close(),
  });
  const { instance } = sdkmanager;
  // logindata calls this once it has both the account's answer and the server list, whichever
  // comes last.
  login.fill({ success: () => instance.loginsuccess() });
  // Members passed without an arrow are read from the instance now, so replacing one later has no
  // effect here.
  sdk.fill({
    getIsAudit: instance.getIsAudit,
    getIsSDKAudio: () => instance.getIsSDKAudio(),
    playBgMusic: instance.playBgMusic,
    resumeBgMusic: instance.resumeBgMusic,
    pauseBgMusic: instance.pauseBgMusic,
    stopBgMusic: instance.stopBgMusic,
    setMusicVolume: instance.setMusicVolume,
    playPetSay: instance.playPetSay,
    stopPetSay: instance.stopPetSay,
    resetGame: () => instance.resetGame(),
  });
}
