// Answers to the server module Formation.
import type { Handles, Reply } from '../../content/schema';
import { NET_EVT } from '../foundation/eventdef';
import { emit } from '../foundation/eventmanager';
import { handler } from '../net/csdefmanager';
import { formationmanager } from './formationmanager';

/** Drops the messages of the server module Transform. */
export class Transform extends handler {}

export class Formation extends handler implements Handles<'Formation'> {
  onQuery({ data }: Reply<'Formation', 'onQuery'>): void {
    formationmanager.instance.setFormationDB(data);
  }
  onJustFormation({ data }: Reply<'Formation', 'onJustFormation'>): void {
    formationmanager.instance.updateForamtion(data);
    emit(NET_EVT.OB_JUST_FORMATION, data);
  }
}
