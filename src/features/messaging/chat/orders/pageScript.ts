/** What a page tells once it is drawn. */
export interface PagePicture {
  width: number;
  height: number;
  /** The picture as base64. */ png: string;
}

/**
 * A page draws itself: as a vector picture, then as a PNG. Both the phone's web view and a browser can, so that nothing has to be taken from
 * the screen. Pictures on the page have to be part of it. On a busy phone the page is there before it gets its size.
 */
const script = `
const SHARPNESS = 2;
const post = (text) => (window.ReactNativeWebView ?? { postMessage: (sent) => parent.postMessage(sent, '*') }).postMessage(text);
const draw = async () => {
  await document.fonts.ready;
  while (innerWidth === 0) await new Promise((goOn) => setTimeout(goOn, 20));
  const { scrollWidth: width, scrollHeight: height } = document.documentElement;
  document.querySelectorAll('script').forEach((script) => script.remove());
  const page = new XMLSerializer().serializeToString(document.documentElement);
  const picture = new Image();
  picture.src = 'data:image/svg+xml;charset=utf-8,' + encodeURIComponent(
    '<svg xmlns="http://www.w3.org/2000/svg" width="' + width + '" height="' + height + '"><foreignObject width="100%" height="100%">' + page + '</foreignObject></svg>');
  await picture.decode();
  const canvas = Object.assign(document.createElement('canvas'), { width: width * SHARPNESS, height: height * SHARPNESS });
  canvas.getContext('2d').drawImage(picture, 0, 0, canvas.width, canvas.height);
  post(JSON.stringify({ width, height, png: canvas.toDataURL('image/png').split(',')[1] }));
};
draw().catch(() => post('{}'));`;

export const drawingItself = (page: string) => page.replace('</body>', `<script>${script}</script></body>`);

export function readPicture(text: string): PagePicture | undefined {
  const { width = 0, height = 0, png } = JSON.parse(text) as Partial<PagePicture>;
  return png && width > 0 && height > 0 ? { width, height, png } : undefined;
}
