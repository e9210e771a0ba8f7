import dayjs from 'dayjs';
import { base64Codec } from '@/core/format/base64Codec';
import { getUTCOffsetFull } from '@/core/format/dates';

interface Reader {
  locale: string;
  /** When the user accepted the policy. */
  agreeTime: string | null | undefined;
  /** The pattern in which the user reads dates. */
  dateType: string;
}

const { btoa } = base64Codec;

/** The address of a policy's page, which hides its own title and tells when the user accepted the policy. */
export function policyAddress(page: string, { locale, agreeTime, dateType }: Reader): string {
  const time = dayjs(agreeTime || null).format(`HH:mm:ss ${dateType}`);
  const query = {
    locale: locale || 'en',
    showTitle: btoa('hide'),
    showTime: btoa(agreeTime ? 'show' : 'hide'),
    time: btoa(`${time} ${getUTCOffsetFull()}`),
    formartStr: btoa(dateType),
  };
  return (
    page +
    Object.entries(query)
      .map((entry) => entry.join('='))
      .join('&')
  );
}
