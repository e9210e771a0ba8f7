import type { TextGroup } from '../columns';

export default {
  'account.common': ['General', '通用设置', 'General', 'Ogólne', 'Geral', 'Allgemein', 'Generali', 'Obecné', 'Általános', 'Allmänt', 'Général'],
  'account.new': ['New account', '新建账户', 'Nueva cuenta', 'Nowe konto', 'Nova conta', 'Neues Konto', 'Nuovo account', 'Nový účet', 'Új fiók', 'Nytt konto', 'Nouveau compte'],
  'account.edit': ['Edit account', '编辑账户', 'Editar cuenta', 'Edytuj konto', 'Editar conta', 'Konto bearbeiten', 'Modifica account', 'Upravit účet', 'Fiók szerkesztése', 'Redigera konto', 'Modifier le compte'],
} satisfies TextGroup;
