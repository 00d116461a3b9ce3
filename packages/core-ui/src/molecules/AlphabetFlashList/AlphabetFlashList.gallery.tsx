import { Box } from '../../atoms/Box';
import { AlphabetFlashList } from './AlphabetFlashList';

const NAMES =
  'Arko,Årdal,Brenner,Čapka,Corvo,Damaro,Élan,Fjord,Garda,Halden,Ibex,Jura,Kestrel,Lumen,Łosoś,Mistral,Nordlys,Ørsta,Pavo,Quarz,Rondo,Šumava,Tindra,Umbra,Vento,Wolke,Xeno,Ymir,Zefir,66 Nord';
const data = NAMES.split(',').flatMap((name) =>
  [`${name} Sport`, name, `${name} Kids`].map((full) => ({ name: full })),
);

export default () => (
  <Box h={window.innerHeight} m={-16}>
    <AlphabetFlashList data={data} />
  </Box>
);
