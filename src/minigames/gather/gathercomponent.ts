// Base of everything that takes part in a run. Nothing here moves with the engine's frame: the frame loop ticks the systems, and each system what it owns.
// The systems find each other by name, so their files import each other as types only.
import { basecomponent } from '../../foundation/basecomponent';
import type { bulletsystem } from './bullets/bulletsystem';
import type { basefactory } from './enemies/basefactory';
import type { collidersystem } from './enemies/collidersystem';
import type { enemysystem } from './enemies/enemysystem';
import type { eftsystem } from './field/eftsystem';
import type { itemsystem } from './field/itemsystem';
import type { mapsystem } from './field/mapsystem';
import type { gathercontrol } from './gathercontrol';
import type { gatherview } from './gatherview';
import type { rolesystem } from './heroes/rolesystem';
import type { teamsyncsystem } from './team/teamsyncsystem';

interface Systems {
  gatherview: gatherview;
  gathercontrol: gathercontrol;
  rolesystem: rolesystem;
  enemysystem: enemysystem;
  collidersystem: collidersystem;
  mapsystem: mapsystem;
  eftsystem: eftsystem;
  itemsystem: itemsystem;
  bulletsystem: bulletsystem;
  factory: basefactory;
  teamsyncsystem: teamsyncsystem;
}

/** The systems of the run on the screen; outside a run there are none. */
export const world: Partial<Systems> = {}; // lasts: a run clears it when its view goes

/** Base of a run's systems, entities and parts: gives each the tick and the systems by name. */
export class gathercomponent extends basecomponent {
  /** One tick of the run: dt is in seconds, the run's speed included. */
  onTimer(_dt: number): void {}

  /** Puts a system into `world` under its name, until its node is destroyed. Systems call this in onLoad. */
  protected register<Name extends keyof Systems>(name: Name, system: Systems[Name]): void {
    world[name] = system;
    this.node.on('destroy', () => {
      if (world[name] === system) world[name] = undefined;
    });
  }

  // ---- the systems: all but the factory are registered before the first tick ----

  get gatherview(): gatherview {
    return world.gatherview!;
  }
  get gathercontrol(): gathercontrol {
    return world.gathercontrol!;
  }
  get rolesystem(): rolesystem {
    return world.rolesystem!;
  }
  get enemysystem(): enemysystem {
    return world.enemysystem!;
  }
  get collidersystem(): collidersystem {
    return world.collidersystem!;
  }
  get mapsystem(): mapsystem {
    return world.mapsystem!;
  }
  get eftsystem(): eftsystem {
    return world.eftsystem!;
  }
  get itemsystem(): itemsystem {
    return world.itemsystem!;
  }
  get bulletsystem(): bulletsystem {
    return world.bulletsystem!;
  }
  /** The factory of waves; a run against the world boss has none. */
  get factory(): basefactory | undefined {
    return world.factory;
  }
  get teamsyncsystem(): teamsyncsystem {
    return world.teamsyncsystem!;
  }
}
