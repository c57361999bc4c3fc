/** Whether HTML shows nothing: tags and blanks alone are no text. */
export const isRichTextEmpty = (html: string | null | undefined): boolean =>
  !html
    ?.replace(/<[^>]*>/g, '')
    .replace(/&nbsp;|&#160;/gi, '')
    .trim();
