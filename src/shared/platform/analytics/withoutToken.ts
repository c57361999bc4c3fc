/** A link for outside services: the one that confirms an e-mail address loses its token. */
export const withoutToken = (link: string): string =>
  link.replace(/([?&](?:token|verify-email)=)[^&#]*/gi, '$1');
