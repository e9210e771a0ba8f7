import type { TextGroup } from '../columns';

export default {
  'permission.disable': ['You do not have permission for this.', '您没有此操作权限。', 'No tienes permiso para esto.', 'Nie masz do tego uprawnień.', 'Não tem permissão para isto.', 'Dafür fehlt Ihnen die Berechtigung.', 'Non hai l’autorizzazione per farlo.', 'K tomu nemáte oprávnění.', 'Ehhez nincs jogosultsága.', 'Du har inte behörighet för detta.', 'Vous n’avez pas l’autorisation.'],
} satisfies TextGroup;
