/*
 * Photographs a locator, has the page's own browser decode the PNG into raw pixels and gives those
 * to jsQR in the test process; the result is undefined when jsQR finds no code.
 */
import type {Locator} from '@playwright/test';
import jsQR from 'jsqr';

export async function lerQrCode(lugar: Locator): Promise<string | undefined> {
  const foto = (await lugar.screenshot()).toString('base64');
  const {pixels, width, height} = await lugar.page().evaluate(async png => {
    const image = new Image();
    image.src = `data:image/png;base64,${png}`;
    await image.decode();
    const canvas = new OffscreenCanvas(image.width, image.height);
    const context = canvas.getContext('2d')!;
    context.drawImage(image, 0, 0);
    const {data} = context.getImageData(0, 0, image.width, image.height);
    // The typed array goes back as a plain array and is rebuilt for jsQR.
    return {pixels: Array.from(data), width: image.width, height: image.height};
  }, foto);
  return jsQR(new Uint8ClampedArray(pixels), width, height)?.data;
}
