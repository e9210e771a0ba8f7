/** An entry of a reference list, in the form in which the server sends such lists. */
export interface ConfigListItem {
  k: string;
  v: string;
  desc: string;
}

export const listItem = (k: string, v: string): ConfigListItem => ({ k, v, desc: '' });
