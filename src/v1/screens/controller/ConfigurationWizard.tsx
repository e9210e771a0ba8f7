import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { Text, View } from 'react-native';
import { Step } from '@/components/kit/Step';
import { useSubmit } from '@/core/fetch/useSubmit';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { usePageParams } from '@/core/navigation/usePageParams';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { noteArrival } from '@/platform/doubleTap';
import { themeV1 } from '@/v1/brand/themeV1';
import { CommandCards } from '@/v1/controller/CommandCards';
import { useCatalogue } from '@/v1/controller/useCatalogue';
import { useDeviceSettings } from '@/v1/controller/useDeviceSettings';
import { PageV1 } from '@/v1/kit/PageV1';
import { TButtonV1 } from '@/v1/kit/TButtonV1';

const steps = [
  ['FirstNav', 'selectSafety'],
  ['SecondNav', 'selectBatteryModel'],
  ['ThirdNav', 'setOperatingMode'],
  ['FourthNav', 'setOtherParameters'],
] as const;
const last = steps.length - 1;

/** The first settings of a storage inverter, step by step. The next one opens when the device has taken this one's. */
export default function ConfigurationWizard() {
  const road = usePageParams('/pages/controller/configurationWizard');
  const { t } = useI18nFormat();
  const { goBack } = useNavigation();
  const [step, setStep] = useState(0);
  const [navKey, subtitle] = steps[step];
  const codes = useCatalogue(road.deviceInfo).value?.navMap?.[navKey] ?? [];
  const page = useDeviceSettings(road, { codes, isWizard: true });
  const { rows, changes, hasMistake, reset, send } = page;
  const [isBusy, run] = useSubmit();

  const open = (next: number) => {
    reset();
    noteArrival();
    setStep(next);
  };
  const goOn = async () => {
    let isTaken = true;
    const isHere = await run(async () => {
      if (changes.length) isTaken = (await send(changes)).isAllSuccess;
    });
    if (!isHere || !isTaken) return;
    if (step === last) goBack();
    else open(step + 1);
  };

  const foot = (
    <>
      <Step stepNum={steps.length} current={step + 1} />
      <View style={styles.buttons}>
        {(step === 1 || step === 2) && (
          <TButtonV1
            title={t('previous')}
            isBorder
            disabled={isBusy}
            onPress={() => open(step - 1)}
            containerStyle={styles.button}
          />
        )}
        <TButtonV1
          title={t(step === last ? 'complete' : 'nextStep')}
          loading={isBusy}
          disabled={hasMistake}
          onPress={goOn}
          containerStyle={styles.button}
        />
      </View>
    </>
  );
  return (
    <PageV1 of={page} foot={page.state === 'value' && foot}>
      {() => (
        <>
          <Text role="heading" style={styles.title}>
            {`${t('stepNum').replace('xxx', String(step + 1))} ${t(subtitle)}`}
          </Text>
          <CommandCards groups={[{ codes }]} rows={rows} />
        </>
      )}
    </PageV1>
  );
}

const styles = myStyleSheet.create({
  title: { fontSize: themeV1.lFontSize, lineHeight: 22, fontWeight: 'bold', color: themeV1.fontPrimary },
  buttons: { flexDirection: 'row', gap: 12 },
  button: { flex: 1 },
});
