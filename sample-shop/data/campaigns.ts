/*
 * Lists the promotional panels of both houses and picks those that suit a given spot and shopper.
 * Each entry carries its wording, a drawing and a target to open. Category targets take their ids
 * from NEW_ARRIVALS and SALE or spell them out as numbers, which ties the list to the numbering of
 * the category tree. campaignsFor reads the list by house, place and gender and keeps its order,
 * so moving an entry moves it in the result too.
 */
import type { Target } from '../links';
import { NEW_ARRIVALS, SALE } from './categories';
import { type Text, text } from './text';
import type { Gender, House } from './types';

/**
 * gender, house and place decide whether campaignsFor returns a campaign; the other fields are
 * passed on unread. A campaign belongs to one house, so a message meant for both needs two
 * entries, as the two trending ones show.
 */
export interface Campaign {
  /**
   * Must stay unique, which nothing here enforces. The entries repeat the same word in scene, but
   * the two fields are independent.
   */
  id: string;
  /**
   * campaignsFor takes its parameter's type from this field, so a place added here is accepted
   * there at once. Both houses have at least one entry for each of the four places; Trovana has
   * five, four, two and one, in the order written here.
   */
  place: 'carousel' | 'square' | 'listing' | 'trending';
  /** Null is shown to everyone. */
  gender: Exclude<Gender, 'UNISEX'> | null;
  /**
   * Compared strictly, with no value that stands for both houses. The Lumisse entries all leave
   * gender null, so for that house the gender passed in changes nothing.
   */
  house: House;
  /** The drawing's name below /img/scene/. */
  scene: string;
  /**
   * Brand names go to text once, without translations. Other wording is given in the order
   * English, Czech, German, Slovak, and only the position tells the languages apart.
   */
  uptitle: Text;
  title: Text;
  /**
   * Plain wording even where it states an offer, such as 'Three pairs for two'. It isn't compared
   * with any price or bundle here, so a changed offer has to be reworded by hand.
   */
  subtitle: Text;
  button: Text;
  /**
   * Literal category ids follow the numbering of categoryTree: '3102' is department 3000, section
   * 1, shelf 2, the men's running shoes, and '4207' is women's activewear. Moving a section or
   * shelf in that table sends these links elsewhere without a type error. The club target carries
   * no id at all.
   */
  target: Target;
  /**
   * Left out, not set to false, where there is no video, so test it for truth instead of comparing
   * it with false.
   */
  hasVideo?: boolean;
}

/**
 * The campaigns that use this text share one value, so changing it in place for one panel would
 * change the others.
 */
const shopNow = text('Shop now', 'Nakupovat', 'Jetzt shoppen', 'Nakupovať');
const discover = text('Discover', 'Objevit', 'Entdecken', 'Objaviť');

/**
 * Entries are grouped by place for the reader only; selection goes by their fields. The layer-up
 * entry has the most detailed target: it opens the sale of everything, 6900, filtered to 6203,
 * which is section 2, shelf 3, the jackets. Its 'up to 50 %' agrees with the highest percentage
 * that createProduct draws.
 */
