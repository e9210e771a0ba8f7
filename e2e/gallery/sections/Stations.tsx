import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import type { RevenueCardData, SingleStationData } from '@/api/stationApi';
import type { EnergyPercentageData, GenerationTotals } from '@/api/types';
import { powerStationIcon } from '@/components/energyFlow/powerStationIcon';
import { Card } from '@/components/kit/Card';
import type { CardState } from '@/components/state/CardState';
import { ContributionCard } from '@/components/stations/ContributionCard';
import { GenerationTotalsCard } from '@/components/stations/GenerationTotalsCard';
import { StationPicture } from '@/components/stations/StationPicture';
import { StationStatePicture } from '@/components/stations/StationStatePicture';
import { EnergyBalance } from '@/screens/stations/cards/EnergyBalance';
import { RevenueCard } from '@/screens/stations/cards/RevenueCard';
import { StationInfoCard } from '@/screens/stations/cards/StationInfoCard';
import { EnergyFlowCard } from '@/screens/stations/energyFlow/EnergyFlowCard';
import {
  NoDataPicture,
  NoDevicePicture,
  NoSharePicture,
  NoStationPicture,
} from '@/screens/stations/pictures/EmptyPictures';
import { Example, Examples } from '../Examples';

const sunny: SingleStationData = {
  status: 'ONLINE',
  isSingleInverter: true,
  pvPower: 5.16,
  pvPowerStr: '5.16',
  pvPowerUnit: 'kW',
  meterPower: 1.91,
  meterPowerStr: '1.91',
  meterPowerUnit: 'kW',
  batteryPower: -1.56,
  batteryPowerStr: '-1.56',
  batteryPowerUnit: 'kW',
  soc: 68,
  showSOC: true,
  totalLoadPower: 1.69,
  totalLoadPowerStr: '1.69',
  totalLoadPowerUnit: 'kW',
  loadPower: 0.29,
  loadPowerStr: '0.29',
  loadPowerUnit: 'kW',
  chargingStationPower: 1.4,
  chargingStationPowerStr: '1.40',
  chargingStationPowerUnit: 'kW',
  totalThirdPowerGeneration: null,
  totalThirdPowerGenerationStr: null,
  totalThirdPowerGenerationUnit: 'kW',
  dgPower: null,
  dgPowerStr: null,
  dgPowerUnit: 'kW',
  threeWayPowerGeneration: null,
  threeWayPowerGenerationStr: null,
  threeWayPowerGenerationUnit: 'kW',
};
const withoutBattery = { ...sunny, batteryPower: null, batteryPowerStr: null, soc: null };
const withGenerator = {
  ...sunny,
  meterPower: 1234.56,
  totalThirdPowerGeneration: 2,
  totalThirdPowerGenerationStr: '2.00',
  dgPower: 2,
  dgPowerStr: '2.00',
};
const night = { ...sunny, pvPower: 0, meterPower: -0.42, batteryPower: 1.27, soc: 4 };
const offline = { ...sunny, status: 'OFFLINE' };

const totals: GenerationTotals = {
  powerGenerationToday: '20.48',
  powerGenerationTodayUnit: 'kWh',
  powerGenerationMonth: '225.43',
  powerGenerationMonthUnit: 'kWh',
  powerGenerationYear: '2.73',
  powerGenerationYearUnit: 'MWh',
  cumulativePowerGeneration: '12.87',
  cumulativePowerGenerationUnit: 'MWh',
};

const revenue: RevenueCardData = {
  todayProfile: '2.24',
  todayProfileUnit: '€',
  yesterdayProfile: '6.12',
  yesterdayProfileUnit: '€',
  totalProfile: '1874.60',
  totalProfileUnit: '€',
};

const balance: EnergyPercentageData = {
  income: '0.73',
  incomeUnit: '€',
  eleSave: '1.50',
  eleSaveUnit: '€',
  elecGeStr: '20.48',
  elecGeUnit: 'kWh',
  selfConsumedPre: '55.19',
  selfConsumedStr: '11.30',
  exportEnergyPre: '44.81',
  exportEnergyStr: '9.18',
  elecUseStr: '6.41',
  elecUseUnit: 'kWh',
  importEnergyPre: '26.66',
  importEnergyStr: '1.71',
  selfConsumptionPre: '73.34',
  selfConsumptionStr: '4.70',
};

