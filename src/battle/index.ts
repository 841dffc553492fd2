// The turn-based battle. core/ decides every fight without a screen; the rest of this folder starts battles, shows them and tells their outcome.
// A mode plugs in with registerBattleType (battletypes.ts), a source of battle buffs with registerGear (ports.ts).
import { clientdb } from '../foundation/clientdb';
import { fight } from '../foundation/ports';
import { registerSystem } from '../main/system/systemmanager';
import { battle } from '../net/ports';
import { G_BATTLE_TYPE_TAB } from '../rules/battle';
import { SYS_VIEW_ENUM } from '../rules/systems';
import { battlemanager } from './battlemanager';
import { registerBattleType } from './battletypes';
import { type BuffRow, type PetRow, type SkillRow, tables } from './core/tables';
import { friendlyfight } from './rivalbattle';
import { stagebattle } from './stagebattle';
import { testbattle } from './testbattle';

export function install() {
  const db = clientdb.instance;
  tables.fill({
    pet: id => db.getBaseVoById_not_Clone('pet', id) as PetRow | undefined,
    skill: id => db.getBaseVoById_not_Clone('skillnew', id) as SkillRow | undefined,
    buff: (id, level) => db.getBuffData(id, level) as BuffRow | undefined,
  });
  fight.fill({
    isWatched: () => {
      const type = battlemanager.instance.getBattleType();
      return type !== null && type !== G_BATTLE_TYPE_TAB.BattleAuto;
    },
  });
  battle.fill({ leave: () => battlemanager.instance.setBattleType(null) });
  registerSystem(SYS_VIEW_ENUM.BATTLE, { isBusy: true });
  registerBattleType(G_BATTLE_TYPE_TAB.BattleLevel, stagebattle);
  registerBattleType(G_BATTLE_TYPE_TAB.BattlePlayer, friendlyfight);
  registerBattleType(G_BATTLE_TYPE_TAB.BattleTest, testbattle);
}
