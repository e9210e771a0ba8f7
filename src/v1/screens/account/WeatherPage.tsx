import { Text } from 'react-native';

/** Keeps the place of the weather page. */
export default function WeatherPage() {
  return <Text>TODO 天气信息</Text>;
}
