/*
 * Checks what a host hears through AnalyticsWrapper, and that failures on either side stay
 * contained. A small widget sends one event and one error per press, so the tests can count the
 * records or compare them whole.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { Text } from 'react-native';
import { ALL_TARGETS, EnvironmentProvider } from '../client';
import { AnalyticsProvider, AnalyticsWrapper, buildErrorData, buildEventData, useAnalyticsContext } from '.';

function Widget({ isBroken }: { isBroken?: boolean }) {
  const { onAnalyticsEvent } = useAnalyticsContext();
  if (isBroken) throw new Error('broken');
  const report = () => {
    onAnalyticsEvent(buildEventData({ eventAction: 'press', metadata: { expertId: 'a', step: 1 } }));
    onAnalyticsEvent(buildErrorData({ error: 'no', message: 'failed' }));
  };
  return <Text onPress={report}>widget</Text>;
}

const withExpert = (id: string | undefined, widget = <Widget />) => (
  <AnalyticsProvider metadata={{ expertId: id }}>{widget}</AnalyticsProvider>
);

test.each(ALL_TARGETS)('with the target %s, a federal host hears of nothing', (target) => {
  const onAnalyticsEvent = jest.fn();
  render(
    <EnvironmentProvider target={target}>
      <AnalyticsWrapper onAnalyticsEvent={onAnalyticsEvent}>
        {withExpert('outer', withExpert('inner'))}
      </AnalyticsWrapper>
    </EnvironmentProvider>,
  );
  fireEvent.click(screen.getByText('widget'));
  // Each provider overwrites what it receives, innermost first: the widget's expertId goes from
  // 'a' to 'inner' to 'outer', while step passes through untouched. The error had no metadata of
  // its own, so its expertId comes from the providers alone.
  const records = [
    { action: 'event', eventCategory: 'ConnectWidget', eventAction: 'press', metadata: { expertId: 'outer', step: 1 } },
    { action: 'error', error: 'no', message: 'failed', metadata: { expertId: 'outer' } },
  ];
  // The mock keeps one argument list per call, so flat turns [[event], [error]] into [event,
  // error].
  expect(onAnalyticsEvent.mock.calls.flat()).toEqual(target.endsWith('gov') ? [] : records);
});

test('neither a host that throws nor a widget that fails to render breaks the screen', () => {
  const log = jest.spyOn(console, 'error').mockImplementation();
  const onAnalyticsEvent = jest.fn(() => {
    throw new Error('host');
  });
  const widgets = [false, true].map((isBroken) => (
    <AnalyticsWrapper key={String(isBroken)} onAnalyticsEvent={onAnalyticsEvent}>
      <Widget isBroken={isBroken} />
    </AnalyticsWrapper>
  ));
  const { container } = render(widgets);
  expect(container.textContent).toBe('widget');
  expect(onAnalyticsEvent).toHaveBeenCalledWith(
    expect.objectContaining({ action: 'error', error: new Error('broken') }),
  );
  fireEvent.click(screen.getByText('widget'));
  // One call for the rendering failure and two for the press. The second of those comes only
  // because the wrapper caught the throw from the first.
  expect(onAnalyticsEvent).toHaveBeenCalledTimes(3);
  log.mockRestore();
});
