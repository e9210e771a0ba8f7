import type { TextGroup } from '../columns';

export default {
  'AIMode.HighPrice': ['High price', '高电价', 'Precio alto', 'Wysoka cena', 'Preço alto', 'Hochpreis', 'Prezzo alto', 'Vysoká cena', 'Magas ár', 'Högt pris', 'Prix élevé'],
  'AIMode.eletricPriceInstruct': ['How prices are formed', '电价说明', 'Cómo se forma el precio', 'Jak powstaje cena', 'Como se forma o preço', 'So entsteht der Preis', 'Come si forma il prezzo', 'Jak se tvoří cena', 'Hogyan alakul ki az ár', 'Så bildas priset', 'Formation du prix'],
  'AIMode.extraCharge': ['Extra charges', '附加费用', 'Cargos adicionales', 'Opłaty dodatkowe', 'Encargos adicionais', 'Zusatzkosten', 'Costi aggiuntivi', 'Další poplatky', 'További díjak', 'Extra avgifter', 'Frais supplémentaires'],
  'AIMode.powerFromGrid': ['Grid import limit', '电网取电功率限制', 'Límite de consumo de red', 'Limit poboru z sieci', 'Limite de consumo da rede', 'Netzbezugsgrenze', 'Limite di prelievo dalla rete', 'Limit odběru ze sítě', 'Hálózati vételezés korlátja', 'Gräns för uttag från nätet', 'Limite de soutirage réseau'],
} satisfies TextGroup;
