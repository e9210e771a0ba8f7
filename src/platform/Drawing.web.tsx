import { createElement } from 'react';
import { StyleSheet } from 'react-native';
import type { DrawingProps } from './Drawing.types';

/** A still picture made of lines and areas. Lines have round ends. */
export const Drawing = ({ width, height, paths, fit, style }: DrawingProps) =>
  createElement(
    'svg',
    {
      viewBox: `0 0 ${width} ${height}`,
      preserveAspectRatio: fit,
      // What it means is said around it.
      'aria-hidden': true,
      style: StyleSheet.flatten(style),
    },
    paths.map((path) =>
      createElement('path', {
        key: path.d + path.transform,
        fill: 'none',
        strokeLinecap: 'round',
        strokeLinejoin: 'round',
        ...path,
      }),
    ),
  );
