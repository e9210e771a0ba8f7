import type { ComponentProps } from 'react';
import { Button } from '@/components/kit/Button';
import { RefreshView } from '@/components/kit/RefreshView';
import { useSafeBottomHeight } from '@/components/kit/useSafeBottomHeight';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { OptionCards } from './OptionCards';

interface ChoiceCardsProps<Value extends string | number> extends ComponentProps<typeof OptionCards<Value>> {
  /** Nothing can be confirmed without it. */
  onConfirm?: () => void;
}

/** A page on which one of a few options is chosen and confirmed. */
export function ChoiceCards<Value extends string | number>({ onConfirm, ...cards }: ChoiceCardsProps<Value>) {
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
