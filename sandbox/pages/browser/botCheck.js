/* The bot check's public script: everybody is human here. */
window.grecaptcha = {
  ready: (callback) => setTimeout(callback, 50),
  execute: async (siteKey, { action }) => `human-${action}-${siteKey}-${Date.now()}`,
};
