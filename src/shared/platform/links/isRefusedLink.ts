/**
 * Links reach the opener from server content, push messages and web pages: none of them may run code or read files.
 * Blanks and control characters are left out first, because a system may skip them when it reads the scheme.
 */
export const isRefusedLink = (url: string): boolean =>
  // biome-ignore lint/suspicious/noControlCharactersInRegex: they are what is looked for
  /^(javascript|vbscript|file|content):/i.test(url.replace(/[\u0000-\u0020\u007f-\u00a0]/g, ''));

export const refuse = (): Promise<never> => Promise.reject(new Error('This kind of link is never opened'));
