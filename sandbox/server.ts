import { createServer, type IncomingMessage, type Server, type ServerResponse } from 'node:http';
import { text } from 'node:stream/consumers';
import { contentResolvers } from './content';
import { clientOf, createContext } from './context';
import { createEndpoint } from './endpoint';
import { federatedResolvers } from './federated';
import { readHome } from './federated/cms';
import { type Handler, sendJson } from './http';
import { keepWorlds } from './keeping';
import { pageRoutes } from './pages';
import { sendPicture } from './pictures';
import { DEMO_CODE, findPlayer } from './players/contacts';
import { readLedger } from './players/ledger';
import { signIn } from './players/world';
import { OPERATION_SITUATIONS, readSituations, SITUATIONS } from './situations';

const queryOf = ({ url = '/' }: IncomingMessage) => new URL(url, 'http://localhost').searchParams;

/** Tells and sets the situations of a client while its application runs. */
const situations: Handler = (request, response) => {
  const query = queryOf(request);
  const client = clientOf(query.get('client') ?? '');
  if (request.method === 'POST') client.situations = readSituations(query.get('set'));
  sendJson(response, {
    holding: client.situations,
    known: [...SITUATIONS, ...OPERATION_SITUATIONS.map((name) => `${name}:OPERATION`)],
  });
};

/** Tells the sections of the home, and takes others while the application runs. */
const home: Handler = async (request, response) => {
  const context = createContext(request);
  if (request.method === 'POST') {
    const sections = JSON.parse(await text(request));
    context.client.home = Array.isArray(sections) ? sections : undefined;
  }
  sendJson(response, readHome(context));
};

/** Signs a demo player in without the form, for tools and tests. */
const session: Handler = (request, response) => {
  const { world, holds } = createContext(request);
  const wanted = queryOf(request).get('player') ?? 'player@demo.test';
  const player = findPlayer(world, wanted.includes('@') ? { email: wanted } : { phone: wanted });
  if (!player) throw new Error(`No player ${wanted}`);
  sendJson(response, { ...signIn(world, player, holds), deviceId: 'sandbox-device', userId: player.user.id });
};

/** The content endpoint answers at a host "api.", the federated one at "api-v2." or, without names, under "/v2". */
export function createSandbox(worldsFile = process.env.SANDBOX_WORLDS): Server {
  const kept = worldsFile ? keepWorlds(worldsFile) : undefined;
  const content = createEndpoint('content', contentResolvers);
  const federated = createEndpoint('federated', federatedResolvers);

  const graphql: Handler = (request, response) => {
    const { holds } = createContext(request);
    if (holds('offline')) return request.socket.destroy();
    if (holds('http-503')) return response.writeHead(503).end();
    // The application checks whether the server can be reached.
    if (request.method === 'HEAD') return response.writeHead(204).end();
    const isFederated = request.headers.host?.startsWith('api-v2.') || request.url?.startsWith('/v2/');
    return (isFederated ? federated : content)(request, response);
  };

  const pictures: Handler = (request, response) =>
    sendPicture(new URL(request.url ?? '', 'http://localhost'), response);

  const routes: Record<string, Handler> = {
    graphql,
    v2: graphql,
    situations,
    session,
    home,
    ledger: (request, response) =>
      sendJson(
        response,
        [...clientOf(queryOf(request).get('client') ?? '').worlds.values()].flatMap(readLedger),
      ),
    pictures,
    ...pageRoutes,
  };

  return createServer(async (request, response) => {
    allowPage(request, response);
    // A browser sends a request again by itself when a connection that it used before breaks: a deposit whose answer
    // the sandbox loses would be made twice.
    response.shouldKeepAlive = false;
    if (request.method === 'OPTIONS') {
      response.writeHead(204).end();
      return;
    }
    const [, first = ''] = (request.url ?? '/').split(/[/?]/);
    try {
      const handle = Object.hasOwn(routes, first) && routes[first];
      if (handle) await handle(request, response);
      else response.writeHead(404).end();
      if (first !== 'pictures') kept?.save();
    } catch (error) {
      response.writeHead(400, { 'content-type': 'text/plain' }).end(String(error));
    }
  });
}

/** The application is served from another origin and sends credentials, for which "*" does not count. */
function allowPage(request: IncomingMessage, response: ServerResponse) {
  const { origin } = request.headers;
  if (!origin) return;
  response.setHeader('Access-Control-Allow-Origin', origin);
  response.setHeader('Access-Control-Allow-Credentials', 'true');
  response.setHeader('Access-Control-Expose-Headers', 'Date');
  response.setHeader('Access-Control-Max-Age', '7200');
  response.setHeader('Vary', 'Origin');
  const asked = request.headers['access-control-request-headers'];
  if (asked) response.setHeader('Access-Control-Allow-Headers', asked);
}

export const greeting = (port: number) =>
  `Sandbox: http://localhost:${port}/ (one-time code ${DEMO_CODE}, password of the demo players in sandbox/README.md)`;
