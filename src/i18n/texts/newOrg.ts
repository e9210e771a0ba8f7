import type { TextGroup } from '../columns';

export default {
  'newOrg.name': ['New organisation', '新建组织', 'Nueva organización', 'Nowa organizacja', 'Nova organização', 'Neue Organisation', 'Nuova organizzazione', 'Nová organizace', 'Új szervezet', 'Ny organisation', 'Nouvelle organisation'],
  'newOrg.parentOrgCode': ['Code of the parent organisation', '上级组织代码', 'Código de la organización superior', 'Kod organizacji nadrzędnej', 'Código da organização superior', 'Code der übergeordneten Organisation', 'Codice organizzazione superiore', 'Kód nadřazené organizace', 'Felettes szervezet kódja', 'Överordnad organisations kod', 'Code de l’organisation mère'],
  'newOrg.contactName': ['Contact name', '联系人名称', 'Nombre del contacto', 'Osoba kontaktowa', 'Nome do contacto', 'Name des Ansprechpartners', 'Nome del contatto', 'Jméno kontaktní osoby', 'Kapcsolattartó neve', 'Kontaktpersonens namn', 'Nom du contact'],
  'newOrg.jurisdiction': ['Access by', '管辖维度', 'Acceso por', 'Zakres dostępu', 'Acesso por', 'Zuständigkeit', 'Ambito di accesso', 'Přístup podle', 'Hozzáférés alapja', 'Åtkomst', 'Périmètre d’accès'],
} satisfies TextGroup;
