import { isExchangeLink } from '@/navigation/routes';
import { hasTexts } from '@/shared/lib/keepGood';
import { SERVER_PLATFORM } from '@/shared/lib/serverPlatform';

const TEXTS = [
  'type',
  'name',
  'annotation',
  'icon',
  'deeplink',
  'route',
  'mobileOS',
  'displayFor',
  'bannerTitle',
  'bannerText',
  'gradientStartColor',
  'gradientEndColor',
  'titleColor',
  'textColor',
  'wheelTitle',
  'wheelText',
] as const;

/** One item of the side menu as the server sends it. */
export type SideMenuItem = { [Text in (typeof TEXTS)[number]]?: string | null } & {
  id?: unknown;
  enabled?: unknown;
  devices?: unknown;
  /** The rows of a group. */
  items?: SideMenuItem[];
};

type MenuViewer = { isAuth: boolean; isExchangeEnabled: boolean };

const isMenuItem = (entry: unknown): entry is SideMenuItem => hasTexts(entry, TEXTS);

const DEVICES = ['MOBILE_APP', 'ALL'];

function checkMenuItemAccess(item: SideMenuItem, { isAuth, isExchangeEnabled }: MenuViewer): boolean {
  const { deeplink, route, devices, mobileOS, displayFor, enabled } = item;
  if (!isExchangeEnabled && (isExchangeLink(deeplink) || isExchangeLink(route))) return false;
  if (!Array.isArray(devices) || !DEVICES.some((device) => devices.includes(device))) return false;
  if (mobileOS && mobileOS !== 'ALL' && mobileOS.toLowerCase() !== SERVER_PLATFORM) return false;
  return (
    enabled === true && (displayFor === 'ALL' || displayFor === (isAuth ? 'LOGGED_IN' : 'NOT_LOGGED_IN'))
  );
}

/** What this player may see here. Entries that are no menu items are left out; a value that is no list is an empty one. */
export function filterMenuSettings(entries: unknown, viewer: MenuViewer): SideMenuItem[] {
  const shown = (list: unknown): SideMenuItem[] =>
    Array.isArray(list)
      ? list.filter((entry) => isMenuItem(entry) && checkMenuItemAccess(entry, viewer))
      : [];
  return shown(entries).map((item) => ({ ...item, items: shown(item.items) }));
}

export type MenuBlock =
  | { key: string; type: 'ROWS'; rows: SideMenuItem[] }
  | { key: string; type: 'PAGE_TREE' | 'BANNER' | 'DIVIDER' | 'WHEEL' | 'SUPPORT'; item: SideMenuItem };

/** Consecutive pages share a card. Items of unknown types don't separate them. */
export function menuBlocks(items: SideMenuItem[]): MenuBlock[] {
  const blocks: MenuBlock[] = [];
  let cards = 0;
  for (const item of items) {
    const last = blocks.at(-1);
    switch (item.type) {
      case 'PAGE':
        if (last?.type === 'ROWS') last.rows.push(item);
        else blocks.push({ key: `pagelist-${cards++}`, type: 'ROWS', rows: [item] });
        break;
      case 'PAGE_TREE':
      case 'BANNER':
      case 'DIVIDER':
      case 'WHEEL':
      case 'SUPPORT':
        blocks.push({ key: `${item.type}-${item.id}`, type: item.type, item });
        break;
    }
  }
  return blocks;
}
