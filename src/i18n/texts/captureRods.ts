import type { TextGroup } from '../columns';

export default {
  'captureRods.communicationMethod': ['Connection type', '通讯方式', 'Tipo de conexión', 'Rodzaj połączenia', 'Tipo de ligação', 'Verbindungsart', 'Tipo di connessione', 'Typ připojení', 'Kapcsolat típusa', 'Anslutningstyp', 'Type de connexion'],
  'captureRods.internetConfiguration': ['Network setup', '网络配置', 'Configurar red', 'Konfiguracja sieci', 'Configurar rede', 'Netzwerk einrichten', 'Configura rete', 'Nastavení sítě', 'Hálózat beállítása', 'Ställ in nätverk', 'Configurer le réseau'],
  'captureRods.scanToAdd': ['Scan to add', '扫码添加', 'Escanear para añadir', 'Skanuj, aby dodać', 'Ler código para adicionar', 'Zum Hinzufügen scannen', 'Scansiona per aggiungere', 'Přidat naskenováním', 'Hozzáadás beolvasással', 'Skanna för att lägga till', 'Scanner pour ajouter'],
} satisfies TextGroup;
