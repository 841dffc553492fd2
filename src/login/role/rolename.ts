// What every form for a role's name needs: a random name, and the check for forbidden words.
import { platform } from '../../engine';
import { clientdb } from '../../foundation/clientdb';
import { checkSensitiveWords } from '../../foundation/wordfilter';
import { sdkmanager } from '../../net/sdkmanager';

/** A surname and a given name; row 0 says how many there are of each part. */
export function randomName(): string {
  const row = (id: number) => clientdb.instance.getRollNameConfig()?.[id];
  const counts = row(0);
  const part = (column: 'surname' | 'midname' | 'name') => row(Math.floor(platform.random() * Number(counts?.[column] ?? 0)) + 1)?.[column] ?? '';
  return part('surname') + part('midname') + part('name');
}

/** Checks a name for forbidden words: by the channel's own check, by the game's word list, or not at all, as the channel wants it. */
export function checkWording(name: string, answer: (isOk: boolean, checked: string) => void): void {
  const sdk = sdkmanager.instance;
  if (sdk.getIsMsgCheck()) sdk.checkMsgBySdk(name, pass => answer(pass, name));
  else if (sdk.checkSensitiveWordsInClient()) checkSensitiveWords(name, ({ isOk, checkString }) => answer(isOk, checkString));
  else answer(true, name);
}
