import { useState } from 'react';
import { Text } from 'react-native';
import { CustomIcon } from '@/components/icons/CustomIcon';
import { Accent } from '@/components/kit/accent';
import { NextArrow } from '@/components/kit/rowParts';
import { Step } from '@/components/kit/Step';
import { pause } from '@/core/fetch/pause';
import { textKey } from '@/core/i18n/i18nCore';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { showToast } from '@/core/toast/Toast';
import { Layers } from '@/platform/layers';
import { accentV1 } from '@/v1/brand/accentV1';
import { FormInput } from '@/v1/kit/FormInput';
import { ListV1 } from '@/v1/kit/ListV1';
import { Notify } from '@/v1/kit/Notify';
import { PageV1 } from '@/v1/kit/PageV1';
import { ask, choose, chooseEntry, chooseTime, tell } from '@/v1/kit/questions';
import { RecordCard } from '@/v1/kit/RecordCard';
import { ResultView } from '@/v1/kit/ResultView';
import { SearchV1 } from '@/v1/kit/SearchV1';
import { SendCode } from '@/v1/kit/SendCode';
import { TButtonV1 } from '@/v1/kit/TButtonV1';
import { UploadImage } from '@/v1/kit/UploadImage';
import { Example, Examples } from '../Examples';

const modes = [
  { name: 'Self-use', desc: 'The battery is charged by the sun' },
  { name: 'Time of use' },
  { name: 'Backup', desc: 'The battery stays full' },
];

export function LegacyQuestions() {
  const { t } = useI18nFormat();
  const [answer, setAnswer] = useState<unknown>();
  const question = { title: t('remind'), text: t('delDeviceDetailMsg') };
  const questions = {
    tell: () => tell(t('remind'), t('noAuthor')),
    ask: () => ask(question),
    'ask, isDestructive, work': () => ask({ ...question, isDestructive: true, work: () => pause(2000) }),
    choose: () => choose(modes, ({ name }) => name === 'Backup'),
    chooseEntry: () => chooseEntry(['camera', 'album'].map((id) => ({ id, name: t(textKey(id)) }))),
    'chooseTime, HH:mm': () => chooseTime('HH:mm', { now: '07:45' }),
    'chooseTime, YYYY-MM-DD': () => chooseTime('YYYY-MM-DD', { now: '2026-03-31', latest: '2026-12-31' }),
  };
  return (
    <Accent value={accentV1}>
      <Examples>
        {Object.entries(questions).map(([name, open]) => (
          <TButtonV1 key={name} title={name} onPress={async () => setAnswer(await open())} />
        ))}
        <Text>{JSON.stringify(answer)}</Text>
        <Example title="TButtonV1, disabled, loading">
          <TButtonV1 title={t('sure')} disabled />
          <TButtonV1 title={t('sure')} loading />
        </Example>
      </Examples>
      <Layers />
    </Accent>
  );
}

const fetched = <Value,>(value: Value) => ({
  state: 'value' as const,
  value,
  hasFailed: false,
  isAsking: false,
  reload: () => pause(1000),
});

const nothing = { state: 'empty' as const, value: [], hasFailed: false, isAsking: false, reload: () => pause(1000) };

export function LegacyForm() {
  const { t } = useI18nFormat();
  const [text, setText] = useState('owner@example.com');
  const field = { value: text, onChange: setText };
  return (
    <Accent value={accentV1}>
      <PageV1 of={fetched('')} foot={<TButtonV1 title={t('complete')} />}>
        {() => (
          <>
            <FormInput labelText={t('email')} isRequired clearable {...field} />
            <FormInput labelText={t('newPassword')} type="password" errMessage={t('passwordRuleNew')} {...field} />
            <FormInput labelText={t('unitIncome')} type="decimal" placeholder="0.00" />
            <FormInput labelText={t('currencyUnit')} value="EUR" rightIcon={NextArrow} onPress={() => {}} />
            <FormInput placeholder={t('installPosition')} rightIcon={NextArrow} onPress={() => {}} />
            <FormInput labelText={t('deviceName')} value="Roof south" disabled />
          </>
        )}
      </PageV1>
    </Accent>
  );
}

const stations = [
  'Roof south',
  'Carport',
  'Photovoltaikanlage Werkhalle Nord, Gebäude 12',
  ...Array(30).fill('Barn'),
].map((name: string, id) => ({ id, name }));

export function LegacyList() {
  const { t } = useI18nFormat();
  return (
    <Accent value={accentV1}>
      <ListV1 list={fetched(stations)} keyOf={({ id }) => id}>
        {({ id, name }) => (
          <RecordCard
            title={name}
            mark={<Text>{t('normal')}</Text>}
            rows={[
              { label: t('currentPower'), value: id * 1234.5, unit: 'kW' },
              { label: t('deviceName'), value: id ? 'Inverter in the cellar, behind the second door' : '' },
            ]}
            open={() => {}}
          >
            {id === 1 && <CustomIcon name="icon_app_copy_20" size={20} aria-label="copy" onPress={() => {}} />}
          </RecordCard>
        )}
      </ListV1>
    </Accent>
  );
}

export function LegacyEmptyList() {
  return (
    <Accent value={accentV1}>
      <ListV1 list={nothing} keyOf={String}>
        {String}
      </ListV1>
    </Accent>
  );
}

export function LegacyAccount() {
  const { t } = useI18nFormat();
  const [text, setText] = useState('');
  const [email, setEmail] = useState('owner@example.com');
  return (
    <Accent value={accentV1}>
      <SearchV1 value={text} onChange={setText} onSearch={() => showToast(text)} />
      <PageV1 of={fetched('')}>
        {() => (
          <>
            <Step stepNum={2} current={1} />
            <FormInput labelText={t('email')} value={email} onChange={setEmail} />
            <FormInput labelText={t('verificationCode')} rightIcon={() => <SendCode email={email} emailType={5} />} />
            <UploadImage isAvatar uploadSuccessCallback={({ path }) => showToast(path)} />
            <UploadImage uploadSuccessCallback={({ path }) => showToast(path)} />
          </>
        )}
      </PageV1>
    </Accent>
  );
}

export function LegacyResult() {
  const { t } = useI18nFormat();
  return (
    <Accent value={accentV1}>
      <ResultView title={t('stationAddSuccess')} btnText={t('addDevice')} secondBtnText={t('skip')} />
    </Accent>
  );
}

const notices = ['The service rests tonight from 22:00 to 23:00', 'New firmware is there', 'Happy new year'];

export function LegacyNotices() {
  const { t } = useI18nFormat();
  const [isClosed, setClosed] = useState(false);
  if (isClosed) return null;
  return (
    <Examples>
      <Notify text={t('missingHost')} duration={14000} onClose={() => setClosed(true)} />
      <Notify text={t('systemMaintenance')} duration={14000} onClose={() => setClosed(true)} />
      <Example title="row, isStep, success">
        <Notify text={notices} duration={9000} isStep type="success" onPress={() => showToast(notices[0])} />
      </Example>
      <Example title="column, error">
        <Notify text={notices} duration={9000} direction="column" type="error" />
      </Example>
      <Example title="column, isStep, default">
        <Notify text={notices} duration={9000} direction="column" isStep type="default" />
      </Example>
    </Examples>
  );
}
