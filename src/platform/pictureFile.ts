import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';

/** Makes a JPEG of exactly this size and gives its address. Quality is 0 to 1. */
export async function resize(uri: string, width: number, height: number, quality: number): Promise<string> {
  const picture = await ImageManipulator.manipulate(uri).resize({ width, height }).renderAsync();
  return (await picture.saveAsync({ format: SaveFormat.JPEG, compress: quality })).uri;
}
