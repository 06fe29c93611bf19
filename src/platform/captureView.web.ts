import { domToBlob } from 'modern-screenshot';
import type { CapturedView } from './captureView';

/** What a view shows as a PNG of so many pixels, drawn anew in that size. */
export async function captureView(view: CapturedView, size: { width: number; height: number }): Promise<string> {
  const node = view.current as unknown as HTMLElement;
  const { width, height } = getComputedStyle(node);
  const blob = await domToBlob(node, {
    ...size,
    style: { width, height, transformOrigin: '0 0', transform: `scale(${size.width / parseFloat(width)})` },
    font: false, // the page loads none
    onCloneNode: (copy) => {
      // It tells Chinese letters from Japanese ones.
      (copy as HTMLElement).lang = document.documentElement.lang;
    },
    onCloneEachNode: keepLineLimit,
  });
  return URL.createObjectURL(blob);
}

/** Texts of a few lines lose their end mark: browsers don't tell the display that it needs (seen with Chromium 156). */
function keepLineLimit(copy: Node) {
  const { style } = copy as HTMLElement;
  if (!(parseInt(style?.webkitLineClamp, 10) > 0)) return;
  style.display = '-webkit-box';
  style.webkitBoxOrient = 'vertical';
}
