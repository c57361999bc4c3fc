import { t } from '@/shared/i18n';
import { getUrlScheme, normalizeAppLink } from '@/shared/lib/urls';
import { errorReporting } from '@/shared/platform/errorReporting';
import { links } from '@/shared/platform/links';
import { showToastError } from '../toast/toasts';

/**
 * Opens a link of the CMS: a site path opens the application's own screen. Does nothing when the device can't open
 * the link; other failures reject.
 */
export async function openAppLink(link: string): Promise<void> {
  const url = normalizeAppLink(link);
  if (url && (await links.canOpen(url))) await links.open(url);
}

/** `openAppLink` for press handlers, which don't wait for it. Never fails. */
export function followLink(link: string): void {
  openAppLink(link).catch((failure) => errorReporting.captureException(failure));
}

/**
 * Opens an address outside that a web page may not load itself. Shows an error when nothing opens it; never fails.
 */
export async function openExternalUrl(url: string): Promise<boolean> {
  try {
    await links.open(url);
    return true;
  } catch {
    const scheme = getUrlScheme(url);
    // The address may contain payment details: only its scheme is reported.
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
