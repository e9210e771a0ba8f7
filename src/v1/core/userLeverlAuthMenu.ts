import type { MenuItemV1 } from '@/core/store/slices/commonV1Slice';
import type { TextKey } from '@/i18n/dictionary';

interface GrantedMenuItem extends MenuItemV1 {
  translateKey: TextKey;
  needTranslate: boolean;
  /** The right code that grants the entry. */
  rights: string;
}

/** Menu entries that the server does not list but a right code grants. */
export const userLeverlAuthMenu: Record<number, GrantedMenuItem> = {
  901: {
    menuId: '90001',
    name: 'Firmware upgrade',
    url: '/pages/firmware',
    translateKey: 'firmwareUpdate',
    parentId: '304',
    sortNo: 81,
    rights: '#FW#',
    icon: 'icon-wode-gujianshengji',
    needTranslate: true,
  },
};
