import type { PageTable } from '../PageTable';

export const v1WizardPages = {
  'pages/station/components/OrgListSelect': () => require('@/v1/screens/wizard/OrgListSelect').default,
} satisfies PageTable;
