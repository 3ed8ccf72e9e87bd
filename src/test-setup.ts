/** The browser that Vitest emulates */
declare const jsdom: { window: Window };

// From version 25 on, Node has one of its own, which hides the browser's.
Object.defineProperty(globalThis, 'localStorage', { value: jsdom.window.localStorage });
