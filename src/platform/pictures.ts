import { type ImagePickerResult, launchCameraAsync, launchImageLibraryAsync } from 'expo-image-picker';

import { mimeType } from './mimeType';
import type { PickedFile } from './upload.types';

export interface Picture extends PickedFile {
  width: number;
  height: number;
}

interface LibraryOptions {
  /** Lets the user cut the picture. A browser does not offer it. */
  crop?: boolean;
  /** Width and height of the cut in proportion. */
  aspect?: [width: number, height: number];
  /** 0 to 1. */
  quality?: number;
}

/** Takes a picture; null when the user thinks better of it. Ask for the camera's permission before. */
export async function fromCamera(): Promise<Picture | null> {
  return firstOf(await launchCameraAsync());
}

/** Lets the user choose a picture; null when none is chosen. Ask for the photos' permission before. */
export async function fromLibrary({ crop, aspect, quality }: LibraryOptions = {}): Promise<Picture | null> {
  return firstOf(await launchImageLibraryAsync({ allowsEditing: crop, aspect, quality }));
}

function firstOf({ assets }: ImagePickerResult): Picture | null {
  if (!assets?.length) return null;
  const [asset] = assets;
  const name = asset.fileName ?? asset.uri.slice(asset.uri.lastIndexOf('/') + 1);
  return { uri: asset.uri, width: asset.width, height: asset.height, name, type: asset.mimeType ?? mimeType(name) };
}
