import { text } from 'node:stream/consumers';
import { toScriptLiteral } from '../../src/shared/lib/toScriptLiteral';
import { sportEvents } from '../casino/sports';
import { type Context, createContext } from '../context';
import { type Handler, sendJson } from '../http';
import type { Situation } from '../situations';
import { textsOf } from '../texts';
import { pdfDocument } from './document';
import { downloads } from './downloads';
import { exchangePage } from './exchange';
import { gamePage, playRound } from './game';
import { paymentPage, settlePayment } from './payment';
import { sealRoutes } from './seal';
import { browserScript, pageMarkup } from './shell';
import { sportsbookPage } from './sportsbook';
import { settleVerification, verificationPage } from './verification';
import { workbenchPage } from './workbench';

/** A handler for a page's markup; without markup there is no such page. `fault` is what breaks it. */
const page =
  (
    draw: (path: string[], query: URLSearchParams, context: Context) => string | undefined,
    fault?: Situation,
  ): Handler =>
  (request, response) => {
    const { pathname, searchParams } = new URL(request.url ?? '/', 'http://localhost');
    const context = createContext(request);
    const markup = draw(pathname.split('/').slice(2), searchParams, context);
    const status = fault && context.holds(fault) ? 503 : 200;
    response.writeHead(markup ? status : 404, { 'content-type': 'text/html; charset=utf-8' }).end(markup);
  };

const script =
  (read: (context: Context) => string): Handler =>
  (request, response) =>
    response.writeHead(200, { 'content-type': 'text/javascript' }).end(read(createContext(request)));

/** Where a provider's page sends the player when its work is done. */
const leave =
  (settle: (id: string, context: Context) => string | undefined, stay: Handler): Handler =>
  (request, response) => {
    const { pathname, searchParams } = new URL(request.url ?? '/', 'http://localhost');
    if (!pathname.endsWith('/done')) return stay(request, response);
    const location = settle(searchParams.get('id') ?? '', createContext(request));
    if (!location) return response.writeHead(404).end();
    return response.writeHead(302, { location }).end();
  };

/** The casino's own site, as far as pages of providers lead back to it. */
const site = page((_path, _query, context) =>
  pageMarkup({ title: 'Site', body: `<main><p>${textsOf(context).embedded.site}</p></main>` }),
);

export const pageRoutes: Record<string, Handler> = {
  '': page((_path, query, context) => workbenchPage(query.get('client') ?? '', context)),

  play: page(([slug = ''], query, context) =>
    slug === 'exchange' ? exchangePage(context) : gamePage(slug, query.get('seat'), context),
  ),
  round: async (request, response) => {
    const query = new URL(request.url ?? '/', 'http://localhost').searchParams;
    const round = JSON.parse(await text(request));
    sendJson(response, playRound(round, query.get('slug'), query.get('seat'), createContext(request)));
  },

  sportsbook: page((_path, query, context) => sportsbookPage(query, context), 'sportsbook-503'),
  sdk: script(() => browserScript('topEvents')),
  api: (_request, response) => sendJson(response, sportEvents().slice(0, 8)),

  pay: leave(
    settlePayment,
    page((_path, query, context) => paymentPage(query.get('id') ?? '', context)),
  ),
  verify: leave(
    settleVerification,
    page((_path, query, context) => verificationPage(query.get('id') ?? '', context)),
  ),
  ...Object.fromEntries(
    [
      'deposit_success',
      'deposit_fail',
      'withdrawal_success',
      'withdrawal_fail',
      'profile',
      'games',
      'deposit',
    ].map((path) => [path, site]),
  ),

  support: script((context) =>
    browserScript('supportWidget').replace(
      '/* LABELS */ {}',
      toScriptLiteral(textsOf(context).embedded.chat),
    ),
  ),
  recaptcha: script(() => browserScript('botCheck')),

  documents: (request, response) => {
    const { pathname } = new URL(request.url ?? '/', 'http://localhost');
    const file = decodeURIComponent(pathname.split('/').at(-1) ?? '');
    response
      .writeHead(200, { 'content-type': 'application/pdf' })
      .end(pdfDocument(file.replace(/\.pdf$/, '').replaceAll('-', ' ')));
  },
  ...sealRoutes,
  downloads,
  /** The country of the caller's address. */
  country: (request, response) => sendJson(response, { country: createContext(request).market.iso }),
};
