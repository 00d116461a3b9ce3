import { View } from 'react-native';

import { clusterMarkers } from './clusterMarkers';

const Pin = (_: { coordinate: object }) => <View />;
const region = { latitude: 50, longitude: 14, latitudeDelta: 0.05, longitudeDelta: 0.05 };
const sort = (count: number, step: number, shown = region) => {
  const pins = Array.from({ length: count }, (_, index) => (
    <Pin key={index.toString()} coordinate={{ latitude: 50 + index * step, longitude: 14 }} />
  ));
  return clusterMarkers([...pins, <View key="other" />], {})(shown, 390);
};

test.each([
  // markers, degrees between them, what is left of them, sizes of clusters
  [3, 0.0001, 3, []],
  [4, 0.0001, 0, [4]],
  [4, 0.01, 4, []],
])('%i markers %d degrees apart are %i markers and clusters of %j', (count, step, single, clusters) => {
  const sorted = sort(count, step);
  expect(sorted.markers).toHaveLength(single + 1);
  expect(sorted.clusters.map((cluster) => cluster.count)).toEqual(clusters);
});

test('a cluster falls apart in the region that a press leads to', () => {
  const closer = sort(4, 0.001).clusters[0]?.region;
  expect(closer && sort(4, 0.001, closer).clusters[0]?.count).not.toBe(4);
});
