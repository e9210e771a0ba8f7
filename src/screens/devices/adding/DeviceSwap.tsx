/*
 * Collects the number of the device in place, the data of its successor and remarks, and asks the
 * cloud to switch the two. Both forms must pass their checks, then the typed old number must equal
 * the one from the route, and only then is anything sent. A repeated try first looks up what the
 * station holds, because the former request may have worked without an answer. A successful switch
 * leads to the station's device list, while a refused one shows an error toast and keeps the
 * inputs.
 */
import { useRef, useState } from 'react';
import { Text, TextInput, View } from 'react-native';
import { DistributorEditDevice, deviceSwitch } from '@/api/deviceApi';
import { stationDevices } from '@/components/devices/stationDevices';
import { BodyWithFooter } from '@/components/forms/BodyWithFooter';
import type { FormRecord } from '@/components/forms/formFieldOption';
import { OptionsForm, type OptionsFormHandle } from '@/components/forms/OptionsForm';
import { Card } from '@/components/kit/Card';
import { RemindModal } from '@/components/kit/dialogs/RemindModal';
import { layoutStyles } from '@/components/kit/layoutStyles';
import { useSubmit } from '@/core/fetch/useSubmit';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { usePageParams } from '@/core/navigation/usePageParams';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { showToast } from '@/core/toast/Toast';
import { getDeviceTypeBySn } from '@/device/identity/deviceSnRules';
import { ink } from '@/theme/ink';
import { ChangeFooter } from './ChangeFooter';
import { serialProblem, successorProblem } from './deviceProblems';
import { renewed } from './renewed';
import { scanField } from './scanField';
import { showDevices } from './showDevices';
import { useDeviceFields } from './useDeviceFields';
import { withLabel } from './withLabel';
import { withoutBlanks } from './withoutBlanks';

/**
 * Serves as the input's limit and as the counter's total, so the count can't run past it.
 */
const longestRemarks = 300;

