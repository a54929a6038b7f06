/*
 * Draws a fully transparent picture with drawMiddle, stores it as a JPEG and checks that a pixel
 * in the middle is opaque white.
 */
import { expect, test } from '@playwright/test';
import { drawMiddle } from '../src/platform/photos.web';

test('a transparent picture gets a white ground before it becomes a JPEG', async ({ page }) => {
  // drawMiddle goes into the browser as source text, so it can't use imports or variables from
  // outside its own body.
  const color = await page.evaluate(`(async () => {
    const sized = (size) => Object.assign(document.createElement('canvas'), { width: size, height: size });
    const canvas = sized(10);
    (${drawMiddle.toString()})(canvas, sized(40));
    const file = await new Promise((resolve) => { canvas.toBlob(resolve, 'image/jpeg'); });
    const drawing = sized(10).getContext('2d');
    drawing.drawImage(await createImageBitmap(file), 0, 0);
    return [...drawing.getImageData(5, 5, 1, 1).data];
  })()`);
  expect(color).toEqual([255, 255, 255, 255]);
});
