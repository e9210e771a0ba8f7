import { useWindowDimensions, View } from 'react-native';

/** Shows as much of the picture as a low screen has left above what stands below, which is `contentHeight` high. */
export function EntryGap({ contentHeight }: { contentHeight: number }) {
  const { height } = useWindowDimensions();
  return <View style={{ height: Math.max(16, Math.min(118, height - contentHeight)) }} />;
}
