import { type ReactNode, useRef } from 'react';
import { Text, View } from 'react-native';
import { BodyWithFooter } from '@/components/forms/BodyWithFooter';
import type { FormFieldOption, FormRecord } from '@/components/forms/formFieldOption';
import { OptionsForm, type OptionsFormHandle } from '@/components/forms/OptionsForm';
import { CustomIcon, type CustomIconName } from '@/components/icons/CustomIcon';
import { Button } from '@/components/kit/Button';
import { Card } from '@/components/kit/Card';
import { getColorWithOpacity } from '@/components/kit/getColorWithOpacity';
import { layoutStyles } from '@/components/kit/layoutStyles';
import { useSafeBottomHeight } from '@/components/kit/useSafeBottomHeight';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { useLeaveGuard } from '@/core/navigation/useLeaveGuard';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import appTheme from '@/theme/appTheme';
import { ink } from '@/theme/ink';

interface TwoStepFormProps {
  /** Counted from 0. */
  step: number;
  icon: CustomIconName;
  heading: string;
  options: FormFieldOption[];
  value: FormRecord;
  onChange: (value: FormRecord) => void;
  /** The button was pressed and no field is in error. */
  onNext: () => void;
  isBusy: boolean;
}

/** The frame of changes that the user first has to prove a right to. */
export function TwoStepForm({ step, icon, heading, options, value, onChange, onNext, isBusy }: TwoStepFormProps) {
  const { t } = useI18nFormat();
  const form = useRef<OptionsFormHandle>(null);
  const bottomHeight = useSafeBottomHeight();
  // The change ends the session, which must not go on unnoticed.
  useLeaveGuard(isBusy && step === 1, async () => false);

  return (
    <BodyWithFooter
      footer={
        <>
          <StepBars step={step} />
          <Button
            title={t(step === 0 ? 'base.next' : 'base.finish')}
            loading={isBusy}
            onPress={() => form.current?.verifyForm() === false && onNext()}
            containerStyle={{ marginHorizontal: 16, marginBottom: bottomHeight }}
          />
        </>
      }
    >
      <Card containerStyle={layoutStyles.root}>
        <View style={styles.picture} aria-hidden>
          <CustomIcon name={icon} size={48} color={appTheme.buttonColor} />
        </View>
        <Text role="heading" style={styles.heading}>
          {heading}
        </Text>
        <OptionsForm
          // Errors of the first step are none of the second's.
          key={step}
          ref={form}
          pure
          showAllLines
          options={options}
          value={value}
          onChange={onChange}
          disabled={isBusy}
        />
      </Card>
    </BodyWithFooter>
  );
}

const StepBars = ({ step }: { step: number }): ReactNode => (
  <View
    role="progressbar"
    aria-label={`${step + 1}/2`}
    aria-valuemin={1}
    aria-valuemax={2}
    aria-valuenow={step + 1}
    accessible
    style={styles.steps}
  >
    {[0, 1].map((each) => (
      <View key={each} style={[styles.bar, each <= step && styles.reached]} />
    ))}
  </View>
);

const styles = myStyleSheet.create({
  picture: {
    width: 110,
    height: 110,
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    marginTop: 8,
    borderRadius: 55,
    backgroundColor: getColorWithOpacity(appTheme.buttonColor, 0.1),
  },
  heading: {
    marginTop: 16,
    fontSize: 18,
    lineHeight: 26,
    fontWeight: 'bold',
    color: ink.strong,
    textAlign: 'center',
  },
  steps: { flexDirection: 'row', justifyContent: 'center', gap: 8, marginVertical: 16 },
  bar: { width: 40, height: 4, borderRadius: 2, backgroundColor: getColorWithOpacity(appTheme.buttonColor, 0.2) },
  reached: { backgroundColor: appTheme.buttonColor },
});
