import type { TextGroup } from '../columns';

export default {
  'clever.title': ['API Topic generator', 'API 主题生成器', 'Generador de Topics de API', 'Generator Topic API', 'Gerador de Topics de API', 'API-Topic-Generator', 'Generatore di Topic API', 'Generátor Topic pro API', 'API-Topic-generátor', 'API-topicgenerator', 'Générateur de Topic API'],
  'clever.topic': ['Generate Topic', '生成 Topic', 'Generar Topic', 'Generuj Topic', 'Gerar Topic', 'Topic erzeugen', 'Genera Topic', 'Vytvořit Topic', 'Topic létrehozása', 'Skapa topic', 'Générer le Topic'],
  'clever.topicTit': ['Topic', 'Topic', 'Topic', 'Topic', 'Topic', 'Topic', 'Topic', 'Topic', 'Topic', 'Topic', 'Topic'],
  'clever.tip': ['Please complete device binding first before proceeding to create a Topic.', '请先绑定设备，再生成 Topic。', 'Vincula primero un dispositivo y después crea el Topic.', 'Najpierw dodaj urządzenie, a potem utwórz Topic.', 'Associe primeiro um dispositivo e depois crie o Topic.', 'Fügen Sie zuerst ein Gerät hinzu, bevor Sie ein Topic erzeugen.', 'Associa prima un dispositivo, poi crea il Topic.', 'Nejprve přidejte zařízení, potom vytvořte Topic.', 'Előbb adjon hozzá egy eszközt, utána hozza létre a Topicot.', 'Lägg först till en enhet och skapa sedan en topic.', 'Associez d’abord un appareil avant de créer un Topic.'],
} satisfies TextGroup;
