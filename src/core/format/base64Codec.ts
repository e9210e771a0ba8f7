const failure = (operation: string, reason: string) => new Error(`'${operation}' failed: The string to be ${reason}`);

/** Base64 of texts whose characters each stand for one byte. */
export const base64Codec = {
  btoa(text = ''): string {
    try {
      return btoa(text);
    } catch {
      throw failure('btoa', 'encoded contains characters outside of the Latin1 range.');
    }
  },

  atob(text = ''): string {
    try {
      return atob(text.replace(/=+$/, ''));
    } catch {
      throw failure('atob', 'decoded is not correctly encoded.');
    }
  },
};
