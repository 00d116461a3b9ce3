/*
 * Opens a real sheet inside the providers it needs, on a phone with a status bar, and checks that
 * its content is told of no space at the top.
 */
import { BottomSheetModalProvider } from '@gorhom/bottom-sheet';
import { NavigationContainer } from '@react-navigation/native';
import { render, screen } from '@testing-library/react-native';
import { useTopNavigationHeight } from 'core-hooks';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { Text } from '../Text';
import { BottomSheetModal } from './BottomSheetModal';

/**
 * Puts the measured height into words, so that the test can look for it on the screen.
 */
const Title = () => <Text>{`${useTopNavigationHeight().top} points above the title`}</Text>;

it('a title in a sheet leaves no room for the status bar, which is not there', async () => {
  // The top has to be above 0 here: only then does a result of 0 show that the sheet took it away.
  const insets = { top: 47, bottom: 34, left: 0, right: 0 };
  render(
    <SafeAreaProvider initialMetrics={{ frame: { x: 0, y: 0, width: 390, height: 844 }, insets }}>
      <NavigationContainer>
        <BottomSheetModalProvider>
          <BottomSheetModal isOpen snapPoints={['50%']}>
            <Title />
          </BottomSheetModal>
        </BottomSheetModalProvider>
      </NavigationContainer>
    </SafeAreaProvider>,
  );
  // Waits for the text and fails by itself if it doesn't turn up, so it needs no `expect`.
  await screen.findByText('0 points above the title');
});
