import { useState } from 'react';
import { Text, View } from 'react-native';
import { HeaderButton } from '@/components/header/HeaderButton';
import { useHeader } from '@/components/header/useHeader';
import { useOnBackPress } from '@/components/header/useOnBackPress';
import { CustomIcon } from '@/components/icons/CustomIcon';
import { PressArea } from '@/components/kit/PressArea';
import { TickBox } from '@/components/kit/TickBox';
import { useFetched } from '@/core/fetch/useFetched';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import type { RelatedDeviceV1 } from '@/core/navigation/params/v1/records';
import { usePageParams } from '@/core/navigation/usePageParams';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { getDeviceListBySN } from '@/v1/api/device';
import { themeV1 } from '@/v1/brand/themeV1';
import { PageV1 } from '@/v1/kit/PageV1';
import { TButtonV1 } from '@/v1/kit/TButtonV1';
import { changeRun, useRun } from '@/v1/wizard/run';
import { wasSent } from '@/v1/wizard/sentOnce';
import { useBinding } from '@/v1/wizard/useBinding';
import { RelatedDeviceCard } from './RelatedDeviceCard';

const stay = () => {};

/** Adds a smart device together with those of its related devices that are chosen. */
export default function BatchAddDevices() {
  const { t } = useI18nFormat();
  const { querySn } = usePageParams('/pages/siteWizard/batchAddDevices');
  const { deviceInfo } = useRun();
  const related = useFetched(querySn, () => getDeviceListBySN({ sn: querySn }), {
    isEmpty: (found) => !found?.smartSn,
  });
  const [names, setNames] = useState<Record<string, string>>(
    deviceInfo.deviceName ? { [deviceInfo.deviceSn]: deviceInfo.deviceName } : {},
  );
  const [chosen, setChosen] = useState<readonly string[]>([]);
  const [isBusy, bind] = useBinding();
  useOnBackPress(isBusy ? stay : undefined);
  useHeader({
    right: (
      <HeaderButton label={t('base.refresh')} isOnWhite onPress={() => void related.reload()}>
        <CustomIcon name="icon_app_refresh_24" size={22} color={themeV1.fontPrimary} />
      </HeaderButton>
    ),
  });

  const { smartSn = '', smartCheckCode = '', smartName = '', install = false, deviceInstallList } = related.value ?? {};
  const smart = { deviceSn: smartSn, checkCode: smartCheckCode, deviceName: smartName, install };
  // What was sent without an answer belongs to this run, also when it has arrived.
  const isOthers = (row: RelatedDeviceV1) => !!row.install && !wasSent(row.deviceSn);
  const rows = [smart, ...(deviceInstallList ?? [])].map((row) => ({
    ...row,
    deviceName: (isOthers(row) ? undefined : names[row.deviceSn]) ?? row.deviceName ?? '',
  }));
  const open = rows.filter((row) => !isOthers(row));
  const free = open.filter((row) => !row.install);
  const picked = free.filter(({ deviceSn }) => chosen.includes(deviceSn));
  // The smart device comes with whatever belongs to it.
  const isWanted = picked.length > 0 || open.length > free.length;
  const wanted = open.filter((row) => row.install || picked.includes(row) || (isWanted && row.deviceSn === smartSn));
  const isAll = free.length > 0 && wanted.length === open.length;

  const toggle = (row: RelatedDeviceV1) => {
    const { deviceSn } = row;
    if (!wanted.includes(row)) setChosen([...chosen, deviceSn]);
    else setChosen(deviceSn === smartSn ? [] : chosen.filter((other) => other !== deviceSn));
  };

  const add = async () => {
    const { deviceSn, checkCode: deviceCheckCode, deviceName } = rows[0];
    const { installPosition } = deviceInfo;
    const smartDeviceInfo = {
      deviceSn,
      deviceCheckCode,
      deviceName,
      installPosition,
      install: !wanted.includes(rows[0]),
    };
    changeRun({ smartDeviceInfo, subDeviceList: wanted.filter((row) => row.deviceSn !== smartSn) });
    // Some of them may be in a station by now.
    if (!(await bind())) await related.reload();
  };

  return (
    <PageV1
      of={related}
      foot={
        <TButtonV1
          title={t('bulkAdd')}
          loading={isBusy}
          disabled={!isWanted || wanted.some(({ deviceName }) => !deviceName)}
          onPress={add}
        />
      }
    >
      {() => (
        <>
          <View style={styles.head}>
            <Text style={styles.count}>
              {`${t('hasSelected')}: ${wanted.length} / ${t('optional')}: ${open.length}`}
            </Text>
            <PressArea
              role="checkbox"
              aria-checked={isAll || (isWanted && 'mixed')}
              disabled={isBusy || !free.length}
              hitSlop={12}
              onPress={() => setChosen(picked.length ? [] : free.map(({ deviceSn }) => deviceSn))}
              style={styles.all}
            >
              <Text style={styles.count}>{t('selectAll')}</Text>
              <TickBox isChecked={isAll || (isWanted && 'mixed')} isRound />
            </PressArea>
          </View>
          {rows.map((row) => (
            <RelatedDeviceCard
              key={row.deviceSn}
              device={row}
              isChosen={wanted.includes(row)}
              isLocked={isBusy}
              toggle={() => toggle(row)}
              rename={(name) => setNames((before) => ({ ...before, [row.deviceSn]: name }))}
            />
          ))}
        </>
      )}
    </PageV1>
  );
}

const styles = myStyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  all: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  count: { fontSize: 13, lineHeight: 18, color: themeV1.fontSecondary, fontVariant: ['tabular-nums'] },
});
