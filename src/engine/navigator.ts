// PixiJS reads navigator.userAgent while it loads; Node.js before 21 has none.
if (typeof navigator === 'undefined') Object.defineProperty(globalThis, 'navigator', { value: { userAgent: '', platform: '' }, configurable: true });
