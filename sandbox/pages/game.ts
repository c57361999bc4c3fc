import { gameOf } from '../casino/catalogue';
import type { Context } from '../context';
import { LOOKS } from '../pictures/looks';
import { wager } from '../players/bonuses';
import { textsOf } from '../texts';
import { pageMarkup } from './shell';

const DEMO_UNITS = 1000;
const ROWS = 3;
const REELS = 3;

const STYLE = `
html, body { height: 100%; }
body { display: flex; flex-direction: column; overscroll-behavior: none; user-select: none; }
canvas { flex: 1; width: 100%; min-height: 0; }
#message { position: absolute; top: 12px; left: 0; right: 0; text-align: center; font-size: 22px; font-weight: 800; color: #ffd43b; text-shadow: 0 2px 8px #000; }
footer { display: grid; grid-template-columns: 1fr auto 1fr; gap: 8px; align-items: center; padding: 10px 12px; background: #0f0a1f; }
footer small { display: block; color: #9a90b8; font-size: 12px; }
#spin { border-radius: 50%; width: 76px; height: 76px; padding: 0; background: linear-gradient(#ffb01f, #ff5a36); }
.bet { justify-self: end; display: flex; align-items: center; gap: 8px; text-align: center; }
.bet button { padding: 7px 13px; background: #33274f; }
nav { display: flex; justify-content: space-between; padding: 0 12px 12px; background: #0f0a1f; font-size: 13px; }
nav a { color: #b9a8ff; text-decoration: none; }
@media (max-width: 360px) {
  footer { gap: 4px; padding: 10px 8px; font-size: 13px; }
  #spin { width: 60px; height: 60px; font-size: 11px; }
  .bet { gap: 4px; }
  .bet button { padding: 7px 9px; }
}`;

/** The page of a game. `seat` is who plays for money; without one it is a demo. */
export function gamePage(slug: string, seat: string | null, context: Context): string | undefined {
  const game = gameOf(slug);
  if (!game) return undefined;
  const { market, world, page, address } = context;
  const player = seat ? world.seats.get(seat) : undefined;
  const labels = textsOf(context).embedded;
  const symbols = [...new Set([...LOOKS[game.theme].motifs, 'seven', 'bell', 'diamond', 'clover'])].slice(
    0,
    7,
  );
  return pageMarkup({
    title: game.name,
    style: STYLE,
    body: `
<div id="message"></div>
<canvas></canvas>
<footer>
  <div><small>${player ? labels.balance : labels.demo}</small><b id="balance"></b></div>
  <button id="spin">${labels.spin}</button>
  <div class="bet"><button id="less">−</button><span><small>${labels.bet}</small><b id="bet"></b></span><button id="more">+</button></div>
</footer>
<nav><a href="${address('/games')}">${labels.lobby}</a><a href="${address('/deposit')}">${labels.deposit}</a></nav>`,
    script: 'game',
    data: {
      name: game.name,
      symbols: symbols.map((name) => address(`/pictures/motif/${name}.png?w=200`)),
      backdrop: address(`/pictures/scene/${slug}.png?w=600`),
      bets: [0.2, 0.5, 1, 2, 5, 10].map((units) => units * market.unit),
      balance: player ? (player.user.balance.amount ?? 0) : DEMO_UNITS * market.unit,
      locale: market.locale,
      currency: market.currency,
      roundUrl: page('/round', player && seat ? { seat, slug } : { slug }),
      labels,
    },
  });
}

type Round = { bet: number; symbols: number };

/** One round: a row of equal symbols pays, a rare symbol more. */
export function playRound(
  { bet, symbols }: Round,
  slug: string | null,
  seat: string | null,
  context: Context,
) {
  const player = seat ? context.world.seats.get(seat) : undefined;
  const balance = player?.user.balance;
  if (balance && (balance.amount ?? 0) < bet) return { error: 'balance' };
  const grid = Array.from({ length: REELS }, () =>
    Array.from({ length: ROWS }, () => Math.floor(Math.random() ** 1.6 * symbols)),
  );
  const winning: number[] = [];
  let win = 0;
  for (let row = 0; row < ROWS; row++) {
    const first = grid[0]?.[row] ?? 0;
    if (grid.some((reel) => reel[row] !== first)) continue;
    win += bet * 3 * (1 + first);
    for (let reel = 0; reel < REELS; reel++) winning.push(reel * ROWS + row);
  }
  if (player && balance) {
    balance.amount = (balance.amount ?? 0) - bet + win;
    wager(player, bet, context.market);
    const game = gameOf(slug);
    player.bets.unshift({
      betId: String(920_000 + player.bets.length),
      betAmount: bet,
      winAmount: win,
      currencyId: context.market.currency,
      gameId: game?.gameId,
      gameName: game?.name,
      gameSlug: slug,
      createdAt: new Date().toISOString(),
    });
  }
  return { grid, win, winning, balance: balance?.amount };
}
