/** The params of a page that has not told its own yet. */
// biome-ignore lint/suspicious/noExplicitAny: each page names what it takes when it is built
export type PageParams = Record<string, any> | undefined;
