// Drawn here, so that the gallery needs no network.
const svg = (drawing: string) =>
  `data:image/svg+xml,${encodeURIComponent(`<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 96 96">${drawing}</svg>`)}`;

export const FACE = svg(
  '<rect width="96" height="96" fill="#ffd9c2"/><circle cx="34" cy="44" r="5"/><circle cx="62" cy="44" r="5"/>' +
    '<path d="M34 62q14 12 28 0" fill="none" stroke="#000" stroke-width="4"/>',
);

export const WREATH = svg(
  '<circle cx="48" cy="48" r="37" fill="none" stroke="#3f9d5c" stroke-width="7" stroke-dasharray="9 4"/>',
);

/** A bitmap: texts may not hold drawings. */
export const LIGHTHOUSE =
  'data:image/png;base64,' +
  'iVBORw0KGgoAAAANSUhEUgAAAUAAAACgAgMAAAAAzV0PAAAADFBMVEUkJ0o7bo/ZSDv/6bCfZ0K6AAAAnklEQVR42u3XMQrCQBAF' +
  '0GAO4JE8hfF6NjaewiOlsQuMmu0l4C8k+369PJhh2GGGQURE9pVxDntVWfFUVVHw7dUjW3G25uMHXMItjDZx9ZJNTINjA2fgj2OY' +
  'HMT/B41ND59D/D80NkAgENgteLivuQKBQCAQaI0CgUAg0J0CBAKBwK7vlPOGXBr43PIWCAQCgbsCp7akbkAgEAgEfskLYHTnjpkm' +
  'poIAAAAASUVORK5CYII=';
