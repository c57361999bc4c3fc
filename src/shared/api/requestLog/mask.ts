const MASK = '•••';

const SECRET_HEADER = /^(authorization|x-firebase-appcheck|cookie|set-cookie)$/i;

/**
 * A member of a JSON text, which may be cut off, whose name says that its value is a secret, a card's number or a page
 * that plays for the player's money.
 */
const SECRET_MEMBER =
  /("\w*(?:password|token|secret|code|bankCard|gameUrl|gameHtml|launchPekaplayGame|iframeUrl)"\s*:\s*)(?:"(?:[^"\\]|\\.)*"?|\d+)/gi;

/** A parameter of an address with such a name: game and payment pages are opened with them. */
const SECRET_PARAMETER = /([?&]\w*(?:password|token|secret|code|session)\w*=)[^&"\\\s]+/gi;

export const maskText = (text: string): string =>
  text.replace(SECRET_MEMBER, `$1"${MASK}"`).replace(SECRET_PARAMETER, `$1${MASK}`);

export function maskHeaders(headers: Headers): Record<string, string> {
  const masked: Record<string, string> = {};
  headers.forEach((value, name) => {
    masked[name] = SECRET_HEADER.test(name) ? MASK : value;
  });
  return masked;
}
