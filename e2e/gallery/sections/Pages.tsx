import { useState } from 'react';
import { KeyboardView, RefreshView, TouchInput, TouchRow } from '@/components/kit/commonComponents';
import { SwipeTabs } from '@/components/kit/SwipeTabs';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { showToast } from '@/core/toast/Toast';

const lines = Array.from({ length: 30 }, (_, i) => i + 1);

/** Two pages side by side: one refreshes when pulled, the other is a form. */
export function Pages() {
  const { t } = useI18nFormat();
  const [index, setIndex] = useState(0);
  const [isLoading, setIsLoading] = useState(false);

  const refresh = () => {
    setIsLoading(true);
    setTimeout(() => setIsLoading(false), 1500);
  };

  return (
    <SwipeTabs titles={[t('base.overviewMonitor'), t('base.params')]} index={index} onIndexChange={setIndex}>
      <RefreshView isLoading={isLoading} onRefresh={refresh} contentContainerStyle={{ paddingHorizontal: 16 }}>
        {lines.map((line) => (
          <TouchRow
            key={line}
            title={t('base.item')}
            value={`${line}`}
            onPress={() => showToast(`${line}`)}
            borderBottom
          />
        ))}
      </RefreshView>
      <KeyboardView extraHeight={130} contentContainerStyle={{ padding: 16 }}>
        {lines.slice(20).map((line) => (
          <TouchInput key={line} title={`${t('base.params')} ${line}`} />
        ))}
      </KeyboardView>
    </SwipeTabs>
  );
}
