import type { Handler } from '../http';
import { sendPicture } from '../pictures';

/** What the licensing authority has sites load; the application reads the seal's parameters out of it. */
const SCRIPT = `(function (document) {
  var seal = '/sealassets/5ea1-' + location.hostname + '-0c3d-c2VhbA%3D%3D?status=valid';
  var page = 'https://verification.seal.example/validate?domain=' + location.hostname + '&seal_id=0c3d&stamp=5ea1';
  document.write('<a href="' + page + '"><img src="' + seal + '"></a>');
})(document);`;

export const sealRoutes: Record<string, Handler> = {
  'anj-seal.js': (_request, response) =>
    response.writeHead(200, { 'content-type': 'text/javascript' }).end(SCRIPT),
  sealassets: (_request, response) =>
    sendPicture(new URL('http://localhost/pictures/motif/crown.png?w=144'), response),
};
