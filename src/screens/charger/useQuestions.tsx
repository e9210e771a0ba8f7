import { useEffect, useState } from 'react';
import { ConfirmModal } from '@/components/kit/dialogs/ConfirmModal';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import type { TextKey } from '@/i18n/dictionary';

interface Asked {
  questions: readonly TextKey[];
  /** The one in view; behind the last, the dialog is closed. */
  place: number;
  onAgreed: () => void;
}

/** Asks one question after the other and then runs what they are about; at once when there are none. */
export function useQuestions() {
  const { t } = useI18nFormat();
  const [asked, setAsked] = useState<Asked>();
  const { questions = [], place = 0, onAgreed } = asked ?? {};

  const goTo = (next: number) => setAsked((before) => before && { ...before, place: next });
  const confirm = () => {
    goTo(place + 1);
    if (place + 1 === questions.length) onAgreed?.();
  };
  // Each question opens the window anew: the second half of a double tap must not answer the one that follows unread.
  const [opened, setOpened] = useState(place);
  useEffect(() => setOpened(place), [place]);
  const text = questions[Math.min(place, questions.length - 1)];

  return {
    ask: (next: readonly TextKey[], run: () => void) =>
      next.length ? setAsked({ questions: next, place: 0, onAgreed: run }) : run(),
    dialog: (
      <ConfirmModal
        visible={place < questions.length && place === opened}
        title={t('base.tip')}
        content={text && t(text)}
        cancelText={t('base.cancelTxt')}
        confirmText={t('base.okTxt')}
        cancel={() => goTo(questions.length)}
        confirm={confirm}
      />
    ),
  };
}
