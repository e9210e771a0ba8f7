import defaults from './settings.json';

export type Settings = Record<keyof typeof defaults, string>;

declare global {
  /** Set by the page that the simulator serves, so that one build runs on the desk without being made for it. */
  var deskSettings: Partial<Settings> | undefined;
}

/** Hosts, keys and other values that differ from one operator to the next: the build's environment over the defaults. */
export const settings: Readonly<Settings> = {
  ...defaults,
  ...JSON.parse(process.env.EXPO_PUBLIC_SETTINGS || '{}'),
  ...globalThis.deskSettings,
};
