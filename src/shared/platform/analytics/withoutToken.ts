/** A link for outside services: in the link that confirms an e-mail address the token is masked. */
export const withoutToken = (link: string): string =>
  link.replace(/([?&](?:token|verify-email)=)[^&#]*/gi, '$1');
