/** Makes a JPEG of exactly this size and gives its address. Quality is 0 to 1. */
export async function resize(uri: string, width: number, height: number, quality: number): Promise<string> {
  const picture = await createImageBitmap(await (await fetch(uri)).blob());
  const canvas = new OffscreenCanvas(width, height);
  canvas.getContext('2d')!.drawImage(picture, 0, 0, width, height);
  picture.close();
  return URL.createObjectURL(await canvas.convertToBlob({ type: 'image/jpeg', quality }));
}
