import { Button, type ButtonProps } from '@/components/kit/Button';
import { withRoleControl } from './withRoleControl';

type Props = Pick<
  ButtonProps,
  'title' | 'onPress' | 'buttonStyle' | 'containerStyle' | 'loading' | 'textStyle' | 'disabled'
>;

export const ButtonWithRoleControl = withRoleControl<Props>(({ readOnly, disabled, ...props }) => (
  <Button {...props} disabled={readOnly || !!disabled} />
));
