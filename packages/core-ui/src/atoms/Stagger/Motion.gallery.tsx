import { useEffect, useState } from 'react';
import { useSharedValue, withRepeat, withTiming } from 'react-native-reanimated';

import { Box } from '../Box';
import { Center } from '../Center';
import { FadeLoading } from '../FadeLoading';
import { Indicator } from '../Indicator';
import { Paginator } from '../Paginator';
import { Row } from '../Row';
import { Tab } from '../Tab';
import { Text } from '../Text';
import { WaveCircle } from '../WaveCircle';
import { Stagger } from './Stagger';

const measures = [0, 1, 2].map((index) => ({ x: index * 119, y: 0, width: 119, height: 47 }));

export default function Motion() {
  const page = useSharedValue(1);
  const scrollX = useSharedValue(390);
  const [isLoading, setIsLoading] = useState(true);
  useEffect(() => {
    page.set(withRepeat(withTiming(3, { duration: 4000 }), -1));
    const timer = setTimeout(() => setIsLoading(false), 500);
    return () => clearTimeout(timer);
  }, [page]);
  return (
    <Box gap="s12">
      <Stagger>
        <Text fontSize="2xl" fontFamily="orvek">
          ONE
        </Text>
        <Text fontSize="2xl" fontFamily="orvek">
          AFTER
        </Text>
        <Text fontSize="2xl" fontFamily="orvek">
          ANOTHER
        </Text>
      </Stagger>
      <Row accessibilityRole="tablist">
        {['All', 'Women', 'Men'].map((title, index) => (
          <Tab
            key={title}
            title={title}
            index={index}
            tabWidth={119}
            scrollX={scrollX}
            onItemPress={() => scrollX.set(withTiming(index * 390))}
          />
        ))}
        <Indicator measures={measures} routesLength={3} currentIndex={scrollX} inputRangeOffset={390} bottom={0} />
      </Row>
      <Box bg="backgroundDark" py="s24">
        <Paginator length={4} scrollX={page} />
      </Box>
      <WaveCircle />
      <Center h="s100">
        <Text>Loaded</Text>
        <FadeLoading isLoading={isLoading}>
          <Text>Loading</Text>
        </FadeLoading>
      </Center>
    </Box>
  );
}
