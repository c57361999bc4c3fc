/* Switches the situations of a client and shows what the casino is made of. */
(() => {
  const { situations, holding, games } = window.DATA;
  const client = document.getElementById('client');
  const held = new Set(holding);
  const list = document.getElementById('situations');
  const send = () =>
    fetch(`/situations?${new URLSearchParams({ client: client.value, set: [...held] })}`, { method: 'POST' });
  const addButton = (name) => {
    const button = Object.assign(document.createElement('button'), { textContent: name });
    const paint = () => {
      button.className = held.has(name) ? '' : 'quiet';
    };
    button.onclick = () => {
      if (!held.delete(name)) held.add(name);
      paint();
      send();
    };
    paint();
    list.append(button);
  };
  new Set([...situations, ...holding]).forEach(addButton);

  const one = document.getElementById('one');
  one.onsubmit = async (event) => {
    event.preventDefault();
    const { situation, operation, key } = Object.fromEntries(new FormData(one));
    const name = `${situation}:${operation}${key && `=${key}`}`;
    if (held.has(name)) return;
    held.add(name);
    const answer = await send();
    if (answer.ok) return addButton(name);
    held.delete(name);
    alert(await answer.text());
  };
  const tiles = document.getElementById('games');
  for (const { slug, name } of games) {
    tiles.append(
      Object.assign(new Image(), { src: `/pictures/game/${slug}.png?w=400`, title: name, loading: 'lazy' }),
    );
  }
})();
