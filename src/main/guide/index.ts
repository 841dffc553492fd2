// The tutorial.
import { guide } from '../../foundation/ports';
import { newcomer } from '../../login/ports';
import { guidemanager } from './guidemanager';

/**
 * Fills the ports through which other modules, such as home, reach the tutorial without importing
 * its manager.
 */
export function install(): void {
  // Looks the instance up at each call instead of keeping the one from install time.
  const tutorial = () => guidemanager.instance;
  guide.fill({
    isFinished: () => tutorial().isFinished(),
    setGuildNode: (...parts) => tutorial().setGuildNode(...parts),
    setUp: () => tutorial().setUp(),
    getChangeSysCfg: () => tutorial().getChangeSysCfg(),
    checkSystemGuide: sysIDs => tutorial().checkSystemGuide(sysIDs),
    getIsOpenSySGuide: () => tutorial().getIsOpenSySGuide(),
    pause: cover => tutorial().pause(cover),
    resume: cover => tutorial().resume(cover),
    hideGuideNode: () => tutorial().hideGuideNode(),
  });
  // A newcomer's start goes through the same setUp as the guide port, including its store-review
  // check.
  newcomer.fill({ startGuide: () => tutorial().setUp() });
}
