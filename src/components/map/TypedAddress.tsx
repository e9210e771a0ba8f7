import { useState } from 'react';
import { Text } from 'react-native';
import { useSubmit } from '@/core/fetch/useSubmit';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import type { StationAddress } from '@/core/navigation/params/utility';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { showToast } from '@/core/toast/Toast';
import type { LngLat } from '@/platform/MapView.types';
import { ink } from '@/theme/ink';
import type { FormFieldOption } from '../forms/formFieldOption';
import { OptionsForm } from '../forms/OptionsForm';
import { phonePosition } from './phonePosition';

interface TypedAddressProps {
  start?: StationAddress;
  onConfirm: (address: StationAddress) => void;
}

/** An address in words. The point that goes with it is the phone's, if the user says so. */
export function TypedAddress({ start, onConfirm }: TypedAddressProps) {
  const { t } = useI18nFormat();
  const [text, setText] = useState(start?.text ?? '');
  const [point, setPoint] = useState<LngLat>();
  const [isLocating, run] = useSubmit();

  const locate = () =>
    void run(async (signal) => {
      const found = await phonePosition().catch(() => undefined);
      setPoint(found);
      if (!found && !signal.aborted) showToast(t('overView.noLocation'));
    });

  const confirm = () => {
    // An address that stays as it was keeps its point.
    if (start && text === start.text && !point) onConfirm(start);
    else onConfirm({ text, value: text, longitude: point?.[0], latitude: point?.[1] });
  };

  const options: FormFieldOption[] = [
    { key: 'text', title: t('overView.siteAddress'), isShown: true, isRequired: true },
    {
      key: 'point',
      type: 'button',
      title: t('overView.useLocation'),
      isShown: true,
      disabled: isLocating,
      onClick: locate,
      suffix: point && (
        <Text style={styles.point}>
          {point
            .map((degrees) => degrees.toFixed(4))
            .reverse()
            .join(', ')}
        </Text>
      ),
    },
  ];

  return (
    <OptionsForm
      before={<Text style={styles.hint}>{t('overView.addressWithoutMap')}</Text>}
      options={options}
      value={{ text }}
      onChange={(form) => setText(form.text)}
      onConfirm={confirm}
      btnText={t('base.affirm')}
      loading={isLocating}
    />
  );
}

const styles = myStyleSheet.create({
  hint: { marginTop: 16, fontSize: 14, lineHeight: 20, color: ink.hint },
  point: { fontSize: 14, lineHeight: 20, color: ink.strong },
});
