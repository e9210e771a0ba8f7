import type { TextGroup } from '../columns';

export default {
  'paramsSetting.switchOn': ['On', '开启', 'Activado', 'Włączone', 'Ligado', 'Ein', 'Attivato', 'Zapnuto', 'Be', 'På', 'Activé'],
  'paramsSetting.switchOff': ['Off', '关闭', 'Desactivado', 'Wyłączone', 'Desligado', 'Aus', 'Disattivato', 'Vypnuto', 'Ki', 'Av', 'Désactivé'],
  'paramsSetting.switchEnable': ['Enabled', '启用', 'Activado', 'Aktywne', 'Ativado', 'Aktiviert', 'Abilitato', 'Povoleno', 'Engedélyezve', 'Aktiverad', 'Activé'],
  'paramsSetting.switchDisable': ['Disabled', '禁用', 'Desactivado', 'Nieaktywne', 'Desativado', 'Deaktiviert', 'Disabilitato', 'Zakázáno', 'Letiltva', 'Inaktiverad', 'Désactivé'],
} satisfies TextGroup;
