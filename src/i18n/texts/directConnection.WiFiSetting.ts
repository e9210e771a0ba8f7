import type { TextGroup } from '../columns';

export default {
  'directConnection.WiFiSetting.IPaddressIllegality': ['IP address is illegal', 'IP 地址不合法', 'La dirección IP no es válida', 'Nieprawidłowy adres IP', 'O endereço IP não é válido', 'Die IP-Adresse ist ungültig', 'L’indirizzo IP non è valido', 'IP adresa je neplatná', 'Az IP-cím érvénytelen', 'IP-adressen är ogiltig', 'L’adresse IP n’est pas valide'],
  'directConnection.WiFiSetting.illegality': ['Illegal', '不合法', '– valor no válido', '– nieprawidłowa wartość', '– valor inválido', 'ungültig', '– valore non valido', '– neplatná hodnota', 'érvénytelen', 'ogiltig', '– valeur non valide'],
  'directConnection.WiFiSetting.wifiState': ['Network status', '配网状态', 'Estado de la conexión', 'Stan konfiguracji', 'Estado da ligação', 'Netzwerkstatus', 'Stato configurazione', 'Stav připojení Wi-Fi', 'Wi-Fi-kapcsolat állapota', 'Nätverksstatus', 'État du Wi-Fi'],
  'directConnection.WiFiSetting.unstart': ['Unstart', '未开始', 'Sin iniciar', 'Nierozpoczęte', 'Não iniciado', 'Nicht begonnen', 'Non avviato', 'Nezahájeno', 'Nem kezdődött el', 'Inte påbörjat', 'Non démarré'],
  'directConnection.WiFiSetting.inProcess': ['In process', '进行中', 'En curso', 'W toku', 'Em curso', 'Läuft', 'In corso', 'Probíhá', 'Folyamatban', 'Pågår', 'En cours'],
  'directConnection.WiFiSetting.wifiFail': ['Failed', '失败', 'Fallido', 'Nieudane', 'Falhou', 'Fehlgeschlagen', 'Non riuscito', 'Nezdařilo se', 'Sikertelen', 'Misslyckades', 'Échec'],
  'directConnection.WiFiSetting.wifiSuccess': ['Succeeded', '成功', 'Correcto', 'Udane', 'Concluído', 'Erfolgreich', 'Riuscito', 'Dokončeno', 'Sikeres', 'Lyckades', 'Réussi'],
  'directConnection.WiFiSetting.passwordTooLong': ['The password is too long', '密码过长', 'La contraseña es demasiado larga', 'Hasło jest za długie', 'A palavra-passe é demasiado longa', 'Das Passwort ist zu lang', 'La password è troppo lunga', 'Heslo je příliš dlouhé', 'A jelszó túl hosszú', 'Lösenordet är för långt', 'Le mot de passe est trop long'],
} satisfies TextGroup;
