import { useNavigation } from '@react-navigation/native';
import { useMemo, useRef, useState } from 'react';
import { Text, View } from 'react-native';
import { createOnce, type Unanswered } from '@/api/createOnce';
import { exportParams } from '@/api/deviceApi';
import { downloadList } from '@/api/exportRecordApi';
import { patience } from '@/api/patience';
import { ConfirmModal } from '@/components/kit/dialogs/ConfirmModal';
import { PressArea } from '@/components/kit/PressArea';
import { TickBox } from '@/components/kit/TickBox';
import { useSafeBottomHeight } from '@/components/kit/useSafeBottomHeight';
import { ButtonWithRoleControl } from '@/components/role/ButtonWithRoleControl';
import { CheckTree } from '@/components/tree/CheckTree';
import { leavesOf, type TreeNode } from '@/components/tree/treeNodes';
import { useSubmit } from '@/core/fetch/useSubmit';
import { i18nFormat } from '@/core/i18n/i18nCore';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import type { ParameterGroup } from '@/core/navigation/params/station';
import { replacePage } from '@/core/navigation/rootNavigation';
import { usePageParams } from '@/core/navigation/usePageParams';
import { stationToday } from '@/core/session/stationToday';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { showToast } from '@/core/toast/Toast';
import { ink } from '@/theme/ink';
import { ExportDateRange } from './ExportDateRange';

const none: never[] = [];

const treeOf = (groups: readonly ParameterGroup[]) =>
  groups
    .filter(({ options }) => options.length > 0)
    .map(
      ({ group, name, options }): TreeNode => ({
        value: `group ${group}`,
        text: name,
        children: options.map(({ key, header, unit }) => ({ value: key, text: unit ? `${header}(${unit})` : header })),
      }),
    );

async function latestExports(): Promise<string[]> {
  const { content } = await downloadList({ reportName: '', createDate: '', pageNo: 1, pageSize: 10 }, patience);
  return content.map(({ _id }) => _id);
}

/** Orders a file with what a device has recorded in up to eight days. */
export default function HistoryExport() {
  const { t } = useI18nFormat();
  const navigation = useNavigation();
  const bottom = useSafeBottomHeight();
  const {
    sn,
    stationId = '',
    otherParamOptions = none,
    otherKeys = none,
  } = usePageParams('/station/device/history-export');
  const nodes = useMemo(() => treeOf(otherParamOptions), [otherParamOptions]);
  // A value may stand in several groups.
  const all = [...new Set(leavesOf(nodes))];
  const [chosen, setChosen] = useState(() => otherKeys.map(({ key }) => key));
  const typeIds = all.filter((key) => chosen.includes(key));
  const hasAll = all.length > 0 && typeIds.length === all.length;
  const today = stationToday(stationId);
  const [[beginDate, endTDate], setRange] = useState<readonly [string, string]>([today, today]);
  const [isSending, send] = useSubmit();
  const [isOrdered, setOrdered] = useState(false);
  const unanswered = useRef<Unanswered<string>>({});

  const order = async () => {
    if (!typeIds.length) return showToast(t('paramsSelect.minChoose'));
    if (!beginDate || !endTDate) return showToast(t('please.Select') + t('start.time.frame'));
    const wish = { sn, beginDate, endTDate, typeIds };
    const name = JSON.stringify(wish);
    const add = async () => {
      await exportParams(wish);
      return '';
    };
    setOrdered(
      await send(() =>
        createOnce(unanswered.current, name, {
          // The server names them: any new one is that which was ordered without an answer.
          named: latestExports,
          add,
          // What was chosen since is an export of its own.
          edit: async () => unanswered.current.current?.name !== name && add(),
        }),
      ),
    );
  };

  return (
    <View style={styles.page}>
      <CheckTree nodes={nodes} chosen={chosen} onChange={setChosen}>
        <View style={styles.dates}>
          <ExportDateRange today={today} value={[beginDate, endTDate]} onChange={setRange} />
        </View>
      </CheckTree>
      <View style={[styles.footer, { paddingBottom: bottom }]}>
        <PressArea
          role="checkbox"
          aria-checked={hasAll}
          aria-label={t('base.checkAll')}
          onPress={() => setChosen(hasAll ? [] : all)}
          style={styles.all}
        >
          <Text style={styles.count}>{i18nFormat('paramsSelect.selected', { count: typeIds.length })}</Text>
          <Text style={styles.text}>{t('base.checkAll')}</Text>
          <TickBox isChecked={hasAll} />
        </PressArea>
        <ButtonWithRoleControl
          action="device_export"
          title={t('export.exportTitle')}
          loading={isSending}
          onPress={() => void order()}
        />
      </View>
      <ConfirmModal
        visible={isOrdered}
        title={t('base.tip')}
        content={<OrderedText />}
        confirmText={t('export.vewNow')}
        confirm={() => {
          setOrdered(false);
          replacePage('/setting/export-record');
        }}
        cancelText={t('base.close')}
        cancel={() => {
          setOrdered(false);
          navigation.goBack();
        }}
      />
    </View>
  );
}

/** Tells where the file will be, with the name of that page in bold. */
function OrderedText() {
  const { t } = useI18nFormat();
  const place = t('export.pop.location');
  const [before, ...after] = t('export.pop.des1').split(place);
  return (
    <Text style={styles.ordered}>
      {before}
      <Text style={styles.place}>{place}</Text>
      {after.join(place)}
    </Text>
  );
}

const styles = myStyleSheet.create({
  page: { flex: 1, backgroundColor: ink.paper },
  dates: { paddingHorizontal: 16, borderBottomWidth: 8, borderColor: ink.line },
  footer: {
    paddingTop: 8,
    paddingHorizontal: 16,
    borderTopWidth: 1,
    borderColor: ink.line,
    backgroundColor: ink.paper,
  },
  all: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 12 },
  count: { flex: 1, fontSize: 14, lineHeight: 20, color: ink.normal },
  text: { fontSize: 14, lineHeight: 20, color: ink.strong },
  ordered: { fontSize: 14, lineHeight: 20, color: ink.normal, textAlign: 'center' },
  place: { fontWeight: 'bold', color: ink.strong },
});
