import type { OrgRecord } from '@/api/orgApi';
import type { FormRecord } from '@/components/forms/formFieldOption';

/** An organisation as its form holds it: country and parent are chosen on pages of their own. */
export const toForm = (org: OrgRecord, createDate: string): FormRecord => ({
  ...org,
  createDate,
  region: { text: org.country, value: org.countryCode || null },
  orgId: { text: org.parentOrgName, value: org.parentOrgId },
});

/** What is sent of the form: all of the organisation, with country and parent by their keys. */
export const toBody = ({ region, orgId, ...org }: FormRecord) => ({
  ...org,
  countryId: region.value,
  parentOrgId: orgId.value ?? '',
});
