// The altar's pages. Each belongs to the feature whose things it takes apart, and is registered there.
import { systemmanager } from '../../main/system/systemmanager';
import { Registry } from '../../rules/registry';
import { SYS_VIEW_ENUM as S } from '../../rules/systems';

const layouts = new Registry<number, string>(); // lasts: features register here

/** tab: one of ALTAR's in the system table. The layout is drawn on the whole screen from y 176 on, with a seam at 640, on an altarPanel() of its own. */
export const registerAltarPage = (tab: number, layout: string): void => void layouts.set(tab, layout);
export const altarLayout = (tab: number): string | undefined => layouts.get(tab);

/** Titles of the tabs that the player has reached, by tab. */
export const altarTabs = (): Record<number, string> => systemmanager.instance.getSystemFuncsNames(S.ALTAR)!;
