import { useState } from 'react';
import { CloudError } from '@/api/CloudError';
import { checkSingleInverterWordStatus } from '@/api/deviceOpsApi';
import { OdmIcon } from '@/components/icons/OdmIcon';
import { Card } from '@/components/kit/Card';
import { ConfirmModal } from '@/components/kit/dialogs/ConfirmModal';
import { TouchRow } from '@/components/kit/TouchRow';
import type { useSubmit } from '@/core/fetch/useSubmit';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { session } from '@/core/session/sessionGlobals';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { showToast } from '@/core/toast/Toast';
import type { RegisterAccess } from '@/device/settings/source';
import { showAlert } from '@/platform/alert';
import { type MaintainAction, maintainActions, type NeededStatus, refusalOf } from './maintainActions';

interface ActionCardProps {
  sn: string;
  to: RegisterAccess;
  check: (needed: NeededStatus) => Promise<boolean>;
  run: ReturnType<typeof useSubmit>[1];
}

/** Starts, stops or restarts a device, once its state allows it and the user is sure. */
export function ActionCard({ sn, to, check, run }: ActionCardProps) {
  const { t } = useI18nFormat();
  const [chosen, choose] = useState<MaintainAction>(maintainActions[0]);
  const [isAsking, setAsking] = useState(false);

  const press = async (action: MaintainAction) => {
    if (!(await check(action))) return;
    choose(action);
    setAsking(true);
  };

  const send = async () => {
    setAsking(false);
    // No answer reaches the client after the session: whoever ends it is told at once, before anybody logs in.
    const isOver = new Promise((resolve) => session.end.signal.addEventListener('abort', resolve));
    let isSent = false;
    let reason = t('sendFail');
    const order = run(async (signal) => {
      try {
        // Somebody may have ordered an upgrade while the question stood open. A stop is not to wait for that answer.
        const isStop = chosen.title === 'powerOff';
        const obstacle = !isStop && refusalOf(await checkSingleInverterWordStatus({ deviceSn: sn }), chosen);
        if (obstacle) {
          reason = t(obstacle);
          return;
        }
        reason = t('directConnection.deviceControl.notConfirmed');
        isSent = Object.values(await to.write(chosen.write, signal)).includes('written');
      } catch (error) {
        if (error instanceof CloudError && error.problem === 'refused') reason = `${error.message}\n\n${reason}`;
      }
    });
    await Promise.race([order, isOver]);
    // The user may look at another device by now.
    if (isSent) {
      showToast({ title: `${sn}\n${t('sendSuccessful')}`, type: 'success', duration: 3000 });
      return;
    }
    // Somebody may open the cabinet after a stop: this is not to be overlooked.
    void showAlert({
      title: t(chosen.title),
      text: `${sn}\n${reason}`,
      buttons: [{ text: t('confirm'), answer: undefined }],
      outlivesSession: true,
    });
  };

  return (
    <Card contentStyle={styles.card}>
      {maintainActions.map((action, index) => (
        <TouchRow
          key={action.title}
          title={t(action.title)}
          Icon={<OdmIcon name={action.icon} size={20} style={styles.icon} />}
          borderBottom={index < maintainActions.length - 1}
          onPress={() => void press(action)}
        />
      ))}
      <ConfirmModal
        visible={isAsking}
        title={t('remind')}
        content={t('deviceMaintanceInfo').replace('xxx', t(chosen.title))}
        cancel={() => setAsking(false)}
        confirm={() => void send()}
      />
    </Card>
  );
}

const styles = myStyleSheet.create({ card: { paddingVertical: 0 }, icon: { marginRight: 12 } });
