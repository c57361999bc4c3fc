import { sportEvents } from '../casino/sports';
import type { Context } from '../context';
import { textsOf } from '../texts';
import { pageMarkup } from './shell';

const STYLE = `
header { position: sticky; top: 0; display: flex; gap: 8px; padding: 12px 18px; background: #0f0a1f; }
header button { padding: 8px 14px; font-size: 13px; }
header #bets { margin-right: auto; }
h1 { font-size: 17px; margin: 18px 0 8px; }
.event { display: block; color: inherit; text-decoration: none; background: #251a40; border-radius: 14px; padding: 12px; margin-bottom: 8px; }
.league { display: flex; justify-content: space-between; font-size: 12px; color: #9a90b8; }
.live { color: #ff5a5a; }
.teams { font-weight: 700; margin: 6px 0 10px; }
.teams.open { font-size: 20px; text-align: center; padding: 18px 0; }
.odds { display: flex; gap: 6px; }
.odd { flex: 1; min-width: 0; display: flex; flex-direction: column; gap: 2px; padding: 7px; border-radius: 9px; background: #3a2b60; font-size: 12px; font-weight: 400; justify-content: space-between; overflow-wrap: anywhere; }
.odd b { font-size: 15px; }
.chosen { background: #2bb673; }
.quiet { color: #9a90b8; background: none; }`;

export function sportsbookPage(query: URLSearchParams, context: Context): string {
  const labels = textsOf(context).embedded.sport;
  const isGuest = !query.has('player');
  const { signIn, signUp } = textsOf(context).embedded;
  return pageMarkup({
    title: 'Sport',
    style: STYLE,
    body: `<header><button class="quiet" id="bets">${labels.bets}</button>${
      isGuest ? `<button class="quiet" id="in">${signIn}</button><button id="up">${signUp}</button>` : ''
    }</header><main></main>`,
    script: 'sportsbook',
    data: {
      events: sportEvents(),
      labels,
      isGuest,
      locale: context.market.locale,
      lastsMs: isGuest ? null : Number(query.get('until')) - Date.now(),
    },
  });
}
