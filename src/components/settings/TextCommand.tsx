import { TextRow } from '@/components/forms/TextRow';
import { byteText, readableText } from '@/device/protocol/byteText';
import { type CommandProps, useCommandFrame } from './useCommandFrame';

/** A text to type in: a password or a network address. */
export function TextCommand(props: CommandProps) {
  const { setting, value, change } = props.row;
  const { frame, isDisabled } = useCommandFrame(props);
  const text = readableText(String(value ?? ''));
  const isAddress = setting.type === 'ipv4';

  return (
    <TextRow
      {...frame}
      text={text}
      readText={text}
      copyText={text}
      isPassword={'isPassword' in setting}
      keyboardType={isAddress ? 'decimal-pad' : undefined}
      disabled={isDisabled}
      config={{ alwaysShowText: true }}
      // In most countries this keyboard of an iPhone has a comma and no point.
      onChangeText={(typed) => change(isAddress ? typed.replaceAll(',', '.') : byteText(typed))}
    />
  );
}
