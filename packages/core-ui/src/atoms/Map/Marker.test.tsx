import { render, screen } from '@testing-library/react-native';
import { pickupPointMarkers1x } from 'core-resources';
import { Image } from 'react-native';

import { Marker } from './Marker';

it('shows iPhones the pin of a network, and the map’s own pin for an unknown one', () => {
  const coordinate = { latitude: 50, longitude: 14 };
  render(<Marker coordinate={coordinate} iconName="dhl" isActive />);
  expect(screen.UNSAFE_getByType(Image).props.source).toBe(pickupPointMarkers1x.dhl);
  // What the marker would load by itself never arrives there.
  expect(screen.UNSAFE_getByType('Marker' as never).props.image).toBeUndefined();
  screen.rerender(<Marker coordinate={coordinate} iconName="new" isActive />);
  expect(screen.toJSON()).toMatchObject({ type: 'Marker', children: null });
});
