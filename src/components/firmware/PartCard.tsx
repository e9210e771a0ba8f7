import type { ComponentProps } from 'react';
import { NoticeLines } from '@/components/cards/NoticeLines';
import { Card } from '@/components/kit/Card';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { PartProgress } from './PartProgress';

interface PartCardProps extends ComponentProps<typeof PartProgress> {
  title: string;
  startTime?: string | null;
  endTime?: string | null;
}

/** One part of a new firmware: when it was transferred, and how far it is. */
export function PartCard({ title, startTime, endTime, ...part }: PartCardProps) {
  const { t } = useI18nFormat();
  return (
    <Card>
      <NoticeLines
        title={title}
        rows={[
          { label: t('starttime'), value: startTime, isWhole: true },
          { label: t('endtime'), value: endTime, isWhole: true },
        ]}
      />
      <PartProgress {...part} />
    </Card>
  );
}
