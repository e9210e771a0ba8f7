/** The script of the page that a phone's web view shows. */
import { createDrawing } from './createDrawing';
import type { Drawing } from './Drawing';

declare global {
  interface Window {
    ReactNativeWebView: { postMessage: (message: string) => void };
    drawing: Drawing;
  }
}

const tell = (name: string, event?: unknown) => window.ReactNativeWebView.postMessage(JSON.stringify({ name, event }));

window.drawing = createDrawing(document.getElementById('chart')!, tell);
tell('ready');