export const campaigns: Campaign[] = [
  {
    id: 'winter-court',
    place: 'carousel',
    gender: null,
    house: 'trovana',
    scene: 'winter-court',
    uptitle: text('Halvrik'),
    title: text(
      'White shoes. All winter.',
      'Bílé boty. Celou zimu.',
      'Weiße Schuhe. Den ganzen Winter.',
      'Biele topánky. Celú zimu.',
    ),
    subtitle: text(
      'Halden in six new colours',
      'Halden v šesti nových barvách',
      'Halden in sechs neuen Farben',
      'Halden v šiestich nových farbách',
    ),
    button: shopNow,
    target: { to: 'brand', id: '101' },
    hasVideo: true,
  },
  {
    id: 'tailwind',
    place: 'carousel',
    gender: 'MEN',
    house: 'trovana',
    scene: 'tailwind',
    uptitle: text('Corvento'),
    title: text('Run with the wind', 'Běž s větrem', 'Lauf mit dem Wind', 'Bež s vetrom'),
    subtitle: text('Alisea 4 is here', 'Alisea 4 je tady', 'Alisea 4 ist da', 'Alisea 4 je tu'),
    button: discover,
    target: { to: 'category', id: '3102' },
  },
  {
    id: 'soft-power',
    place: 'carousel',
    gender: 'WOMEN',
    house: 'trovana',
    scene: 'soft-power',
    uptitle: text('Velmora'),
    title: text(
      'Soft colours, firm steps',
      'Jemné barvy, pevný krok',
      'Sanfte Farben, feste Schritte',
      'Jemné farby, pevný krok',
    ),
    subtitle: text('The new Odila', 'Nová Odila', 'Die neue Odila', 'Nová Odila'),
    button: discover,
    target: { to: 'brand', id: '105' },
  },
  {
    id: 'puddle-season',
    place: 'carousel',
    gender: 'KIDS',
    house: 'trovana',
    scene: 'puddle-season',
    uptitle: text('Minimoor'),
    title: text('Puddle season', 'Sezóna kaluží', 'Pfützenzeit', 'Sezóna kaluží'),
    subtitle: text(
      'Boots that jump first',
      'Holínky, co skáčou první',
      'Stiefel, die zuerst springen',
      'Čižmy, čo skáču prvé',
    ),
    button: shopNow,
    target: { to: 'brand', id: '122' },
  },
  {
    id: 'layer-up',
    place: 'carousel',
    gender: null,
    house: 'trovana',
    scene: 'layer-up',
    uptitle: text('Up to 50 % off', 'Slevy až 50 %', 'Bis zu 50 % Rabatt', 'Zľavy až 50 %'),
    title: text('Layer up', 'Navrstvi se', 'Zieh dich warm an', 'Navrstvi sa'),
    subtitle: text(
      'Hoodies, puffers, beanies',
      'Mikiny, bundy, čepice',
      'Hoodies, Steppjacken, Mützen',
      'Mikiny, bundy, čiapky',
    ),
    button: shopNow,
    target: { to: 'category', id: SALE.UNISEX, filters: [{ name: 'category', values: ['6203'] }], order: 'sale-desc' },
  },
  {
    id: 'weekday-dresses',
    place: 'carousel',
    gender: null,
    house: 'lumisse',
    scene: 'weekday-dresses',
    uptitle: text('Maren Vey'),
    title: text(
      'Dresses for real weekdays',
      'Šaty na skutečné všední dny',
      'Kleider für echte Wochentage',
      'Šaty na skutočné všedné dni',
    ),
    subtitle: text(
      'And yes, they have pockets',
      'A ano, mají kapsy',
      'Und ja, sie haben Taschen',
      'A áno, majú vrecká',
    ),
    button: discover,
    target: { to: 'brand', id: '114' },
    hasVideo: true,
  },
  {
    id: 'studio-hours',
    place: 'carousel',
    gender: null,
    house: 'lumisse',
    scene: 'studio-hours',
    uptitle: text('Aurisse'),
    title: text('From barre to bar', 'Z tréninku na skleničku', 'Vom Training zum Treffen', 'Z tréningu na pohárik'),
    subtitle: text(
      'Activewear that stays out late',
      'Sportovní kousky, co zůstanou déle',
      'Sportmode, die länger bleibt',
      'Športové kúsky, čo zostanú dlhšie',
    ),
    button: shopNow,
    target: { to: 'category', id: '4207' },
  },
  {
    id: 'first-warm-day',
    place: 'carousel',
    gender: null,
    house: 'lumisse',
    scene: 'first-warm-day',
    uptitle: text('Solvindra'),
    title: text(
      'Dressed for the first warm day',
      'Oblečená na první teplý den',
      'Angezogen für den ersten warmen Tag',
      'Oblečená na prvý teplý deň',
    ),
    subtitle: text(
      'Prints from the island market',
      'Vzory z ostrovního trhu',
      'Drucke vom Inselmarkt',
      'Vzory z ostrovného trhu',
    ),
    button: discover,
    target: { to: 'brand', id: '115' },
  },
  {
    id: 'new-men',
    place: 'square',
    gender: 'MEN',
    house: 'trovana',
    scene: 'new-men',
    uptitle: text('Fresh', 'Čerstvé', 'Frisch', 'Čerstvé'),
    title: text('New this week', 'Novinky týdne', 'Neu diese Woche', 'Novinky týždňa'),
    subtitle: text('For men', 'Pro muže', 'Für Herren', 'Pre mužov'),
    button: shopNow,
    target: { to: 'category', id: NEW_ARRIVALS.MEN },
  },
  {
    id: 'new-women',
    place: 'square',
    gender: 'WOMEN',
    house: 'trovana',
    scene: 'new-women',
    uptitle: text('Fresh', 'Čerstvé', 'Frisch', 'Čerstvé'),
    title: text('New this week', 'Novinky týdne', 'Neu diese Woche', 'Novinky týždňa'),
    subtitle: text('For women', 'Pro ženy', 'Für Damen', 'Pre ženy'),
    button: shopNow,
    target: { to: 'category', id: NEW_ARRIVALS.WOMEN },
  },
  {
    id: 'keep-them-clean',
    place: 'square',
    gender: null,
    house: 'trovana',
    scene: 'keep-them-clean',
    uptitle: text('Freshlace'),
    title: text('Make old pairs new', 'Ze starých nové', 'Aus alt mach neu', 'Zo starých nové'),
    subtitle: text('Five minutes of care', 'Pět minut péče', 'Fünf Minuten Pflege', 'Päť minút starostlivosti'),
    button: discover,
    target: { to: 'brand', id: '124' },
  },
  {
    id: 'club',
    place: 'square',
    gender: null,
    house: 'trovana',
    scene: 'club',
    uptitle: text('The club', 'Klub', 'Der Club', 'Klub'),
    title: text('Good things for members', 'Dobré věci pro členy', 'Gutes für Mitglieder', 'Dobré veci pre členov'),
    subtitle: text('Free to join', 'Členství zdarma', 'Kostenlos dabei', 'Členstvo zadarmo'),
    button: discover,
    target: { to: 'club' },
  },
  {
    id: 'bags-for-less',
    place: 'square',
    gender: null,
    house: 'lumisse',
    scene: 'bags-for-less',
    uptitle: text('Accessories', 'Doplňky', 'Accessoires', 'Doplnky'),
    title: text('Carry something lovely', 'Noste něco krásného', 'Trag etwas Schönes', 'Noste niečo krásne'),
    subtitle: text('Bags and totes', 'Tašky a shoppery', 'Taschen und Shopper', 'Tašky a shoppery'),
    button: shopNow,
    target: { to: 'category', id: '4302' },
  },
  {
    id: 'lumisse-sneakers',
    place: 'square',
    gender: null,
    house: 'lumisse',
    scene: 'lumisse-sneakers',
    uptitle: text('Velmora'),
    title: text('Sneakers that dance', 'Tenisky, co tančí', 'Sneaker, die tanzen', 'Tenisky, čo tancujú'),
    subtitle: text('Light as a Sunday', 'Lehké jako neděle', 'Leicht wie ein Sonntag', 'Ľahké ako nedeľa'),
    button: shopNow,
    target: { to: 'category', id: '4101' },
  },
  {
    id: 'rain-ready',
    place: 'listing',
    gender: null,
    house: 'trovana',
    scene: 'rain-ready',
    uptitle: text('Skarnfell'),
    title: text('Let it rain', 'Ať si prší', 'Lass es regnen', 'Nech si prší'),
    subtitle: text(
      'Shells that pack away',
      'Bundy, které zmizí v kapse',
      'Jacken für die Tasche',
      'Bundy, ktoré zmiznú vo vrecku',
    ),
    button: discover,
    target: { to: 'brand', id: '103' },
  },
  {
    id: 'socks-first',
    place: 'listing',
    gender: null,
    house: 'trovana',
    scene: 'socks-first',
    uptitle: text('Twoply'),
    title: text(
      'New shoes? New socks.',
      'Nové boty? Nové ponožky.',
      'Neue Schuhe? Neue Socken.',
      'Nové topánky? Nové ponožky.',
    ),
    subtitle: text('Three pairs for two', 'Tři páry za dva', 'Drei Paar für zwei', 'Tri páry za dva'),
    button: shopNow,
    target: { to: 'brand', id: '119' },
  },
  {
    id: 'lumisse-layers',
    place: 'listing',
    gender: null,
    house: 'lumisse',
    scene: 'lumisse-layers',
    uptitle: text('Kumorai'),
    title: text('Quiet cuts', 'Tiché střihy', 'Leise Schnitte', 'Tiché strihy'),
    subtitle: text(
      'Colours of a rainy June',
      'Barvy deštivého června',
      'Farben eines verregneten Junis',
      'Farby daždivého júna',
    ),
    button: discover,
    target: { to: 'brand', id: '110' },
  },
  {
    id: 'chart',
    place: 'trending',
    gender: null,
    house: 'trovana',
    scene: 'chart',
    uptitle: text('Trending', 'Trendy', 'Trends', 'Trendy'),
    title: text('The chart', 'Žebříček', 'Die Charts', 'Rebríček'),
    subtitle: text(
      'What everybody is after today',
      'Po čem dnes všichni jdou',
      'Was heute alle wollen',
      'Po čom dnes všetci idú',
    ),
    button: discover,
    target: { to: 'trending', id: 'europe/sneakers' },
  },
  {
    id: 'lumisse-chart',
    place: 'trending',
    gender: null,
    house: 'lumisse',
    scene: 'lumisse-chart',
    uptitle: text('Trending', 'Trendy', 'Trends', 'Trendy'),
    title: text('Loved right now', 'Právě letí', 'Gerade beliebt', 'Práve letí'),
    subtitle: text('The ten pieces of the day', 'Deset kousků dne', 'Die zehn Stücke des Tages', 'Desať kúskov dňa'),
    button: discover,
    target: { to: 'trending', id: 'europe/clothing' },
  },
];

/**
 * House and place must match exactly, while gender only narrows. A missing, null or UNISEX gender
 * lets every campaign of that house and place through. For 'trovana' and 'carousel', MEN gives
 * winter-court, tailwind and layer-up, whereas no gender gives all five. The result is a new
 * array, empty if nothing matches, but its elements are the shared records themselves.
 */
export const campaignsFor = (house: House, place: Campaign['place'], gender?: Gender | null) =>
  campaigns.filter(
    (campaign) =>
      campaign.house === house &&
      campaign.place === place &&
      (campaign.gender === null || !gender || gender === 'UNISEX' || campaign.gender === gender),
  );
