/** In the browser the app talks to the address it came from, so that several stand-ins can run side by side. */
export const SERVICE_ORIGIN = typeof window === 'undefined' ? 'http://localhost:4600' : window.location.origin;
