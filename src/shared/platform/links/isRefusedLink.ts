/**
 * Links come from the CMS, push messages and web pages: none may run code or read files. Spaces and control
 * characters are removed first, because a system may ignore them in the scheme.
 */
export const isRefusedLink = (url: string): boolean =>
  // biome-ignore lint/suspicious/noControlCharactersInRegex: they are what is looked for
  /^(javascript|vbscript|file|content):/i.test(url.replace(/[\u0000-\u0020\u007f-\u00a0]/g, ''));

export const refuse = (): Promise<never> => Promise.reject(new Error('This kind of link is never opened'));
