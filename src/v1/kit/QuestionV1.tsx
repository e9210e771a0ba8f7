import type { ReactNode } from 'react';
import { View } from 'react-native';
import { DialogBox } from '@/components/kit/dialogs/DialogBox';
import { DialogText } from '@/components/kit/dialogs/DialogText';
import { useSubmit } from '@/core/fetch/useSubmit';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { themeV1 } from '../brand/themeV1';
import { dialogLookV1 } from './dialogLookV1';
import { TButtonV1 } from './TButtonV1';

export interface Question {
  title: string;
  /** A text is centred, anything else drawn as it is. */
  text: ReactNode;
  yes?: string;
  no?: string;
  isDestructive?: boolean;
  /** False while "yes" can't be said yet. */
  isReady?: boolean;
  /** Runs after "yes" while the dialog stays open, busy; its failure counts as no, or leaves the question open. */
  work?: () => Promise<unknown>;
  staysOpen?: boolean;
}

interface QuestionV1Props extends Question {
  isOpen: boolean;
  /** A notice can only be taken note of; where `yes` names what follows, by that button alone. */
  isNotice?: boolean;
  answer: (isYes: boolean) => void;
}

/** The dialog of the legacy pages: they ask it by `ask` and `tell`. */
export function QuestionV1({
  isOpen,
  isNotice = false,
  answer,
  title,
  text,
  yes,
  no,
  isDestructive,
  isReady = true,
  work,
  staysOpen = false,
}: QuestionV1Props) {
  const { t } = useI18nFormat();
  const [isBusy, run] = useSubmit();
  const confirm = async () => {
    const isDone = !work || (await run(work));
    if (isDone || !staysOpen) answer(isDone);
  };
  const refuse = () => answer(false);
  const isHeld = isNotice ? !!yes : isBusy;

  const buttons = (
    <View style={styles.buttons}>
      {!isNotice && (
        <TButtonV1
          title={no ?? t('cancel')}
          disabled={isBusy}
          onPress={refuse}
          containerStyle={styles.button}
          buttonStyle={styles.refusal}
          disabledColor={themeV1.whiteColor}
          disabledTitleStyle={themeV1.labelColor}
          textStyle={styles.refusalText}
        />
      )}
      <TButtonV1
        title={yes ?? t('sure')}
        loading={isBusy}
        disabled={!isReady}
        onPress={confirm}
        containerStyle={styles.button}
        buttonStyle={isDestructive && styles.destructive}
      />
    </View>
  );

  return (
    <DialogBox
      visible={isOpen}
      title={title}
      buttons={buttons}
      onClose={isNotice && !isHeld ? refuse : undefined}
      onBack={isHeld ? undefined : refuse}
      style={styles.box}
      look={dialogLookV1}
    >
      {typeof text === 'string' ? <DialogText color={dialogLookV1.contentColor}>{text}</DialogText> : text}
    </DialogBox>
  );
}

const styles = myStyleSheet.create({
  box: { width: '92%' },
  // The first one gets the focus, and must be the one that does no harm.
  buttons: { flexDirection: 'row-reverse', gap: 12, paddingVertical: 24, paddingHorizontal: 16 },
  button: { flex: 1 },
  destructive: { backgroundColor: themeV1.errTipsColor },
  refusal: { borderWidth: 1, borderColor: themeV1.lineColor, backgroundColor: themeV1.whiteColor },
  refusalText: { color: themeV1.fontSecondary },
});
