import type { RouteName } from '@/core/navigation/RouteParams';
import { navigate } from '@/core/navigation/rootNavigation';
import { NextArrow } from '../kit/rowParts';
import { FieldRow } from './FieldRow';
import { fieldEnd } from './fieldEnd';
import type { FieldProps } from './formFieldOption';

/** A row that opens a page, does something, or both. */
export function ButtonField({
  suffix = <NextArrow />,
  buttonStyle,
  disabled,
  readOnly,
  route,
  params,
  onClick,
  ...row
}: FieldProps) {
  const press = () => {
    if (route) navigate(route as RouteName, params);
    onClick?.();
  };
  return (
    <FieldRow
      {...row}
      titleStyle={buttonStyle?.text}
      press={{ 'aria-label': row.title, disabled: disabled || readOnly, onPress: press }}
      end={fieldEnd({ suffix })}
    />
  );
}
