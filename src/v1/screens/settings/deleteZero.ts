/** A number as text without the zeros that say nothing. */
export const deleteZero = (text: string): string =>
  text.replace(/^0+(?=[1-9]|0\.)/, '').replace(/\.0+$|(\.\d*[1-9])0+$/, '$1');
