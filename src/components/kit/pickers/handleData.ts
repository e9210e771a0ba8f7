import { dateFields } from './dateFields';

interface DateColumns {
  columns: string[][];
  /** Row of the default value in each column. */
  indexs: number[];
}

/** The columns of a date format, and the rows at which a date text opens them. */
export function handleData({ format = '', defaultTime = '' }: { format?: string; defaultTime?: string }): DateColumns {
  const fields = dateFields(format);
  return {
    columns: fields.map(({ texts }) => [...texts]),
    indexs: fields.map(({ texts, read }) => Math.max(0, texts.indexOf(read(defaultTime)))),
  };
}
