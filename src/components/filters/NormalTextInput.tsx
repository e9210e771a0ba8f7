import { TextBox, type TextBoxProps } from './TextBox';

/** A text field of the filter panel. */
export const NormalTextInput = (props: TextBoxProps) => <TextBox {...props} textStart={12} />;
