/** Where an address opens that a page of the web view leads to: in the view, in the system's app for it, or not at all. */
export function placeOf(address: string, page: string): 'here' | 'outside' | 'nowhere' {
  const site = siteOf(address);
  if (site && site === siteOf(page)) return 'here';
  return /^(https|mailto|tel|market|itms-apps|itms-appss):/i.test(address) ? 'outside' : 'nowhere';
}

const siteOf = (address: string) => address.match(/^https?:\/\/[^/\\?#]+/i)?.[0].toLowerCase();
