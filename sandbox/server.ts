import { readFileSync } from 'node:fs';
import { createServer, type IncomingMessage, type Server, type ServerResponse } from 'node:http';
import { join } from 'node:path';
import { buildSchema } from 'graphql';
import { createHandler } from 'graphql-http/lib/use/http';

const endpoint = (catalogue: 'content' | 'federated', rootValue: unknown) => {
  const text = readFileSync(join(__dirname, `../schema/${catalogue}.schema.graphql`), 'utf8');
  return createHandler({ schema: buildSchema(text), rootValue });
};

/** The content endpoint answers at a host "api.", the federated one at "api-v2.". */
export function createSandbox(): Server {
  const content = endpoint('content', {});
  const federated = endpoint('federated', {});

  return createServer((request, response) => {
    allowPage(request, response);
    if (request.method === 'OPTIONS') {
      response.writeHead(204).end();
      return;
    }
    if (request.url?.startsWith('/graphql')) {
      const answer = request.headers.host?.startsWith('api-v2.') ? federated : content;
      void answer(request, response);
      return;
    }
    response.writeHead(404).end();
  });
}

/** The application is served from another origin and sends credentials, for which "*" does not count. */
function allowPage(request: IncomingMessage, response: ServerResponse) {
  const { origin } = request.headers;
  if (!origin) return;
  response.setHeader('Access-Control-Allow-Origin', origin);
  response.setHeader('Access-Control-Allow-Credentials', 'true');
  response.setHeader('Access-Control-Max-Age', '7200');
  response.setHeader('Vary', 'Origin');
  const asked = request.headers['access-control-request-headers'];
  if (asked) response.setHeader('Access-Control-Allow-Headers', asked);
}
