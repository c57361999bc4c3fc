type Switches = { enabled?: boolean | null; displayOnMobileApp?: boolean | null };
type VerificationContent = Switches & {
  text?: string | null;
  buttonText?: string | null;
  mobileAppLink?: string | null;
};

export const canShowOnMobileApp = (popUp: Switches | null | undefined): boolean =>
  popUp?.enabled === true && popUp.displayOnMobileApp === true;

/** A banner without words, or with a button that leads nowhere, is none. */
export const canShowVerificationContent = (content: VerificationContent | null | undefined): boolean =>
  canShowOnMobileApp(content) &&
  [content?.text, content?.buttonText, content?.mobileAppLink].every((text) => !!text?.trim());
