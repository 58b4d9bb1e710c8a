// Browsers have everything that polyfills.ts adds to the phone's script engine.
export {}
