/** A player of another site, as large as its box. It gets no way to lead the app elsewhere. */
export function WebPlayer({ url, title }: { url: string; title: string }) {
  return (
    <iframe
      src={url}
      title={title}
      allow="autoplay; fullscreen"
      sandbox="allow-scripts allow-same-origin allow-popups"
      style={{ width: '100%', height: '100%', border: 0, background: '#000000' }}
    />
  );
}
