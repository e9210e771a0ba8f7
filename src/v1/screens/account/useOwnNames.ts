import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { mayHaveArrived } from '@/api/CloudError';
import { store } from '@/core/store/store';
import { showToast } from '@/core/toast/Toast';
import { checkFormValue } from '@/v1/core/checkFormValue';
import { failureText } from '@/v1/core/failureText';
import { isLoginExpired } from '@/v1/core/isLoginExpired';
import { saveUser } from '@/v1/core/ownRecords';
import { useSessionV1 } from '@/v1/core/session';
import { useForm } from '@/v1/core/useForm';
import { nameRules } from './nameRules';

const names = ['username', 'firstName', 'lastName'] as const;
type Name = (typeof names)[number];

/**
 * The user's names, which save themselves two seconds after the last key, or when the page is left before. What was
 * typed stays when the record is read again.
 */
export function useOwnNames() {
  const { user } = useSessionV1();
  const [owner] = useState(user.id);
  const form = useForm(names, () => nameRules);
  const [status, setStatus] = useState<'saving' | 'answered' | 'saved'>();
  /** null: nobody knows, since an answer was lost. */
  const saved = useRef<{ [Each in Name]?: string | null }>({});
  // One at a time, so that what was typed last arrives last.
  const running = useRef(Promise.resolve());

  const send = async (isLeaving: boolean) => {
    // Whoever has logged in since has names of his own.
    if (!owner || store.getState().commonV1.userInfo.id !== owner) return;
    const changed = names.filter((name) => {
      const text = form.values[name];
      return (
        text !== undefined &&
        text !== (saved.current[name] === undefined ? (user[name] ?? '') : saved.current[name]) &&
        !checkFormValue(nameRules, name, text)
      );
    });
    if (!changed.length) return;
    const fields = Object.fromEntries(changed.map((name) => [name, form.values[name]]));
    setStatus('saving');
    try {
      await saveUser(fields);
      Object.assign(saved.current, fields);
      setStatus('answered');
    } catch (failure) {
      setStatus(undefined);
      if (mayHaveArrived(failure)) {
        Object.assign(saved.current, Object.fromEntries(changed.map((name) => [name, null])));
      }
      // Of an expired login the client tells; who has logged out knows.
      if (isLoginExpired(failure)) return;
      if (isLeaving) showToast(failureText(failure));
      else for (const name of changed) form.refuse(name, failureText(failure));
    }
  };
  const save = useEffectEvent((isLeaving: boolean) => {
    running.current = running.current.then(() => send(isLeaving));
  });

  const { values } = form;
  // biome-ignore lint/correctness/useExhaustiveDependencies: counts from the last key
  useEffect(() => {
    const timer = setTimeout(() => save(false), 2000);
    return () => clearTimeout(timer);
  }, [values]);
  useEffect(() => () => save(true), []);

  useEffect(() => {
    if (status !== 'answered' && status !== 'saved') return;
    const isNew = status === 'answered';
    const timer = setTimeout(() => setStatus(isNew ? 'saved' : undefined), isNew ? 1500 : 1000);
    return () => clearTimeout(timer);
  }, [status]);

  return {
    input: (name: Name) => ({ ...form.input(name), value: values[name] ?? user[name] ?? '' }),
    isSaving: status === 'saving' || status === 'answered',
    isSaved: status === 'saved',
  };
}
