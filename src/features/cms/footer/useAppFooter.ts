import { useLaterQuery } from '@/shared/api';
import { hasTexts, keepGood } from '@/shared/lib/keepGood';
import { GetAppFooterDocument } from '../api/footer.content';

/** `name` says what it is: "Introduction Text", "Support", "Copyright" or "License". */
export type AppFooterItem = {
  id?: string;
  name?: string;
  enabled?: boolean;
  text?: string | null;
  color?: string | null;
};

/** The footer's items, in the order of the CMS. */
export function useAppFooter(): AppFooterItem[] {
  const { data } = useLaterQuery(GetAppFooterDocument);
  return readAppFooter(data?.footer?.appFooter).filter(({ enabled }) => enabled === true);
}

/** The list comes as a JSON text. If it can't be parsed there is no footer. */
export function readAppFooter(footer: unknown): AppFooterItem[] {
  try {
    const list = typeof footer === 'string' ? JSON.parse(footer) : footer;
    return keepGood<AppFooterItem>(list, (item) => hasTexts(item, ['name', 'text', 'color']));
  } catch {
    return [];
  }
}
