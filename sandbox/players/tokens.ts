import { createHmac, timingSafeEqual } from 'node:crypto';

/** Signs demo sessions only. Constant, so that a page stays signed in when the sandbox starts again. */
const SECRET = 'sandbox';

export type Claims = {
  kind: 'access' | 'refresh';
  playerId: number;
  sessionId: string;
  /** Counts the refreshes of the session: only the newest pair can be traded for another. */
  generation: number;
  iat: number;
  exp: number;
};

const encode = (value: unknown) => Buffer.from(JSON.stringify(value)).toString('base64url');
const signature = (text: string) => createHmac('sha256', SECRET).update(text).digest('base64url');
const HEADER = encode({ alg: 'HS256', typ: 'JWT' });

export function signToken(claims: Claims): string {
  const text = `${HEADER}.${encode(claims)}`;
  return `${text}.${signature(text)}`;
}

/** The claims of a token, "forged" when its signature is wrong, nothing when it is no token at all. */
export function readToken(token: string): Claims | 'forged' | undefined {
  const [header, payload, signed, ...rest] = token.split('.');
  if (!header || !payload || !signed || rest.length > 0) return undefined;
  const expected = Buffer.from(signature(`${header}.${payload}`));
  const given = Buffer.from(signed);
  if (expected.length !== given.length || !timingSafeEqual(expected, given)) return 'forged';
  return JSON.parse(Buffer.from(payload, 'base64url').toString()) as Claims;
}
