import { type Text, text } from './text';

/** The leaves of the category tree, the same in each department. */
export type Shelf =
  | 'sneakers'
  | 'running'
  | 'skate'
  | 'boots'
  | 'slides'
  | 'tshirts'
  | 'hoodies'
  | 'jackets'
  | 'trousers'
  | 'shorts'
  | 'dresses'
  | 'activewear'
  | 'headwear'
  | 'bags'
  | 'socks'
  | 'eyewear'
  | 'watches'
  | 'small'
  | 'care';

interface KindRecord {
  shelf: Shelf;
  /** The first sentence of a product's description. */
  story: Text;
}

/** Everything that the shop sells; each has a drawing of its own. */
export const kinds = {
  low: {
    shelf: 'sneakers',
    story: text(
      'A clean, low court shoe that goes with everything you already own.',
      'Čistá nízká teniska, která sedne ke všemu, co už doma máte.',
      'Ein klarer, flacher Court-Schuh, der zu allem passt, was du schon hast.',
      'Čistá nízka teniska, ktorá sadne ku všetkému, čo už doma máte.',
    ),
  },
  high: {
    shelf: 'sneakers',
    story: text(
      'A high-top with a padded collar, made for the court and worn in the street.',
      'Kotníková teniska s polstrovaným límcem, stvořená pro hřiště a nošená na ulici.',
      'Ein High-Top mit gepolstertem Schaft, gemacht fürs Spielfeld, getragen auf der Straße.',
      'Členková teniska s polstrovaným golierom, stvorená pre ihrisko a nosená na ulici.',
    ),
  },
  chunky: {
    shelf: 'sneakers',
    story: text(
      'Layered panels over a sculpted sole: loud from the side, soft underfoot.',
      'Vrstvené panely na tvarované podrážce: zboku výrazné, pod nohou měkké.',
      'Mehrere Lagen auf einer geformten Sohle: auffällig von der Seite, weich unter dem Fuß.',
      'Vrstvené panely na tvarovanej podrážke: zboku výrazné, pod nohou mäkké.',
    ),
  },
  runner: {
    shelf: 'running',
    story: text(
      'A light running shoe with a springy midsole for daily miles and late trams.',
      'Lehká běžecká bota s pružnou mezipodešví na každodenní kilometry i ujíždějící tramvaje.',
      'Ein leichter Laufschuh mit federnder Zwischensohle für tägliche Kilometer und späte Bahnen.',
      'Ľahká bežecká topánka s pružnou medzipodrážkou na každodenné kilometre aj odchádzajúce električky.',
    ),
  },
  trail: {
    shelf: 'running',
    story: text(
      'Deep lugs, a guarded toe and quick laces for paths that nobody has swept.',
      'Hluboký vzorek, chráněná špička a rychlé šněrování na cesty, které nikdo nezametl.',
      'Tiefe Stollen, geschützte Zehen und Schnellschnürung für Wege, die niemand gefegt hat.',
      'Hlboký vzor, chránená špička a rýchle šnurovanie na cesty, ktoré nikto nepozametal.',
    ),
  },
  skate: {
    shelf: 'skate',
    story: text(
      'A vulcanised skate shoe with a reinforced toe and plenty of board feel.',
      'Vulkanizovaná skate bota se zesílenou špičkou a dobrým citem pro prkno.',
      'Ein vulkanisierter Skateschuh mit verstärkter Spitze und viel Boardgefühl.',
      'Vulkanizovaná skate topánka so zosilnenou špičkou a dobrým citom pre dosku.',
    ),
  },
  boot: {
    shelf: 'boots',
    story: text(
      'A laced boot with a stitched welt, ready for wet leaves and long weekends.',
      'Šněrovací bota s prošívaným rámem, připravená na mokré listí a dlouhé víkendy.',
      'Ein Schnürstiefel mit genähtem Rahmen, bereit für nasses Laub und lange Wochenenden.',
      'Šnurovacia topánka s prešívaným rámom, pripravená na mokré lístie a dlhé víkendy.',
    ),
  },
  wellington: {
    shelf: 'boots',
    story: text(
      'A rubber boot with a wide leg that small hands pull on without help.',
      'Holínka se širokým holením, kterou si malé ruce natáhnou samy.',
      'Ein Gummistiefel mit weitem Schaft, den kleine Hände allein anziehen.',
      'Čižma so širokou sárou, ktorú si malé ruky natiahnu samy.',
    ),
  },
  slide: {
    shelf: 'slides',
    story: text(
      'A slide with a wide strap and a shaped footbed, for pools, balconies and bakeries.',
      'Pantofle se širokým páskem a tvarovanou stélkou k bazénu, na balkon i pro rohlíky.',
      'Eine Badelatsche mit breitem Riemen und geformtem Fußbett, für Pool, Balkon und Bäcker.',
      'Šľapky so širokým pásikom a tvarovanou stielkou k bazénu, na balkón aj po rožky.',
    ),
  },
  sandal: {
    shelf: 'slides',
    story: text(
      'A strapped sandal that holds the foot firmly and lets the summer in.',
      'Páskový sandál, který nohu pevně drží a pustí k ní léto.',
      'Eine Riemensandale, die den Fuß hält und den Sommer hineinlässt.',
      'Pásikový sandál, ktorý nohu pevne drží a pustí k nej leto.',
    ),
  },
  tshirt: {
    shelf: 'tshirts',
    story: text(
      'A T-shirt with a boxy cut and a collar that keeps its shape wash after wash.',
      'Tričko rovného střihu s lemem, který drží tvar i po mnoha praních.',
      'Ein T-Shirt mit geradem Schnitt und einem Kragen, der Wäsche um Wäsche in Form bleibt.',
      'Tričko rovného strihu s lemom, ktorý drží tvar aj po mnohých praniach.',
    ),
  },
  longsleeve: {
    shelf: 'tshirts',
    story: text(
      'A long-sleeved shirt with ribbed cuffs, to wear alone or under everything.',
      'Tričko s dlouhým rukávem a žebrovanými manžetami, samostatně i pod cokoli.',
      'Ein Langarmshirt mit Rippbündchen, solo oder unter allem.',
      'Tričko s dlhým rukávom a rebrovanými manžetami, samostatne aj pod čokoľvek.',
    ),
  },
  hoodie: {
    shelf: 'hoodies',
    story: text(
      'A heavy hoodie with a double-lined hood and a pocket for cold hands.',
      'Těžká mikina s dvojitou kapucí a kapsou pro studené ruce.',
      'Ein schwerer Hoodie mit doppelt gelegter Kapuze und Tasche für kalte Hände.',
      'Ťažká mikina s dvojitou kapucňou a vreckom pre studené ruky.',
    ),
  },
  sweatshirt: {
    shelf: 'hoodies',
    story: text(
      'A crew-neck sweatshirt, brushed inside, with room for a shirt underneath.',
      'Mikina ke krku, uvnitř počesaná, s místem na tričko pod ní.',
      'Ein Rundhals-Sweatshirt, innen angeraut, mit Platz für ein Shirt darunter.',
      'Mikina ku krku, vnútri počesaná, s miestom na tričko pod ňou.',
    ),
  },
  jacket: {
    shelf: 'jackets',
    story: text(
      'A light shell that stops wind and showers and packs into its own pocket.',
      'Lehká bunda, která zastaví vítr i přeháňky a složí se do vlastní kapsy.',
      'Eine leichte Jacke, die Wind und Schauer abhält und in die eigene Tasche passt.',
      'Ľahká bunda, ktorá zastaví vietor aj prehánky a zloží sa do vlastného vrecka.',
    ),
  },
  puffer: {
    shelf: 'jackets',
    story: text(
      'A quilted jacket with warm, recycled filling and a collar that reaches the nose.',
      'Prošívaná bunda s hřejivou recyklovanou výplní a límcem až k nosu.',
      'Eine Steppjacke mit warmer, recycelter Füllung und einem Kragen bis zur Nase.',
      'Prešívaná bunda s hrejivou recyklovanou výplňou a golierom až k nosu.',
    ),
  },
  cargo: {
    shelf: 'trousers',
    story: text(
      'Straight trousers with two big side pockets that close with a snap.',
      'Rovné kalhoty se dvěma velkými bočními kapsami na druk.',
      'Gerade Hose mit zwei großen Seitentaschen zum Knöpfen.',
      'Rovné nohavice s dvoma veľkými bočnými vreckami na patentku.',
    ),
  },
  joggers: {
    shelf: 'trousers',
    story: text(
      'Tapered joggers with a drawstring waist, for the sofa and for the airport.',
      'Zúžené tepláky se šňůrkou v pase, na gauč i na letiště.',
      'Schmal zulaufende Jogger mit Kordelzug, fürs Sofa und für den Flughafen.',
      'Zúžené tepláky so šnúrkou v páse, na gauč aj na letisko.',
    ),
  },
  jeans: {
    shelf: 'trousers',
    story: text(
      'Five-pocket jeans with a relaxed leg and a hem that falls well over sneakers.',
      'Džíny s pěti kapsami, volnou nohavicí a lemem, který hezky padá na tenisky.',
      'Fünf-Pocket-Jeans mit lockerem Bein und einem Saum, der gut auf Sneaker fällt.',
      'Džínsy s piatimi vreckami, voľnou nohavicou a lemom, ktorý pekne padá na tenisky.',
    ),
  },
  shorts: {
    shelf: 'shorts',
    story: text(
      'Shorts that end just above the knee, quick to dry and hard to crease.',
      'Kraťasy těsně nad kolena, které rychle schnou a skoro se nemačkají.',
      'Shorts bis knapp übers Knie, schnell trocken und kaum zu zerknittern.',
      'Kraťasy tesne nad kolená, ktoré rýchlo schnú a takmer sa nekrčia.',
    ),
  },
  dress: {
    shelf: 'dresses',
    story: text(
      'A dress with a gathered waist and pockets, easy with sneakers and with heels.',
      'Šaty s nabraným pasem a kapsami, dobré k teniskám i na podpatky.',
      'Ein Kleid mit geraffter Taille und Taschen, zu Sneakern wie zu Absätzen.',
      'Šaty s nazberaným pásom a vreckami, dobré k teniskám aj na podpätky.',
    ),
  },
  skirt: {
    shelf: 'dresses',
    story: text(
      'A midi skirt with soft pleats that move when you do.',
      'Midi sukně s měkkými sklady, které se hýbou s vámi.',
      'Ein Midirock mit weichen Falten, die sich mit dir bewegen.',
      'Midi sukňa s mäkkými skladmi, ktoré sa hýbu s vami.',
    ),
  },
  leggings: {
    shelf: 'activewear',
    story: text(
      'High-waisted leggings with a flat seam and a pocket that holds a phone still.',
      'Legíny s vysokým pasem, plochým švem a kapsou, ve které telefon neskáče.',
      'Leggings mit hohem Bund, flachen Nähten und einer Tasche, in der das Handy ruhig bleibt.',
      'Legíny s vysokým pásom, plochým švom a vreckom, v ktorom telefón neskáče.',
    ),
  },
  croptop: {
    shelf: 'activewear',
    story: text(
      'A fitted top with wide straps, firm enough for a class and soft enough for brunch.',
      'Přiléhavý top se širokými ramínky, pevný na lekci a měkký na brunch.',
      'Ein anliegendes Top mit breiten Trägern, fest genug fürs Training, weich genug zum Brunch.',
      'Priliehavý top so širokými ramienkami, pevný na lekciu a mäkký na brunch.',
    ),
  },
  cap: {
    shelf: 'headwear',
    story: text(
      'A six-panel cap with a curved peak and a strap that finds every head.',
      'Šestipanelová kšiltovka se zahnutým kšiltem a páskem pro každou hlavu.',
      'Eine Sechs-Panel-Cap mit gebogenem Schirm und einem Riemen für jeden Kopf.',
      'Šesťpanelová šiltovka so zahnutým šiltom a pásikom pre každú hlavu.',
    ),
  },
  beanie: {
    shelf: 'headwear',
    story: text(
      'A ribbed beanie with a deep cuff that stays over the ears.',
      'Žebrovaná čepice s vysokým lemem, která zůstane na uších.',
      'Eine gerippte Mütze mit hohem Umschlag, die über den Ohren bleibt.',
      'Rebrovaná čiapka s vysokým lemom, ktorá zostane na ušiach.',
    ),
  },
  bucket: {
    shelf: 'headwear',
    story: text(
      'A bucket hat with a stitched brim, for festivals and for the allotment.',
      'Klobouček s prošívanou krempou na festival i na zahrádku.',
      'Ein Fischerhut mit gesteppter Krempe, fürs Festival und den Schrebergarten.',
      'Klobúčik s prešívanou krempou na festival aj do záhradky.',
    ),
  },
  backpack: {
    shelf: 'bags',
    story: text(
      'A roomy backpack with a padded laptop sleeve and a front pocket for keys.',
      'Prostorný batoh s polstrovanou kapsou na notebook a přední kapsou na klíče.',
      'Ein geräumiger Rucksack mit gepolstertem Laptopfach und Vortasche für Schlüssel.',
      'Priestranný batoh s polstrovaným vreckom na notebook a predným vreckom na kľúče.',
    ),
  },
  crossbody: {
    shelf: 'bags',
    story: text(
      'A small shoulder bag for phone, wallet and the ticket you must not lose.',
      'Malá taška přes rameno na telefon, peněženku a lístek, který nesmíte ztratit.',
      'Eine kleine Schultertasche für Handy, Geldbeutel und das Ticket, das nicht verloren gehen darf.',
      'Malá taška cez rameno na telefón, peňaženku a lístok, ktorý nesmiete stratiť.',
    ),
  },
  tote: {
    shelf: 'bags',
    story: text(
      'A sturdy tote with long handles and room for a weekend.',
      'Pevná taška s dlouhými uchy a místem na celý víkend.',
      'Ein fester Shopper mit langen Henkeln und Platz für ein Wochenende.',
      'Pevná taška s dlhými rúčkami a miestom na celý víkend.',
    ),
  },
  sock: {
    shelf: 'socks',
    story: text(
      'Crew socks with a cushioned sole and a cuff that stays up.',
      'Vysoké ponožky s polstrovaným chodidlem a lemem, který nesjíždí.',
      'Crew-Socken mit gepolsterter Sohle und einem Bund, der oben bleibt.',
      'Vysoké ponožky s polstrovaným chodidlom a lemom, ktorý neskĺzava.',
    ),
  },
  sunglasses: {
    shelf: 'eyewear',
    story: text(
      'Sunglasses with full UV protection and a frame you forget you are wearing.',
      'Sluneční brýle s plnou UV ochranou a obroučkou, o které ani nevíte.',
      'Eine Sonnenbrille mit vollem UV-Schutz und einem Rahmen, den man vergisst.',
      'Slnečné okuliare s plnou UV ochranou a rámom, o ktorom ani neviete.',
    ),
  },
  watch: {
    shelf: 'watches',
    story: text(
      'A slim quartz watch with a clear dial and a strap that changes without tools.',
      'Tenké quartzové hodinky s přehledným ciferníkem a řemínkem na výměnu bez nářadí.',
      'Eine flache Quarzuhr mit klarem Zifferblatt und einem Band, das ohne Werkzeug wechselt.',
      'Tenké quartzové hodinky s prehľadným ciferníkom a remienkom na výmenu bez náradia.',
    ),
  },
  wallet: {
    shelf: 'small',
    story: text(
      'A folding wallet with room for six cards and a coin pocket that really closes.',
      'Skládací peněženka na šest karet s kapsou na mince, která opravdu drží.',
      'Ein Faltportemonnaie für sechs Karten mit einem Münzfach, das wirklich schließt.',
      'Skladacia peňaženka na šesť kariet s vreckom na mince, ktoré naozaj drží.',
    ),
  },
  belt: {
    shelf: 'small',
    story: text(
      'A woven belt with a metal buckle, to be cut to the right length at home.',
      'Tkaný pásek s kovovou přezkou, který si doma zkrátíte na míru.',
      'Ein gewebter Gürtel mit Metallschnalle, zu Hause auf Länge zu kürzen.',
      'Tkaný opasok s kovovou prackou, ktorý si doma skrátite na mieru.',
    ),
  },
  care: {
    shelf: 'care',
    story: text(
      'Cleaner, brush and cloth that bring tired sneakers back to the first day.',
      'Čistič, kartáč a utěrka, které unaveným teniskám vrátí první den.',
      'Reiniger, Bürste und Tuch, die müde Sneaker wie am ersten Tag aussehen lassen.',
      'Čistič, kefa a utierka, ktoré unaveným teniskám vrátia prvý deň.',
    ),
  },
  giftcard: {
    shelf: 'small',
    story: text(
      'A gift card that always fits. It arrives by e-mail within minutes.',
      'Dárková karta, která padne vždycky. Přijde e-mailem během pár minut.',
      'Eine Geschenkkarte, die immer passt. Sie kommt in Minuten per E-Mail.',
      'Darčeková karta, ktorá sadne vždy. Príde e-mailom za pár minút.',
    ),
  },
} satisfies Record<string, KindRecord>;

export type Kind = keyof typeof kinds;

export const KINDS = Object.keys(kinds) as Kind[];

const SHOE_SHELVES: Shelf[] = ['sneakers', 'running', 'skate', 'boots', 'slides'];

export const isFootwear = (kind: Kind) => SHOE_SHELVES.includes(kinds[kind].shelf);
