// The remote file game.json, by which a publisher changes a released game: its login server, review modes, adverts.
import { platform } from '../../engine';
import { wholeAddress } from '../../foundation/addresses';
import { configEnum, type GameConfig } from '../../foundation/urlconfig';

export interface SwitchFile {
  /** The login server's address. */
  svrUrl?: unknown;
  isIosCheck?: boolean;
  isMiniGameIosCheck?: boolean;
  isAudit?: boolean;
  isNewAutoLogin?: boolean;
  isOpenAD?: boolean;
  isCloseLog?: boolean;
  isChangeImg?: boolean;
}
/** Switches that only some adapters read. */
export type Switch = 'isAudit' | 'isNewAutoLogin' | 'isOpenAD';

/** Where an adapter's file lies; nothing when the channel asks for none. */
export type Place = (config: GameConfig) => string | undefined;

const fileIn = (folder: string) => wholeAddress(`${folder}/game.json`);
const belowRemote = (config: GameConfig, folder: string) => (config.isNeedGameJson ? fileIn(`${config.remoteResUrl ?? '/'}${folder}`) : undefined);
const editionOf = (config: GameConfig) => (config.isDebug ? 'debug' : 'release');

export const inVersionFolder: Place = config => belowRemote(config, configEnum.getGameVer());
/** As inVersionFolder, with the time as a query, so that no cache answers. */
export const inVersionFolderNow: Place = config => inVersionFolder(config)?.concat(`?${platform.now()}`);
export const inReleaseFolder: Place = config => belowRemote(config, `${editionOf(config)}_100`);
/** The place of an Android app's switch file: each app always reads one, from a host of its own. */
export const onHost =
  (host: string): Place =>
  config =>
    fileIn(`${host}/android/${editionOf(config)}`);
