// The names are those of the forms that use them: most answer true for a valid text, the ones below the line for an INVALID one.

const local = /^([^()[\]<>\\,;:\s@".]+(\.[^()[\]<>\\,;:\s@".]+)*|".+")$/;
const domain = /^(\[\d{1,3}(\.\d{1,3}){3}\]|([a-zA-Z\d-]+\.)+[a-zA-Z]{2,})$/;

export function isEmail(text: string): boolean {
  const at = text.lastIndexOf('@');
  return at > 0 && local.test(text.slice(0, at)) && domain.test(text.slice(at + 1));
}

const passwordKinds = [/[a-z]/, /[A-Z]/, /\d/, /[~!@#$%^&*?+=,.-]/];

export const isValidPwd = (text: string): boolean =>
  /^[a-zA-Z\d~!@#$%^&*?+=,.-]{6,18}$/.test(text) && passwordKinds.filter((kind) => kind.test(text)).length >= 3;

export const isValidSN = (text: string): boolean => /^[\dA-Z]{16}$/.test(text);

export const isValidCheckCode = (text: string): boolean => /^\d{6}$/.test(text);

export const isVerifyCode = isValidCheckCode;

/** Keyboards put a blank behind what they suggest. */
export const isValidIP = (text: string): boolean => {
  const part = '(\\d{1,2}|1\\d\\d|2[0-4]\\d|25[0-5])';
  return new RegExp(`^${part}(\\.${part}){3}$`).test(text.trim());
};

// ---- true when INVALID ----

/** A positive number whose decimals are none after the point, or more than three. */
export const isOnlyNumeric = (text: string): boolean => /^[1-9]\d*\.(\d{4,})?$/.test(text) || /^0\.\d{4,}$/.test(text);

export const isValidCapacity = (text: string): boolean =>
  !(/^[1-9]\d{0,5}(\.\d{1,3})?$/.test(text) || /^0\.(?!0+$)\d{1,3}$/.test(text) || text === '1000000');

export const isValidBatteryCapacity = (text: string): boolean =>
  !(/^\d{1,6}(\.\d{1,3})?$/.test(text) || text === '0.' || text === '1000000');

/** Empty for a good price, else the message. */
export const isValidkWhPrice = (value: string | number, message: string): string =>
  /^[1-9]\d{0,5}(\.\d{0,4})?$/.test(String(value)) || /^0\.(?!0+$)\d{1,4}$/.test(String(value)) ? '' : message;
