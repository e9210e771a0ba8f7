import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { ChartCard } from './ChartCard';
import type { ChartSeries } from './ChartSeries';

const mockRun = jest.fn();

jest.mock('react-native-webview', () => {
  const { useImperativeHandle } = require('react');
  const { View } = require('react-native');
  return {
    WebView: ({ ref, ...props }: { ref: unknown }) => {
      useImperativeHandle(ref, () => ({ injectJavaScript: mockRun }));
      return <View testID="page" {...props} />;
    },
  };
});

const series: ChartSeries[] = [{ name: 'PV,kW,,', unit: 'kW', type: 'line', data: [{ value: 1, name: '00:00' }] }];
const labels = Array.from({ length: 288 }, (_, i) => String(i));
const say = (name: string, event?: unknown) =>
  fireEvent(screen.getByTestId('page'), 'message', { nativeEvent: { data: JSON.stringify({ name, event }) } });

it('tells loading, no data and a problem apart', () => {
  const retry = jest.fn();
  const { rerender } = render(<ChartCard loading />);
  expect(screen.getByText('Loading…')).toBeTruthy();
  expect(screen.queryByText('No data')).toBeNull();

  rerender(<ChartCard />);
  expect(screen.getByText('No data')).toBeTruthy();

  rerender(<ChartCard hasFailed onRetry={retry} />);
  expect(screen.queryByText('No data')).toBeNull();
  fireEvent.press(screen.getByText('Try again'));
  expect(retry).toHaveBeenCalled();
});

it('draws in its page, follows the zoom and survives the end of the page', () => {
  const drawn = () =>
    mockRun.mock.calls.map(([script]) => script).filter((script) => script.startsWith('drawing.draw'));
  const { rerender } = render(<ChartCard chartData={series} xAxisData={labels} axisInterval={47} />);
  expect(drawn()).toHaveLength(0);
  say('ready');
  expect(drawn()).toHaveLength(1);

  say('dataZoom', { start: 40, end: 45 });
  expect(drawn()[1]).toContain('{"xAxis":{"axisLabel":{"interval":1}}}');

  rerender(<ChartCard chartData={[...series]} xAxisData={labels} axisInterval={47} />);
  expect(drawn()[2]).toContain('"start":40,"end":45');

  act(() => screen.getByTestId('page').props.onContentProcessDidTerminate());
  say('ready');
  expect(drawn()).toHaveLength(4);
});
