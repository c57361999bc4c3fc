import { existsSync, readFileSync, renameSync, writeFileSync } from 'node:fs';
import { deserialize, serialize } from 'node:v8';
import { type Client, clients } from './context';
import { MARKETS } from './markets';
import { createPlayer } from './players/player';
import { createWorld } from './players/world';

/** Keeps what all players did in a file, so that it survives a restart of the sandbox. */
export function keepWorlds(file: string): { save(): void } {
  clients.clear();
  for (const [name, client] of readWorlds(file)) clients.set(name, client);
  return {
    save() {
      // Write, then rename: a sandbox that is stopped while it writes keeps the last complete copy.
      writeFileSync(`${file}.new`, serialize(clients));
      renameSync(`${file}.new`, file);
    },
  };
}

function readWorlds(file: string): Map<string, Client> {
  if (!existsSync(file)) return new Map();
  try {
    const kept: Map<string, Client> = deserialize(readFileSync(file));
    for (const { worlds } of kept.values()) {
      for (const [country, world] of worlds) {
        const market = MARKETS[country];
        // Files of an older sandbox lack fields that were added since.
        Object.assign(world, { ...createWorld(market), ...world, market });
        for (const player of world.players)
          Object.assign(player, { ...createPlayer(market, player.user), ...player });
      }
    }
    return kept;
  } catch (error) {
    console.error(`${file} holds no worlds of the sandbox, which begins anew:`, error);
    return new Map();
  }
}
