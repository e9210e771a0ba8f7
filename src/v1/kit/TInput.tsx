import { FormInput, type FormInputProps } from './FormInput';

/** A field with a line below it, as legacy forms had it before `FormInput`. */
export const TInput = (props: FormInputProps) => <FormInput isLine clearable {...props} />;
