/*
 * The sportsbook. It exchanges messages with the page that embeds it: events go out as { action, ... }, commands come
 * in as { command, payload }.
 */
(() => {
  const { events, labels, isGuest, locale, lastsMs } = window.DATA;
  const tell = (action, more) => window.postMessage({ action, ...more }, '*');
  const list = document.querySelector('main');
  const time = new Intl.DateTimeFormat(locale, { hour: '2-digit', minute: '2-digit' });

  const element = (tag, className, text) =>
    Object.assign(document.createElement(tag), { className, textContent: text ?? '' });

  function card(event, isOpen) {
    const box = element('a', 'event');
    box.href = `#/sport/${event.eventId}`;
    const head = element('div', 'league', `${event.regionName} – ${event.tournamentName}`);
    const when = event.sportService === 'live' ? labels.live : time.format(new Date(event.startTime));
    head.append(element('b', event.sportService, when));
    const odds = element('div', 'odds');
    for (const { name, odds: value } of event.outcomes) {
      const button = element('button', 'odd', name === 'X' ? labels.draw : name);
      button.append(element('b', '', value));
      button.onclick = (click) => {
        click.preventDefault();
        if (isGuest) return tell('sign_in');
        button.classList.toggle('chosen');
      };
      odds.append(button);
    }
    box.append(head, element('div', isOpen ? 'teams open' : 'teams', event.eventName), odds);
    return box;
  }

  function show() {
    const path = location.hash.slice(1) || '/sport';
    list.replaceChildren();
    if (path.startsWith('/bet-history')) {
      list.append(
        element('h1', '', labels.bets),
        element('p', 'quiet', isGuest ? labels.signIn : labels.slip),
      );
    } else {
      const chosen = events.filter(({ eventId }) => path.endsWith(String(eventId)));
      const shown = chosen.length > 0 ? chosen : events;
      for (const sport of new Set(shown.map(({ sportName }) => sportName))) {
        list.append(element('h1', '', labels.sports[sport]));
        list.append(
          ...shown
            .filter(({ sportName }) => sportName === sport)
            .map((event) => card(event, chosen.length > 0)),
        );
      }
    }
    tell('page_change', { url: path });
  }

  addEventListener('hashchange', show);
  addEventListener('message', ({ data }) => {
    if (data?.command === 'redirect') location.hash = data.payload.url;
  });
  document.getElementById('bets').onclick = () => {
    location.hash = '/bet-history';
  };
  for (const [id, action] of [
    ['in', 'sign_in'],
    ['up', 'sign_up'],
  ]) {
    document.getElementById(id)?.addEventListener('click', () => tell(action));
  }
  show();
  if (lastsMs !== null) setTimeout(() => tell('session_expired'), lastsMs);
})();
