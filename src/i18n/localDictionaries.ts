/** The built-in dictionaries, made of the client’s own texts by `npm run generate`. Each is loaded only by what imports it. */
export { default as localDictionaryCz } from '@/generated/dictionaries/cs.json';
export { default as localDictionaryDe } from '@/generated/dictionaries/de.json';
export { default as localDictionaryEn } from '@/generated/dictionaries/en.json';
export { default as localDictionaryEs } from '@/generated/dictionaries/es.json';
export { default as localDictionaryIt } from '@/generated/dictionaries/it.json';
export { default as localDictionaryPl } from '@/generated/dictionaries/pl.json';
export { default as localDictionaryPt } from '@/generated/dictionaries/pt.json';
export { default as localDictionaryZh } from '@/generated/dictionaries/zh.json';
