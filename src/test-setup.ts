/** The browser that Vitest emulates */
declare const jsdom: { window: Window };

// Node 25 and later have a `localStorage` of their own, which hides the browser's.
Object.defineProperty(globalThis, 'localStorage', { value: jsdom.window.localStorage });
