import { useState } from 'react';
import { Text } from 'react-native';
import { Accent } from '@/components/kit/accent';
import { pause } from '@/core/fetch/pause';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { Layers } from '@/platform/layers';
import { accentV1 } from '@/v1/brand/accentV1';
import { ask, choose, chooseTime, tell } from '@/v1/kit/questions';
import { TButtonV1 } from '@/v1/kit/TButtonV1';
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
