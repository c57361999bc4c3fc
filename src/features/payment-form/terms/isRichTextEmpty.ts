import { readHtmlText } from '@/shared/ui';

/** Whether a server text shows nothing to read: "<p>&nbsp;</p>" is one that an editor leaves behind. */
export const isRichTextEmpty = (html: string | null | undefined): boolean =>
  !html || !readHtmlText(html).trim();
