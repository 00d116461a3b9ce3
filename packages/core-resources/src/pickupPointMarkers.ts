import type { ImageURISource } from 'react-native';

/** Phones give the number of a bundled picture, browsers its address. */
type Picture = ImageURISource | number;

/** Pins by the name of the network, and the shopper's own place. Their tip is at the bottom in the middle. */
export const pickupPointMarkers: Record<string, Picture | undefined> = {
  acs: require('../png/acs.png'),
  balikovna: require('../png/balikovna.png'),
  bpost: require('../png/bpost.png'),
  'colis-prive': require('../png/colis.png'),
  colissimos: require('../png/colissimos.png'),
  'current-location': require('../png/current.png'),
  'deutsche-post-dhl': require('../png/deutsche-post-dhl.png'),
  dhl: require('../png/dhl.png'),
  dpd: require('../png/dpd.png'),
  econt: require('../png/econt.png'),
  'fan-courier': require('../png/fan.png'),
  gls: require('../png/gls.png'),
  'hrvatska-posta': require('../png/hrvatska-posta.png'),
  inpost: require('../png/inpost.png'),
  'magyar-posta': require('../png/magyar-posta.png'),
  'nova-poshta': require('../png/nova.png'),
  omniva: require('../png/omniva.png'),
  'osterreichische-post': require('../png/osterreichische-post.png'),
  postnord: require('../png/postnord.png'),
  ppl: require('../png/ppl.png'),
  zasilkovna: require('../png/zasilkovna.png'),
};

/** The same for screens with two pixels to a point or fewer. */
export const pickupPointMarkers1x: typeof pickupPointMarkers = {
  acs: require('../png/acs1x.png'),
  balikovna: require('../png/balikovna1x.png'),
  bpost: require('../png/bpost1x.png'),
  'colis-prive': require('../png/colis1x.png'),
  colissimos: require('../png/colissimos1x.png'),
  'current-location': require('../png/current1x.png'),
  'deutsche-post-dhl': require('../png/deutsche-post-dhl1x.png'),
  dhl: require('../png/dhl1x.png'),
  dpd: require('../png/dpd1x.png'),
  econt: require('../png/econt1x.png'),
  'fan-courier': require('../png/fan1x.png'),
  gls: require('../png/gls1x.png'),
  'hrvatska-posta': require('../png/hrvatska-posta1x.png'),
  inpost: require('../png/inpost1x.png'),
  'magyar-posta': require('../png/magyar-posta1x.png'),
  'nova-poshta': require('../png/nova1x.png'),
  omniva: require('../png/omniva1x.png'),
  'osterreichische-post': require('../png/osterreichische-post1x.png'),
  postnord: require('../png/postnord1x.png'),
  ppl: require('../png/ppl1x.png'),
  zasilkovna: require('../png/zasilkovna1x.png'),
};
