import type { TextGroup } from '../columns';

export default {
  'config.station.type.1': ['Residential', '户用电站', 'Residencial', 'Domowa', 'Residencial', 'Wohnhaus', 'Residenziale', 'Domácí', 'Lakossági', 'Villa', 'Résidentielle'],
  'config.station.type.2': ['Commercial', '工商业电站', 'Comercial', 'Komercyjna', 'Comercial', 'Gewerbe', 'Commerciale', 'Komerční', 'Vállalati', 'Kommersiell', 'Commerciale'],
  'config.station.type.3': ['Ground-mounted', '地面电站', 'Sobre suelo', 'Naziemna', 'No solo', 'Freifläche', 'A terra', 'Pozemní', 'Földre telepített', 'Markmonterad', 'Au sol'],
} satisfies TextGroup;
