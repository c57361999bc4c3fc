type Switches = { enabled?: boolean | null; displayOnMobileApp?: boolean | null };
type VerificationContent = Switches & {
  text?: string | null;
  buttonText?: string | null;
  mobileAppLink?: string | null;
};

export const canShowOnMobileApp = (popUp: Switches | null | undefined): boolean =>
  popUp?.enabled === true && popUp.displayOnMobileApp === true;

/** A banner needs a text, and its button needs a link. */
export const canShowVerificationContent = (content: VerificationContent | null | undefined): boolean =>
  canShowOnMobileApp(content) &&
  [content?.text, content?.buttonText, content?.mobileAppLink].every((text) => !!text?.trim());
