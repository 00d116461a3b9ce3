import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useCampaignsStore } from 'core-stores';
import 'locales';

import { InfoStripe } from './InfoStripe';

afterEach(() => jest.useRealTimers());

it('a press that was meant for what a new stripe slides over does not open or close it', () => {
  jest.useFakeTimers();
  render(
    <NavigationContainer>
      <InfoStripe data={{ id: '1', text: 'Free returns' }} showInfoStripes isExcluded={false} height={60} />
    </NavigationContainer>,
  );
  const close = () => {
    fireEvent.press(screen.getByTestId('info-stripe-close-ID', { includeHiddenElements: true }));
    act(() => jest.advanceTimersByTime(1000));
    return useCampaignsStore.getState().seenPromoStripes;
  };
  expect(close()).toEqual([]);
  expect(close()).toEqual(['1']);
});
