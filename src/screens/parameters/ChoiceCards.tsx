import type { ComponentProps } from 'react';
import { Button } from '@/components/kit/Button';
import { RefreshView } from '@/components/kit/RefreshView';
import { useSafeBottomHeight } from '@/components/kit/useSafeBottomHeight';
import { OptionCards } from '@/components/settings/OptionCards';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { myStyleSheet } from '@/core/style/myStyleSheet';

interface ChoiceCardsProps extends ComponentProps<typeof OptionCards<number>> {
  /** Nothing can be confirmed without it. */
  onConfirm?: () => void;
}

/** A page on which one of a few options is chosen and confirmed. */
export function ChoiceCards({ onConfirm, ...cards }: ChoiceCardsProps) {
  const { t } = useI18nFormat();
  const paddingBottom = useSafeBottomHeight();
  return (
    <>
      <RefreshView hasPullRefresh={false}>
        <OptionCards {...cards} />
      </RefreshView>
      <Button
        title={t('base.affirm')}
        disabled={!onConfirm}
        onPress={onConfirm}
        containerStyle={[styles.foot, { paddingBottom }]}
      />
    </>
  );
}

const styles = myStyleSheet.create({ foot: { paddingTop: 8, paddingHorizontal: 16 } });
