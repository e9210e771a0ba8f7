import { useState } from 'react';
import { SwipeTabs } from '@/components/kit/SwipeTabs';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { groupConfig } from '@/device/directSettings/groupConfig';
import { DirectSettings } from './DirectSettings';

const { protection, controller } = groupConfig.gridControll;

/** When the device leaves the grid, and the reactive power that it gives. */
export default function GridControll() {
  const { t } = useI18nFormat();
  const [index, setIndex] = useState(0);
  return (
    <SwipeTabs
      titles={[t('directConnection.gridControl.protection'), t('directConnection.gridControl.controller')]}
      index={index}
      onIndexChange={setIndex}
    >
      {[protection, controller].map((sections, i) =>
        // What was changed goes with its tab.
        i === index ? <DirectSettings key={String(i)} sections={sections} /> : null,
      )}
    </SwipeTabs>
  );
}
