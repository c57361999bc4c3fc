/*
 * Serves the pictures over HTTP. The address is split into kind, name and type; the kind selects a
 * drawer from a table, which returns SVG markup or nothing. That markup is then turned into a PNG
 * of the wanted width or sent as SVG, and the promise of the result is kept in a map shared by all
 * requests. Later requests for the same kind, file and width skip the drawing and wait for the
 * stored promise.
 */
import { readFileSync } from 'node:fs';
import type { ServerResponse } from 'node:http';
import { join } from 'node:path';
import { Resvg, type ResvgRenderOptions, renderAsync } from '@resvg/resvg-js';
import { gameOf, providerOf } from '../casino/catalogue';
import type { Game } from '../casino/games';
import { BRANDS } from '../context';
import {
  actionArt,
  bannerArt,
  bonusArt,
  bonusIcon,
  cardArt,
  motifAlone,
  paymentLogo,
  providerLogo,
  qrCode,
} from './art';
import { type IconName, iconMarkup, isIconName } from './icons';
import { fontFiles } from './lettering';
import { isMotifName } from './motifs';
import { gameScene, gameTile } from './tile';

/**
 * Fits a drawer with a narrow type of names into the table, whose entries take any string. The
 * cast is for the compiler and does nothing at run time.
 */
const named =
  <T>(draw: (name: T) => string) =>
  (name: string) =>
    draw(name as T);

/**
 * A slug without a game yields undefined, which sendPicture answers with 404.
 */
const ofGame = (draw: (game: Game) => string) => (slug: string) => {
  const game = gameOf(slug);
  return game && draw(game);
};

/** What is drawn for the first part of a picture's address; the second names it. Nothing for an unknown name. */
const PICTURES: Record<string, (name: string) => string | undefined> = {
  game: ofGame(gameTile),
  scene: ofGame(gameScene),
  // The address carries the slug, but the logo spells out the studio's name, so the name has to be
  // looked up first.
  provider: (slug) => {
    const name = providerOf(slug);
    return name && providerLogo(name);
  },
  banner: named(bannerArt),
  action: named(actionArt),
  bonus: named(bonusArt),
  'bonus-icon': named(bonusIcon),
  card: named(cardArt),
  payment: named(paymentLogo),
  motif: (name) => (isMotifName(name) ? motifAlone(name) : undefined),
  icon: (name) => (isIconName(name) ? iconMarkup(name as IconName, '#b9a8ff') : undefined),
  qr: qrCode,
  // The name has to equal one of the brands before it becomes part of a file path, so other text
  // from the address does not reach the disk.
  logo: (name) =>
    BRANDS.some((brand) => brand === name)
      ? readFileSync(join(__dirname, `logos/${name}.svg`), 'utf8')
      : undefined,
};

/**
 * Upper limit in pixels for the width a request may ask for.
 */
const WIDEST = 1200;
/**
 * System fonts stay off so that lettering does not depend on what is installed on the machine; the
 * listed files are the ones in use.
 */
const options: ResvgRenderOptions = { font: { fontFiles, loadSystemFonts: false } };
/**
 * Holds promises and not finished pictures: a second request that arrives during the drawing waits
 * for the same work.
 */
const drawn = new Map<string, Promise<Buffer | string>>();

async function draw(markup: string, type: string, width: number): Promise<Buffer | string> {
  // An SVG goes out with its letters as shapes, so that it looks the same on every phone.
  if (type === 'svg') return markup.includes('<text') ? new Resvg(markup, options).toString() : markup;
  // Only the width is given and the height follows from the view box: a picture of 420 by 240
  // asked for at 840 comes out as 840 by 480.
  const image = await renderAsync(markup, { ...options, fitTo: { mode: 'width', value: width } });
  return image.asPng();
}

/** Answers `/pictures/KIND/NAME.png?w=400` or `.svg`. A picture is drawn once. */
export async function sendPicture(url: URL, response: ServerResponse) {
  // The path begins with a slash, so the first part is empty and the second is the word pictures;
  // both are skipped.
  const [, , kind = '', file = ''] = decodeURIComponent(url.pathname).split('/');
  // The name runs up to the last ending, so a.b.png is named a.b. A file with another ending
  // leaves name and type empty.
  const [, name = '', type = ''] = /^(.*)\.(png|svg)$/.exec(file) ?? [];
  // A missing w gives 0 and a word gives NaN; both fall back to 400. 5000 is cut to 1200.
  const width = Math.min(Number(url.searchParams.get('w')) || 400, WIDEST);
  // The file keeps its ending here, so PNG and SVG are stored apart. The width is the limited one:
  // requests for 2000 and 5000 share one picture.
  const key = `${kind}/${file}/${width}`;
  // Markup is made only for a key not stored yet. The check for own keys keeps a kind like
  // constructor from reaching the prototype.
  const markup = !drawn.has(key) && Object.hasOwn(PICTURES, kind) && PICTURES[kind]?.(name);
  // No await lies between the look into the map and this line, so two requests cannot both start
  // the same drawing.
  if (markup) drawn.set(key, draw(markup, type, width));
  const picture = await drawn.get(key);
  // Nothing was stored for an unknown kind or name, so the map gives undefined here.
  if (!picture) return response.writeHead(404).end();
  return response
    .writeHead(200, {
      'content-type': type === 'svg' ? 'image/svg+xml' : 'image/png',
      'cache-control': 'public, max-age=86400',
    })
    .end(picture);
}
