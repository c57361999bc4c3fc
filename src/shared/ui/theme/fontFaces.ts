// The phone's package contains the fonts (app.config.ts), so nothing has to be loaded.
export {};
