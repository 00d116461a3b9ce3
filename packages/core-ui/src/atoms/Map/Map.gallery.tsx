import { useRef, useState } from 'react';

import { Box } from '../Box';
import { Button } from '../Button';
import { Text } from '../Text';
import { Map as KitMap } from './Map';
import type { MapHandle } from './Map.types';

const region = { latitude: 50.08, longitude: 14.43, latitudeDelta: 0.05, longitudeDelta: 0.05 };
const networks = ['dhl', 'dpd', 'gls', 'ppl', 'zasilkovna', 'balikovna', 'unknown'];
const points = networks.map((iconName, index) => ({
  id: iconName,
  iconName,
  coordinate: { latitude: 50.07 + (index % 3) * 0.01, longitude: 14.415 + index * 0.004 },
}));
const crowd = networks.slice(0, 5).map((iconName, index) => ({
  id: `${iconName}-crowd`,
  iconName,
  coordinate: { latitude: 50.06 + index * 0.0004, longitude: 14.435 },
}));

export default function PickupPoints() {
  const map = useRef<MapHandle>(null);
  const [pressed, setPressed] = useState('Nothing pressed');
  return (
    <Box h={600} m={-16}>
      <KitMap.View ref={map} initialRegion={region}>
        {[...points, ...crowd].map((point) => (
          <KitMap.Marker key={point.id} {...point} onPress={() => setPressed(point.id)} />
        ))}
      </KitMap.View>
      <Text>{pressed}</Text>
      <Button testID="map-back" onPress={() => map.current?.animateToRegion(region, 350)}>
        Back
      </Button>
    </Box>
  );
}
