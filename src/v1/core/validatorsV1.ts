import { isEmail } from '@/core/format/inputValidators';

type Limits = readonly [lowest: number, highest: number];

const typeOf = (value: unknown) => Object.prototype.toString.call(value).slice(8, -1);
const matches = (pattern: RegExp) => (text: string) => pattern.test(text);

/** The characters of a number plate: no letters that look like digits. */
const plate = 'A-HJ-NP-Z\\d';
const carNo = new RegExp(
  `^[京津沪渝冀豫云辽黑湘皖鲁新苏浙赣鄂桂甘晋蒙陕吉闽贵粤青藏川宁琼使领A-Z][A-Z]([${plate}]{4}[${plate}挂学警港澳]|\\d{5}[DF]|[DF][${plate}]\\d{4})$`,
);

const array = Array.isArray;
const func = (value: unknown) => typeof value === 'function';
const object = (value: unknown): value is Record<string, unknown> => typeOf(value) === 'Object';
const number = matches(/^[+-]?(\d+(\.\d*)?|\.\d+|\d\.\d+e\+\d+)$/);

function empty(value: unknown): boolean {
  if (typeof value === 'string') return /^[ \t\r\n]*$/.test(value);
  if (typeof value === 'function') return false;
  if (typeof value !== 'object' || value === null) return !value;
  return (value as { length?: unknown }).length === 0 || Object.keys(value).length === 0;
}

/** What can be asked of a value. Each answers true for a good one. */
export const validatorsV1 = {
  // Accounts and papers
  email: (value: unknown) => typeof value === 'string' && isEmail(value),
  /** Upper case, lower case, and a digit or a sign. */
  password: matches(/^(?=.*[a-z])(?=.*[A-Z])(?=.*[\d@#$%^&+=!])[a-zA-Z\d@#$%^&+=!]{6,18}$/),
  code: (value: string, length = 6) => value.length === length && /^\d+$/.test(value),
  mobile: matches(/^1([3589]\d|4[5-9]|6[124-7]|7[0-8])\d{8}$/),
  landline: matches(/^\d{3,4}-\d{7,8}(-\d{3,4})?$/),
  idCard: matches(/^[1-9]\d{5}[1-9]\d{3}(0\d|1[0-2])([0-2]\d|3[01])\d{3}[\dX]$/),
  carNo: matches(carNo),
  url: matches(
    /^(https?|ftp|rtsp|mms):\/\/([^\s/@]+@)?(\d{1,3}(\.\d{1,3}){3}|([a-z\d-]+\.)*[a-z\d]([a-z\d-]{0,61}[a-z\d])?\.[a-z]{2,6})(:\d{1,4})?(\/[^\s/]*)*$/i,
  ),

  // Numbers, dates and texts
  number,
  digits: matches(/^\d+$/),
  /** Of money. */
  amount: matches(/^(([1-9]\d{0,2}(,\d{3})+|[1-9]\d*)(\.\d{1,2})?|0\.\d{1,2})$/),
  range: (value: number, [lowest, highest]: Limits) => lowest <= value && value <= highest,
  rangeLength: ({ length }: { length: number }, [lowest, highest]: Limits) => lowest <= length && length <= highest,
  date: (value: string) => value !== '' && !Number.isNaN(new Date(number(value) ? Number(value) : value).getTime()),
  dateISO: matches(/^\d{4}[/-](0?[1-9]|1[0-2])[/-](0?[1-9]|[12]\d|3[01])$/),
  chinese: matches(/^[\u4e00-\u9fa5]+$/),
  letter: matches(/^[a-zA-Z]*$/),
  enOrNum: matches(/^[a-zA-Z\d]*$/),
  contains: (value: string | readonly unknown[], part: string) => value.includes(part),

  // Kinds of values
  string: (value: unknown) => typeof value === 'string',
  empty,
  isEmpty: empty,
  jsonString: (value: unknown) => {
    try {
      return typeof value === 'string' && ['Object', 'Array'].includes(typeOf(JSON.parse(value)));
    } catch {
      return false;
    }
  },
  array,
  object,
  func,
  /** Anything that is waited for like one, but not the platform's own. */
  promise: (value: unknown) => object(value) && func(value.then) && func(value.catch),
  regExp: (value: unknown) => typeOf(value) === 'RegExp',
  image: (value: string) => /\.(jpe?g|gif|png|svg|webp|jfif|bmp|dpg)/i.test(value.split('?')[0]),
  video: matches(/\.(mp4|mpe?g|dat|asf|avi|rm|rmvb|mov|wmv|flv|mkv|m3u8)/i),
};
