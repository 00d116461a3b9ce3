import { Image } from '../../atoms/Image';

/** Some countries have no flag among the server's pictures. */
export const CountryFlag = ({ uri }: { uri?: string | null }) =>
  uri ? <Image source={{ uri }} width={20} height={18} contentFit="contain" /> : null;
