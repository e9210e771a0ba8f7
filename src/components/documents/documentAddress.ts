/** A page of the web host, which takes the values as they are. */
export const documentAddress = (page: string, query: Record<string, string>) =>
  `${page}?${Object.entries(query)
    .map((entry) => entry.join('='))
    .join('&')}`;
