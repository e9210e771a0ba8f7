import type { TextGroup } from '../columns';

export default {
  'email.check.error': ['The two emails do not match', '两次输入的邮箱不一致', 'Los dos correos no coinciden', 'Adresy e-mail się różnią', 'Os dois e-mails não coincidem', 'Die E-Mail-Adressen stimmen nicht überein', 'Le due e-mail non coincidono', 'E-maily se neshodují', 'A két e-mail-cím nem egyezik', 'E-postadresserna stämmer inte överens', 'Les deux adresses e-mail ne correspondent pas'],
} satisfies TextGroup;
