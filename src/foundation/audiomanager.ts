// Plays the game's audio: one music track at a time, and short sounds.
import { type AudioClip, type AudioSource, platform } from '../engine';
import { AudioConfig } from './audioconfig';
import { clientdb } from './clientdb';
import { sdk, systems } from './ports';
import { fetchLater } from './preloadlater';
import { AssetType, G_CACHE_LIFE_TIME, resmanager } from './resmanager';

/** Milliseconds after which a sound comes too late to be played. */
const LATE = 1000;

const isOn = (key: string): boolean => platform.storage.get(key) !== 'false';

export class audiomanager {
  private static _instance?: audiomanager;
  static get instance(): audiomanager {
    audiomanager._instance ??= new audiomanager();
    return audiomanager._instance;
  }

  /** The audio sources of the current scene. */
  private _bgAudioSound: AudioSource | null = null;
  private _effectSound: AudioSource | null = null;
  /** The track that plays. */
  private _bgMusic = '';
  /** The track that a screen last asked for by name. */
  private _soonMusic: string | null | undefined = '';
  private _isOpenBgAudio = isOn('bgMusic');
  private _isOpenEffect = isOn('effect');
  private _isOpenBattleSound = true;
  /** The voice line that was asked for last. */
  private _petSay: object | null = null;
  /** Counts the sounds asked for, so that heard() can tell whether a tap made one. */
  private _asked = 0;
  /** Battle sounds that have just played and may not play again yet. */
  private readonly _gatherEffectList = new Set<string>();

  /** Takes the music source of a new scene, on which nothing plays yet. */
  setBgAudioSound(source: AudioSource): void {
    source.loop = true;
    this._bgMusic = '';
    this._bgAudioSound = source;
  }

  setEffectSound(source: AudioSource): void {
    this._effectSound = source;
  }

  setBgAudioIsOpen(on: boolean): void {
    this._isOpenBgAudio = on;
  }

  setEffectSoundIsOpen(on: boolean): void {
    this._isOpenEffect = on;
  }

  /** Battle sounds are heard on the idle and the battle screen only. */
  setOpenBattleSound(on: boolean): void {
    this._isOpenBattleSound = on;
  }

  /** Sets the music's volume, from 0 to 1. */
  setMusicVolume(volume: number): void {
    if (sdk.getIsSDKAudio()) sdk.setMusicVolume(volume);
    else if (this.music) this.music.volume = volume;
  }

  setSoundsVolume(volume: number): void {
    if (this.effects) this.effects.volume = volume;
  }

  private get music(): AudioSource | null {
    return this._bgAudioSound?.isValid ? this._bgAudioSound : null;
  }
  private get effects(): AudioSource | null {
    return this._effectSound?.isValid ? this._effectSound : null;
  }

  // ---- music ----

  /** The music of a screen: this track, or the one of its record, or that of the city. */
  playBgMusic(sysID: number, path?: string | null): void {
    this._soonMusic = path;
    if (!this._isOpenBgAudio) return;
    const track = path || systems.getSysByID(sysID)?.bgMusic || AudioConfig.SCENE_CITY_MUSIC;
    if (track !== this._bgMusic) this.changeTrack(track);
  }

  private changeTrack(track: string): void {
    this._bgMusic = track;
    if (sdk.getIsSDKAudio()) sdk.playBgMusic(track);
    // half a megabyte, which comes after the pictures that one waits for
    else fetchLater([['music', arrived => this.beginTrack(arrived)]]);
  }
  /** Fetches the track that is wanted by now. Only its source holds it, and lets go of the old one for it: a minute of music takes as much memory as a screen. */
  private beginTrack(arrived: () => void): void {
    const track = this._bgMusic;
    resmanager.instance.loadResource(AssetType.AudioClip, track, (_error, clip) => {
      const source = this.music;
      const isWanted = this._bgMusic === track;
      if (clip && isWanted && source) {
        if (!this._isOpenBgAudio)
          source.clip = clip; // resumeBgMusic will play it
        else if (source.clip !== clip || !source.playing) restart(source, clip);
      } else if (!clip && isWanted) this._bgMusic = ''; // so that it is asked for again
      if (clip) resmanager.instance.removeResource(AssetType.AudioClip, track);
      arrived();
    });
  }

