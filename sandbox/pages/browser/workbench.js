/* Switches the situations of a client and shows what the casino is made of. */
(() => {
  const { situations, holding, games } = window.DATA;
  const client = document.getElementById('client');
  const held = new Set(holding);
  const list = document.getElementById('situations');
  for (const name of situations) {
    const button = Object.assign(document.createElement('button'), { textContent: name });
    const paint = () => {
      button.className = held.has(name) ? '' : 'quiet';
    };
    button.onclick = () => {
      if (!held.delete(name)) held.add(name);
      paint();
      fetch(`/situations?client=${encodeURIComponent(client.value)}&set=${[...held]}`, { method: 'POST' });
    };
    paint();
    list.append(button);
  }
  const tiles = document.getElementById('games');
  for (const { slug, name } of games) {
    tiles.append(
      Object.assign(new Image(), { src: `/pictures/game/${slug}.png?w=400`, title: name, loading: 'lazy' }),
    );
  }
})();
