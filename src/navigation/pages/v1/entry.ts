import type { PageTable } from '../PageTable';

export const v1EntryPages = {
  '/pages/loading/index': () => require('@/v1/screens/start/LoadingPage').default,
  '/pages/login': () => require('@/v1/screens/start/Login').default,
  '/pages/serverError': () => require('@/v1/screens/start/ServerErrorPage').default,
  '/pages/settings/languageSetting': () => require('@/v1/screens/information/LanguageSettings').default,
  '/pages/FAQs/index': () => require('@/v1/screens/information/Question').default,
  '/pages/FAQs/details': () => require('@/v1/screens/information/QuestionDetails').default,
  '/pages/afterSale': () => require('@/v1/screens/information/AfterSale').default,
  '/pages/about/privacyPolicy': () => require('@/v1/screens/information/PrivacyPolicy').default,
} satisfies PageTable;
