/** A serial number or a check code without the blanks that come along when it is pasted. */
export const typedCode = (text = ''): string => text.replace(/\s/g, '');
