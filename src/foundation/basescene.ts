/*
 * Ties a scene to the audio manager, the asset cache and the platform's hide and show events while
 * it lives; destroying it ends the schedule and the platform listeners.
 */
import { AudioSource, platform } from '../engine';
import { audiomanager } from './audiomanager';
import { basecomponent } from './basecomponent';
import { sdk } from './ports';
import { resmanager } from './resmanager';

/** Base of the scenes that host views and pop-ups. It owns the audio sources, and releases unused assets every second. */
export class basescene extends basecomponent {
  /**
   * Functions that take back the platform listeners; onDestroy() empties the list as it runs them.
   */
  private readonly forget: (() => void)[] = [];

  override onLoad(): void {
    super.onLoad();
    this.schedule(this.checkRemoveCacheSchedule, 1);
    if (!sdk.getIsSDKAudio()) audiomanager.instance.setBgAudioSound(this.node.add(AudioSource));
    audiomanager.instance.setEffectSound(this.node.add(AudioSource));
    this.forget.push(
      platform.onHide(() => this.onHide()),
      platform.onShow(() => this.onShow()),
    );
  }

  override onDestroy(): void {
    super.onDestroy();
    this.unschedule(this.checkRemoveCacheSchedule);
    for (const off of this.forget.splice(0)) off();
  }

  readonly checkRemoveCacheSchedule = (dt: number): void => resmanager.instance.checkRemoveCacheSchedule(dt);

  onHide(): void {}

  /**
   * A subclass that overrides this calls super, or the background music isn't resumed here.
   */
  onShow(): void {
    audiomanager.instance.resumeBgMusic();
  }
}
