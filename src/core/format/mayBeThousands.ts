/** Whether what was typed may be meant for thousands, such as "1,000", which as a number is 1. */
export const mayBeThousands = (text: string): boolean => /^[+-]?[1-9]\d{0,2}[.,]\d{3}$/.test(text.trim());
