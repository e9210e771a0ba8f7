/** A browser lets a page open another one only for some seconds after a press. */
export const mayOpen = (): boolean => navigator.userActivation?.isActive !== false;

export async function open(url: string): Promise<void> {
  window.open(url, '_blank', 'noopener');
}

/** A page cannot open the settings of its machine. */
export async function openAppSettings(): Promise<void> {}

export async function openLocationSettings(): Promise<void> {}

export async function openWifiSettings(): Promise<void> {}
