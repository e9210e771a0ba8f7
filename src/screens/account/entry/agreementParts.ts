export interface AgreementPart {
  text: string;
  /** The page that these words open. */
  route?: '/login/terms' | '/login/privacyPolicy';
}

/** Cuts the agreement sentence at the words for the terms and for the privacy policy, wherever its language puts them. */
export function agreementParts(sentence: string, terms: string, privacy: string): AgreementPart[] {
  const links = new Map([
    [terms, '/login/terms'],
    [privacy, '/login/privacyPolicy'],
  ] as const);
  const words = [...links.keys()].filter(Boolean).map((text) => text.replace(/[.*+?^${}()|[\]\\]/g, '\\$&'));
  return sentence
    .split(new RegExp(`(${words.join('|')})`))
    .filter(Boolean)
    .map((text) => ({ text, route: links.get(text) }));
}
