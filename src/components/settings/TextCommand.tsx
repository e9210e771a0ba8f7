import { TextRow } from '@/components/forms/TextRow';
import { byteText, readableText } from '@/device/protocol/byteText';
import { type CommandProps, useCommandFrame } from './useCommandFrame';

/** A text to type in: a password or a network address. */
export function TextCommand(props: CommandProps) {
  const { setting, value, change } = props.row;
  const { frame, isDisabled } = useCommandFrame(props);
  const text = readableText(String(value ?? ''));

  return (
    <TextRow
      {...frame}
      text={text}
      readText={text}
      copyText={text}
      isPassword={'isPassword' in setting}
      keyboardType={setting.type === 'ipv4' ? 'decimal-pad' : undefined}
      disabled={isDisabled}
      config={{ alwaysShowText: true }}
      onChangeText={(typed) => change(byteText(typed))}
    />
  );
}
