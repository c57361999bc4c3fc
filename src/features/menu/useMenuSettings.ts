import { useIsExchangeEnabled } from '@/entities/app-config';
import { useAuth } from '@/entities/session';
import { useLaterQuery } from '@/shared/api';
import { errorReporting } from '@/shared/platform/errorReporting';
import { SideMenuSettingsDocument } from './api/sideMenu.content';
import { filterMenuSettings, type SideMenuItem } from './menuItem';

let latest = { text: '', entries: [] as unknown };

/**
 * All screens of the menu read the same text at every render, so it is parsed, and reported when it is invalid, only
 * once.
 */
function parseSideMenu(text: string): unknown {
  if (text !== latest.text) latest = { text, entries: parse(text) };
  return latest.entries;
}

function parse(text: string): unknown {
  try {
    const entries: unknown = JSON.parse(text);
    if (!Array.isArray(entries)) throw new TypeError('The side menu is no list');
    return entries;
  } catch (failure) {
    console.error('Sidebar Settings: Invalid Data Type', failure);
    errorReporting.captureException(failure);
    return [];
  }
}

/** The server's menu for the present player; requested once, and again after the cache was cleared. */
export function useMenuSettings() {
  const { data, loading, refetch, error } = useLaterQuery(SideMenuSettingsDocument, {
    context: { needsAnswer: true },
  });
  const isAuth = useAuth((state) => state.isAuth);
  const isExchangeEnabled = useIsExchangeEnabled();
  const text = data?.sideMenuSettings?.sideMenu;
  const menuSettings: SideMenuItem[] = text
    ? filterMenuSettings(parseSideMenu(text), { isAuth, isExchangeEnabled })
    : [];
  return { menuSettings, loading, refetch, error };
}
