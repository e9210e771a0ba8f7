import { getH5Url } from '@/api/apiConstants';
import { base64Codec } from '@/core/format/base64Codec';
import { useStore } from '@/core/store/store';
import appTheme from '@/theme/appTheme';

/**
 * The web host that draws documents of a device, and what each of them has to be told. The token among it stands in the
 * page's address: that must be neither logged nor reported.
 */
export function useDocumentHost() {
  const { defaultSite, token, dateType, locale } = useStore(({ app }) => app);
  const host = getH5Url('/', defaultSite ? defaultSite.area : 'EU');
  return {
    host,
    page: `${host}app.html`,
    language: locale || 'en',
    datePattern: dateType || 'YYYY/MM/DD',
    color: base64Codec.btoa(appTheme.buttonColor),
    token,
    odm: appTheme.headerKey,
  };
}
