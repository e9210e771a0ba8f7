import { createElement } from 'react';
import type { WebPictureProps } from './WebPicture.types';

/** A drawing from the web, centred and whole in its box. */
export const WebPicture = ({ uri, width, height, label, onProblem }: WebPictureProps) =>
  createElement('img', { src: uri, alt: label, onError: onProblem, style: { width, height, objectFit: 'contain' } });
