import {
  type ReactNode,
  type Ref,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import { type ScrollView, type StyleProp, Text, View, type ViewStyle } from 'react-native';
import { ButtonWithRoleControl } from '@/components/role/ButtonWithRoleControl';
import type { PermissionAction } from '@/components/role/permissionsAction';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { ink } from '@/theme/ink';
import { Card } from '../kit/Card';
import { PressArea } from '../kit/PressArea';
import { useSafeBottomHeight } from '../kit/useSafeBottomHeight';
import { BodyWithFooter } from './BodyWithFooter';
import { checkFields } from './checkFields';
import { FieldItem } from './FieldItem';
import type { FieldProps, FieldValue, FormErrors, FormFieldOption, FormRecord, Verdict } from './formFieldOption';
import { commitAll } from './pendingInputs';
import { useFieldTexts } from './useFieldTexts';

export interface OptionsFormHandle {
  /** Checks what is seen, a text just typed included. True when a field is in error; the callback then gets the errors. */
  verifyForm: (onErrors?: (errors: FormErrors) => void) => boolean;
  /** The record as it is seen, for pages with a button of their own. */
  readonly value: FormRecord;
  readonly error: FormErrors;
}

interface OptionsFormProps<Form extends FormRecord> {
  ref?: Ref<OptionsFormHandle>;
  /** The fields, in the order in which they stand. */
  options?: readonly FormFieldOption<keyof Form & string>[];
  value?: Partial<Form>;
  mode?: FieldProps['mode'];
  /** Gets the record with the change, and the verdicts on the fields changed so far. */
  onChange?: (value: Partial<Form>, messages: Record<string, Verdict>) => void;
  /** Gets the record when the button is pressed and no field is in error. */
  onConfirm?: (value: Form) => void;
  onError?: (errors: FormErrors) => void;
  /** Errors that the page has found: each new record replaces what is shown. */
  error?: FormErrors;
  /** Whether a check shows its errors under the fields. */
  showError?: boolean;
  /** Checks at once and after every change. */
  autoVerify?: boolean;
  /** Verifies fields that may stay empty too. */
  verifyed?: boolean;

  btnText?: string;
  showBtn?: boolean;
  loading?: boolean;
  /** What the button does, for users who may not do everything. */
  action?: PermissionAction;
  disabled?: boolean;
  onDelete?: () => void;

  /** "full-page" fills the page with the card. */
  layout?: 'full-page';
  /** "compact" puts title and value of each field on one line. */
  itemLayout?: string;
  /** The fields alone, without card, scroll view and button. */
  pure?: boolean;
  noShadow?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  /** Draws the line under the last field too. */
  showAllLines?: boolean;
  title?: ReactNode;
  titleAlign?: 'left' | 'center' | 'right';
  before?: ReactNode;
  after?: ReactNode;
}

const nothing = {};

/** The errors of values that the record still holds. */
function standing({ errors, record }: { errors: FormErrors; record: FormRecord }, present: FormRecord): FormErrors {
  const isHeld = ([key]: [string, string]) => JSON.stringify(record[key]) === JSON.stringify(present[key]);
  return Object.fromEntries(Object.entries(errors).filter(isHeld));
}

/** A form made of a list of fields. The page keeps the record: `<OptionsForm<MyRecord> …>` knows its fields' names. */
export function OptionsForm<Form extends FormRecord = FormRecord>({
  ref,
  options = [],
  value = nothing,
  mode = 'add',
  onChange,
  onConfirm,
  onError,
  error = nothing,
  showError = true,
  autoVerify = false,
  verifyed = false,
  btnText,
  showBtn = mode !== 'view',
  loading = false,
  action,
  disabled = false,
  onDelete,
  layout,
  itemLayout,
  pure = false,
  noShadow = false,
  containerStyle,
  showAllLines = false,
  title,
  titleAlign = 'left',
  before,
  after,
}: OptionsFormProps<NoInfer<Form>>) {
  const { t } = useI18nFormat();
  const bottomHeight = useSafeBottomHeight();
  const texts = useFieldTexts();
  const [blurFlag, setBlurFlag] = useState(false);
  /** What the page has found, and in which record. */
  const [given, setGiven] = useState({ errors: error, record: value });
  const [givenError, setGivenError] = useState(error);
  if (givenError !== error) {
    setGivenError(error);
    setGiven({ errors: error, record: value });
  }
  /** What the latest check has found. A change of one field may set another one right. */
  const [found, setFound] = useState<FormErrors>(nothing);
  const wrong = options.filter(({ key }) => found[key]);
  const errors = { ...standing(given, value), ...checkFields(wrong, value, verifyed, texts) };

  /** What is seen: several fields may report before the page has drawn the form anew. */
  const record = useRef(value);
  const messages = useRef<Record<string, Verdict>>({});
  useLayoutEffect(() => {
    record.current = value;
  });

  const change = (key: string, next: FieldValue, message?: Verdict) => {
    record.current = { ...record.current, [key]: next };
    messages.current = { ...messages.current, [key]: message };
    onChange?.(record.current, messages.current);
  };

  const check = (onErrors?: (errors: FormErrors) => void) => {
    const found = checkFields(options, record.current, verifyed, texts);
    const isWrong = Object.keys(found).length > 0;
    if (isWrong) {
      onError?.(found);
      onErrors?.(found);
    }
    if (showError) {
      setFound(found);
      setGiven({ errors: nothing, record: record.current });
    }
    return isWrong;
  };

  const verifyForm: OptionsFormHandle['verifyForm'] = (onErrors) => {
    commitAll();
    setBlurFlag(!blurFlag);
    return check(onErrors);
  };

  useImperativeHandle(ref, () => ({
    verifyForm,
    get value() {
      return record.current;
    },
    error: errors,
  }));

  const checkByItself = useEffectEvent(() => {
    if (autoVerify) check();
  });
  // Pages write their options anew at every drawing; what counts is whether the outcome changes.
  const outcome = autoVerify && JSON.stringify(checkFields(options, value, verifyed, texts));
  // biome-ignore lint/correctness/useExhaustiveDependencies: each change is a reason to check
  useEffect(checkByItself, [value, outcome]);

  const page = useRef<ScrollView>(null);
  /** How far down each field stands. */
  const places = useRef<Record<string, number>>({});
  const showFirst = (wrong: FormErrors) => {
    const first = options.find(({ key }) => wrong[key]);
    if (first) page.current?.scrollTo({ y: places.current[first.key] ?? 0 });
  };

  const confirm = () => {
    if (!verifyForm(showFirst)) onConfirm?.(record.current as Form);
  };

  const body = (
    <View style={styles.body}>
      {before}
      {typeof title === 'string' ? (
        <Text role="heading" style={[styles.title, { textAlign: titleAlign }]}>
          {title}
        </Text>
      ) : (
        title
      )}
      {options.map(
        (option, index) =>
          option.isShown && (
            <FieldItem
              key={option.key}
              option={option}
              record={value}
              mode={mode}
              layout={itemLayout}
              isLast={!showAllLines && !onDelete && index === options.length - 1}
              disabled={option.disabled || disabled}
              blurFlag={blurFlag}
              error={errors[option.key]}
              onChange={(next, message) => change(option.key, next, message)}
              onLayout={({ nativeEvent }) => {
                places.current[option.key] = nativeEvent.layout.y;
              }}
            />
          ),
      )}
      {onDelete && (
        <PressArea onPress={onDelete} style={styles.delete}>
          <Text style={styles.deleteText}>{t('base.del')}</Text>
        </PressArea>
      )}
      {after}
    </View>
  );

  const isFullPage = layout === 'full-page';
  if (pure && !isFullPage) return body;
  return (
    <View style={styles.page}>
      <BodyWithFooter
        ref={page}
        footer={
          (showBtn || isFullPage) && (
            <ButtonWithRoleControl
              title={btnText ?? t('base.finish')}
              onPress={confirm}
              loading={loading}
              action={action}
              disabled={disabled}
              containerStyle={[styles.button, { marginBottom: bottomHeight }]}
            />
          )
        }
      >
        <Card
          noShadow={noShadow}
          containerStyle={isFullPage ? styles.fullCard : (containerStyle ?? styles.card)}
          contentStyle={styles.content}
        >
          {body}
        </Card>
      </BodyWithFooter>
    </View>
  );
}

const styles = myStyleSheet.create({
  page: { flex: 1 },
  card: { margin: 16 },
  // The fields bring their own room above and below.
  content: { paddingVertical: 0 },
  fullCard: { flexGrow: 1, margin: 16, marginBottom: 0 },
  body: { paddingBottom: 16 },
  title: { marginTop: 16, fontSize: 16, lineHeight: 24, fontWeight: 'bold', color: ink.strong },
  button: { margin: 16 },
  delete: { alignSelf: 'center', minHeight: 44, marginTop: 36, paddingHorizontal: 16, justifyContent: 'center' },
  deleteText: { fontSize: 14, lineHeight: 20, color: ink.error },
});
