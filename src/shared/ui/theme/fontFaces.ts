// The phone's package carries the faces (app.config.ts), so the first frame has them: nothing to load.
export {};
