/** A link as an outside service may know it: the link that confirms an e-mail address carries a secret. */
export const withoutToken = (link: string): string =>
  link.replace(/([?&](?:token|verify-email)=)[^&#]*/gi, '$1');
