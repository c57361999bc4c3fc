import { getNavigationStateFromPath, MainStackRoutes, rootNavigationRef } from '@/navigation/routes';
import { getDeeplinkScheme } from '@/shared/config';
import { normalizeAppLink } from '@/shared/lib/urls';
import { errorReporting } from '@/shared/platform/errorReporting';
import { links } from '@/shared/platform/links';

/** Opens what the server has configured for new players; without a link that leads somewhere, the deposit. Never fails. */
export async function openPostAuthDestination(link: string | null | undefined): Promise<void> {
  const url = toKnownLink(normalizeAppLink(link ?? ''));
  try {
    if (url && (await links.canOpen(url))) return await links.open(url);
  } catch (failure) {
    errorReporting.captureException(failure);
  }
  if (rootNavigationRef.isReady()) rootNavigationRef.navigate(MainStackRoutes.Deposit);
}

/** A link of the brand's scheme, however that is written, must name a screen; others are the system's business. */
function toKnownLink(link: string): string | undefined {
  const prefix = `${getDeeplinkScheme()}://`;
  if (!link.toLowerCase().startsWith(prefix)) return link;
  const path = link.slice(prefix.length);
  return getNavigationStateFromPath(path) && `${prefix}${path}`;
}
