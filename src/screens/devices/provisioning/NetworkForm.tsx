import { useRef, useState } from 'react';
import { View } from 'react-native';
import { BodyWithFooter } from '@/components/forms/BodyWithFooter';
import type { FormFieldOption, FormRecord } from '@/components/forms/formFieldOption';
import { OptionsForm, type OptionsFormHandle } from '@/components/forms/OptionsForm';
import { Button } from '@/components/kit/Button';
import { Card } from '@/components/kit/Card';
import { layoutStyles } from '@/components/kit/layoutStyles';
import { TouchText } from '@/components/kit/TouchText';
import { useSafeBottomHeight } from '@/components/kit/useSafeBottomHeight';
import { StateView } from '@/components/state/StateView';
import { useFetched } from '@/core/fetch/useFetched';
import { useSubmit } from '@/core/fetch/useSubmit';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { navigate } from '@/core/navigation/rootNavigation';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { readFields, writeFields } from '@/device/link/fields';
import { linkColor } from '@/theme/linkColor';
import type { NetworkPageParams } from './useNetworkPageParams';

interface NetworkFormProps {
  params: NetworkPageParams;
  /** What the device holds. */
  read(signal: AbortSignal): Promise<FormRecord>;
  optionsOf(record: FormRecord): FormFieldOption[];
  /** What is written for it, by field name. */
  valuesOf(record: FormRecord): Record<string, unknown>;
}

/** Whether the device has taken these values. Where its answer was lost, they are read again. */
async function areTaken(values: Record<string, unknown>, signal: AbortSignal): Promise<boolean> {
  const outcomes = await writeFields(values, { signal });
  const unknown = Object.keys(values).filter((name) => !outcomes[name]);
  const held = unknown.length ? await readFields(unknown, { signal }).catch(() => undefined) : {};
  const isHeld = (name: string) => String(held?.[name] ?? '').replace(/\0+$/, '') === String(values[name]);
  return Object.keys(values).every((name) => outcomes[name] === 'written' || (!outcomes[name] && isHeld(name)));
}

/** Tells a device its network: in a session with it, or on its way into a station. */
export function NetworkForm({ params, read, optionsOf, valuesOf }: NetworkFormProps) {
  const { t } = useI18nFormat();
  const marginBottom = useSafeBottomHeight();
  const form = useRef<OptionsFormHandle>(null);
  const held = useFetched('network', read, { asksOnce: true });
  const [typed, setTyped] = useState<FormRecord>();
  const [isBusy, run] = useSubmit();

  const send = async () => {
    if (form.current?.verifyForm() !== false) return;
    const values = valuesOf(form.current.value);
    let isUnsent = true;
    const isInFront = await run(async (signal) => {
      isUnsent = !(await areTaken(values, signal));
    });
    if (!isInFront) return;
    if ('isFromDirect' in params) {
      navigate('directConnection/netSetting/progress', { device: params.device, isUnsent });
    } else navigate('/station/device/internetConfiguration', { ...params, isUnsent });
  };

  return (
    <StateView of={held} problem={t('captureRods.noAnswer')}>
      {(value) => {
        const record = typed ?? value;
        return (
          <BodyWithFooter
            footer={
              <View style={[styles.footer, { marginBottom }]}>
                <Button
                  title={t('isFromDirect' in params ? 'base.affirm' : 'base.next')}
                  loading={isBusy}
                  onPress={() => void send()}
                  containerStyle={styles.button}
                />
                {!('isFromDirect' in params) && (
                  <TouchText
                    text={t('captureRods.setupLater')}
                    size={14}
                    color={linkColor}
                    onPress={() => navigate('/station/device/addCaptureRods', params)}
                  />
                )}
              </View>
            }
          >
            <Card containerStyle={layoutStyles.root} contentStyle={styles.card}>
              <OptionsForm
                ref={form}
                pure
                showAllLines
                options={optionsOf(record)}
                value={record}
                onChange={setTyped}
                disabled={isBusy}
              />
            </Card>
          </BodyWithFooter>
        );
      }}
    </StateView>
  );
}

const styles = myStyleSheet.create({
  card: { paddingTop: 0 },
  footer: { alignItems: 'center', gap: 16, marginHorizontal: 16 },
  button: { alignSelf: 'stretch' },
});
