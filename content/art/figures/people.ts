// Pictures of heroes and foes: heads for tiles and faces, busts for cards, whole figures for draws and the team.
import map from '../../tables/map';
import pet from '../../tables/pet';
import type { Foe, Hero } from '../../world/fighter';
import { foes } from '../../world/foes';
import { heroes } from '../../world/heroes';
import { at } from '../draw/shape';
import { centred, pictures, piece } from '../family';
import { below, iconPath, named, spinePath } from '../paths';
import { inField, TILE } from '../things/tile';
import { hero, portrait, spanOf } from './hero';

const people = new Map<string, Hero | Foe>([...heroes, ...foes].map(who => [String(who.id), who]));
/** The hero or foe of a code such as pet_10001. */
export const personOf = (code: string) => people.get(code.match(/\d{5}/)?.[0] ?? '');

const head = (who: Hero | Foe) => {
  const k = 0.86;
  return piece(
    heroes.includes(who as Hero) ? `heads_${who.camp}` : 'heads_foes',
    TILE,
    TILE,
    inField(at(TILE / 2 - 6 * k, TILE * 1.02 + 118 * k, portrait({ ...who.look, size: 1 }, { line: 4.5 }), k)),
  );
};
const BUST = [150, 216] as const;
/** Lists show the heroes of a camp side by side: they share a sheet. */
const bust = (who: Hero | Foe) =>
  piece(`busts_${who.camp}`, ...BUST, at(BUST[0] / 2 - 4, BUST[1] * 0.68 + 88, portrait({ ...who.look, size: 1 }, { line: 4.5, flow: 0.4 }, 'wait'), 0.98));
/** Weapons that would hide the figure in the pose "ready": these figures are shown in "wait". */
const STANDING = ['staff', 'umbrella', 'lantern', 'flute', 'brush'];
/** The whole figure, ready to strike, with room for weapon and cape; its feet stand 30 above the lower edge. */
function full({ look }: Hero | Foe, code: string) {
  const [w, h] = [560, 440];
  const pose = look.beast || STANDING.includes(look.weapon ?? '') ? 'wait' : 'ready';
  const [left, top, right] = spanOf(look, pose);
  const k = Math.min(1.42, (h - 40) / -top, (w - 16) / (right - left));
  const x = Math.max(8 - w / 2 - left * k, Math.min(0, w / 2 - 8 - right * k));
  return centred(`lihui/${code}`, w, h, at(x, h / 2 - 30, hero(look, pose, { line: 4.2, flow: 0.6 }), k));
}
const of = (draw: (who: Hero | Foe, code: string) => ReturnType<typeof head>) => (code: string) => {
  const who = personOf(code);
  return who && draw(who, code);
};

/** The drawCodes of the maps' rulers, whose full pictures the maps show. */
const rulerCodes = map.rows.flatMap(({ petId }) => pet.rows.find(row => row.ID === petId)?.drawCode ?? []);
const heroCodes = pet.rows.flatMap(row => ('isInPetList' in row && row.code1 ? [row.code1] : []));

export default pictures({
  draws: [
    [/^icon\/pet\/(\w+)$/, of(head)],
    [/^icon\/banshenxiang\/(\w+?)(?:_bs)?$/, of(bust)],
    [/^icon\/lihui\/(\w+)$/, of(full)],
  ],
  paths: [
    ...named(pet, ['code1'], iconPath),
    ...named(pet, ['spineCode'], spinePath),
    ...rulerCodes.map(below('icon/lihui')),
    ...heroCodes.flatMap(code => [`icon/lihui/${code}`, `icon/banshenxiang/${code}_bs`, spinePath(`${code}_large`)]),
  ],
});
