import { t } from '@/shared/i18n';
import { getUrlScheme, normalizeAppLink } from '@/shared/lib/urls';
import { errorReporting } from '@/shared/platform/errorReporting';
import { links } from '@/shared/platform/links';
import { showToastError } from '../toast/toasts';

/**
 * Opens a link of server content: a site path leads to the application's own screen. A link that nothing
 * on the device opens does nothing; a failure of the system reaches the caller.
 */
export async function openAppLink(link: string): Promise<void> {
  const url = normalizeAppLink(link);
  if (url && (await links.canOpen(url))) await links.open(url);
}

/** The press on a link of server content: `openAppLink` for whoever does not wait for its end. Never fails. */
export function followLink(link: string): void {
  openAppLink(link).catch((failure) => errorReporting.captureException(failure));
}

/** Hands an address that a web page may not load to the system. Tells the player when nothing opens it; never fails. */
export async function openExternalUrl(url: string): Promise<boolean> {
  try {
    await links.open(url);
    return true;
  } catch {
    const scheme = getUrlScheme(url);
    // The address may carry payment details: only its scheme is reported.
    errorReporting.addBreadcrumb({
      category: 'linking',
      message: 'Failed to open URL',
      level: 'warning',
      data: { scheme: scheme ?? 'unknown' },
    });
    showToastError(t('depositScreen:cantOpenAppScheme', { scheme: scheme ? `${scheme}://` : url }));
    return false;
  }
}