/** Puts a new device in the place of one whose number has to be given once more. */
function DeviceSwap() {
  const { t } = useI18nFormat();
  const { sn: replaced = '', stationId } = usePageParams('/station/device/swap');
  const fields = useDeviceFields();
  const [old, setOld] = useState<FormRecord>({});
  const [device, setDevice] = useState<FormRecord>({});
  const [remarks, setRemarks] = useState('');
  const [isOther, setOther] = useState(false);
  const [isBusy, run] = useSubmit();
  const oldForm = useRef<OptionsFormHandle>(null);
  const newForm = useRef<OptionsFormHandle>(null);
  // A ref, since it must outlast a failed try without causing a render.
  const hasTried = useRef(false);

  const scanLabel = async (set: typeof setOld) => {
    const text = await scanField('SN');
    // The scanner's answer comes later, so it is merged into what the form holds by then. Leaving
    // the scanner gives undefined and changes nothing.
    if (text) set((typed) => withLabel(typed, text));
  };
  const scanCode = async () => {
    const code = await scanField('checkCode');
    if (code) setDevice((typed) => ({ ...typed, code }));
  };

  const confirm = async () => {
    // Both, so that all errors are seen at once.
    const verdicts = [oldForm, newForm].map((form) => form.current?.verifyForm());
    // A check passes only with an exact false. A form that isn't mounted yields undefined, which
    // stops the switch as an error does.
    if (verdicts.some((isWrong) => isWrong !== false)) return;
    // A well-formed number of the right kind can still belong to another device. This stops before
    // any request and opens the reminder.
    if (old.sn !== replaced) return setOther(true);
    const { sn: deviceSN, code: checkCode, deviceName } = device;
    // Set inside the callback, because `isDone` tells only that it ran through, not that the cloud
    // agreed.
    let isReplaced = false;
    const isDone = await run(async () => {
      // An earlier try may have arrived although its reply was lost. The old device is then gone.
      const present = hasTried.current ? await stationDevices(stationId) : [];
      // Set before sending, so that a request that fails midway still makes the next try look
      // first. On the first try the list stays empty and the switch goes out.
      hasTried.current = true;
      const successor = present.find(({ sn }) => sn === deviceSN);
      // With old A and new B, a station holding only B has been switched. One holding both A and B
      // has not, so the request is sent again.
      isReplaced = !!successor && !present.some(({ sn }) => sn === replaced);
      if (!successor || !isReplaced) {
        isReplaced = await deviceSwitch({ remarks, deviceName, deviceSN, oldDeviceSN: replaced, checkCode });
      } else if (successor.deviceName !== deviceName) {
        // The switch went through earlier, but the name may have been changed between the tries,
        // so only the name is sent.
        await DistributorEditDevice({ deviceId: successor.deviceId, deviceName });
      }
    });
    if (!isDone) return;
    if (isReplaced) showDevices({ from: '/distributor/station/devices', stationId });
    else showToast({ title: t('device.replaceFailed'), type: 'error' });
  };

  return (
    <BodyWithFooter footer={<ChangeFooter isBusy={isBusy} onConfirm={() => void confirm()} />}>
      <Card containerStyle={layoutStyles.container} contentStyle={layoutStyles.content}>
        <View role="group" aria-label={t('device.oldDevice')}>
          <OptionsForm
            ref={oldForm}
            pure
            title={t('device.oldDevice')}
            options={[
              fields.sn(
                (sn) => serialProblem(sn, getDeviceTypeBySn(replaced)),
                () => void scanLabel(setOld),
              ),
            ]}
            value={old}
            onChange={(typed) => setOld(withoutBlanks(typed))}
          />
        </View>
      </Card>
      <Card containerStyle={layoutStyles.container} contentStyle={layoutStyles.content}>
        <View role="group" aria-label={t('device.newDevice')}>
          <OptionsForm
            ref={newForm}
            pure
            title={t('device.newDevice')}
            options={[
              fields.sn(
                (sn) => successorProblem(sn, replaced),
                () => void scanLabel(setDevice),
              ),
              fields.code(() => void scanCode()),
              fields.deviceName(),
            ]}
            value={device}
            onChange={(typed) => setDevice(withoutBlanks(typed))}
          />
        </View>
      </Card>
      <Card containerStyle={layoutStyles.root}>
        <Text role="heading" style={styles.title}>
          {t('device.notes')}
        </Text>
        <TextInput
          aria-label={t('device.notes')}
          value={remarks}
          onChangeText={setRemarks}
          multiline
          maxLength={longestRemarks}
          placeholder={t('device.remarksPlaceholder')}
          placeholderTextColor={ink.hint}
          style={styles.remarks}
        />
        <Text style={styles.count}>
          {remarks.length}/{longestRemarks}
        </Text>
      </Card>
      <RemindModal
        visible={isOther}
        title={t('base.tip')}
        content={t('device.oldIncorrect')}
        onBackdropPress={() => setOther(false)}
      />
    </BodyWithFooter>
  );
}

/**
 * The key made of the route's parameters remounts the page for another device, which also resets
 * `hasTried` and both records.
 */
export default renewed(DeviceSwap);

/**
 * Digits of equal width keep the counter from shifting while the user types.
 */
const styles = myStyleSheet.create({
  title: { fontSize: 16, lineHeight: 24, fontWeight: 'bold', color: ink.strong },
  remarks: {
    height: 100,
    marginTop: 12,
    padding: 0,
    borderRadius: 2,
    outlineOffset: 6,
    fontSize: 14,
    lineHeight: 20,
    color: ink.strong,
    textAlignVertical: 'top',
  },
  count: {
    marginTop: 8,
    fontSize: 12,
    lineHeight: 18,
    textAlign: 'right',
    color: ink.hint,
    fontVariant: ['tabular-nums'],
  },
});
