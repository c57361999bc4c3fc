/*
 * Builds the HTML of a start page from the world and market of the context it is given. Players
 * and studio logos are written into the markup here, while the blocks for situations and games
 * stay empty. Their lists travel in the data handed to pageMarkup next to the script name,
 * together with the situations this client already holds. The form offers the known situations and
 * operation names, so its choices follow those lists without a change here.
 */
import { GAMES, PROVIDERS, slugOf } from '../casino/games';
import { type Context, clientOf } from '../context';
import { DEMO_CODE } from '../players/contacts';
import { DEMO_PASSWORD } from '../players/player';
import { OPERATION_SITUATIONS, operationNames, SITUATIONS } from '../situations';
import { pageMarkup } from './shell';

/**
 * The ids match those in the body below. The rules for buttons in #situations and images in #games
 * style elements that this markup does not contain itself, so renaming such an id affects more
 * than the template.
 */
const STYLE = `
main { max-width: 1100px; }
#situations, #logos { display: flex; flex-wrap: wrap; gap: 8px; align-items: center; }
#situations button { padding: 8px 13px; font-size: 13px; }
#games { display: grid; grid-template-columns: repeat(auto-fill, minmax(130px, 1fr)); gap: 8px; }
#games img { width: 100%; border-radius: 12px; aspect-ratio: 1; }
#logos img { height: 34px; background: #251a40; border-radius: 8px; padding: 7px; }
#one { margin-top: 12px; display: flex; flex-wrap: wrap; gap: 8px; }
#one button { padding: 8px 13px; font-size: 13px; }
input, select { font: inherit; color: inherit; background: #33274f; border: 0; border-radius: 8px; padding: 8px 12px; }
td { padding: 3px 18px 3px 0; }
h1 { margin-top: 32px; }`;

/** The sandbox's own start page. */
export function workbenchPage(name: string, { world, market }: Context): string {
  // Read from the world at every call, so the table shows the players of that moment. The plus
  // sign is joined to the number inside the condition: a player without a phone gets an empty cell
  // and not a lone plus.
  const players = world.players
    .map(
      ({ user }) =>
        `<tr><td>${user.email ?? ''}</td><td>${user.phone ? `+${user.phone}` : ''}</td><td>${user.kycStatus}</td></tr>`,
    )
    .join('');
  // The slug in the address has to be one that providerOf can turn back into the studio, because
  // the picture route looks the studio up by it.
  const logos = PROVIDERS.map(
    (provider) => `<img src="/pictures/provider/${slugOf(provider)}.svg" alt="${provider}">`,
  );
  // The client's name loses everything but letters, digits, underscores and hyphens before it
  // enters the value attribute, so a quote cannot end the attribute early: a"b c becomes abc.
  // Inside the map callbacks, name is the option or game at hand and hides the client's name.
  // Games are cut down to slug and name to keep the rest of their fields out of the page.
  return pageMarkup({
    title: 'Sandbox',
    style: STYLE,
    body: `<main>
<h1>Situations</h1><p>Of the client <input id="client" value="${name.replace(/[^\w-]/g, '')}" placeholder="everybody else"></p><div id="situations"></div>
<form id="one"><select name="situation">${OPERATION_SITUATIONS.map((name) => `<option>${name}</option>`).join('')}</select>
<input name="operation" list="operations" placeholder="one operation" required>
<datalist id="operations">${operationNames()
      .map((name) => `<option>${name}</option>`)
      .join('')}</datalist>
<input name="key" placeholder="error key, field or seconds"> <button>Add</button></form>
<h1>Players in ${market.name}</h1><p>Password ${DEMO_PASSWORD}, one-time code ${DEMO_CODE}</p><table>${players}</table>
<h1>${PROVIDERS.length} studios</h1><div id="logos">${logos.join('')}</div>
<h1>${GAMES.length} games</h1><div id="games"></div></main>`,
    script: 'workbench',
    data: {
      situations: SITUATIONS,
      holding: clientOf(name).situations,
      games: GAMES.map(({ slug, name }) => ({ slug, name })),
    },
  });
}
