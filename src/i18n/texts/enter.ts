import type { TextGroup } from '../columns';

export default {
  'enter.username.tips': ['Enter a user name', '请输入用户名', 'Introduce un nombre de usuario', 'Podaj nazwę użytkownika', 'Introduza um nome de utilizador', 'Benutzernamen eingeben', 'Inserisci un nome utente', 'Zadejte uživatelské jméno', 'Adjon meg felhasználónevet', 'Ange ett användarnamn', 'Saisissez un nom d’utilisateur'],
} satisfies TextGroup;
