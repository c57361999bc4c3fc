import { withTimeout } from '@/shared/lib/withTimeout';

/**
 * The support desk gives its chat as a piece of HTML. Two addresses are read out of it by pattern: the script that
 * it loads, and the place that the page counts as coming from.
 */
const SCRIPT = /src=["']([^"']+)["']/i;
const HOST = /host:\s*["']([^"']+)["']/i;

const REACH_TIMEOUT_MS = 4_000;

function readUrl(snippet: string, pattern: RegExp): URL | undefined {
  const value = pattern.exec(snippet)?.[1];
  const address = value?.startsWith('//') ? `https:${value}` : value;
  return address && URL.canParse(address) ? new URL(address) : undefined;
}

export const extractWidgetScriptUrl = (snippet: string): string | undefined => readUrl(snippet, SCRIPT)?.href;

/** A setting that names no address leaves the page without one: the script's would be another site. */
export const extractWidgetBaseUrl = (snippet: string): string | undefined =>
  readUrl(snippet, HOST.test(snippet) ? HOST : SCRIPT)?.origin;

/** Whether the support desk answers at all, with whatever status. */
export async function checkWidgetHostReachable(snippet: string): Promise<boolean> {
  const url = extractWidgetScriptUrl(snippet);
  if (!url) return true;
  // A browser lets nobody read a foreign answer, but tells that there is one.
  const isAnswered = fetch(url, { mode: 'no-cors' }).then(
    () => true,
    () => false,
  );
  return (await withTimeout(isAnswered, REACH_TIMEOUT_MS)) ?? false;
}
