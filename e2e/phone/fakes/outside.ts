import type { Simulator } from '../../../simulator/server';

let simulator: Simulator | undefined;

/** The simulated cloud and inverters, which the faked native modules reach. */
export function connectTo(running: Simulator): void {
  simulator = running;
}

export function outside(): Simulator {
  if (!simulator) throw new Error('The phone asks for something before the simulator runs');
  return simulator;
}

/** What tests change about the phone itself. */
export const phone = {
  hasWifi: true,
  /** Android: all that the app sends goes through the Wi-Fi, be there an internet behind it or not. */
  isBoundToWifi: false,
  /** Answers of the system to questions for permissions; "granted" where none is given. */
  permissions: {} as Record<string, string>,
  /** Android: so many searches for Bluetooth devices it still refuses. */
  refusedSearches: 0,
  /** Where datagrams went. */
  datagrams: [] as string[],
  /** Called while the system shows its pictures, of which none is chosen. */
  onPictures: () => {},
  /** Orders to native views, such as the scripts for a web view. */
  viewCommands: [] as unknown[][],
};
