import { type ImagePickerResult, launchCameraAsync, launchImageLibraryAsync } from 'expo-image-picker';

import { mimeType } from './mimeType';
import type { PickedFile } from './upload.types';

export interface Picture extends PickedFile {
  width: number;
  height: number;
  /** In bytes, where the platform tells it. */
  size?: number;
}

interface PictureOptions {
  /** Lets the user cut the picture. A browser does not offer it. */
  crop?: boolean;
  /** Width and height of the cut in proportion. */
  aspect?: [width: number, height: number];
  /** 0 to 1. */
  quality?: number;
}

/** Takes a picture; null when the user thinks better of it. Ask for the camera's permission before. */
export async function fromCamera({ crop, aspect, quality }: PictureOptions = {}): Promise<Picture | null> {
  return firstOf(await launchCameraAsync({ allowsEditing: crop, aspect, quality }));
}

/** Lets the user choose a picture; null when none is chosen. Ask for the photos' permission before. */
export async function fromLibrary({ crop, aspect, quality }: PictureOptions = {}): Promise<Picture | null> {
  return firstOf(await launchImageLibraryAsync({ allowsEditing: crop, aspect, quality }));
}

function firstOf({ assets }: ImagePickerResult): Picture | null {
  if (!assets?.length) return null;
  const [asset] = assets;
  const name = asset.fileName ?? asset.uri.slice(asset.uri.lastIndexOf('/') + 1);
  const { uri, width, height, fileSize: size } = asset;
  return { uri, width, height, size, name, type: asset.mimeType ?? mimeType(name) };
}