  /** Goes on with the music, or begins with the track that was asked for while it was off. */
  resumeBgMusic(): void {
    if (!this._isOpenBgAudio) return;
    const source = this.music;
    if (sdk.getIsSDKAudio()) sdk.resumeBgMusic(this._soonMusic ?? '');
    else if (source && !source.playing && source.clip) source.play();
    else if (this._soonMusic && this._soonMusic !== this._bgMusic && !source?.playing) this.changeTrack(this._soonMusic);
  }

  pauseBgMusic(): void {
    if (sdk.getIsSDKAudio()) sdk.pauseBgMusic();
    else if (this.music?.playing) this.music.pause();
  }

  stopBgMusic(): void {
    if (sdk.getIsSDKAudio()) sdk.stopBgMusic();
    else if (this.music?.playing) this.music.stop();
  }

  // ---- sounds ----

  /** Runs a tap's handler, and plays the default click if the handler played no sound. */
  heard(tap: () => void): void {
    const before = this._asked;
    tap();
    if (this._asked === before) this.palyButtonEffect();
  }

  playEffect(path: string): void {
    this._asked++;
    if (!this._isOpenEffect) return;
    loadSound(path, clip => this.effects?.playOneShot(clip));
  }

  /** Plays button click number 1 or 2. */
  palyButtonEffect(n = 1): void {
    const path = [undefined, AudioConfig.UI_DIANJI_1, AudioConfig.UI_DIANJI_2][n];
    if (path) this.playEffect(path);
  }

  /** Plays the sound of a refusal. */
  playUIWarningEffect(): void {
    this.playEffect(AudioConfig.UI_Warning);
  }

  playBattleCVSound(path: string): void {
    if (this._isOpenBattleSound) this.playEffect(path);
  }
  playSkillStartSound(path: string): void {
    this.playBattleCVSound(path);
  }
  playSkillEndSound(path: string): void {
    this.playBattleCVSound(path);
  }

  /** Plays a hero's voice line; only one plays at a time. */
  playPetSay(path: string): void {
    this._asked++;
    if (!path || !this._isOpenEffect) return;
    if (sdk.getIsSDKAudio()) {
      sdk.playPetSay(path);
      return;
    }
    const line = {};
    this._petSay = line;
    loadSound(path, clip => this.effects && this._petSay === line && restart(this.effects, clip));
  }

  stopPetSay(): void {
    this._petSay = null;
    if (sdk.getIsSDKAudio()) sdk.stopPetSay();
    else this.effects?.stop();
  }

  /** A battle sound; the same one is heard again only after the interval (milliseconds). It stays loaded. */
  playGatherEffect(path: string, interval = 200): void {
    const name = resmanager.instance.getResourcesName(path);
    if (!this._isOpenEffect || this._gatherEffectList.has(name)) return;
    const asked = platform.now();
    resmanager.instance.loadResource(AssetType.AudioClip, path, (_error, clip) => {
      if (!clip || isLate(asked) || this._gatherEffectList.has(name)) return;
      this._gatherEffectList.add(name);
      const volume = Number(clientdb.instance.getCtrlCfgBtName('battleSound_skill')?.value || 100) / 100;
      this.effects?.playOneShot(clip, volume);
      platform.setTimeout(() => this._gatherEffectList.delete(name), interval);
    });
  }

  clearGatherEffectList(): void {
    this._gatherEffectList.clear();
  }
}

function restart(source: AudioSource, clip: AudioClip): void {
  source.stop();
  source.clip = clip;
  source.play();
}

const isLate = (asked: number): boolean => platform.now() - asked > LATE;

/** Plays a sound as soon as it is loaded, unless its moment has passed. */
function loadSound(path: string, play: (clip: AudioClip) => void): void {
  const asked = platform.now();
  resmanager.instance.loadResource(AssetType.AudioClip, path, (_error, clip) => {
    if (!clip) return;
    if (!isLate(asked)) play(clip);
    release(path);
  });
}

function release(path: string): void {
  resmanager.instance.addRemoveResCache({ assetPath: path, assetType: AssetType.AudioClip, time: G_CACHE_LIFE_TIME });
}
