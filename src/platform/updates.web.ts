/** A browser gets the newest build with each reload. */
export const getChannelName = (): string => '';

export const check = async (): Promise<boolean> => false;

export async function apply(): Promise<void> {
  location.reload();
}
