import type { TextGroup } from '../columns';

export default {
  'paramsSetting.switchOn': ['On', '开启', 'Activado', 'Włączone', 'Ligado', 'Ein', 'Attivo', 'Zapnuto', 'Be', 'På', 'Activé'],
  'paramsSetting.switchOff': ['Off', '关闭', 'Desactivado', 'Wyłączone', 'Desligado', 'Aus', 'Disattivato', 'Vypnuto', 'Ki', 'Av', 'Désactivé'],
  'paramsSetting.switchEnable': ['Enabled', '使能', 'Habilitado', 'Aktywne', 'Ativado', 'Aktiviert', 'Abilitato', 'Povoleno', 'Engedélyezve', 'Aktiverad', 'Autorisé'],
  'paramsSetting.switchDisable': ['Disabled', '禁止', 'Deshabilitado', 'Nieaktywne', 'Desativado', 'Deaktiviert', 'Disabilitato', 'Zakázáno', 'Letiltva', 'Inaktiverad', 'Interdit'],
} satisfies TextGroup;
