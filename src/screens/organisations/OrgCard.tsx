import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { OdmIcon } from '@/components/icons/OdmIcon';
import { Card } from '@/components/kit/Card';
import { layoutStyles } from '@/components/kit/layoutStyles';
import type { PermissionAction } from '@/components/role/permissionsAction';
import { TouchWithRoleControl } from '@/components/role/TouchWithRoleControl';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { ink } from '@/theme/ink';

interface OrgCardProps {
  title: string;
  /** Beside the title. */
  beside?: ReactNode;
  /** At the right end of the head. */
  end?: ReactNode;
  children: ReactNode;
}

/** A card of the page of an organisation. */
export const OrgCard = ({ title, beside, end, children }: OrgCardProps) => (
  <Card containerStyle={layoutStyles.container} contentStyle={layoutStyles.content}>
    <View style={styles.head}>
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
      {beside}
      <View style={styles.end}>{end}</View>
    </View>
    {children}
  </Card>
);

interface AddIconProps {
  action: PermissionAction;
  label: string;
  onPress: () => void;
}

export const AddIcon = ({ action, label, onPress }: AddIconProps) => (
  <TouchWithRoleControl action={action} aria-label={label} shade="icon" onPress={onPress} style={styles.icon}>
    <OdmIcon name="icon_app_plus_18" size={18} />
  </TouchWithRoleControl>
);

const styles = myStyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 52, paddingVertical: 4 },
  title: { flexShrink: 1, fontSize: 16, lineHeight: 24, fontWeight: 'bold', color: ink.strong },
  end: { flexGrow: 1, alignItems: 'flex-end' },
  // In line with the ends of the rows below.
  icon: { width: 44, height: 44, marginRight: -13, alignItems: 'center', justifyContent: 'center' },
});
