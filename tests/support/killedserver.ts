// A server process for kill.test.ts, with a request that changes two players at once: a coin goes from one to the other.
import { prepareGame } from '../../server/core/open';
import { modules, type Player } from '../../server/frame';
import { startServer } from '../../server/index';
import { give, take } from '../../server/shared/holdings';

await prepareGame();
Object.assign(modules.get('Friend')!.requests!, {
  sendMP(p: Player, friendID: number) {
    take(p, { 43001: 1 });
    give(p.player(friendID), { 43001: 1 });
    p.push.Friend.onSendMP({} as never);
  },
});
const { port } = await startServer({ port: 0, folder: process.argv[2] });
console.log(port);
