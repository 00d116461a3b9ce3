import { getShopRegion, moveAboveSheet } from './regions';

it.each([
  ['2', 52.51993245630874],
  ['999', 50.09245968764813],
  [undefined, 50.09245968764813],
])('shop %s begins at its capital, an unknown one in Prague', (id, lat) => expect(getShopRegion(id).lat).toBe(lat));

it('what a map shows moves up for a high sheet, and down again for a low one', () => {
  const region = { latitude: 50, longitude: 14, latitudeDelta: 0.02, longitudeDelta: 0.02 };
  expect(moveAboveSheet(region, 1).latitude).toBeCloseTo(50 - 0.00455, 5);
  expect(moveAboveSheet(region, 0).latitude).toBeCloseTo(50 + 0.00273, 5);
});