const info = {
  weatherIcon: '100',
  weather: '24°C',
  date: '18.04.2023',
  currentPower: '5.16',
  currentPowerUnit: 'kW',
  status: 'ONLINE',
  installedCapacityStr: '6.60 kWp',
  todayGeCapacityStr: '20.48 kWh',
  batteryCapacityStr: '10.00 kWh',
  address: '12 Example Street, Sampletown',
};

const others: CardState[] = [{ state: 'loading' }, { state: 'empty' }, { state: 'problem', onRetry: () => {} }];

const Caption = ({ text }: { text: string }) => <Text style={styles.caption}>{text}</Text>;

const Balance = (props: Parameters<typeof EnergyBalance>[0]) => (
  <Card containerStyle={styles.card}>
    <EnergyBalance showPercent {...props} />
  </Card>
);

const Flows = () => (
  <ScrollView>
    <EnergyFlowCard status="ONLINE" weather="24°C" powerData={sunny} />
    <EnergyFlowCard status="PARTIALLY_OFFLINE" weatherIcon="305" weather="9°C" powerData={withGenerator} />
    <EnergyFlowCard status="FAULT" weatherIcon={null} powerData={withoutBattery} />
    <EnergyFlowCard status="standby" weatherIcon="150" weather="11°C" powerData={night} />
    <EnergyFlowCard status="OFFLINE" weather="24°C" powerData={offline} />
    {others.map((other) => (
      <EnergyFlowCard key={other.state} {...other} />
    ))}
  </ScrollView>
);

const Figures = () => (
  <ScrollView>
    <RevenueCard revenueData={revenue} stationDate="2025-06-10" sn="" />
    <GenerationTotalsCard {...totals} />
    <Balance data={balance} />
    <ContributionCard co2Reduction="9.84 t" treeEquals="538" coalReduction="3.99 t" />
    <StationInfoCard {...info} />
    {others.map((other) => (
      <View key={other.state}>
        <Caption text={`${other.state}`} />
        <RevenueCard {...other} />
        <GenerationTotalsCard {...other} />
        <Balance {...other} />
        <ContributionCard {...other} />
      </View>
    ))}
  </ScrollView>
);

const Pictures = () => (
  <Examples>
    <Example title="States">
      <View style={styles.row}>
        {['ALL', 'ONLINE', 'OFFLINE', 'PARTIALLY_OFFLINE', 'FAULT', 'standby'].map((status) => (
          <StationStatePicture key={status} status={status} />
        ))}
      </View>
    </Example>
    <Example title="A station without a photo">
      <View style={styles.row}>
        <StationPicture width={60} height={60} />
        <StationPicture width={250} height={120} />
      </View>
    </Example>
    <Example title="Nothing to show">
      <View style={styles.row}>
        <NoStationPicture />
        <NoDevicePicture />
        <NoSharePicture />
        <NoDataPicture />
      </View>
    </Example>
    <Example title="Energy flow">
      <View style={styles.row}>
        {Object.entries(powerStationIcon()).map(([name, picture]) => (
          <View key={name}>{picture}</View>
        ))}
      </View>
    </Example>
  </Examples>
);

const Stack = createStackNavigator();

const inPage = (Page: () => React.JSX.Element) => () => (
  <NavigationContainer documentTitle={{ enabled: false }}>
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen name="page" component={Page} />
    </Stack.Navigator>
  </NavigationContainer>
);

export const StationFlows = inPage(Flows);
export const StationFigures = inPage(Figures);
export const StationPictures = Pictures;

const styles = StyleSheet.create({
  caption: { marginTop: 24, marginHorizontal: 16, fontSize: 12, lineHeight: 16, color: '#666666' },
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  card: { marginTop: 16, marginHorizontal: 16 },
});
