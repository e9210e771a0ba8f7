import weatherGlyphs from 'qweather-icons/font/qweather-icons.json';
import type { ComponentType, ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { appFontGlyphMap } from '@/components/icons/appFontGlyphMap';
import { CustomIcon } from '@/components/icons/CustomIcon';
import { Icon } from '@/components/icons/Icon';
import { type IconGlyphName, iconFontProject } from '@/components/icons/iconFontProject';
import * as svgIcons from '@/components/icons/svgIcons';
import { WIcon } from '@/components/icons/WIcon';
import { furtherNames, IconV1 } from '@/v1/kit/IconV1';
import { Examples } from '../Examples';

interface NamedIcon {
  name: string;
  icon: ReactNode;
}

const IconTable = ({ icons }: { icons: NamedIcon[] }) => (
  <Examples>
    <View style={styles.table}>
      {icons.map(({ name, icon }) => (
        <View key={name} style={styles.cell}>
          {icon}
          <Text style={styles.name}>{name}</Text>
        </View>
      ))}
    </View>
  </Examples>
);

export const CustomIcons = () => (
  <IconTable
    icons={iconFontProject.glyphs.map(({ font_class: name }) => ({
      name,
      icon: <CustomIcon name={name as IconGlyphName} size={28} />,
    }))}
  />
);

export const AppIcons = () => (
  <IconTable
    icons={(Object.keys(appFontGlyphMap) as (keyof typeof appFontGlyphMap)[]).map((name) => ({
      name,
      icon: <Icon name={name} size={28} />,
    }))}
  />
);

export const LegacyIcons = () => (
  <IconTable icons={Object.keys(furtherNames).map((name) => ({ name, icon: <IconV1 name={name} size={28} /> }))} />
);

export const SvgIcons = () => (
  <IconTable
    icons={Object.entries(svgIcons as Record<string, ComponentType>).map(([name, Drawing]) => ({
      name,
      icon: <Drawing />,
    }))}
  />
);

export const WeatherIcons = () => (
  <IconTable
    icons={Object.keys(weatherGlyphs).map((code) => ({
      name: `qi-${code}`,
      icon: <WIcon name={`qi-${code}`} size={28} />,
    }))}
  />
);

const styles = StyleSheet.create({
  table: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  cell: { width: 83, alignItems: 'center', gap: 4, paddingVertical: 8 },
  name: { width: '100%', fontSize: 10, color: '#666666', textAlign: 'center' },
});
