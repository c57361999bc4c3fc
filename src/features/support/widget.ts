import { withTimeout } from '@/shared/lib/withTimeout';

/**
 * The support desk sends its chat as a piece of HTML. Two addresses are extracted by pattern: the script that it
 * loads, and the page's base address.
 */
const SCRIPT = /src=["']([^"']+)["']/i;
const HOST = /host:\s*["']([^"']+)["']/i;

const REFUSAL_WAIT_MS = 4_000;

function readUrl(snippet: string, pattern: RegExp): URL | undefined {
  const value = pattern.exec(snippet)?.[1];
  const address = value?.startsWith('//') ? `https:${value}` : value;
  return address && URL.canParse(address) ? new URL(address) : undefined;
}

export const extractWidgetScriptUrl = (snippet: string): string | undefined => readUrl(snippet, SCRIPT)?.href;

/** Undefined when the setting has no address: the script's own would be another site. */
export const extractWidgetBaseUrl = (snippet: string): string | undefined =>
  readUrl(snippet, HOST.test(snippet) ? HOST : SCRIPT)?.origin;

/** False only when the connection to the support desk's host is refused. A slow host may still bring the chat. */
export async function checkWidgetHostReachable(snippet: string): Promise<boolean> {
  const url = extractWidgetScriptUrl(snippet);
  if (!url) return true;
  // A browser can't read the answer of another origin, but it reports that there is one.
  const isAnswered = fetch(url, { mode: 'no-cors' }).then(
    () => true,
    () => false,
  );
  return (await withTimeout(isAnswered, REFUSAL_WAIT_MS)) ?? true;
}
