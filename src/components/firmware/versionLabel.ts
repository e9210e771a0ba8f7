/** A label in a column of its own. The texts end in a colon, since in other places the version follows at once. */
export const versionLabel = (text: string): string => text.replace(/\s*[:：]\s*$/, '');
