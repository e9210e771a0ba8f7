import type { ComponentType } from 'react';
import { useStore } from '@/core/store/store';
import type { PermissionAction } from './permissionsAction';

interface RoleProps {
  /** What the control does; without it nothing is ever refused. */
  action?: PermissionAction | '';
  /** Lets the control act for users who may only read. */
  noDisable?: boolean;
}

/** Hides a widget whose action is refused, and tells it whether the user may only read. */
export function withRoleControl<Props extends object>(Widget: ComponentType<Props & { readOnly: boolean }>) {
  return function WithRoleControl({ action, noDisable = false, ...props }: Props & RoleProps) {
    const permissions = useStore((state) => state.user.permissions);
    const isListed = (list: string[] | undefined) => !!action && !!list?.includes(action);

    if (isListed(permissions?.deny)) return null;
    return <Widget {...(props as unknown as Props)} readOnly={!noDisable && isListed(permissions?.readOnly)} />;
  };
}
