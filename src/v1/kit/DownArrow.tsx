import { CustomIcon } from '@/components/icons/CustomIcon';
import { themeV1 } from '../brand/themeV1';

/** Ends a field whose value is chosen on a wheel. */
export const DownArrow = () => <CustomIcon name="icon_app_arrow-down_16" size={16} color={themeV1.iconColor} />;
