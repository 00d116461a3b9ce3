import { type Text, text } from './text';

export interface Brand {
  id: string;
  name: string;
  slug: string;
  /** One line under the name, and the story on the product screen. */
  perex: Text;
  description: Text;
}

const brand = (id: number, name: string, perex: Text, description: Text): Brand => ({
  id: String(id),
  name,
  slug: name.toLowerCase().replaceAll('&', 'and').replaceAll(' ', '-'),
  perex,
  description,
});

export const brands = [
  brand(
    101,
    'Halvrik',
    text(
      'Court shoes, calmly made.',
      'Kurtové boty v klidu vyrobené.',
      'Court-Schuhe, in Ruhe gemacht.',
      'Kurtové topánky vyrobené v pokoji.',
    ),
    text(
      'Halvrik began with one white shoe for a sports hall by the sea. The shape has hardly changed; the leather has become better.',
      'Halvrik začal jednou bílou botou pro sportovní halu u moře. Tvar se skoro nezměnil; kůže je lepší.',
      'Halvrik begann mit einem weißen Schuh für eine Sporthalle am Meer. Die Form blieb fast gleich; das Leder wurde besser.',
      'Halvrik začal jednou bielou topánkou pre športovú halu pri mori. Tvar sa takmer nezmenil; koža je lepšia.',
    ),
  ),
  brand(
    102,
    'Corvento',
    text('Running, with a tailwind.', 'Běh s větrem v zádech.', 'Laufen mit Rückenwind.', 'Beh s vetrom v chrbte.'),
    text(
      'Three runners and a foam chemist build shoes for people who run because it feels good.',
      'Tři běžci a chemik přes pěny staví boty pro lidi, kteří běhají, protože je to baví.',
      'Drei Läufer und ein Schaumchemiker bauen Schuhe für alle, die aus Freude laufen.',
      'Traja bežci a chemik na peny stavajú topánky pre ľudí, ktorí behajú, lebo ich to baví.',
    ),
  ),
  brand(
    103,
    'Skarnfell',
    text(
      'For weather with an opinion.',
      'Do počasí s vlastním názorem.',
      'Für Wetter mit eigener Meinung.',
      'Do počasia s vlastným názorom.',
    ),
    text(
      'Skarnfell tests everything on one windy ridge, and sells only what came back dry.',
      'Skarnfell všechno zkouší na jednom větrném hřebeni a prodává jen to, co se vrátilo suché.',
      'Skarnfell testet alles auf einem windigen Grat und verkauft nur, was trocken zurückkam.',
      'Skarnfell všetko skúša na jednom veternom hrebeni a predáva len to, čo sa vrátilo suché.',
    ),
  ),
  brand(
    104,
    'Oddmark',
    text(
      'Skate shoes that like to fall.',
      'Skate boty, které rády padají.',
      'Skateschuhe, die gern fallen.',
      'Skate topánky, ktoré rady padajú.',
    ),
    text(
      'Made by skaters over forty, for skaters of any age. Double stitching wherever grip tape bites.',
      'Vyrábějí ho skejťáci po čtyřicítce pro skejťáky každého věku. Dvojitý steh všude, kde grip kouše.',
      'Gemacht von Skatern über vierzig für Skater jeden Alters. Doppelnähte, wo Griptape beißt.',
      'Vyrábajú ho skejteri po štyridsiatke pre skejterov každého veku. Dvojitý steh všade, kde grip hryzie.',
    ),
  ),
  brand(
    105,
    'Velmora',
    text('Sneakers with a waistline.', 'Tenisky s elegancí.', 'Sneaker mit Taille.', 'Tenisky s eleganciou.'),
    text(
      'Velmora draws women’s shoes on women’s feet, not on smaller men’s ones.',
      'Velmora navrhuje dámské boty na dámských nohách, ne na zmenšených pánských.',
      'Velmora entwirft Damenschuhe am Damenfuß, nicht am verkleinerten Herrenleisten.',
      'Velmora navrhuje dámske topánky na dámskych nohách, nie na zmenšených pánskych.',
    ),
  ),
  brand(
    106,
    'Tessavo',
    text('Volume, in good taste.', 'Objem s dobrým vkusem.', 'Volumen mit Geschmack.', 'Objem s dobrým vkusom.'),
    text(
      'An architect’s second career: every Tessavo sole starts as a model of a staircase.',
      'Druhá kariéra jednoho architekta: každá podrážka Tessavo začíná jako model schodiště.',
      'Die zweite Karriere eines Architekten: Jede Tessavo-Sohle beginnt als Treppenmodell.',
      'Druhá kariéra jedného architekta: každá podrážka Tessavo začína ako model schodiska.',
    ),
  ),
  brand(
    107,
    'Brixholt',
    text(
      'Boots with a long memory.',
      'Boty s dlouhou pamětí.',
      'Stiefel mit langem Gedächtnis.',
      'Topánky s dlhou pamäťou.',
    ),
    text(
      'Brixholt boots are stitched, not glued, and come back to the workshop for new soles.',
      'Boty Brixholt jsou šité, ne lepené, a do dílny se vracejí pro nové podrážky.',
      'Brixholt-Stiefel sind genäht, nicht geklebt, und kommen für neue Sohlen in die Werkstatt zurück.',
      'Topánky Brixholt sú šité, nie lepené, a do dielne sa vracajú po nové podrážky.',
    ),
  ),
  brand(
    108,
    'Pier Eleven',
    text(
      'Harbour workwear, off duty.',
      'Přístavní oděvy po směně.',
      'Hafenkleidung nach Feierabend.',
      'Prístavné oblečenie po zmene.',
    ),
    text(
      'Heavy cloth, big pockets and colours from painted hulls.',
      'Těžké látky, velké kapsy a barvy natřených trupů lodí.',
      'Schwere Stoffe, große Taschen und Farben von gestrichenen Schiffsrümpfen.',
      'Ťažké látky, veľké vrecká a farby natretých lodných trupov.',
    ),
  ),
  brand(
    109,
    'Static Garden',
    text(
      'Graphics grown at night.',
      'Grafika pěstovaná v noci.',
      'Grafik, nachts gezogen.',
      'Grafika pestovaná v noci.',
    ),
    text(
      'Two illustrators print small runs of plants that do not exist.',
      'Dva ilustrátoři tisknou v malých sériích rostliny, které neexistují.',
      'Zwei Illustratoren drucken in kleinen Auflagen Pflanzen, die es nicht gibt.',
      'Dvaja ilustrátori tlačia v malých sériách rastliny, ktoré neexistujú.',
    ),
  ),
  brand(
    110,
    'Kumorai',
    text(
      'Quiet cuts, cloudy colours.',
      'Tiché střihy, barvy mraků.',
      'Leise Schnitte, Wolkenfarben.',
      'Tiché strihy, farby oblakov.',
    ),
    text(
      'Loose shapes, hidden seams and a palette taken from one rainy June.',
      'Volné tvary, skryté švy a paleta jednoho deštivého června.',
      'Weite Formen, verdeckte Nähte und die Farben eines verregneten Junis.',
      'Voľné tvary, skryté švy a paleta jedného daždivého júna.',
    ),
  ),
  brand(
    111,
    'Northgrain',
    text(
      'Warm things for long winters.',
      'Teplé věci na dlouhé zimy.',
      'Warme Sachen für lange Winter.',
      'Teplé veci na dlhé zimy.',
    ),
    text(
      'Northgrain fills its jackets with recycled bottles and its catalogue with patience.',
      'Northgrain plní bundy recyklovanými lahvemi a katalog trpělivostí.',
      'Northgrain füllt seine Jacken mit recycelten Flaschen und seinen Katalog mit Geduld.',
      'Northgrain plní bundy recyklovanými fľašami a katalóg trpezlivosťou.',
    ),
  ),
  brand(
    112,
    'Plattenbau Club',
    text(
      'Sportswear from block seven.',
      'Sportovní oděvy z bloku sedm.',
      'Sportmode aus Block sieben.',
      'Športové oblečenie z bloku sedem.',
    ),
    text(
      'The club of a housing estate that never won a cup, but always had the best kit.',
      'Klub ze sídliště, který nikdy nevyhrál pohár, ale vždycky měl nejlepší dresy.',
      'Der Verein einer Siedlung, der nie einen Pokal gewann, aber immer die besten Trikots hatte.',
      'Klub zo sídliska, ktorý nikdy nevyhral pohár, ale vždy mal najlepšie dresy.',
    ),
  ),
  brand(
    113,
    'Aurisse',
    text('Movement, softly held.', 'Pohyb v měkkém držení.', 'Bewegung, sanft gehalten.', 'Pohyb v mäkkom držaní.'),
    text(
      'Activewear from a dance studio, cut for bodies that change.',
      'Sportovní oblečení z tanečního studia, střižené pro těla, která se mění.',
      'Sportmode aus einem Tanzstudio, geschnitten für Körper, die sich verändern.',
      'Športové oblečenie z tanečného štúdia, strihané pre telá, ktoré sa menia.',
    ),
  ),
  brand(
    114,
    'Maren Vey',
    text(
      'Dresses for real weekdays.',
      'Šaty na skutečné všední dny.',
      'Kleider für echte Wochentage.',
      'Šaty na skutočné všedné dni.',
    ),
    text(
      'Maren Vey sews pockets into everything, even where her teachers forbade them.',
      'Maren Vey všívá kapsy do všeho, i tam, kde jí je učitelé zakazovali.',
      'Maren Vey näht Taschen in alles, auch dort, wo ihre Lehrer sie verboten.',
      'Maren Vey všíva vrecká do všetkého, aj tam, kde jej ich učitelia zakazovali.',
    ),
  ),
  brand(
    115,
    'Solvindra',
    text(
      'Dressed for the first warm day.',
      'Oblečeno na první teplý den.',
      'Angezogen für den ersten warmen Tag.',
      'Oblečené na prvý teplý deň.',
    ),
    text(
      'Prints from an island market, sewn in small workshops on the mainland.',
      'Vzory z ostrovního trhu šité v malých dílnách na pevnině.',
      'Drucke von einem Inselmarkt, genäht in kleinen Werkstätten am Festland.',
      'Vzory z ostrovného trhu šité v malých dielňach na pevnine.',
    ),
  ),
  brand(
    116,
    'Tidewell',
    text('Easy on, easy off.', 'Snadno obout, snadno zout.', 'Leicht an, leicht aus.', 'Ľahko obuť, ľahko vyzuť.'),
    text(
      'Slides and sandals from people who live between a pool and a beach.',
      'Pantofle a sandály od lidí, kteří žijí mezi bazénem a pláží.',
      'Latschen und Sandalen von Leuten zwischen Pool und Strand.',
      'Šľapky a sandále od ľudí, ktorí žijú medzi bazénom a plážou.',
    ),
  ),
  brand(
    117,
    'Crown & Kerb',
    text('Hats off. Hats on.', 'Klobouk dolů. Klobouk nahoru.', 'Hut ab. Hut auf.', 'Klobúk dole. Klobúk hore.'),
    text(
      'A hatmaker’s grandson puts old blocks to new use.',
      'Vnuk kloboučníka našel starým formám nové využití.',
      'Der Enkel eines Hutmachers gibt alten Formen neue Arbeit.',
      'Vnuk klobučníka našiel starým formám nové využitie.',
    ),
  ),
  brand(
    118,
    'Fernpack',
    text('Carry less, better.', 'Noste méně, ale lépe.', 'Weniger tragen, aber besser.', 'Noste menej, ale lepšie.'),
    text(
      'Every Fernpack bag can be opened, mended and closed again with one tool.',
      'Každou tašku Fernpack otevřete, spravíte a zavřete jediným nástrojem.',
      'Jede Fernpack-Tasche lässt sich mit einem Werkzeug öffnen, flicken und schließen.',
      'Každú tašku Fernpack otvoríte, opravíte a zatvoríte jediným nástrojom.',
    ),
  ),
  brand(
    119,
    'Twoply',
    text('Socks. Only socks.', 'Ponožky. Jen ponožky.', 'Socken. Nur Socken.', 'Ponožky. Len ponožky.'),
    text(
      'Twoply knits two layers, so that one may rub against the other instead of against you.',
      'Twoply plete dvě vrstvy, aby se třely o sebe, a ne o vás.',
      'Twoply strickt zwei Lagen, damit sie aneinander reiben und nicht an dir.',
      'Twoply pletie dve vrstvy, aby sa treli o seba, a nie o vás.',
    ),
  ),
  brand(
    120,
    'Shadeport',
    text('Good light, kept out.', 'Dobré světlo za sklem.', 'Gutes Licht, ausgesperrt.', 'Dobré svetlo za sklom.'),
    text(
      'Frames cut from leftover acetate, so no two pairs have quite the same pattern.',
      'Obroučky řezané ze zbytků acetátu, takže žádné dva páry nemají úplně stejný vzor.',
      'Rahmen aus Acetatresten, darum gleicht kein Muster ganz dem anderen.',
      'Rámy rezané zo zvyškov acetátu, takže žiadne dva páry nemajú úplne rovnaký vzor.',
    ),
  ),
  brand(
    121,
    'Ticktide',
    text('Time, told plainly.', 'Čas řečený prostě.', 'Zeit, schlicht erzählt.', 'Čas povedaný prosto.'),
    text(
      'Watches with nothing on the dial that you do not read.',
      'Hodinky, na jejichž ciferníku není nic, co nečtete.',
      'Uhren, auf deren Zifferblatt nichts steht, was man nicht liest.',
      'Hodinky, na ktorých ciferníku nie je nič, čo nečítate.',
    ),
  ),
  brand(
    122,
    'Minimoor',
    text(
      'Small sizes, big puddles.',
      'Malé velikosti, velké kaluže.',
      'Kleine Größen, große Pfützen.',
      'Malé veľkosti, veľké kaluže.',
    ),
    text(
      'Children’s things that can be put on alone and handed down twice.',
      'Dětské věci, které se dají obléct bez pomoci a dvakrát podědit.',
      'Kindersachen, die man allein anzieht und zweimal weitergibt.',
      'Detské veci, ktoré sa dajú obliecť bez pomoci a dvakrát podediť.',
    ),
  ),
  brand(
    123,
    'Rubberlane',
    text(
      'Plimsolls since the last summer.',
      'Plátěnky od minulého léta.',
      'Turnschuhe seit letztem Sommer.',
      'Plátenky od minulého leta.',
    ),
    text(
      'Canvas, rubber and nothing else. The simplest shoe in the shop, and proud of it.',
      'Plátno, guma a nic víc. Nejjednodušší bota v obchodě, a hrdá na to.',
      'Canvas, Gummi, sonst nichts. Der einfachste Schuh im Laden, und stolz darauf.',
      'Plátno, guma a nič viac. Najjednoduchšia topánka v obchode, a hrdá na to.',
    ),
  ),
  brand(
    124,
    'Freshlace',
    text('A second first day.', 'Podruhé jako poprvé.', 'Ein zweiter erster Tag.', 'Druhýkrát ako prvýkrát.'),
    text(
      'Care for shoes by people who cannot throw any away.',
      'Péče o boty od lidí, kteří žádné nedokážou vyhodit.',
      'Schuhpflege von Leuten, die keine wegwerfen können.',
      'Starostlivosť o topánky od ľudí, ktorí žiadne nedokážu vyhodiť.',
    ),
  ),
] satisfies Brand[];
