/*
 * Checks which pictures a face icon asks for and what a touch on it leads to. Before each test an
 * icon is built from its prefab over small tables of faces and frames, while the player, the
 * server call and the tips are stubbed. Stubs write into one shared log, done, so the touch tests
 * compare both what happened and in which order.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { noteAskedPictures } from '../../../tests/support/askedpictures';
import { engineOn } from '../../../tests/support/bundles';
import { prefabOf } from '../../../tests/support/layouts';
import { Button, instantiate, registerComponent, scene } from '../../engine';
import { audiomanager } from '../../foundation/audiomanager';
import { clientdb } from '../../foundation/clientdb';
import { keyed, NET_EVT } from '../../foundation/eventdef';
import { eventmanager } from '../../foundation/eventmanager';
import { player } from '../../foundation/ports';
import { tipsmanager } from '../../foundation/tipsmanager';
import { Server } from '../../net/csdefmanager';
import { c_faceicon } from './c_faceicon';
import layout from './c_faceicon.prefab';

registerComponent('c_faceicon', c_faceicon);
const ME = 200001;
let face: c_faceicon;
let pictureOf: ReturnType<typeof noteAskedPictures>;
let done: unknown[] = [];

beforeEach(() => {
  // The stubs look the variable up when they run, so they write into this new array and nothing
  // carries over between tests.
  done = [];
  engineOn({});
  pictureOf = noteAskedPictures();
  // Face 99 is left out on purpose, for the case of a face that is gone; 7 and 5 are the player's
  // own face and frame.
  const faces = Object.fromEntries([1, 2, 7].map(id => [id, { id, face: `face${id}` }]));
  const frames = Object.fromEntries([1, 5].map(id => [id, { id, faceFrame: `frame${id}` }]));
  clientdb.instance.setServerCfg({ control: {}, face: faces, faceframe: frames, robot: {} });
  vi.spyOn(clientdb.instance, 'getCtrlCfgBtName').mockReturnValue(undefined);
  vi.spyOn(audiomanager.instance, 'palyButtonEffect').mockImplementation(() => {});
  vi.spyOn(audiomanager.instance, 'playEffect').mockImplementation(() => {});
  player.fill({ getRoleID: () => ME, getFaceID: () => 7, getFaceFrameID: () => 5 });
  Server.Player = { queryRoleDetailInfo: (id: number) => done.push(['ask', id]) } as unknown as typeof Server.Player;
  vi.spyOn(tipsmanager.instance, 'flyMsg').mockImplementation(() => void done.push('refused'));
  // push returns the new length, at least 1, so this logs the profile and also reports true.
  vi.spyOn(tipsmanager.instance, 'openByName').mockImplementation((_name, profile) => !!done.push(profile));
  scene.run(instantiate(prefabOf(layout)));
  face = scene.current.get(c_faceicon)!;
});
const touch = () => face.node.get(Button)!.click();
const pictures = () => [face.img_icon, face.img_frame].map(({ node }) => pictureOf(node)?.split('/').at(-1));

// Frame 0 becomes 1 through the fallback in setData. In the last case the role comes as a string;
// setData turns it into a number before comparing, so the row's 2 and 1 give way to the player's 7
// and 5.
test.each([
  ['another player', [2, false, 300001, null, 5], ['face2', 'frame5']],
  ['one without a frame, with a face that is gone', [99, false, 300001, null, 0], ['face1', 'frame1']],
  ['the player himself, whatever the row says', [2, false, String(ME), null, 1], ['face7', 'frame5']],
] as const)('shows %s', (_name, [id, isOwn, role, source, frame], shown) => {
  face.setData(id, isOwn, role, source, frame);
  expect(pictures()).toEqual(shown);
});

test('a touch asks the server for the profile, and only this one is shown', () => {
  face.setData(2, false, 300001);
  touch();
  // The event key contains the role id, so the answer for 300002 finds no listener. The first
  // answer for 300001 removes its own listener, so the second opens nothing.
  const answer = (id: number) => eventmanager.getInstance().emit(keyed(NET_EVT.PLAYER_QUERY_ROLE_DETAILINFO, id), { data: id });
  answer(300002);
  answer(300001);
  answer(300001);
  expect(done).toEqual([['ask', 300001], 300001]);
});

test('robots are not asked for, and nobody looks at himself', () => {
  // 99999 takes the robot branch, which must not log an 'ask'; the single 'refused' comes from the
  // second touch.
  face.setData(2, false, 99999);
  touch();
  face.setData(2, true);
  touch();
  expect(done).toEqual(['refused']);
});
